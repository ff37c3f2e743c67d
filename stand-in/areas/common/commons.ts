import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';

const purposes = `
LOGIN REGISTRATION GENERIC TOKENS OLP_REGISTRATION CREDIT_CARDS PFTOPUP_TC PFTOPUP_PN PFTOPUP_SIMAH PREPAID_CARD
TRANSFERS BILLPAYMENTS AUTHLETTER FATCA ONLINE_ACCOUNT_OPENING
`
  .trim()
  .split(/\s+/);

/** What the app asks whoever uses it. */
export const commonsRoutes = Router()
  .post('/public/v1/terms', (request, response) => {
    const purpose = String(request.body?.purpose);
    if (!purposes.includes(purpose)) refuse('PURPOSE', 'There are no terms for this purpose.');
    const language = inLanguageOf(request, ['en', 'ar']);
    const page = `${request.protocol}://${request.get('host')}${request.baseUrl}/public/v1/terms/${purpose}`;
    response.json({ termsAndConditionsUrl: `${page}?language=${language}` });
  })
  .get('/public/v1/terms/:purpose', (request, response) => {
    const isArabic = request.query['language'] === 'ar';
    const [title, text] = isArabic
      ? ['الشروط والأحكام', 'هذا نموذج. هنا يضع البنك شروطه وأحكامه.']
      : ['Terms and conditions', 'This is a sample. The bank keeps its terms and conditions here.'];
    response.type('html').send(`<!doctype html>
<html lang="${isArabic ? 'ar' : 'en'}" dir="${isArabic ? 'rtl' : 'ltr'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="max-width: 40rem; margin: 2rem auto; padding: 0 1rem; font: 1rem/1.6 sans-serif"><h1>${title}</h1><p>${text}`);
  })
  .post('/public/v1/commons/attribution', (_request, response) => void response.json({}));
