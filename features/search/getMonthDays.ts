/** The day at noon, so that it is the same day in nearly every time zone. */
export const createDay = (year: number, month: number, day: number) => new Date(year, month, day, 12);

/** The days of a month, with nothing in the places before its first weekday. Weeks begin on Sunday. */
export function getMonthDays(first: Date): readonly (Date | null)[] {
  const [year, month] = [first.getFullYear(), first.getMonth()];
  const count = createDay(year, month + 1, 0).getDate();
  return [
    ...Array.from({ length: createDay(year, month, 1).getDay() }, () => null),
    ...Array.from({ length: count }, (_, i) => createDay(year, month, i + 1)),
  ];
}
