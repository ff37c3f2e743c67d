/*
 * Checks the values that identitySections() gives for one record in English and in Arabic, and
 * that a nationality in figures yields no row.
 */
import { OnlineAccountOpening } from '#api/records/public/account-opening';

import { identitySections } from './identity-sections';

const details = new OnlineAccountOpening({
  firstNameEnglish: 'Huda',
  firstNameArabic: 'هدى',
  dateBirthHijri: '1410-09-15',
  idIssueDate: '1440/12/05',
  nationality: 'SA',
});

describe('what the identity service says', () => {
  // The translate function used here joins the parameters and adds AH if there are any, and
  // otherwise cuts a month's key down to its name.
  const rows = (language: string, record = details) =>
    identitySections(record, language, (key, params) =>
      params ? `${Object.values(params).join()} AH` : key.replace('common.months.hijri.', ''),
    ).flatMap(({ rows: all }) => all.map(({ value }) => value));

  it.each([
    ['en', ['Huda', '15 ramadan 1410 AH', 'Saudi Arabia', '5 dhu_al_hijjah 1440 AH']],
    ['ar', ['هدى', '15 ramadan 1410 AH', 'المملكة العربية السعودية', '5 dhu_al_hijjah 1440 AH']],
  ])('is written for people who read "%s"', (language, expected) => expect(rows(language)).toEqual(expected));

  // The record has no other field set, so one row too many would show up at once.
  it('leaves out a country that has no name', () =>
    expect(rows('en', new OnlineAccountOpening({ nationality: '113' }))).toEqual([]));
});
