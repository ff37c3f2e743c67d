/*
 * Follows complaints from choosing a subject to rating the answer, and compares the screens with
 * what the bank received. The small helpers handle the nested subject list and the card sheets,
 * while the tests reach the form from the list, from a link or from a transaction. Lost, failed
 * and made-up answers come from `bank.faults`, and `bank.log` then shows whether a complaint was
 * sent once and with the right content.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { choose, sheetDone } from './controls';
import {
  audit,
  confirmWithCode,
  download,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  screenshot,
  settle,
} from './steps';

const registration = '/private/v1/complaintsRegistration';

/**
 * The codes go from the outer level inwards, as "CARDS" must be open before "ATM" can be tapped.
 * With an outer code alone the dialog stays open, which the first test uses to cancel halfway.
 */
async function chooseSubject(page: Page, ...codes: string[]): Promise<void> {
  await page.getByTestId('subject').click();
  for (const code of codes) await page.getByTestId(`subject-${code}`).click();
}

/**
 * The same pattern picks the card and then checks the field, so it has to match the text in both
 * places. If several cards match, the first is taken.
 */
async function chooseCard(page: Page, field: string, name: RegExp): Promise<void> {
  await page.getByTestId(`field-${field}`).click();
  await page.getByRole('radio', { name }).first().check();
  await screenshot(page, `complaint-${field}`);
  await sheetDone(page);
  await expect(page.getByTestId(`field-${field}`)).toContainText(name);
}

test('a complaint keeps its subject and document, and carries every field as text', async ({ page, bank }) => {
  await openFlow(page, 'incidentsAndComplaints');
  await expect(page.getByTestId(/^incident-7/).first()).toBeVisible();
  await screenshot(page, 'complaints');
  await page.getByTestId('incident-add').click();
  await chooseSubject(page, 'CARDS', 'ATM');
  // Starts on another subject and cancels. The complaint must keep CARDS and ATM, which the
  // request body confirms at the end.
  await chooseSubject(page, 'ACCOUNTS');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await page.locator('#description').fill('No cash came out');
  await page
    .locator('input[type=file]')
    .setInputFiles({ name: 'slip.pdf', mimeType: 'application/pdf', buffer: Buffer.from('slip') });
  await screenshot(page, 'complaint-new');
  await page.getByTestId('next').click();
  await expect(page.getByTestId('field-amount')).toBeVisible();
  await settle(page);
  // Going back must not lose the document, and the second "next" has to send it along. Its four
  // bytes "slip" become "c2xpcA==" in the request.
  await page.getByTestId('back').click();
  await expect(page.getByText('slip.pdf')).toBeVisible();
  await settle(page);
  await page.getByTestId('next').click();

  await choose(page, 'field-account', /\d/);
  await chooseCard(page, 'debitCard', /\d/);
  await chooseCard(page, 'creditCard', /0015/);
  await page.getByTestId('field-amount').locator('input').fill('500');
  await choose(page, 'field-city', 'Jeddah');
  await choose(page, 'field-district', 'As Safa');
  await page.getByTestId('field-atmBranch').click();
  await page.getByRole('dialog').getByText('Riyadh Olaya').first().click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^(Choose|Select) this/ })
    .click();
  await page.getByTestId('field-happenedAt').click();
  await sheetDone(page);
  await expect(page.getByTestId('field-atmBranch')).toContainText('Olaya');
  await audit(page);
  await screenshot(page, 'complaint-fields');
  await page.getByTestId('next').click();
  await confirmWithCode(page);
  await expect(page.getByTestId('row-reference')).toContainText('700109');
  await page.getByTestId('result-done').click();
  await expect(page.getByTestId(/^incident-700109/)).toContainText('No cash came out');

  const [{ body }] = await bank.log('POST', registration);
  // This subject has only two levels, so the third code is sent as null.
  expect(body).toMatchObject({
    areaCode: 'CARDS',
    subAreaCode: 'ATM',
    serviceCode: null,
    filesBase64: [{ key: 'slip.pdf', description: 'data:application/pdf;base64,c2xpcA==' }],
  });
  const fields = body?.['fields'] as { key: string; description: string }[];
  // The fields arrive as a list of pairs. Turning them into an object makes the check independent
  // of their order. Choices are sent as codes, so "As Safa" becomes "SAFA", the amount is the text
  // "500", and the home branch that was never filled in is null.
  expect(Object.fromEntries(fields.map(({ key, description }) => [key, description]))).toMatchObject({
    srDescription: 'No cash came out',
    channel: 'APP',
    debitCard: expect.stringMatching(/^\d{16}$/),
    creditCard: '520000******0015',
    amount: '500',
    district: 'SAFA',
    atmBranch: '102',
    homeBranch: null,
    happenedAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d$/),
  });
});

