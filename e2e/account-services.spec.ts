/*
 * Drives the account services in a browser: statements as PDFs, cheque books, and letters about an
 * account. A test logs in, opens a service from an account and compares what the page shows with
 * the requests that `bank.log` has kept. `bank.faults` delays or replaces the answer to a coming
 * request, so it has to be called before that request goes out. A fault without `times` is spent
 * on one request, which is why a second try can succeed without any clearing up.
 */
import type { Page } from '@playwright/test';

import { confirmChequeBooks, openService, orderChequeBooks } from './accounts.steps';
import { expect, test } from './bank';
import { acceptTerms, api, chooseAccount, tap, tapTwice } from './controls';
import { audit, download, enterCode, enterPassword, logIn, loseAnswers, screenshot, settle } from './steps';

const chequeBooks = `${api}/chequebooks`;
const letters = `${api}/eStatementStamp`;
/**
 * Spread into a fault next to its path. The message is the text that tests look for, to learn
 * whether a failure was told in a notice.
 */
const broken = { status: 500, body: { code: 'mwexception', message: 'The bank is resting.' } };

test('hands over the statement that was tapped, as a PDF', async ({ page, bank }) => {
  await logIn(page);
  await openService(page, 'eStatements');
  // The number in a test id is not the place on the page. Number 2 is skipped, so six rows reach
  // at least to number 6.
  await expect(page.locator('[data-test^=statement-]')).toHaveCount(6);
  await expect(page.getByTestId('statement-2')).toHaveCount(0); // its correction stands above it
  await audit(page);

  // The clicks are passed as a function, so that `download` runs them itself and can be listening
  // before the file comes.
  const save = (index: number) =>
    download(page, async () => {
      await page.getByTestId(`statement-${index}`).getByRole('button').click();
      await page.getByTestId('statement-as-PDF').click();
    });
  const first = await save(0);
  expect(first.name).toBe('e-statement.pdf');
  // `[^]*` also runs across line breaks, which a plain dot would not, so the three texts need only
  // follow each other in this order.
  expect(first.text).toMatch(/000001600002[^]*Closing balance[^]*Corner Market/);
  expect((await save(3)).text).not.toBe(first.text);
  const files = await bank.log('GET', /estatements\/\d+\/pdf$/);
  // Tapping rows 0 and 3 must ask for 0 and 3 in that order. An app that went by place on the page
  // would ask for another number instead of 3.
  expect(files.map(({ path }) => path)).toEqual([0, 3].map((index) => `${api}/accounts/1/estatements/${index}/pdf`));
});

test('shows no statement of another account when those of this one fail', async ({ page, bank }) => {
  await logIn(page);
  await openService(page, 'eStatements', 0);
  await expect(page.getByTestId('statement-0')).toBeVisible();
  // The first Back leads to the account page, the second leaves it, so that another account can be
  // opened.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  // Only account 1 fails. Had the page kept the rows of account 0, `statement-0` would still stand
  // there beside the error.
  await bank.faults({ path: `${api}/accounts/1/estatements`, ...broken });
  await openService(page, 'eStatements', 1);
  await expect(page.getByText("We couldn't load your statements")).toBeVisible();
  await expect(page.getByText('The bank is resting.')).toHaveCount(0); // the page tells it, so no notice does
  await expect(page.getByTestId('statement-0')).toHaveCount(0);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('statement-0')).toBeVisible();
});

test('leads back to the account that was open, whatever list has arrived meanwhile', async ({ page, bank }) => {
  await bank.faults({ path: '/private/v1/accountsAll', delayMs: 4000 });
  // Listening starts before the login, because an answer that came before the wait began would be
  // missed.
  const list = page.waitForResponse('**/accountsAll');
  await logIn(page);
  await openService(page, 'eStatements');
  await expect(page.getByTestId('statement-0')).toBeVisible();
  // Back is pressed only after the late list is in, since its arrival is what could swap the open
  // account for another.
  await list;
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Everyday account' })).toBeVisible();
});

