/*
 * Checks which of the travel service's cards the facade takes for the selected one, and that a
 * load without countries fails. A helper puts fixed answers in place of the API, selects a card
 * and returns the loaded choices. The cases then vary one property at a time: number, type, or the
 * kind of card selected.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { TravelCard, TravelCountry } from '#api/records/credit-cards/travel-notices';
import { DebitCard } from '#api/records/debit-cards/card';
import { IncompleteAnswer } from '#core/http/response';
import { TransactionalUtil } from '#core/records/transactional-util';

import { TravelModeApi } from '../api/travel-mode.api';
import { TravelNoticeFacade } from './travel-notice.facade';

/**
 * This card and the debit card below share the id 3, so an id alone can't tell them apart.
 */
const prepaid = new Card({ id: 3, type: 'PREPAID', isPrepaid: true, number: '510000******0016' });
const debit = new DebitCard({ id: 3, type: 'DEBIT', accountNumber: '4500000000000016' });

function choicesOf(countries: object[], cards: object[], selected: Card | DebitCard = prepaid) {
  const travelModeApi = {
    getCountries: () => of(countries.map((country) => new TravelCountry(country))),
    getCards: () => of(cards.map((one) => new TravelCard(one))),
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: TravelModeApi, useValue: travelModeApi },
      { provide: TransactionalUtil, useValue: {} },
    ],
  });
  const facade = TestBed.inject(TravelNoticeFacade);
  // Selecting comes first: the facade reads the selected card as soon as the choices are asked
  // for.
  facade.select(selected);
  return firstValueFrom(facade.loadChoices());
}

describe('the card that a travel notice names', () => {
  // The last column is how many cards remain. A number ending in 0024 is refused against 0016,
  // while a missing number is let through. OTHER passes for a prepaid card because only the two
  // debit types are told apart from the rest.
  it.each([
    ['is the one with its number', { idCard: '3', type: 'CREDIT', cardNumber: '510000******0016' }, 1],
    ['is the one in its place when the bank leaves the number out', { idCard: '3', type: 'CREDIT' }, 1],
    ['is no other one that has taken its place', { idCard: '3', type: 'CREDIT', cardNumber: '510000******0024' }, 0],
    ['may be of a type that the list has no name for', { idCard: '3', type: 'OTHER' }, 1],
    ['is no debit card', { idCard: '3', type: 'DEBIT' }, 0],
  ])('%s', async (_case, listed, count) => {
    expect((await choicesOf([{ code: 'FR' }], [listed])).cards).toHaveLength(count);
  });

  it('is the one debit card in its place, plastic or not', async () => {
    // Both entries have the id 3 and no number, so the type alone has to decide.
    const listed = ['CREDIT', 'VIRTUAL_DEBIT'].map((type) => ({ idCard: '3', type }));
    const { cards } = await choicesOf([{ code: 'FR' }], listed, debit);
    expect(cards.map(({ type }) => type)).toEqual(['VIRTUAL_DEBIT']);
  });
});

// The card in this case would match, which leaves the empty country list as the only reason to
// fail.
it('a trip needs a country, so a list without any is a load that failed', () =>
  expect(choicesOf([], [{ idCard: '3', type: 'CREDIT' }])).rejects.toThrow(IncompleteAnswer));
