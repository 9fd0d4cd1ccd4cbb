/*
 * Generates 46 sample addresses by cycling through short lists, so that the same index leads to
 * the same address. Ids run from 9001 to 9046, and exactly one entry, the third, is the default.
 */
import type { ShippingAddress } from "../../../data/records/shop";

/** A delivery address in the format of the profile backend. */
export interface Address extends ShippingAddress {
  id: number;
  country: string;
}

/**
 * Each entry needs exactly one space: the split below takes the first two words and would drop a
 * third.
 */
const people = [
  "Ishaan Korvadi",
  "Leela Korvadi",
  "Farhan Musterel",
  "Gauri Patwelkar",
  "Joseph Anchery",
  "Nandini Sorrell",
];
/**
 * Seven towns against six people means that a pairing returns only after 42 addresses.
 */
const towns = [
  ["Pune", "Maharashtra", "411004"],
  ["Kochi", "Kerala", "682001"],
  ["Jaipur", "Rajasthan", "302001"],
  ["Shillong", "Meghalaya", "793001"],
  ["Bhopal", "Madhya Pradesh", "462001"],
  ["Madurai", "Tamil Nadu", "625001"],
  ["Nainital", "Uttarakhand", "263001"],
] as const;
const streets = ["Station Road", "Temple Street", "Old Fort Lane", "Lake View Colony", "Market Yard"];

/** Creates more addresses than fit on one page of the list. */
export const createSampleAddresses = (): Address[] =>
  Array.from({ length: 46 }, (_, i) => {
    const [first = "", last = ""] = (people[i % people.length] ?? "").split(" ");
    // The remainder stays within the list, so the fallback just satisfies the type checker.
    const [city, state, pincode] = towns[i % towns.length] ?? towns[0];
    return {
      id: 9001 + i,
      first_name: first,
      last_name: last,
      mobile_number: `98200${String(10_000 + i * 37)}`,
      flat_no: `${i + 3}/${(i * 7) % 40}`,
      full_address: `${streets[i % streets.length]}, Block ${String.fromCharCode(65 + (i % 6))}`,
      city,
      state,
      pincode,
      is_default: i === 2,
      country: "india",
    };
  });
