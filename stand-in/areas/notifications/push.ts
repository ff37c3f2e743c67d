import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

/** The phones of a customer that get notices, by their push tokens. */
export const pushDevicesOf = rememberedFor((_owner: Person) => new Set<string>());

export const pushRoutes = Router()
  .get('/private/v1/cncRegistrationTransaction/checkIfRegister', (request, response) => {
    const devices = pushDevicesOf(customer(request));
    const { pushId, oldPushId } = request.query;
    response.json(devices.has(String(pushId)) || devices.has(String(oldPushId)));
  })
  .post('/private/v1/cncRegistrationTransaction/registerDevice', (request, response) => {
    const owner = customer(request);
    if (!request.body?.pushId) refuse('PUSH_ID', 'The phone has no push token.');
    pushDevicesOf(owner).add(request.body.pushId);
    response.json({ ...request.body, id: randomUUID(), owner: owner.username, state: 'SUCCESS' });
  })
  .post('/private/v1/savePush', (request, response) => {
    const { pushId, oldPushId } = request.body as { pushId: string; oldPushId: string | null };
    const devices = pushDevicesOf(customer(request));
    if (oldPushId) devices.delete(oldPushId);
    devices.add(pushId);
    response.json({});
  });
