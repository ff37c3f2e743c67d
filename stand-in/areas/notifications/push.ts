/*
 * Keeps the devices of each customer in a map from push token to device, and serves registration,
 * listing and changes. The phone's own calls register a token or move a device to a new one, while
 * the list and the operations at the end manage what is there. They work on the map from
 * pushDevicesOf, whose size also tells the preferences whether push is enabled. At most one device
 * is primary at a time.
 */
import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { customer, fullyLoggedIn } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

interface PushDevice {
  shortName: string;
  deviceType: string;
  deviceVersion: string;
  activeSince: string;
  isPrimary: boolean;
  active: boolean;
}

const device = (
  shortName: string,
  deviceType: string,
  deviceVersion: string,
  activeSince: string,
  isPrimary = false,
): PushDevice => ({ shortName, deviceType, deviceVersion, activeSince, isPrimary, active: true });
const newDevice = () => device('Phone', 'Android', '', dayOf(new Date()));

/** The phones of a customer that get notices, by their push tokens. */
export const pushDevicesOf = rememberedFor(
  ({ sample }: Person) =>
    new Map<string, PushDevice>(
      sample === 'amal_01'
        ? [
            ['push-iphone', device('iPhone 15', 'iOS', '18', '2025-11-20', true)],
            ['push-galaxy', device('Galaxy S22', 'Android', '14', '2024-05-02')],
            ['push-ipad', device('iPad Air', 'iPadOS', '17', '2023-09-12')],
          ]
        : [],
    ),
);

export const pushRoutes = Router()
  .get('/private/v1/cncRegistrationTransaction/checkIfRegister', (request, response) => {
    const devices = pushDevicesOf(customer(request));
    const { pushId, oldPushId } = request.query;
    // Either token is enough, since a phone whose token has changed may still be held under the
    // old one.
    response.json(devices.has(String(pushId)) || devices.has(String(oldPushId)));
  })
  .post('/private/v1/cncRegistrationTransaction/registerDevice', (request, response) => {
    const owner = customer(request);
    if (!request.body?.pushId) refuse('PUSH_ID', 'The phone has no push token.');
    // Registering a known token again replaces its entry, so the device becomes an active,
    // non-primary phone that starts today.
    pushDevicesOf(owner).set(request.body.pushId, newDevice());
    response.json({ ...request.body, id: randomUUID(), owner: owner.username, state: 'SUCCESS' });
  })
  .post('/private/v1/savePush', (request, response) => {
    const { pushId, oldPushId } = request.body as { pushId: string; oldPushId: string | null };
    const devices = pushDevicesOf(customer(request));
    // Must come before the delete: the entry under the old token carries its name, start day and
    // primary mark over to the new one. A phone known under neither token gets a fresh device.
    const known = devices.get(oldPushId ?? pushId) ?? devices.get(pushId) ?? newDevice();
    if (oldPushId) devices.delete(oldPushId);
    devices.set(pushId, known);
    response.json({});
  });

pushRoutes.get('/private/v1/cnc/retrieveDeviceList', (request, response) => {
  const devices = [...pushDevicesOf(customer(request))];
  response.json(
    devices.map(([token, known]) => ({ ...known, token, deviceUniqueId: `id-${token}`, primary: known.isPrimary })),
  );
});

const changes: Record<string, Partial<PushDevice>> = {
  makePrimary: { isPrimary: true },
  makeNonPrimary: { isPrimary: false },
  activateDevice: { active: true },
  deactivateDevice: { active: false },
};
for (const [operation, change] of Object.entries(changes)) {
  pushRoutes.post(`/private/v1/cnc/${operation}`, (request, response) => {
    const devices = pushDevicesOf(fullyLoggedIn(request));
    const named =
      devices.get(String(request.query['pushId'])) ??
      refuse('UNKNOWN_DEVICE', ["This device isn't registered.", 'هذا الجهاز غير مسجّل.']);
    // The mark is cleared on every device, the named one included, before Object.assign sets it,
    // so the order matters. For makeNonPrimary isPrimary is false, and no other device is touched.
    if (change.isPrimary) for (const other of devices.values()) other.isPrimary = false;
    Object.assign(named, change);
    response.json({});
  });
}
