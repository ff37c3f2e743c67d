/*
 * Pins down the rules of the credit card pages that need neither a page nor a server: which cards
 * are listed and matched, what their menus offer, how advances, instalments and expenses are
 * worked out, and what an application sends. Most cases build a record with only the fields that
 * the rule looks at and call the rule directly. The last group sets up an application draft and
 * checks what it turns into.
 */
import { describe, expect, it } from 'vitest';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { CardApplicationDetails, CardApplicationLogo } from '#api/records/credit-cards/applications';
import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { EligibleForInstallmentTransaction, UnderInstallmentTransaction } from '#api/records/credit-cards/installments';
import { isSameCard } from '#shared/cards/card';
import { CardDelivery } from '#shared/cards/order/card-order';

import { ApplicationDraft } from './apply/application-draft';
import { byDescription } from './apply/apply-credit-card.facade';
import { cardIdIn, findAgain, hasTooManyCards, isListed } from './card-rules';
import { maxAdvanceOn } from './cash-advance/cash-advance.facade';
import { creditCardMenuOptions } from './credit-cards.options';
import { manageOptionsOf } from './hub/manage-options';
import { optionsOf, plansOf, progressOf } from './installments/installment-plans';
import { lendingProgramOf } from './limit/lending-program';

describe('credit cards', () => {
  // A card is listed if it is primary, not prepaid and has a balance. A balance of 0 counts as
  // having one, whereas a missing balance does not.
  it.each([
    [{ cardTypePrimary: 'P', balance: { value: 0 } }, true],
    [{ cardTypePrimary: 'S', balance: { value: 5 } }, false],
    [{ cardTypePrimary: 'P', balance: { value: 5 }, isPrepaid: true }, false],
    [{ cardTypePrimary: 'P' }, false],
  ])('lists %j: %s', (card, expected) => expect(isListed(new Card(card))).toBe(expected));

  // Three ordinary cards are fixed and the fourth varies, so the limit is reached at four. Being
  // closed by either of the two status fields takes a card out of the count, but a temporary
  // freeze does not.
  it.each([
    [{}, true],
    [{ status: 'CLOSED' }, false],
    [{ cardStatusCode: 'CUSTOMER_CLOSED' }, false],
    [{ cardStatusCode: 'FREEZE_TEMPORARY' }, true],
  ])('counts a fourth card with %j: %s', (fourth, expected) => {
    const card = { cardTypePrimary: 'P', balance: { value: 0 }, status: 'OPEN_0', cardStatusCode: 'NORMAL' };
    const cards = [card, card, card, { ...card, ...fourth }].map((one) => new Card(one));
    expect(hasTooManyCards(cards)).toBe(expected);
  });

  // The usual collation of `localeCompare` puts "a" before "A", so the order of these two has to
  // be asked for.
  it('puts occupations in capitals first', () => {
    const occupations = ['b', 'A', 'a'].map((description) => new KeyDescriptionResponse({ description }));
    expect(occupations.sort(byDescription).map(({ description }) => description)).toEqual(['A', 'a', 'b']);
  });

  it('takes neither another card nor its details for the open one', () => {
    const open = new Card({ id: 2, number: '520000******0031' });
    // One card has the open card's number under another id, the other its id with another number.
    // Neither may be taken for it, since both have to agree.
    const shifted = [new Card({ id: 1, number: open.number }), new Card({ id: 2, number: '520000******0049' })];
    expect(findAgain(open, shifted)).toBeUndefined();
    expect(isSameCard(open, new CardDetail({ id: 2, number: '520000******0049' }))).toBe(false);
    // A masked number matches a full one whose visible digits are the same.
    expect(isSameCard(open, new CardDetail({ id: 2, number: '5200000000000031' }))).toBe(true);
  });

  // A field that the details lack does not count against them, but one that they have must agree.
  it.each([
    [{ number: '520000******0031' }, true],
    [{ id: 2 }, true],
    [{ number: '520000******0049' }, false],
    [{ id: 1 }, false],
  ])('compares only what the details %j have', (details, isSame) => {
    expect(isSameCard(new Card({ id: 2, number: '520000******0031' }), new CardDetail(details))).toBe(isSame);
  });

  // 0 is a real id, so callers have to compare the result with undefined and not test whether it
  // is truthy. Text that is only partly a number, such as "1x", gives no id.
  it('tells card 0 from a link without a card', () => {
    expect([0, '0', '', undefined, '1x'].map(cardIdIn)).toEqual([0, 0, undefined, undefined, undefined]);
  });

  it.each([
    ['0', []],
    ['', []],
    ['1', ['cardLimit', 'cashAdvance']],
    ['3', ['cardLimit', 'installmentPlans', 'cashAdvance']],
  ])('with the arrears code "%s" disables %j', (delinquentCode, ids) => {
    const options = manageOptionsOf(new Card({ delinquentCode }), creditCardMenuOptions);
    expect(options.filter(({ isDisabled }) => isDisabled).map(({ id }) => id)).toEqual(ids);
  });

  // The option stays in the menu and is only disabled. For a lost card, in the next test, options
  // are left out altogether.
  it.each(['FREEZE_TEMPORARY', 'ISSUED_NOT_ACTIVATED'])('keeps only an advance from a card that is %s', (status) => {
    const options = manageOptionsOf(new Card({ cardStatusCode: status }), creditCardMenuOptions);
    expect(options.filter(({ isDisabled }) => isDisabled).map(({ id }) => id)).toEqual(['cashAdvance']);
  });

  it('leaves a lost card only what looks back', () => {
    const options = manageOptionsOf(new Card({ cardStatusCode: 'LOST' }), creditCardMenuOptions);
    expect(options.map(({ id }) => id)).toEqual([
      'estatements',
      'installmentPlans',
      'rewards',
      'travelNotice',
      'scheduledPayment',
      'sadadReferenceNumber',
    ]);
  });

  // The maximum is three tenths of the limit: 1,002 gives 300.6. A limit of 16,666.67 would give
  // 5,000.001, but exactly 5,000 is expected. `toBe` allows no remainder from floating-point
  // arithmetic.
  it.each([
    [1_002, 300.6],
    [10_000, 3_000],
    [16_666.67, 5_000],
  ])('on a limit of %d advances at most %d', (value, most) => {
    expect(maxAdvanceOn(new Card({ cardLimit: { value } }))).toBe(most);
  });

  // In the list 4, 0, 7 the first plan takes the code 0 at position 1, and the second takes 4 and
  // 7 at positions 0 and 2. Positions refer to the whole list, not to the plan's own options. With
  // code 4 alone, the plan without options drops out.
  it('offers only plans that have options, each with its place in the whole list', () => {
    const purchase = (...codes: number[]) =>
      new EligibleForInstallmentTransaction({
        installmentOptions: codes.map((paymentPlanCode) => ({ paymentPlanCode })),
      });
    const mixed = purchase(4, 0, 7);
    expect(plansOf(purchase(4)).map(({ type }) => type)).toEqual(['SPP']);
    expect(plansOf(mixed).map((plan) => optionsOf(mixed, plan).map(({ position }) => position))).toEqual([[1], [0, 2]]);
  });

  // The progress is the instalments already paid: 12 less 9 remaining gives 3/12. A remaining "0"
  // is a finished plan and not a missing value. If either figure is absent, there is no progress
  // to show.
  it.each([
    [{ numbersOfInstallment: '12', remaining: '9' }, '3/12'],
    [{ numbersOfInstallment: '12', remaining: '0' }, '12/12'],
    [{ numbersOfInstallment: '12' }, undefined],
    [{ remaining: '9' }, undefined],
  ])('shows the progress of a plan with %j as %s', (plan, progress) => {
    expect(progressOf(new UnderInstallmentTransaction(plan))).toBe(progress);
  });

  // Food, education, healthcare, transportation and communications make the core sum: 1,000 + 500
  // + 200 + 300 + 100 = 2,100. Insurance stands alone as the obligations, and other with nonbank
  // makes 50 + 150 = 200. `toMatchObject` ignores fields that are not named here.
  it("sums expenses up in the bank's groups", () => {
    const expenses = {
      food: 1000,
      education: 500,
      healthcare: 200,
      transportation: 300,
      communications: 100,
      insurance: 400,
      other: 50,
      nonbank: 150,
      housing: 2500,
      domestic: 900,
      total: 6100,
    };
    expect(lendingProgramOf(expenses).json()).toMatchObject({
      declaredCoreExpenses: { value: 2100, display: '0' },
      declaredMonthlyObligations: { value: 400 },
      otherExpenses: { value: 200 },
      housingRent: { value: 2500 },
      houseMaidDriver: { value: 900 },
    });
  });
});

