/*
 * Holds the bank's locations as compact rows and turns them into BranchLocation records once, when
 * the module loads. A row names its offers by option id, and branchFilterGroups supplies the type
 * texts for them, so the records carry the same texts that the filter compares. The opening times
 * are not in the rows but follow from the kinds of offer. A second list keeps the locations that
 * have both a branch and a kiosk.
 */
import { branchFilterGroups } from './branch-filters';
import type { BranchLocation, BranchTiming } from './branch-location';

/**
 * These ids repeat the ones in branchFilterGroups and must change together with them. An id
 * without an option there is dropped without an error, and the location loses that offer.
 */
const MEN = 11;
const WOMEN = 12;
const CORVEL = 13;
const PRIVATE_BANKING = 14;
const SME = 15;
const KIOSK = 21;
const AFTER_SALES = 31;
const SALES = 32;
const FLEET = 33;
const CORPORATE = 34;
const USD = 41;
const CURRENCIES = 42;

const officeHours: readonly BranchTiming[] = [
  { day: 'private.branch.days.workdays', timings: '09:30 — 16:30' },
  { day: 'private.branch.days.weekend', timings: 'private.branch.timings.closed' },
];
/**
 * The weekend line shows a text instead of hours, and shouldCall makes the details view offer it
 * as a link that dials.
 */
const centreHours: readonly BranchTiming[] = [
  { day: 'private.branch.days.workdays', timings: '08:00 — 17:00' },
  { day: 'private.branch.days.weekend', timings: 'private.branch.timings.call', shouldCall: true },
];
const dayAndNight: readonly BranchTiming[] = [
  { day: 'private.branch.days.everyDay', timings: 'private.branch.timings.always' },
];

/**
 * Latitude stands before longitude; both are plain numbers, so the compiler does not notice a
 * swap. Nor does it check that an offer is a known option id.
 */
type Row = readonly [id: string, english: string, arabic: string, lat: number, lng: number, ...offers: number[]];

