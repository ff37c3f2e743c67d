/** The bank keeps names in capital letters; nobody wants to be greeted in them. */
export function friendlyName(name = ''): string {
  if (name !== name.toUpperCase()) return name;
  return name.toLowerCase().replace(/(^|[\s-])\p{L}/gu, (start) => start.toUpperCase());
}
