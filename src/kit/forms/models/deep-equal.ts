/**
 * Compares two values by content, going down member by member until it meets identical values,
 * dates or a difference.
 */
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Whether two values have the same content: same keys, equal members. */
export function deepEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) {
    return true;
  }
  if (!isRecord(one) || !isRecord(other) || Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) {
    return false;
  }
  // Dates have no keys of their own, so a comparison by keys would find them all equal.
  if (one instanceof Date) {
    return one.getTime() === (other as unknown as Date).getTime();
  }
  const keys = Object.keys(one);
  // { a: undefined } and { b: undefined } have equally many keys; only the "in" check tells them
  // apart.
  return (
    keys.length === Object.keys(other).length && keys.every((key) => key in other && deepEqual(one[key], other[key]))
  );
}
