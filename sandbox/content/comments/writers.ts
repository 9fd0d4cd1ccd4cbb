import type { Person } from "../people";
import type { planGroups } from "../plans";
import { testUsers, type TestUser } from "../testUsers";

type GroupName = (typeof planGroups)[keyof typeof planGroups]["name"];

/** The writer of a comment. */
export interface Writer {
  id: number;
  name: string;
  /** The plan that the writer subscribes to. */
  group?: GroupName;
  /** Key of an image. */
  avatar?: string;
  /** True for staff. */
  isTeam?: true;
}

let count = 71_000;
const writer = (name: string, group?: GroupName): Writer => ({ id: ++count, name, group });

export const revati = writer("Revati Solkande", "Solvane");
export const jaydeep = writer("Jaydeep Morvekar", "Brakken");
export const anju = writer("Anju Thelapra", "Brakken");
export const farhan = writer("Farhan Quadrile", "Kesto Pelmar Joint");
export const benita = writer("benita lasmong", "Brakken");
export const pushpa = writer("Pushpa Dhanorkar", "Solvane");
export const oviya = writer("Oviya Senthurai", "Brakken");
export const kabir = writer("Kabir Haldwan");
export const sarita = writer("सरिता पंवारकर", "Brakken");
export const mahendra = writer("महेंद्र सिंह बुंदेरा", "Brakken");
export const nikhat = writer("निकहत अंसारवी", "Solvane");
export const gyanendra = writer("Gyanendra Tikarha", "Brakken");
export const lakshmi = writer("लक्ष्मी कोठरिया", "Kesto Pelmar Joint");

/** Creates a writer who works for the outlet. */
export const staff = ({ record, hindiName }: Person, isHindi = false): Writer => ({
  id: Number(record.id),
  name: isHindi ? hindiName : record.name,
  avatar: record["avatar-s3-key"],
  isTeam: true,
});

/** Returns a sample account as a writer. */
export function getWriter(accountType: TestUser["accountType"], group?: GroupName): Writer {
  const match = testUsers.find((user) => user.accountType === accountType);
  if (!match) throw new Error(`There is no sample account of the type "${accountType}"`);
  return { id: match.memberId, name: match.name, group };
}
