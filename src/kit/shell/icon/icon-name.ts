/** The one spelling behind all that are in use: "infoCircle", "info-circle" and "i-info-circle" name the same icon. */
export const canonicalIconName = (name: string): string =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/^i-/, '')
    .toLowerCase();
