/*
 * Walks through the notification list, its filter and its settings as a customer would, and
 * compares what the page shows with the requests the bank logged. A test enters by `openFlow`, or
 * by `logIn` where it has to start outside the notifications, and relies on notices the bank
 * already holds, such as n1, n2 and n60. Where a check is negative, such as a class being gone, a
 * positive check on another notice often stands beside it.
 */
import { expect, test } from './bank';
import { sheetDone, tap } from './controls';
import { audit, confirmWithCode, logIn, openFlow, pressBack, settle } from './steps';

const search = /inApp\/search_by_date$/;

test('after three deletions every other notice is still reached', async ({ page, bank }) => {
  await openFlow(page, 'notifications');
  await page.getByTestId('select').click();
  for (const id of ['n1', 'n2', 'n4']) await page.getByTestId(`notice-${id}`).click();
  await expect(page.getByText('3 selected')).toBeVisible();
  await audit(page);
  await page.getByTestId('delete').click();
  await page.getByRole('dialog', { name: 'Delete 3 notifications?' }).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByTestId('notice-n1')).toBeHidden();
  // Deletion goes out as one request for a notice, so three marked notices make three DELETEs.
  expect(await bank.log('DELETE')).toHaveLength(3);

  // The last item moves down as more pages load, so the scroll is repeated until n60 is in view.
  // The short timeouts end a stale attempt quickly. With pages of 25, three deletions pull three
  // notices of the second page over the border into the first, so simply asking for the next page
  // would step over them.
  await expect(async () => {
    await page.locator('app-notification-item').last().scrollIntoViewIfNeeded({ timeout: 500 });
    await expect(page.getByTestId('notice-n60')).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await page.getByTestId('select').click();
  // The first tap starts a selection and the second takes every notice in the list. 60 less the 3
  // deleted makes 57, so a smaller number would reveal a gap that reaching n60 does not.
  await page.getByTestId('select').click();
  await expect(page.getByText('57 selected')).toBeAttached();
});

test('a tab ends the selection, and what was marked as read stays so', async ({ page, bank }) => {
  await openFlow(page, 'notifications');
  await page.getByTestId('select').click();
  await page.getByTestId('notice-n2').click();
  await page.getByTestId('mark-read').click();
  await expect(page.getByTestId('notice-n2')).not.toHaveClass(/unread/);
  await page.getByTestId('select').click();
  await page.getByTestId('notice-n1').click();
  // The tab is changed while n1 is still marked, so the hidden delete button shows that the
  // selection ended with it.
  await page.getByTestId('chip-GENERAL').click();
  await expect(page.getByTestId('delete')).toBeHidden();
  // An unread n4 proves that the new list does show the unread state, which gives the missing
  // class on n2 its meaning.
  await expect(page.getByTestId('notice-n4')).toHaveClass(/unread/);
  await expect(page.getByTestId('notice-n2')).not.toHaveClass(/unread/);
  // `toEqual` allows no further parameter: a change of tab starts again at page 0 and sends no
  // dates.
  expect((await bank.log('GET', search)).at(-1)?.query).toEqual({ category: 'GENERAL', page: '0', size: '25' });
});

test('a notice that was unfolded is read, also at the next visit', async ({ page }) => {
  await openFlow(page, 'notifications');
  await expect(page.getByTestId('notice-n1')).toHaveClass(/unread/);
  await tap(page, 'notice-n1');
  await expect(page.getByTestId('notice-n1')).not.toHaveClass(/unread/);
  await tap(page, 'footer-settingsDashboard', 'footer-notifications');
  await expect(page.getByTestId('notice-n2')).toHaveClass(/unread/);
  await expect(page.getByTestId('notice-n1')).not.toHaveClass(/unread/);
});

test('a switch shows what the bank has stored', async ({ page, bank }) => {
  // Leaving the option and opening it again makes the switches show the stored state instead of
  // what was last tapped.
  const reopen = async () => {
    await settle(page);
    await page.getByTestId('back').click();
    await page.getByTestId('option-marketing').click();
  };
  await openFlow(page, 'notificationsSettings');
  await page.getByTestId('option-comingSoonFeature-1').click();
  await expect(page.locator('app-coming-soon-view')).toBeVisible();
  await settle(page);
  await pressBack(page);
  await page.getByTestId('option-marketing').click();
  await page.locator('#sms').uncheck();
  await page.getByTestId('next').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  // Cancelling the code asks for a confirmation first. Once stopped, the same page must be usable
  // again, hence the check on its button.
  await page.getByRole('button', { name: /^Stop/ }).click();
  await expect(page.getByTestId('next').locator('button')).toBeEnabled();
  await reopen();
  await expect(page.locator('#sms')).toBeChecked();

  await page.locator('#marketing').uncheck();
  await page.getByTestId('next').click();
  await confirmWithCode(page);
  await expect(page.getByText('Your choices are saved')).toBeVisible();
  await reopen();
  await expect(page.locator('#marketing')).not.toBeChecked();
  // Both attempts reached the bank, also the one cancelled at the code. Without sms the channels
  // are push alone, and without marketing the list is empty.
  const sent = (await bank.log('POST', /product_preferences$/)).map(({ body }) => body?.['products']);
  expect(sent).toMatchObject([
    [{ productChannelPreferences: [{ channels: ['push'] }] }],
    [{ productChannelPreferences: [{ channels: [] }] }],
  ]);
});

test('a period narrows the list, and Clear all brings the rest back', async ({ page, bank }) => {
  // Months count from 0, so this is 5 March 2020. The time must stand before the app opens,
  // because the calendar takes its month from it.
  await page.clock.setFixedTime(new Date(2020, 2, 5, 12));
  await openFlow(page, 'notifications');
  await page.getByTestId('notice-filter').click();
  await page.locator('qui-datepicker-range-field').click();
  // The word boundary keeps 13 March and 23 March from matching.
  await page.getByLabel(/\b3 March 2020/).click();
  await page.getByLabel(/\b5 March 2020/).click();
  await sheetDone(page);
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('No notifications in this period')).toBeVisible();
  expect((await bank.log('GET', search)).at(-1)?.query).toMatchObject({ dateFrom: '2020-03-03', dateTo: '2020-03-05' });

  await page.getByTestId('notice-filter').click();
  await page.getByRole('button', { name: 'Clear all' }).click();
  // The sheet is closed without Apply, so clearing has to work by itself.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('notice-n1')).toBeVisible();
});

test('a tapped campaign opens the settings, and leaves them alone when they are open', async ({ page }) => {
  const tapCampaign = () =>
    page.evaluate(() => Reflect.get(window, 'orlaPushReceived')({ event: 'campaign', status: 'ACTIVE' }));
  await logIn(page);
  await page.waitForFunction(() => 'orlaPushReceived' in window);
  await settle(page);
  await tapCampaign();
  await expect(page.getByTestId('avatar')).toBeVisible();
  await tapCampaign();
  // Gives a wrong second navigation the time to happen before the avatar is looked for again.
  await settle(page);
  await expect(page.getByTestId('avatar')).toBeVisible();
});
