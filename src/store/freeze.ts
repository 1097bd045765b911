/**
 * Freezes plain records and lists all the way down, so that a change in place fails where it is made: it would
 * neither redraw a screen nor be saved. What is frozen already is skipped.
 */
export function freeze<Value>(value: Value): Value {
  const isPlain = Array.isArray(value) || (value instanceof Object && value.constructor === Object);
  if (!isPlain || Object.isFrozen(value)) return value;
  Object.freeze(value);
  Object.values(value as object).forEach(freeze);
  return value;
}
