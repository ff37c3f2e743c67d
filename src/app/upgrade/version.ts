/** A version is whole numbers joined by dots; a missing part has no value. Anything else is no version. */
export function versionOf(text: unknown): readonly number[] | undefined {
  return typeof text === 'string' && /^\d+(\.\d+)*$/.test(text) ? text.split('.').map(Number) : undefined;
}

/** Compares major, minor and patch. It ends where one side has no value: 2.0.1 is not newer than 2.0. */
export function isNewer(one: readonly number[], other: readonly number[]): boolean {
  for (const part of [0, 1, 2]) {
    if (one[part] > other[part]) return true;
    if (one[part] !== other[part] || one[part] === undefined) return false;
  }
  return false;
}