test.describe('cheque books', () => {
  // Counts requests for orders: `/chequebooks` and `/chequebooks/17` match, `/chequebooks/17/x`
  // does not. The method tells an order (POST) from its confirmation (PATCH).
  const sent = async (bank: { log(method: string, path: RegExp): Promise<unknown[]> }, method: string) =>
    (await bank.log(method, /\/chequebooks(\/[^/]+)?$/)).length;

  /** Orders two books for an account, up to the second factor. */
  async function order(page: Page): Promise<void> {
    await openService(page, 'chequeBook');
    // One step of the slider makes two books of 25 pages, hence the 50 pages here and `nBooks:
    // '2'` in the request.
    await page.getByRole('slider').press('ArrowRight');
    await expect(page.getByText('50 pages')).toBeVisible();
    await orderChequeBooks(page);
  }

  test('are ordered once the right code is given, for the account that was open', async ({ page, bank }) => {
    // The late list arrives when the service may already be open, and must not change its account.
    // The slow POST leaves time to go back while the order is under way.
    await bank.faults(
      { path: `${api}/accountsAll`, delayMs: 3000 },
      { method: 'POST', path: chequeBooks, delayMs: 1500 },
    );
    await logIn(page);
    await order(page);
    await page.goBack(); // nobody leaves an order that is on its way
    await enterCode(page, '9999');
    await expect(page.getByText("That code isn't right")).toBeVisible();
    // The order exists by now, but its confirmation may go out only after a code was accepted.
    expect(await sent(bank, 'PATCH')).toBe(0);
    await enterCode(page, '1234');
    await expect(page.getByText('Cheque books ordered')).toBeVisible();
    await audit(page);

    const [{ body }] = await bank.log('POST', chequeBooks);
    expect(body).toMatchObject({ accountCacheId: 1, nBooks: '2', receivingBranch: '204', bookType: 'P' });
    await page.getByText('Done').click();
    await expect(page.getByTestId('details-more')).toBeVisible();
  });

  test('are not ordered when the customer gives up the code, and nothing is lost', async ({ page, bank }) => {
    await logIn(page);
    await order(page);
    await page.locator('app-code-entry').getByText('Cancel').click();
    // Cancel alone does not end the request; it raises a question that has to be answered too.
    await page.getByRole('dialog', { name: 'Stop this request?' }).getByRole('button', { name: 'Stop' }).click();
    await expect(page.getByTestId('cheque-branch')).toContainText('Jeddah As Safa');
    expect(await sent(bank, 'PATCH')).toBe(0);
    // Going back and forth shows that both steps kept their values: the number of pages and the
    // branch.
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.getByText('50 pages')).toBeVisible();
    await page.getByRole('button', { name: 'Next' }).click();
    await expect(page.getByTestId('cheque-branch')).toContainText('Jeddah As Safa');
  });

  test('leave nothing for the next customer when the session is lost in the sheet', async ({ page, bank }) => {
    await logIn(page);
    await order(page);
    // The fault is for the check of the code, not for its sending.
    await expect.poll(async () => (await bank.log('PATCH', '/auth/v1/mfa')).length).toBe(1);
    const tooMany = { code: 'otp', message: 'Too many tries.', details: [{ code: '401' }] };
    // Sending and checking a code share method and path, so a fault can't tell them apart. The
    // first is already in the log, so this one falls on the check.
    await bank.faults({ method: 'PATCH', path: '/auth/v1/mfa', status: 400, body: tooMany });
    await enterCode(page, '9999');
    await expect(page.getByText('Too many tries.')).toBeVisible();

    // Marks the end of the first customer's requests, so that `slice(before)` below holds only
    // what came after.
    const before = (await bank.log()).length;
    await enterPassword(page, 'basim02');
    await expect(page.getByText(/Good \w+, Basim/)).toBeVisible();
    await settle(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    const tokens = (await bank.log()).slice(before).map(({ headers }) => headers['x-mfa-token']);
    // Requests without the header give undefined and are filtered out. Any token left over would
    // belong to the first customer's second factor.
    expect(tokens.filter(Boolean)).toEqual([]);
    expect(await sent(bank, 'PATCH')).toBe(0);

    // The second customer must also be able to order, not merely be spared the old sheet.
    await order(page);
    await enterCode(page, '1234');
    await expect(page.getByText('Cheque books ordered')).toBeVisible();
  });

  test('say so when the order never reached the bank', async ({ page }) => {
    await logIn(page);
    await loseAnswers(page, chequeBooks);
    await order(page);
    // A lost order is told apart from a lost confirmation, for which the next test expects a
    // warning that it may have gone through.
    await expect(page.getByText("We didn't hear back from the bank. Check your connection")).toBeVisible();
  });

  test('are ordered once, however many answers get lost', async ({ page, bank }) => {
    await logIn(page);
    await order(page);
    // With `after`, the bank carries out the confirmation and only its answer is lost. The failing
    // GET keeps the app from looking up the outcome, so it can't say yes or no.
    await bank.faults(
      { method: 'PATCH', path: `${chequeBooks}/*`, status: 502, after: true },
      { method: 'GET', path: `${chequeBooks}/*`, status: 500 },
    );
    await enterCode(page, '1234');
    await expect(page.getByText(/this may already have gone through/)).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await confirmChequeBooks(page);
    await expect(page.getByText('Cheque books ordered')).toBeVisible();
    // The second confirmation by the customer ends in success without a second POST or PATCH, so
    // the app has recognised the first order.
    expect([await sent(bank, 'POST'), await sent(bank, 'PATCH')]).toEqual([1, 1]);
  });

  test('can be ordered after the branches failed to load, and a branch is found on the map', async ({ page, bank }) => {
    await bank.faults({ path: `${chequeBooks}/branches`, ...broken });
    await logIn(page);
    await openService(page, 'chequeBook');
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByRole('button', { name: 'Find one on the map' }).click();
    await page.getByText('Makkah Al Aziziyah').click();
    await page.getByRole('button', { name: 'Choose this branch' }).click();
    await expect(page.getByTestId('cheque-branch')).toContainText('Makkah Al Aziziyah');
  });
});