const rows: readonly Row[] = [
  ['101', 'Riyadh Main Branch', 'فرع الرياض الرئيسي', 24.6949, 46.6853, MEN, WOMEN, PRIVATE_BANKING, KIOSK, CURRENCIES],
  ['102', 'Riyadh Olaya', 'الرياض العليا', 24.7117, 46.6744, MEN, WOMEN, CORVEL, KIOSK, USD],
  ['103', 'Riyadh Al Malqa', 'الرياض الملقا', 24.8087, 46.6106, MEN, KIOSK],
  ['104', 'Riyadh An Narjis', 'الرياض النرجس', 24.8443, 46.6802, WOMEN, KIOSK],
  ['105', 'Riyadh Al Muruj', 'الرياض المروج', 24.7561, 46.6622, MEN, SME, KIOSK],
  ['106', 'Riyadh Ar Rawdah', 'الرياض الروضة', 24.7339, 46.7722, MEN, WOMEN, KIOSK],
  ['107', 'Riyadh As Suwaidi', 'الرياض السويدي', 24.5921, 46.6657, MEN],
  ['108', 'Riyadh Business Gate', 'الرياض بوابة الأعمال', 24.8002, 46.7211, SME, CORPORATE, CURRENCIES],
  ['109', 'Riyadh Airport', 'مطار الرياض', 24.9587, 46.6989, KIOSK, CURRENCIES],
  ['110', 'Riyadh Car Centre', 'مركز السيارات بالرياض', 24.6621, 46.7735, AFTER_SALES, SALES, FLEET],
  ['111', 'Al Kharj', 'الخرج', 24.1483, 47.305, MEN, KIOSK],
  ['201', 'Jeddah Main Branch', 'فرع جدة الرئيسي', 21.5433, 39.1728, MEN, WOMEN, PRIVATE_BANKING, KIOSK, CURRENCIES],
  ['202', 'Jeddah Tahlia', 'جدة التحلية', 21.5532, 39.1533, WOMEN, CORVEL, KIOSK, USD],
  ['203', 'Jeddah Ash Shati', 'جدة الشاطئ', 21.6081, 39.1087, MEN, CORVEL, KIOSK],
  ['204', 'Jeddah As Safa', 'جدة الصفا', 21.5817, 39.2101, MEN, KIOSK],
  ['205', 'Jeddah Airport', 'مطار جدة', 21.6796, 39.1565, KIOSK, CURRENCIES],
  ['206', 'Jeddah Car Centre', 'مركز السيارات بجدة', 21.4739, 39.2267, AFTER_SALES, FLEET],
  ['211', 'Makkah Al Aziziyah', 'مكة العزيزية', 21.3968, 39.8661, MEN, WOMEN, KIOSK, CURRENCIES],
  ['212', 'Makkah Ash Shawqiyah', 'مكة الشوقية', 21.3748, 39.7937, MEN],
  ['213', 'Taif', 'الطائف', 21.2703, 40.4158, MEN, WOMEN, KIOSK],
  ['301', 'Madinah Quba', 'المدينة قباء', 24.4393, 39.6173, MEN, WOMEN, KIOSK, CURRENCIES],
  ['302', 'Madinah Al Khalidiyah', 'المدينة الخالدية', 24.4618, 39.6553, MEN],
  ['303', 'Yanbu', 'ينبع', 24.0895, 38.0618, MEN, KIOSK],
  ['401', 'Buraydah', 'بريدة', 26.3592, 43.9818, MEN, WOMEN, KIOSK],
  ['402', 'Unayzah', 'عنيزة', 26.0843, 43.9935, MEN],
  ['403', 'Hail', 'حائل', 27.5114, 41.7208, MEN, KIOSK],
  ['501', 'Dammam Main Branch', 'فرع الدمام الرئيسي', 26.4367, 50.1039, MEN, WOMEN, SME, KIOSK, USD],
  ['502', 'Al Khobar Corniche', 'الخبر الكورنيش', 26.2871, 50.2222, MEN, CORVEL, PRIVATE_BANKING, KIOSK, CURRENCIES],
  ['503', 'Al Khobar Women', 'الخبر للسيدات', 26.2994, 50.2009, WOMEN, KIOSK],
  ['504', 'Jubail Industrial City', 'الجبيل الصناعية', 27.0174, 49.6225, MEN, CORPORATE, KIOSK],
  ['505', 'Al Ahsa', 'الأحساء', 25.3839, 49.5863, MEN, WOMEN, KIOSK],
  ['506', 'Dammam Airport', 'مطار الدمام', 26.4712, 49.7979, KIOSK, CURRENCIES],
  ['507', 'Dammam Car Centre', 'مركز السيارات بالدمام', 26.3902, 50.0731, AFTER_SALES, SALES],
  ['601', 'Abha', 'أبها', 18.2204, 42.5053, MEN, WOMEN, KIOSK],
  ['602', 'Khamis Mushait', 'خميس مشيط', 18.3061, 42.7292, MEN, KIOSK],
  ['603', 'Jazan', 'جازان', 16.8893, 42.5706, MEN, KIOSK],
  ['604', 'Najran', 'نجران', 17.5656, 44.2289, MEN],
  ['701', 'Tabuk', 'تبوك', 28.3835, 36.5662, MEN, WOMEN, KIOSK],
  ['702', 'Sakaka', 'سكاكا', 29.9697, 40.2064, MEN, KIOSK],
  ['703', 'Arar', 'عرعر', 30.9753, 41.0381, MEN],
];

/** Branches, kiosks, service centres and cash machines. */
export const BranchLocationsData: readonly BranchLocation[] = rows.map(
  ([branchID, englishName, arabicName, lat, lng, ...offers]) => {
    // The types come out in the order of the filter options, not of the row, and an id given twice
    // counts once. Row 102 gives Male, Female and Corvel under branches, Self Service Kiosk under
    // kiosks, USD under atms and an empty list under customerCare.
    const lists = branchFilterGroups.map(({ category, options }) => [
      category,
      options.filter(({ id }) => offers.includes(id)).map(({ type }) => type),
    ]);
    // Empty lists have to go, because an empty array is truthy: the choice of hours below and the
    // filter for DeliveryBranchesData test only whether a list is there.
    const offered = Object.fromEntries(lists.filter(([, types]) => types.length > 0));
    // The first match wins, so a branch decides the hours whatever else is there. 108 has a branch
    // type and a service centre and gets office hours, 110 has only service centres and gets
    // centre hours, and 109, with a kiosk and cash machines, is open day and night.
    const hours = offered.branches ? officeHours : offered.customerCare ? centreHours : dayAndNight;
    // Locations of the same kind share one array of hours, so a change to it would show in all of
    // them.
    return { branchID, englishName, arabicName, lat, lng, branchTimings: hours, ...offered };
  },
);

/** Where cards are printed and contracts are signed. */
export const DeliveryBranchesData = BranchLocationsData.filter(({ branches, kiosks }) => branches && kiosks);
