import { Router } from 'express';

import { labelTree } from '#stand-in/bank/labels';

export const labelRoutes = Router().get('/public/v1/labels', async (request, response) => {
  const { tree, etag } = await labelTree();
  response.setHeader('etag', etag);
  if (request.headers['if-none-match'] === etag) return void response.status(304).end();
  response.json(tree);
});
