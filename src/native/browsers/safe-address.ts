import { followLink } from '../base/follow-link';

/** What the app opens besides web pages: phone calls and the app stores. */
const otherSchemes = ['tel:', 'market:', 'itms-apps:', 'itms-appss:'];

/**
 * Whether an address may leave the app. Addresses also come from notices and from the server, so web pages must be
 * https or the app's own, and schemes that run code or read files of the phone are refused.
 */
export function isSafeAddress(address: string): boolean {
  try {
    const { protocol, origin } = new URL(address, location.href);
    const isOwnPage = protocol === 'http:' && origin === location.origin;
    return protocol === 'https:' || isOwnPage || otherSchemes.includes(protocol);
  } catch {
    return false; // not an address at all
  }
}

/** For a plugin call: refuses an address that must not be opened. */
export function requireSafeAddress(address: string): void {
  if (!isSafeAddress(address)) {
    throw new Error('This address must not be opened');
  }
}

/** Opens the address from a browser run: a web page in a new tab, everything else by the program that handles it. */
export function openFromBrowser(address: string): void {
  const isPage = /^https?:/.test(new URL(address, location.href).protocol);
  followLink(isPage ? { href: address, target: '_blank', rel: 'noopener' } : { href: address });
}
