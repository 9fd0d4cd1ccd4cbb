/**
 * Fields in which null has a meaning: the story is free, the motion setting was never changed, or this is the last
 * page.
 */
const fieldsWhereNullMatters = new Set(["access", "reducedMotion", "next_page"]);

/**
 * Removes null from parsed JSON, also from arrays. Services send null for missing values, but default values only apply
 * to undefined.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls) as Value;
  const result: Partial<Value> = {};
  for (const name in value)
    if (value[name] !== null || fieldsWhereNullMatters.has(name)) result[name] = withoutNulls(value[name]);
  return result as Value;
}
