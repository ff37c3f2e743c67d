/*
 * Builds the bank's file on a customer at the first question and keeps that object until the bank
 * is reset. Names, gender and nationality come from `identityOf`; the rest is sample data and the
 * person's own contact details. What a caller changes in the object stays, but a later change to
 * the person does not reach it.
 */
import { rememberedFor } from '../bank/state.ts';
import { identityOf } from './identities.ts';
import type { Person } from './people.ts';

/**
 * Spread into a new object for each customer, so replacing a field there leaves the others alone.
 * The word pairs inside are still shared: replace them, never edit them in place.
 */
const homeAbroad = {
  homeCountry: 'JO',
  city: ['Amman', 'عمّان'],
  district: ['Abdoun', 'عبدون'],
  street: ['Cairo Street', 'شارع القاهرة'],
  homeTelephone: '0096265551234',
  poBox: '940',
  postalCode: '11118',
  unitNumber: '3',
};

/** What the bank has on file about a customer. Whoever was away has moved in the meantime. */
export const customerDataOf = rememberedFor((owner: Person): Record<string, unknown> => {
  const { familiyNameEnglish, firstNameEnglish, gender, nationality } = identityOf(owner);
  // The same test as `isCitizen` in `identityOf`; change both together, or nationality and
  // `idType` contradict each other.
  const isSaudi = owner.id.startsWith('1');
  // Decides two fields that must agree: `none` is 'N' beside a filled income source, 'Y' beside an
  // empty object.
  const hasMoreIncome = owner.sample === 'amal_01';
  return {
    cif: owner.cif,
    idType: isSaudi ? '01' : '02',
    kycFlag: 'Y',
    educationAndWork: {
      employerName: ['Palm School', 'مدرسة النخيل'],
      employerStatus: '2',
      jobTitle: ['Teacher', 'معلم'],
      occupationCode: '00321',
      academicQualification: '5',
    },
    financialDetails: {
      sourceOfMainRevenue: '1',
      proofOfMainIncome: '1',
      mainRevenueInfo: '03',
      paymentMethod: '1',
      none: hasMoreIncome ? 'N' : 'Y',
      additionalIncomeSource: hasMoreIncome ? { bonus: 'Y', trade: 'Y', additionalIncomeInfo: '01' } : {},
      sourceOfWealthDetails: { additionalWealthNone: 'Y' },
    },
    homeCountryAddress: isSaudi ? null : { ...homeAbroad },
    nationalAddress: {
      street: ['Old Mill St', 'شارع الطاحونة'],
      basicNumber: '7',
      district: ['South', 'الجنوب'],
      cityCode: '02',
      regionCode: '01',
    },
    personalInformation: {
      ...{ firstName: firstNameEnglish, familyName: familiyNameEnglish, gender, nationality },
      email: owner.email,
      maritalStatus: 'M',
      mobile: owner.mobile,
      residency: '2',
      sponsorName: isSaudi ? null : ['Palm School', 'مدرسة النخيل'],
    },
  };
});
