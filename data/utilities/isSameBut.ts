/** Whether two records hold the same, whatever they hold under some names. */
export function isSameBut<Fields extends object>(one: Fields, other: Fields | undefined, apart: readonly string[]) {
  const names = Object.keys({ ...one, ...other }) as (keyof Fields & string)[];
  return names.every((name) => apart.includes(name) || Object.is(one[name], other?.[name]));
}
