/*
 * Turns an account opening record into three titled sections: personal, id and address. Names are
 * picked by language, Hijri dates are written out and the country code becomes a country name.
 * Rows without a value drop out, but a section stays in the result even when it has no rows left.
 */
import type { OnlineAccountOpening } from '#api/records/public/account-opening';

import { formatUmmalquraDate } from './hijri-date';

/** A part of what the identity service says, as the customer reads it. */
export interface IdentitySection {
  readonly title: string;
  readonly rows: readonly { readonly label: string; readonly value: string }[];
}

/** Leaves out what the service does not know. Titles and labels are text keys. */
export function identitySections(
  details: OnlineAccountOpening,
  language: string,
  translate: (key: string, params?: object) => string,
): IdentitySection[] {
  // Any language other than "en" gets the Arabic names.
  const isEnglish = language === 'en';
  const date = (text?: string) => formatUmmalquraDate(text, translate);
  // Only two capital letters reach Intl.DisplayNames, since of() throws a RangeError on a
  // malformed code and by default hands an unknown one back as it is. A missing code becomes the
  // string "undefined" here and fails the pattern too.
  const country = (code: unknown) =>
    /^[A-Z]{2}$/.test(String(code)) ? new Intl.DisplayNames(language, { type: 'region' }).of(String(code)) : undefined;
  const sections: Record<string, Record<string, string | undefined>> = {
    personal: {
      firstName: isEnglish ? details.firstNameEnglish : details.firstNameArabic,
      familyName: isEnglish ? details.familiyNameEnglish : details.familiyNameArabic,
      dateOfBirth: date(details.dateBirthHijri),
      nationality: country(details.nationality),
    },
    id: {
      number: details.onlineAccountOpeningId,
      issued: date(details.idIssueDate),
      expires: date(details.idExpiryDate),
    },
    address: {
      street: details.streetName,
      building: details.buildingNumber,
      unit: details.unitNumber,
      district: details.district,
      postalCode: details.postalCode,
    },
  };
  // The keys above become text keys and their order is the order on the page: issued under id
  // gives "public.onboarding.join.id.issued".
  return Object.entries(sections).map(([title, rows]) => ({
    title: `public.onboarding.join.${title}.title`,
    rows: Object.entries(rows).flatMap(([label, value]) =>
      value ? [{ label: `public.onboarding.join.${title}.${label}`, value }] : [],
    ),
  }));
}
