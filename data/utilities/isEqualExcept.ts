/** Compares the fields of two objects, except the excluded ones. */
export function isEqualExcept<Fields extends object>(
  first: Fields,
  second: Fields | undefined,
  excluded: readonly string[],
) {
  const names = Object.keys({ ...first, ...second }) as (keyof Fields & string)[];
  return names.every((name) => excluded.includes(name) || Object.is(first[name], second?.[name]));
}
