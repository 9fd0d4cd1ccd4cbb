import type { Person } from "../people";
import type { planGroups } from "../plans";
import { readers, type Reader } from "../readers";

type GroupName = (typeof planGroups)[keyof typeof planGroups]["name"];

/** Who says something under a story. */
export interface Writer {
  id: number;
  name: string;
  /** What the writer is subscribed to. */
  group?: GroupName;
  /** The key of a picture. */
  avatar?: string;
  /** Works for the outlet. */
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

/** One of the outlet's own people. */
export const staff = ({ record, hindiName }: Person, isHindi = false): Writer => ({
  id: Number(record.id),
  name: isHindi ? hindiName : record.name,
  avatar: record["avatar-s3-key"],
  isTeam: true,
});

/** One of the readers who can log in here. */
export function getWriter(situation: Reader["accountType"], group?: GroupName): Writer {
  const reader = readers.find((each) => each.accountType === situation);
  if (!reader) throw new Error(`No reader is "${situation}"`);
  return { id: reader.memberId, name: reader.name, group };
}
