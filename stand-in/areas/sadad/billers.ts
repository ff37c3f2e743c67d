import { type Request, Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { fitsCriterion } from '#stand-in/bank/search';
import { setting } from '#stand-in/bank/settings';

export interface Biller {
  id: string;
  name: Wording;
  group: number;
  /** The colour of its logo, if it has one. */
  logo?: string;
  /** Added to a bill that is paid on its own. */
  fee?: number;
}

const groups: [number, Wording][] = [
  [1, ['Utilities', 'الخدمات العامة']],
  [2, ['Telecom and internet', 'الاتصالات والإنترنت']],
  [10, ['Government and education', 'الجهات الحكومية والتعليم']],
];

const billers: Biller[] = [
  { id: '010', name: ['North Power', 'طاقة الشمال'], group: 1, logo: '#a9501f' },
  { id: '011', name: ['Oasis Water', 'مياه الواحة'], group: 1, logo: '#1c7396' },
  { id: '012', name: ['Coast Gas', 'غاز الساحل'], group: 1 },
  { id: '013', name: ['Breeze Cooling', 'تبريد النسيم'], group: 1, fee: 5 },
  { id: '020', name: ['Falcon Fibre', 'ألياف الصقر'], group: 2, logo: '#17694a', fee: 5 },
  { id: '021', name: ['Dune Telecom', 'اتصالات الكثبان'], group: 2 },
  { id: '022', name: ['Star TV', 'تلفزيون النجمة'], group: 2 },
  { id: '023', name: ['Palm Net', 'شبكة النخيل'], group: 2 },
  { id: '030', name: ['Horizon Schools', 'مدارس الأفق'], group: 10, logo: '#0b2d41' },
  { id: '031', name: ['Valley University', 'جامعة الوادي'], group: 10 },
  { id: '032', name: ['City Parking', 'مواقف المدينة'], group: 10 },
  { id: '033', name: ['Harbour Authority', 'هيئة المرافئ'], group: 10 },
  { id: '169', name: ['Ministry of Justice', 'وزارة العدل'], group: 10 },
];

/** So many more are made up, to try a long catalogue. */
const extraBillers = setting('extraBillers', 0);
const catalogue = (): Biller[] => [
  ...billers,
  ...Array.from({ length: extraBillers() }, (_, index): Biller => ({
    id: `${1000 + index}`,
    name: [`Supplier ${index}`, `المورد ${index}`],
    group: 1,
  })),
];

export const billerOf = (id: unknown): Biller =>
  catalogue().find((biller) => biller.id === id) ??
  refuse('BILLER', ["We don't recognise this biller.", 'هذا المفوتر غير معروف.']);

export const describeBiller = (request: Request, { id, name }: Pick<Biller, 'id' | 'name'>): string =>
  `${id}: ${inLanguageOf(request, name)}`;

const listed = (request: Request) =>
  catalogue()
    .filter(({ group }) => fitsCriterion(request.params['groupId'], group))
    .map((biller) => ({ id: biller.id, description: describeBiller(request, biller), billerGroups: [biller.group] }));

const bills = '/private/v1/bills';

export const billerRoutes = Router()
  .get(`${bills}/billersGroup`, (request, response) => {
    response.json(groups.map(([id, name]) => ({ id: String(id), description: inLanguageOf(request, name) })));
  })
  .get(`${bills}/billers`, (request, response) => void response.json(listed(request)))
  .get(`${bills}/billers/:groupId`, (request, response) => void response.json(listed(request)))
  .get(`${bills}/billerLogos`, (_request, response) => {
    const withLogo = billers.filter(({ logo }) => logo);
    response.json(
      withLogo.map(({ id, group }) => ({ id, billerId: id, serviceGroupId: group, contentType: 'image/svg+xml' })),
    );
  })
  .get('/private/v1/resources/billerLogos/:groupId/:billerId', (request, response) => {
    const colour = billerOf(request.params['billerId']).logo ?? notFound();
    const shapes = `<path fill="${colour}" d="M0 0h40v40H0z"/><path fill="#fff" d="m20 9 11 11-11 11L9 20z"/><circle cx="20" cy="20" r="4" fill="${colour}"/>`;
    response.type('image/svg+xml').send(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">${shapes}</svg>`);
  });
