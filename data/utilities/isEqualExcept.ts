/** Whether two records hold the same, whatever they hold under some names. */
export function isEqualExcept<Fields extends object>(
  one: Fields,
  other: Fields | undefined,
  excluded: readonly string[],
) {
  const names = Object.keys({ ...one, ...other }) as (keyof Fields & string)[];
  return names.every((name) => excluded.includes(name) || Object.is(one[name], other?.[name]));
}