describe('an application', () => {
  // The kiosk is chosen before the product and the print method, so a choice that no longer fits
  // has to give way. Product 20 turns it into mail, and so does a virtual card, which also sends
  // no address.
  it.each([
    [10, 'PLASTIC', 'KIOSK', 'Riyadh'],
    [20, 'PLASTIC', 'MAIL', 'Riyadh'],
    [10, 'VIRTUAL', 'MAIL', undefined],
  ] as const)('for product %d as %s, after a kiosk was chosen, goes by %s', (logoId, printMethod, method, city) => {
    const draft = new ApplicationDraft();
    draft.address = new DeliveryAddress({ city: 'Riyadh' });
    draft.selectedDeliveryMethod.set(CardDelivery.Kiosk);
    draft.selectedCard.set(new CardApplicationLogo({ logoId }));
    draft.selectedCardPrintMethod.set(printMethod);
    const { deliveryAddress, deliveryMethod } = draft.toApplication(0);
    // Turns a null city into undefined, so either counts as no address.
    expect([deliveryMethod, deliveryAddress?.city ?? undefined]).toEqual([method, city]);
  });

  // The check prefers the stored number and takes the typed 3 only where 0 is stored. The
  // application itself sends the typed number in both cases.
  it.each([
    [5, '5'],
    [0, '3'],
  ])('is checked with the stored %d dependants before the typed ones', (dependents, checked) => {
    const draft = new ApplicationDraft();
    draft.cardApplicationDetails = new CardApplicationDetails({ dependents });
    draft.informationForm.dependantsNumber = 3;
    expect([draft.toCheck('BACHK').dependents, draft.toApplication(0).dependents]).toEqual([checked, '3']);
  });

  it('is no plastic card until the customer has chosen one', () => {
    const draft = new ApplicationDraft();
    // Must be false and not undefined while no print method is chosen.
    expect(draft.toCheck('BACHK').isPlastic).toBe(false);
    draft.selectedCardPrintMethod.set('PLASTIC');
    expect(draft.toCheck('BACHK').isPlastic).toBe(true);
  });
});