for (const { name, file, type } of [
  { name: 'issueIbanLetter', file: 'iban_letter.pdf', type: 'IBAN' },
  { name: 'issueBalanceCertificate', file: 'balance_certificate.pdf', type: 'BALANCE' },
]) {
  test(`orders a new letter with each download (${type})`, async ({ page, bank }) => {
    await logIn(page);
    await openService(page, name, 0);
    const next = page.getByRole('button', { name: 'Next' });
    // Next must be locked again after an account is picked. This also runs each time the service
    // is reopened, so a tick kept from the letter before would be noticed.
    const choose = async (account: string) => {
      await chooseAccount(page, 'letter-account', page.getByRole('radio', { name: account }));
      await expect(next).toHaveAttribute('aria-disabled', 'true');
      await page.getByRole('checkbox').check();
    };
    await expect(page.getByTestId('row-iban')).toContainText(/SA.*0160\s0001/); // the account that it was opened from
    await choose('Everyday account');
    await expect(page.getByTestId('row-iban')).toContainText(/SA.*0160\s0002/);
    await audit(page);
    await next.click();
    const explanation = page.getByText('Until then, nothing is ordered.');
    await expect(explanation).toBeVisible();
    await audit(page);
    await screenshot(page, `letter-${type}`);
    await page.getByText('Done').click();
    await expect(page.getByTestId('details-more')).toBeVisible();
    // Reaching the last page and leaving it with Done must cost the customer nothing; the order
    // goes out with the download.
    expect(await bank.log('POST', letters)).toHaveLength(0);

    const openAgain = async () => {
      await tap(page, 'details-more', `details-service-${name}`);
      await choose('Everyday account');
      await next.click();
    };
    await openAgain();
    const tapDownload = () => page.getByRole('button', { name: 'Download the PDF' }).click();
    // The first tap spends the fault of the order. The second tap orders successfully and spends
    // the fault of the file.
    await bank.faults({ method: 'POST', path: letters, ...broken }, { path: `${letters}/*`, ...broken });
    for (const failed of [letters, 'downloadPDF']) {
      await tapDownload();
      await expect(page.getByText('The bank is resting.'), failed).toHaveCount(1);
      // The notice is closed before the next round, or the count of one could be met by the old
      // notice.
      await page.locator('.qui-notification').getByRole('button').click();
      await expect(explanation).toBeVisible();
    }
    // The letter whose file has not come says what was true then. Nobody gets it later.
    await page.getByText('Done').click();
    await openAgain();
    const files = [await download(page, tapDownload), await download(page, tapDownload)];
    expect(files.map((letter) => letter.name)).toEqual([file, file]);
    expect(files[0].text).toMatch(/AMAL NASSER SALEM[^]*01600002/);

    const ordered = await bank.log('POST', letters);
    // Four taps, four orders: the first refused, the second accepted but without its file, the
    // last two complete.
    expect(ordered.map(({ body, status }) => [body?.['accountIndex'], body?.['typeLetter'], status])).toEqual(
      [500, 200, 200, 200].map((status) => [1, type, status]),
    );
    // The id of a letter is the last but one part of the path, before `downloadPDF`.
    const fetched = (await bank.log('GET', /downloadPDF$/)).map(({ path }) => path.split('/').at(-2) as string);
    expect(new Set(fetched).size).toBe(3);
    // Each file contains its letter's id. Fetch 0 failed, so the two files must come from fetches
    // 1 and 2, in that order.
    expect(files.map(({ text }) => fetched.findIndex((id) => text.includes(id)))).toEqual([1, 2]);
  });
}

