import { generateKeyPairSync } from 'node:crypto';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';

import { expect, test } from '@playwright/test';
import express, { type ErrorRequestHandler, Router } from 'express';

import { areas } from '#stand-in/areas/index';
import { serveAreas } from '#stand-in/bank/area';
import { encryptFor } from '#stand-in/bank/field-encryption';
import { valueOf } from '#stand-in/bank/money';
import { startLogin } from '#stand-in/bank/session';
import { resetBank } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { accountsOf } from '#stand-in/data/accounts';
import { people } from '#stand-in/data/people';

const amal = () => people().find(({ username }) => username === 'amal_01')!;
const router = Router();
// `debit` tells the router what to take and from where, and `commit` gets the fields of the POST
// beside those of the PATCH. It returns what it got as `seen`, so a test can tell that the PIN
// arrived although the answers show it as null.
twoPhase(router, '/gifts', {
  debit: (_owner, { account, amount }) => ({ account, value: valueOf(amount), text: 'Gift', type: 'TRANSFER' }),
  ready: () => true,
  commit: (_owner, { newPin }, { otpCode }) => ({ seen: [newPin, otpCode] }),
});
/**
 * Express knows an error handler by its four parameters, so the unused `_next` has to stay.
 */
const tellCode: ErrorRequestHandler = ({ code }, _request, response, _next) => void response.json({ code });
const app = express()
  .use(express.json(), (request, _response, next) => {
    // The login must be on the request before the router runs, and `tellCode` must come after the
    // router to receive its errors.
    request.login = startLogin(amal(), 'full', 'full');
    next();
  })
  .use(router, tellCode);

let server: ReturnType<typeof app.listen>;
test.beforeEach(async () => {
  serveAreas(areas);
  resetBank();
  // Port 0 lets the system choose a free one, which `send` can read from the server once it is
  // listening.
  await once((server = app.listen(0, '127.0.0.1')), 'listening');
});
test.afterEach(() => void server.close());

async function send(method: string, below: string, body: object): Promise<Record<string, unknown>> {
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/gifts${below}`;
  const headers = { 'content-type': 'application/json' };
  return (await fetch(address, { method, headers, body: JSON.stringify(body) })).json() as never;
}
/**
 * The changes are spread last, so each test names only what differs from a valid gift of 10 from
 * account 0.
 */
const create = (changes: object) => send('POST', '', { account: { id: 0 }, amount: { value: 10 }, ...changes });
const set = ({ id }: Record<string, unknown>, state: string) => send('PATCH', `/${id}`, { state, otpCode: '77' });

test('the stand-in takes money only from an own active account that can pay', async () => {
  const refusals = {
    UNKNOWN_ACCOUNT: { account: null },
    ACCOUNT_INACTIVE: { account: 4 },
    CURRENCY: { account: { id: 2 } },
    AMOUNT: { amount: { value: null } },
    INSUFFICIENT_FUNDS: { amount: '1000000' },
  };
  for (const [code, changes] of Object.entries(refusals)) expect(await create(changes)).toEqual({ code });
});

test('the stand-in books once, checks the funds again, and keeps a cancel final', async () => {
  const amount = accountsOf(amal())[0]!.balance - 1;
  // Creating takes no money: both fit the balance now. Once the first is booked, balance -
  // (balance - 1) leaves 1, so the second fails on its 10 at confirmation.
  const [first, second] = [await create({ amount, newPin: '4321' }), await create({})];
  await set(first, 'SUCCESS');
  expect(await set(first, 'SUCCESS')).toMatchObject({ state: 'SUCCESS', newPin: null, seen: ['4321', '77'] });
  expect(await set(first, 'CANCELLED')).toEqual({ code: 'STATE' });
  expect(await set(second, 'SUCCESS')).toEqual({ code: 'INSUFFICIENT_FUNDS' });
  expect(await set(second, 'CANCELLED')).toMatchObject({ state: 'CANCELLED' });
  expect(await set(second, 'SUCCESS')).toEqual({ code: 'STATE' });
  expect([first['newPin'], accountsOf(amal())[0]!.balance]).toEqual([null, 1]);
});

test('the stand-in encrypts for a key as the app sends it', () => {
  const pem = generateKeyPairSync('rsa', { modulusLength: 1024 }).publicKey.export({ type: 'spki', format: 'pem' });
  // Drops the BEGIN and END lines and joins the rest with a backslash and an n as two characters,
  // not with real line breaks.
  const header = String(pem).trim().split('\n').slice(1, -1).join('\\n');
  // A 1024-bit key gives 128 bytes, and base64 turns these into 43 groups of 4 characters, which
  // is 172.
  expect(encryptFor(header, '1234')).toHaveLength(172);
});
