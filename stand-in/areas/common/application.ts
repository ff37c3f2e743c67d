import { Router } from 'express';

import { applicationInfo } from '#stand-in/bank/application-info';
import { issueCsrf } from '#stand-in/bank/session';

export const applicationRoutes = Router().get('/public/v1/applications', (request, response) => {
  response.setHeader('x-csrf-token', issueCsrf(request.session));
  response.json(applicationInfo());
});
