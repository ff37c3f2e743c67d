/*
 * Builds the choice lists that the configuration answer offers for the parameters of government
 * services. Two small helpers make the lists: one numbers the names in the order they are written,
 * the other uses a count of years as its own code. `customTypesJson` then lays the lists out by
 * position and translates the names for the request.
 */
import type { Request } from 'express';

import { inLanguageOf, type Wording } from '#stand-in/bank/language';

/**
 * `inYears` looks its counts up here, so a new period needs an entry in this table first;
 * otherwise its name would be undefined.
 */
const years: Readonly<Record<number, Wording>> = {
  1: ['1 year', 'سنة واحدة'],
  2: ['2 years', 'سنتان'],
  5: ['5 years', '5 سنوات'],
  10: ['10 years', '10 سنوات'],
};

/**
 * Pairs in display order; the code is what becomes `baseValue`.
 */
type CodeList = readonly (readonly [code: string, name: Wording])[];

/**
 * The code is the count itself, without padding: `inYears(5, 10)` gives "5" and "10", whereas
 * `numbered` would give "01" and "02".
 */
const inYears = (...counts: number[]): CodeList => counts.map((count) => [String(count), years[count]]);

/** Codes "01", "02" and so on for names that are written "English/Arabic", with commas between them. */
const numbered = (names: string): CodeList =>
  names.split(/,\s*/).map((pair, index) => {
    // A name can contain neither a slash nor a comma, as both are separators. Line breaks in the
    // longer lists do no harm, because the split also swallows the white space after a comma.
    // Codes follow from the order: in list 2 "Lost" is second and gets "02", so inserting a name
    // before it would shift its code.
    const [english, arabic] = pair.split('/');
    return [String(index + 1).padStart(2, '0'), [english, arabic]];
  });

/** The app finds a list by its position, and a body type by its position in its list. */
const codeLists: Readonly<Record<number, CodeList>> = {
  0: numbered('Domestic worker/عامل منزلي, Farm worker/عامل زراعي, Other/أخرى'),
  1: inYears(1, 2),
  2: numbered('First issue/إصدار جديد, Lost/بدل فاقد, Damaged/بدل تالف'),
  3: numbered('Ordinary/عادي, Special/خاص, Diplomatic/دبلوماسي'),
  5: numbered('Private/خصوصي, Public/عمومي, Motorcycle/دراجة آلية'),
  6: numbered('Work/عمل, Seasonal work/عمل موسمي, Temporary work/عمل مؤقت'),
  8: numbered(`Motorcycle/دراجة نارية, Scooter/سكوتر, Three-wheeler/دراجة ثلاثية, Saloon/سيدان, Pickup/وانيت, Van/فان,
    Minibus/حافلة صغيرة, Bus/حافلة, Lorry/شاحنة, Tractor/جرار, Bulldozer/بلدوزر, Excavator/حفارة, Loader/شيول,
    Crane/رافعة, Forklift/رافعة شوكية, Grader/ممهدة, Roller/مدحلة, Paver/فرادة أسفلت, Mixer/خلاطة, Pump/مضخة,
    Tipper/قلاب, Tanker/صهريج, Sweeper/كانسة, Drill/حفار آبار, Harvester/حصادة, Trailer/مقطورة, Tow truck/ونش,
    Compactor/ضاغطة, Scraper/كاشطة`),
  9: numbered(`Private/خصوصي, Private transport/نقل خاص, Public transport/نقل عام, Diplomatic/دبلوماسي,
    Temporary/مؤقت, Taxi/أجرة, Public works/أشغال عامة, Export/تصدير, Rental/تأجير, Motorcycle/دراجة آلية,
    Vintage/مركبة تاريخية`),
  10: inYears(2, 5, 10),
  14: inYears(5, 10),
  15: [60, 90, 120, 180].map((days) => [String(days), [`${days} days`, `${days} يوماً`]]),
  16: numbered('Municipality/الأمانة, Transport authority/هيئة النقل, Public security/الأمن العام'),
  17: numbered('Parking/المواقف, Public conduct/الذوق العام, Environment/البيئة'),
};

/**
 * The length must be one more than the highest position, here 17. Positions without a list, such
 * as 4 and 7, still yield an entry with empty choices; leaving them out would move the later lists
 * to wrong positions.
 */
export const customTypesJson = (request: Request) =>
  Array.from({ length: 18 }, (_, position) => ({
    customType: {
      choices: (codeLists[position] ?? []).map(([baseValue, name]) => ({
        baseValue,
        name: inLanguageOf(request, name),
      })),
    },
  }));
