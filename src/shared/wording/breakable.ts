import { emailAddress } from './email-address';

/** For a text on a line of its own: a number that is too long for it breaks between its groups, not inside one. */
export const breakable = (text: string | undefined): string =>
  text && /^[+A-Z\d•\u00a0]+$/.test(text) ? text.replaceAll('\u00a0', ' ') : emailAddress(text);
