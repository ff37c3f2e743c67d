import type { Person } from './people.ts';

/** First name, father, grandfather, family. */
const arabicNames: Record<string, readonly string[]> = {
  '1000000016': ['أمل', 'ناصر', 'فهد', 'سالم'],
  '2000000022': ['باسم', 'عمر', 'علي', 'فريد'],
  '1000000032': ['دانة', 'سامي', 'خالد', 'هادي'],
  '1000000073': ['هدى', 'علي', 'عمر', 'سالم'],
  '1000000081': ['عماد', 'فهد', 'ناصر', 'كمال'],
};
const strangersName = ['نورة', 'سعد', 'فيصل', 'حمد'];

/** The bank may not have this person as a customer. */
export const LISTED_ID = '1000000107';

const inWords = (name = '') => name.charAt(0) + name.slice(1).toLowerCase();

/** What the national identity service says about a person. */
export function identityOf({ id, cif, fullName, merged, mobile, email }: Person) {
  const [firstNameArabic, fatherNameArabic, grandFatherNameArabic, familiyNameArabic] =
    arabicNames[id] ?? strangersName;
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
    placeOfBirth: isCitizen ? 'Riyadh' : 'Amman',
    idIssueDate: '1440/01/05',
    idIssueDateGreg: '2018-09-15',
    idExpiryDate: '1450/01/05',
    idExpiryDateGregorian: '2028-05-29',
    idIssuePlace: 'Riyadh',
    idTypeDescription: isCitizen ? 'National ID' : 'Residence permit',
    idType: isCitizen ? '0001' : '0002',
    streetName: 'Palm St',
    buildingNumber: '1234',
    unitNumber: '5',
    district: 'North',
    city: '01',
    postalCode: '12345',
    additionalNumber: '6789',
    email,
    homePhoneNumber: null,
    mobileNumber: mobile,
  };
}
