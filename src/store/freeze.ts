/**
 * Freezes plain records and lists at all levels, so that code that changes the state in place fails at once: such a change
 * would neither be drawn nor saved. Values that are already frozen are skipped.
 */
export function freeze<Value>(value: Value): Value {
  const isPlain = Array.isArray(value) || (value instanceof Object && value.constructor === Object);
  if (!isPlain || Object.isFrozen(value)) return value;
  Object.freeze(value);
  Object.values(value as object).forEach(freeze);
  return value;
}
