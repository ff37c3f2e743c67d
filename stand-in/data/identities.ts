/*
 * Derives an identity record from a person, anew at each call and without storing anything, so it
 * follows changes to mobile or email. The id's first digit selects nationality, birthplace and
 * document type, while dates and address are the same for everyone.
 */
import type { Person } from './people.ts';

/** The bank may not have this person as a customer. */
export const LISTED_ID = '1000000107';

/**
 * "PALM" becomes "Palm", but "palm" stays as it is, since the first letter is not raised. The
 * default covers a missing word.
 */
const inWords = (name = '') => name.charAt(0) + name.slice(1).toLowerCase();

/** What the national identity service says about a person. */
export function identityOf({ id, cif, fullName, arabicName, merged, mobile, email }: Person) {
  // Goes by position: with three words the family name is undefined, and a fifth word is dropped.
  // The English family name is the last word instead, however many there are.
  const [firstNameArabic, fatherNameArabic, grandFatherNameArabic, familiyNameArabic] = arabicName.split(' ');
  // 1000000107 gives 'SA' and '0001'; an id that starts with 2, or any other digit, gives 'JO' and
  // '0002'.
  const isCitizen = id.startsWith('1');
  return {
    onlineAccountOpeningId: id,
    checkOtp: false,
    tundraCustomer: merged === 'from-tundra',
    cifFound: cif !== null,
    cif,
    firstNameEnglish: inWords(fullName.split(' ')[0]),
    familiyNameEnglish: inWords(fullName.split(' ').at(-1)),
    ...{ firstNameArabic, fatherNameArabic, grandFatherNameArabic, familiyNameArabic },
    birthdayCalendarType: 'H',
    dateOfBirth: '1410-09-15',
    dateBirthHijri: '1410-09-15',
    dateBirthGregorian: '1990-04-11',
    adult: true,
    gender: 'F',
    nationality: isCitizen ? 'SA' : 'JO',
    maritalStatus: '1',
    countryOfBirth: isCitizen ? 'SA' : 'JO',
    placeOfBirth: isCitizen ? ['Riyadh', 'الرياض'] : ['Amman', 'عمّان'],
    idIssueDate: '1440/01/05',
    idIssueDateGreg: '2018-09-15',
    idExpiryDate: '1450/01/05',
    idExpiryDateGregorian: '2028-05-29',
    idIssuePlace: ['Riyadh', 'الرياض'],
    idTypeDescription: isCitizen ? ['National ID', 'الهوية الوطنية'] : ['Residence permit', 'الإقامة'],
    idType: isCitizen ? '0001' : '0002',
    streetName: ['Palm St', 'شارع النخيل'],
    buildingNumber: '1234',
    unitNumber: '5',
    district: ['North', 'الشمال'],
    city: '01',
    postalCode: '12345',
    additionalNumber: '6789',
    email,
    homePhoneNumber: null,
    mobileNumber: mobile,
  };
}
