/** Compares the fields of two objects, except the excluded ones. */
export function isEqualExcept<Fields extends object>(
  first: Fields,
  second: Fields | undefined,
  excludedFields: readonly string[],
) {
  const names = Object.keys({ ...first, ...second }) as (keyof Fields & string)[];
  return names.every((name) => excludedFields.includes(name) || Object.is(first[name], second?.[name]));
}
