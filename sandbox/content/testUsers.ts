/** An account that exists when the sandbox starts. You can log in with it. */
export interface TestUser {
  name: string;
  email: string;
  password: string;
  accountType: "free" | "subscriber" | "expired" | "administrator";
  memberId: number;
}

export const testUsers: readonly TestUser[] = [
  {
    name: "Meher Talvane",
    email: "free@kestoria.example.com",
    password: "reader-free",
    accountType: "free",
    memberId: 70101,
  },
  {
    name: "Ishaan Korvadi",
    email: "subscriber@kestoria.example.com",
    password: "reader-paid",
    accountType: "subscriber",
    memberId: 70102,
  },
  {
    name: "Sulbha Renkhede",
    email: "expired@kestoria.example.com",
    password: "reader-expired",
    accountType: "expired",
    memberId: 70103,
  },
  {
    name: "Devyani Ostwar",
    email: "administrator@kestoria.example.com",
    password: "reader-admin",
    accountType: "administrator",
    memberId: 70104,
  },
];