test('a complaint whose answer is lost is made once', async ({ page, bank }) => {
  await openFlow(page, 'addIncident');
  await chooseSubject(page, 'DIGITAL', 'LOGIN');
  await page.locator('#description').fill('The code is late');
  await page.getByTestId('next').click();
  await loseConfirmation(bank, registration);
  await page.getByRole('button', { name: 'Send complaint' }).click();
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Lets the bank answer normally again. "next" must then find the complaint that was already made
  // and show its number, so the log still holds a single request.
  await bank.faults();
  await page.getByTestId('next').click();
  await expect(page.getByTestId('row-reference')).toContainText('700109');
  expect(await bank.log('POST', registration)).toHaveLength(1);
});

test('an answer is shared, rated, and followed by a call only when the bank knows of it', async ({ page, bank }) => {
  await openFlow(page, 'incidentsAndComplaints');
  await page.getByRole('searchbox').fill('104');
  await page.getByTestId(/^incident-700104/).click();
  const file = await download(page, () => page.getByTestId('incident-share').click());
  expect([file.name, file.text]).toEqual(['incident.pdf', expect.stringContaining('700104')]);

  await bank.faults({ path: '/private/v1/users/contact_ticket', status: 500 });
  await page.getByTestId('no').click();
  await page.getByTestId('help-call').click();
  // The message is hidden before the answer arrives too, so checking at once would prove nothing.
  // Only after settling does its absence show that the failed request promised no call.
  await settle(page);
  await expect(page.getByText("We'll call you")).toBeHidden();
  await page.getByTestId('help-call').click();
  await expect(page.getByText("We'll call you")).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByTestId(/^incident-700104/).click();
  await page.getByTestId('yes').click();
  await page.getByTestId('star-3').click();
  await page.getByTestId('rate').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Too slow');
  await page.getByTestId('send').click();
  await expect(page.getByText('Thank you for your rating')).toBeVisible();
  // The stars are sent as text, so the third star becomes "3" and not a number.
  expect(await bank.log('POST', '/private/v1/complaints/evaluation')).toMatchObject([
    { body: { srNumber: '700104', evaluationStars: '3', evaluationComments: 'Too slow' } },
  ]);
});

test('the complaint that is tapped opens, also among others without a number', async ({ page, bank }) => {
  // The first two complaints have no number. Looking up the tapped one by number would find
  // "Cards" for both, so the second row must open by its own identity.
  const body = [{ complaintService: 'Cards' }, { description: 'My card is late' }, { complaintNumber: '7' }];
  // A fault with status 200 simply replaces the bank's list with this body.
  await bank.faults({ path: '/private/v1/complaints', status: 200, body });
  await openFlow(page, 'incidentsAndComplaints');
  const rows = page.getByTestId(/^incident-.*\d$/);
  await expect(rows).toHaveText([/^\s*Cards\s*$/, /Complaint.*My card is late/, /^\s*7\s*$/]);
  await rows.nth(1).click();
  await expect(page.getByRole('dialog')).toContainText('My card is late');
});

test('a complaint about a transaction begins with its description, the next one empty', async ({ page }) => {
  await logIn(page);
  await page.getByTestId('account-0').click();
  await page.locator('app-transaction-row').first().click();
  await page.getByTestId('tx-incident').first().click();
  await expect(page.locator('#description')).toHaveValue(/\w/);
  await settle(page);
  await page.getByTestId('cancel').click();
  await expect(page).toHaveURL(/\/private\/accounts\//);
  await settle(page);
  // Opens the form again in the same session, where the text from the transaction would still show
  // if leaving the form had not dropped it.
  await followLink(page, 'addIncident');
  await expect(page.locator('#description')).toHaveValue('');
});
