/*
 * Checks that an inactive account stays inactive when the identity check fails, whether the bank
 * answers with an error or no answer arrives at all. One customer goes through both failures, then
 * cancels, and another logs in to show that the page still works.
 */
import { expect, test } from './bank';
import { enterCode, enterPassword, loseAnswers, openApp } from './steps';

const SESSION = '/public/v2/online_account_opening/retrieve_session';

test('a failed identity check wakes no account: it says why, and can be tried again', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'dana_03');
  await enterCode(page, '1234');
  const message = page.getByRole('heading', { name: 'Your account is inactive' });
  const verify = page.getByRole('button', { name: 'Verify my identity' });
  await expect(message).toBeVisible();
  await bank.faults({
    path: SESSION,
    status: 500,
    body: { code: 'mwexception', message: 'Nafath did not confirm you.' },
  });
  await verify.click();
  await expect(page.getByText('Nafath did not confirm you.')).toBeVisible();
  await loseAnswers(page, SESSION);
  await verify.click();
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  await expect(message).toBeVisible();
  // Two taps but one entry: the lost attempt isn't in the bank's log.
  expect(await bank.log('GET', SESSION)).toHaveLength(1);
  expect(await bank.log(undefined, /party_info|elm_info|customer/)).toEqual([]);

  await page.getByText('Cancel').click();
  await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
  await enterPassword(page, 'basim02');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});
