import { spawn } from 'node:child_process';
import { once } from 'node:events';

import type { APIRequestContext } from '@playwright/test';
import { extractText } from 'unpdf';

import { runsOf } from '#stand-in/bank/pdf-text';

import { type Bank, expect, test } from './bank';

/** Logs in without the app, and answers a function that reads a private resource. */
async function reader(request: APIRequestContext, bank: Bank, username: string, language = 'en') {
  // This has to come before the token request, and it covers one login, so every reader sets it
  // anew.
  await bank.settings({ skipNextLoginCode: true });
  const login = await request.post('/api/public/v1/oauth/token', { data: { username, password: 'abc123' } });
  const headers = { authorization: `Bearer ${(await login.json()).access_token}`, 'accept-language': language };
  return (path: string) => request.get(`/api/private/v1${path}`, { headers });
}
const textOf = async (file: Buffer) => (await extractText(new Uint8Array(file), { mergePages: true })).text;

for (const { username, accounts, cards, holds, lacks } of [
  { username: 'amal_01', accounts: 5, cards: 14, holds: 'ESTAT_CREDITACCDET', lacks: 'HIGH_RISK_PEP' },
  { username: 'basim02', accounts: 2, cards: 2, holds: 'PERSONAL_INFO', lacks: 'ESTAT_CREDITACCDET' },
  { username: 'faris05', accounts: 1, cards: 0, holds: 'TOKEN', lacks: 'PERSONAL_INFO' },
  { username: 'omar_24', accounts: 0, cards: 0, holds: 'HIGH_RISK_PEP', lacks: 'IPO_CAPITAL_INCREASE' },
]) {
  test(`${username} has what the areas give, and nothing else`, async ({ request, bank }) => {
    const read = await reader(request, bank, username);
    // Splitting gives whole role names, so the checks below compare complete names and not parts
    // of them.
    const roles = (await (await read('/users')).json()).roles.split(', ');
    expect(roles).toContain(`FUNC_LM_${holds}`);
    expect(roles).not.toContain(`FUNC_LM_${lacks}`);
    expect(await (await read('/accounts')).json()).toHaveLength(accounts);
    const ids = (await (await read('/cards/credit')).json()).map(({ id }: { id: number }) => id);
    // Card ids count up from 0 in the order of the list: 14 cards must give 0 to 13, and no cards
    // an empty list.
    expect(ids).toEqual([...Array(cards).keys()]);
  });
}

test('a statement leads from its opening balance to its closing one, line by line', async ({ request, bank }) => {
  const read = await reader(request, bank, 'basim02');
  // Removing commas and points turns 84,250.75 into 8425075, so the sums are whole numbers and
  // need no rounding. A minus sign stays.
  const halalas = (text = '') => Number(text.replace(/[,.]/g, ''));
  for (const index of [0, 5]) {
    const text = await textOf(await (await read(`/accounts/1/estatements/${index}/pdf`)).body());
    let balance = halalas(/Opening balance (\S+)/.exec(text)?.[1]);
    const lines = [...text.matchAll(/(-?[\d,]+\.\d\d) (-?[\d,]+\.\d\d)/g)];
    // Guards the loop below, which would pass without checking anything if the pattern found no
    // lines.
    expect(lines.length).toBeGreaterThan(1);
    // The running balance moves on inside the expectation: after 1,000.00, a line with -15.00 must
    // show 985.00, as 100000 - 1500 = 98500.
    for (const [, amount, after] of lines) expect(halalas(after)).toBe((balance += halalas(amount)));
    expect(halalas(/Closing balance (\S+)/.exec(text)?.[1])).toBe(balance);
  }
});

test('a PDF speaks the language of the request, and keeps numbers and brackets in order', async ({ request, bank }) => {
  const read = await reader(request, bank, 'amal_01', 'ar');
  const text = await textOf(await (await read('/accounts/0/pdf')).body());
  expect(text).toContain('الرصيد');
  expect(text).toContain('84,250.75 SAR');
  expect(text).not.toContain('Balance');
  // The runs are listed from left to right, so the last Arabic word comes first. Brackets are
  // mirrored in right-to-left text, while 15 and SAR keep their characters in order.
  expect(runsOf('الرسوم (15 SAR) فقط')).toEqual(['( فقط', 'SAR', ' ', '15', 'الرسوم )']);
});

test('an empty address of the host opens the bank to this machine only', async () => {
  const env = { ...process.env, BANK_HOST: '' };
  const server = spawn(process.execPath, ['--import', 'tsx', 'stand-in/main.ts'], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The first output is expected to be the word ready and the address, from which the port is
  // taken.
  const [line] = (await once(server.stdout, 'data')) as [Buffer];
  const { port } = new URL(line.toString().trim().replace('ready ', ''));
  try {
    expect((await fetch(`http://127.0.0.1:${port}/__bank/code`)).status).toBe(200);
    // A bank that is open to the network answers at every address, also at this one.
    await expect(fetch(`http://127.0.0.2:${port}/__bank/code`)).rejects.toThrow();
  } finally {
    // Runs after a failed expectation too, so the child process doesn't outlive the test.
    server.kill();
  }
});
