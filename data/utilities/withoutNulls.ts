/** Fields in which null has a meaning: free story, motion setting never changed, last page. */
const fieldsWhereNullMatters = new Set(["access", "reducedMotion", "next_page"]);

/**
 * Removes null from parsed JSON, also from arrays, so that default values apply. Services send null for missing values.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls) as Value;
  const result: Partial<Value> = {};
  for (const name in value)
    if (value[name] !== null || fieldsWhereNullMatters.has(name)) result[name] = withoutNulls(value[name]);
  return result as Value;
}