test('a letter is ordered once by two taps, and its file comes to no later page', async ({ page, bank }) => {
  const files: string[] = [];
  // Listens during the whole test, so a file that turns up on a later page is counted as well.
  page.on('download', (file) => files.push(file.suggestedFilename()));
  await logIn(page);
  await openService(page, 'issueIbanLetter');
  await acceptTerms(page);
  await tap(page, 'next');
  // The slow order lets the second tap fall while the first is under way; the slow file is still
  // out when the page is left.
  await bank.faults({ method: 'POST', path: letters, delayMs: 1000 }, { path: `${letters}/*`, delayMs: 20_000 });
  await tapTwice(page, 'result-action');
  await expect.poll(() => bank.log('POST', letters)).toHaveLength(1);
  const button = page.getByRole('button', { name: 'Download the PDF' });
  await expect(button).toBeDisabled();
  await tap(page, 'result-done', 'details-more', 'details-service-issueIbanLetter');
  await acceptTerms(page);
  await tap(page, 'next');
  await download(page, () => button.click());
  await settle(page);
  // Two orders but one file: the first letter's file was dropped together with its page.
  expect([files, (await bank.log('POST', letters)).length]).toEqual([['iban_letter.pdf'], 2]);
});

test('a balance certificate keeps a hidden balance to itself', async ({ page }) => {
  await logIn(page);
  await page.getByTestId('account-options-1').click();
  await page.getByTestId('account-option-HideBalance').click();
  await expect(page.getByTestId('account-1').getByRole('img', { name: 'Hidden amount' })).toBeVisible();
  await openService(page, 'issueBalanceCertificate');
  await chooseAccount(page, 'letter-account', page.getByRole('radio', { name: 'Everyday account' }));
  // Waits for the details to be there, because the missing balance row would also be missing on a
  // page still empty.
  await expect(page.getByTestId('row-iban')).toBeVisible();
  await expect(page.getByTestId('row-balance')).toHaveCount(0);
  await expect(page.getByTestId('letter-account').getByRole('img', { name: 'Hidden amount' })).toBeVisible();
  // The counter-check: an account that is not hidden does show its balance, so the row was left
  // out because of the hiding.
  await chooseAccount(page, 'letter-account', page.getByRole('radio', { name: 'Current account' }));
  await expect(page.getByTestId('row-balance')).toContainText('84,250.75 SAR');
});
