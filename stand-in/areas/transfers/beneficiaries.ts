import { type Request, Router } from 'express';

import { inLanguageOf, type Wording } from '#stand-in/bank/language';

interface Sample {
  /** The one that bookings name. */
  id: string;
  type: string;
  name: Wording;
}

const samples: readonly Sample[] = [
  { id: '501', type: 'LOCAL', name: ['Omar Saleh', 'عمر صالح'] },
  { id: '502', type: 'INTERNATIONAL', name: ['Lina Haddad', 'لينا حداد'] },
  { id: '503', type: 'BANK', name: ['Noura Ali', 'نورة علي'] },
];

const list = (request: Request, types: readonly string[]) =>
  samples
    .filter(({ type }) => types.includes(type))
    .map(({ id, type, name }) => ({
      id: Number(id),
      beneficiaryId: id,
      templateId: id,
      type,
      status: 'ACTIVE',
      name: inLanguageOf(request, name),
      nickName: inLanguageOf(request, name),
    }));

const resource = '/private/v1/beneficiaries';

export const beneficiaryRoutes = Router()
  .get(`${resource}/sariswift`, (request, response) => void response.json(list(request, ['LOCAL', 'INTERNATIONAL'])))
  .get(`${resource}/:type`, (request, response) => {
    // Nobody is left to be brought over from the merged bank.
    response.json(request.query['onlyInactive'] === 'true' ? [] : list(request, [request.params.type]));
  });
