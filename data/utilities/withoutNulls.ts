/** A story that readers needn't pay for, motion that was never chosen, and a list that has ended: here null says so. */
const fieldsWhereNullMatters = new Set(["access", "reducedMotion", "next_page"]);

/**
 * Services write null for what they don't have. Here it is left out, also from lists, so that a default value takes its
 * place. For what has just been parsed: it knows lists and plain records.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls) as Value;
  const result: Partial<Value> = {};
  for (const name in value)
    if (value[name] !== null || fieldsWhereNullMatters.has(name)) result[name] = withoutNulls(value[name]);
  return result as Value;
}
