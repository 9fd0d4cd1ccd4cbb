/** Converts a number to a larger unit, and rounds it. Multiplying first avoids errors: 1005 becomes 1.01k, not 1k. */
const convertToUnit = (value: number, size: number, decimals: number) =>
  Math.round((value * 10 ** decimals) / size) / 10 ** decimals;

const units = [
  { size: 1e18, letter: "E" },
  { size: 1e15, letter: "P" },
  { size: 1e12, letter: "T" },
  { size: 1e9, letter: "G" },
  { size: 1e6, letter: "M" },
  { size: 1e3, letter: "k" },
  { size: 1, letter: "" },
];

/** Formats a number as "12k" or "3M". Selects the unit before rounding, so 999,999 becomes "1000k", not "1M". */
export function numberFormatter(value: number | string | null | undefined, decimals = 0) {
  const number = Number(value);
  const unit = units.find(({ size }) => size <= number);
  return unit ? `${convertToUnit(number, unit.size, decimals)}${unit.letter}` : "0";
}

const indianUnits = [
  { size: 10_000_000, name: "Cr" },
  { size: 100_000, name: "Lac" },
  { size: 1_000, name: "K" },
];

/** Formats a number as "1.5 Cr", "2 Lac" or "12 K". Returns numbers below 1,000 unchanged. */
export function numberFormatterByIndianUnits<Value extends number | null | undefined>(value: Value) {
  const unit = indianUnits.find(({ size }) => size <= Number(value));
  return unit ? `${convertToUnit(Number(value), unit.size, 1)} ${unit.name}` : value;
}

/** Returns the count with the word in singular or plural: "1 episode", "2 episodes". */
export const pluralize = (count: number | null = 0, word = "", suffix = "s") =>
  `${count ?? 0} ${word}${count === 1 ? "" : suffix}`;
