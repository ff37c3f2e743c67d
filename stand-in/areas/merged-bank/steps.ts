/*
 * Shows how far a customer has come with moving over from the merged bank, and carries out the
 * later steps for beneficiaries and standing orders. `stepsOf` combines flags that are remembered
 * with facts read from the cards and accounts at that moment. Asking for the steps is more than a
 * read: it also finishes a review that was approved, and records what it finds.
 */
import { Router } from 'express';

import { debitCardOf, debitCardsOf } from '#stand-in/areas/debit-cards/debit-cards';
import { callToActivate, savedBeneficiary } from '#stand-in/areas/transfers/beneficiaries';
import { scheduleOf } from '#stand-in/areas/transfers/new-standing-orders';
import { orderJson } from '#stand-in/areas/transfers/standing-orders';
import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { activeAccount } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { accountsOf, type StandingOrder } from '#stand-in/data/accounts';
import { type Person } from '#stand-in/data/people';

import { finishReview } from './activation';

const savedStepsOf = rememberedFor((owner: Person) => {
  // Those who don't come from the merged bank have nothing to bring over, so they start with every
  // step done.
  const isDone = owner.merged !== 'from-tundra';
  return { accountsDone: isDone, beneficiariesDone: isDone, cardsDone: isDone };
});

/** How far a customer of the merged bank has come with bringing everything over. */
function stepsOf(owner: Person) {
  const saved = savedStepsOf(owner);
  // Runs before the accounts are read below, as it may open one or activate some. It answers true
  // only once, so the flag has to be remembered.
  if (finishReview(owner)) saved.accountsDone = true;
  // Having a debit card is enough. Once set, the flag stays, whatever happens to the cards later.
  saved.cardsDone ||= debitCardsOf(owner).length > 0;
  const isMoving = owner.merged === 'from-tundra';
  // Pairs of an account's number and whether none of its orders still waits. An account without
  // orders counts as done.
  const orders = accountsOf(owner).map(
    ({ number, standingOrders }) => [number, standingOrders.every(({ state }) => state !== 'tundraInactive')] as const,
  );
  const standingDone = !isMoving || orders.every(([, isDone]) => isDone);
  // `standingDone` is worked out afresh and isn't among the saved flags, so `onboardingDone` asks
  // for both.
  return {
    ...saved,
    tundraCustomer: isMoving,
    tundraOrlaCustomer: owner.merged === 'member',
    accountsStandingDone: isMoving ? Object.fromEntries(orders) : null,
    legalStatusValid: true,
    onboardingDone: standingDone && Object.values(saved).every(Boolean),
    shortCif: owner.cif,
    standingDone,
  };
}

const resource = '/private/v1/online_account_opening';

export const mergedBankRoutes = Router()
  .get(`${resource}/check_tundra_step`, (request, response) => void response.json(stepsOf(customer(request))))
  .post(`${resource}/save_tundra_step`, (request, response) => {
    // Only a value of exactly true is kept, so this route can complete a step but never take one
    // back.
    const done = Object.entries(request.body as object).filter(([, value]) => value === true);
    Object.assign(savedStepsOf(customer(request)), Object.fromEntries(done));
    response.json({});
  })
  .post('/private/v1/beneficiaries/bulk_activation_callback', (request, response) => {
    const { beneficiaryORLA, beneficiarySarie, beneficiarySwift } = request.body;
    // Each field may be one id, a list or absent: `flat` joins them, and the filter drops the
    // empty ones.
    const ids: string[] = [beneficiaryORLA, beneficiarySarie, beneficiarySwift].flat().filter(Boolean);
    // All ids are looked up before the first is activated, so a lookup that throws leaves every
    // beneficiary as it was.
    ids.map((id) => savedBeneficiary(customer(request), Number(id))).forEach(callToActivate);
    response.json(request.body);
  })
  .post('/private/v1/accounts/standingorders/schedule', (request, response) => {
    const owner = customer(request);
    const { id, fromAccount, frequencyCode, paymentPurpose } = request.body;
    // The state is part of the test, so an order that has been moved is no longer found and a
    // repeated request is refused.
    const isAsked = (order: StandingOrder) => order.id === id && order.state === 'tundraInactive';
    const { standingOrders: old } =
      accountsOf(owner).find(({ standingOrders }) => standingOrders.some(isAsked)) ??
      refuse('ACTIVE', ['This standing order is already active.', 'هذا الأمر المستديم مفعّل بالفعل.']);
    if (!paymentPurpose) refuse('PURPOSE', ['Choose a purpose.', 'اختر الغرض.']);
    const account = activeAccount(owner, fromAccount);
    // The body calls the frequency `frequencyCode`, while `scheduleOf` is given it as
    // `frequencyTransfer`.
    const schedule = scheduleOf({ ...request.body, frequencyTransfer: frequencyCode });
    // Today is refused too. This is the last check before anything changes, so a refused order
    // stays on its old account.
    if (schedule.startDate <= dayOf(new Date()))
      refuse('DATE', ['Choose a first date after today.', 'اختر تاريخ بدء بعد اليوم.']);
    // Taken out before it is added, which also works when the old and the new account are the
    // same: the order just moves to the end.
    const [order] = old.splice(old.findIndex(isAsked), 1);
    // The same object is changed and moved, so it keeps its id and its other fields.
    account.standingOrders.push(Object.assign(order, { schedule, state: 'active' }));
    response.json(orderJson(request, account, order));
  })
  .post('/private/v1/cards/debit/:cardId/apple_pay_encrypted', (request, response) => {
    debitCardOf(customer(request), request.params['cardId']);
    response.json({ activationData: 'activation', encryptedPassData: 'pass', wrappedKey: 'key' });
  });
