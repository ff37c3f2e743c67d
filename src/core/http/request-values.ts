/** A value that fits into a header, an address or a query. */
export type Scalar = string | number | boolean;

/** Whether the value is a map: a JSON object, and neither a list nor a form. */
export function isMap(value: unknown): value is Record<string, unknown> {
  return Object.prototype.toString.call(value) === '[object Object]';
}

export function isScalar(value: unknown): value is Scalar {
  return ['string', 'number', 'boolean'].includes(typeof value);
}

/** A copy of the map with only those members whose value is allowed. */
export function filterPropertiesByType<T>(
  map: Record<string, unknown>,
  isAllowed: (value: unknown) => value is T,
): Record<string, T> {
  const members = Object.entries(map).filter((member): member is [string, T] => isAllowed(member[1]));
  return Object.fromEntries(members);
}

/** Fills the placeholders `{{name}}` of an address. A value stays inside its segment, whatever it holds. */
export function fillPlaceholders(url: string, values: Record<string, Scalar>): string {
  return Object.entries(values).reduce(
    (filled, [name, value]) => filled.replaceAll(`{{${name}}}`, () => segmentOf(value)),
    url,
  );
}

function segmentOf(value: Scalar): string {
  const segment = encodeURIComponent(value);
  // Browsers read "." and ".." as steps through the path even when they are encoded once.
  return /^\.{1,2}$/.test(segment) ? segment.replaceAll('.', '%252E') : segment;
}

/** Each key in ascending order, followed by the text of its value. */
export function sortedTexts(map: Record<string, unknown>): string[] {
  return Object.keys(map)
    .sort()
    .flatMap((key) => [key, textOf(map[key])]);
}

function textOf(value: unknown): string {
  return typeof value === 'object' ? (value && JSON.stringify(value)) || '' : String(value ?? '');
}

/** A numeric hash of a text. */
export function hashOf(text: string): string {
  let hash = 5381;
  for (let index = text.length - 1; index >= 0; index--) hash = (hash * 33) ^ text.charCodeAt(index);
  return String(hash >>> 0);
}
