/*
 * Creates the people who write the sample comments: invented readers, staff members taken from
 * their author record, and test users found by account type. The readers are constants made once
 * when the module loads, so comments by the same constant share one id.
 */
import type { Person } from "../people";
import type { planGroups } from "../plans";
import { testUsers, type TestUser } from "../testUsers";

type GroupName = (typeof planGroups)[keyof typeof planGroups]["name"];

/** The user who wrote a comment. */
export interface Writer {
  id: number;
  name: string;
  /** Name of the subscription group, such as "Brakken". Undefined without a subscription. */
  group?: GroupName;
  /** Key of an image. */
  avatar?: string;
  /** True if the writer works for Kestoria. */
  isTeam?: true;
}

/**
 * Incremented before use, so the first reader gets 71001 and the thirteenth 71013. Ids follow the
 * order of the declarations below, and a reader inserted in the middle shifts the ids of those
 * after it.
 */
let lastWriterId = 71_000;
const createWriter = (name: string, group?: GroupName): Writer => ({ id: ++lastWriterId, name, group });

export const revati = createWriter("Revati Solkande", "Solvane");
export const jaydeep = createWriter("Jaydeep Morvekar", "Brakken");
export const anju = createWriter("Anju Thelapra", "Brakken");
export const farhan = createWriter("Farhan Quadrile", "Kesto Pelmar Joint");
export const benita = createWriter("benita lasmong", "Brakken");
export const pushpa = createWriter("Pushpa Dhanorkar", "Solvane");
export const oviya = createWriter("Oviya Senthurai", "Brakken");
export const kabir = createWriter("Kabir Haldwan");
export const sarita = createWriter("सरिता पंवारकर", "Brakken");
export const mahendra = createWriter("महेंद्र सिंह बुंदेरा", "Brakken");
export const nikhat = createWriter("निकहत अंसारवी", "Solvane");
export const gyanendra = createWriter("Gyanendra Tikarha", "Brakken");
export const lakshmi = createWriter("लक्ष्मी कोठरिया", "Kesto Pelmar Joint");

/**
 * The id of the record is converted to a number, because writers have numeric ids.
 */
export const createStaffWriter = ({ record, hindiName }: Person, isHindi = false): Writer => ({
  id: Number(record.id),
  name: isHindi ? hindiName : record.name,
  avatar: record["avatar-s3-key"],
  isTeam: true,
});

/**
 * Takes the first test user of the type. It throws if there is none, so that no comment is left
 * without a writer.
 */
export function createTestUserWriter(accountType: TestUser["accountType"], group?: GroupName): Writer {
  const testUser = testUsers.find((user) => user.accountType === accountType);
  if (!testUser) throw new Error(`There is no test user of the type "${accountType}"`);
  return { id: testUser.memberId, name: testUser.name, group };
}
