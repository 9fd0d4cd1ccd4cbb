/** Uses noon, so that the date is the same in nearly every time zone. */
export const createDay = (year: number, month: number, day: number) => new Date(year, month, day, 12);

/** Returns the days of a month, with nulls before the first one to align the weekdays. Weeks start on Sunday. */
export function getMonthDays(anyDateInMonth: Date): readonly (Date | null)[] {
  const [year, month] = [anyDateInMonth.getFullYear(), anyDateInMonth.getMonth()];
  const dayCount = createDay(year, month + 1, 0).getDate();
  return [
    ...Array.from({ length: createDay(year, month, 1).getDay() }, () => null),
    ...Array.from({ length: dayCount }, (_, i) => createDay(year, month, i + 1)),
  ];
}
