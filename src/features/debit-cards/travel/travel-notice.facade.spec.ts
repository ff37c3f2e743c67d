import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { TravelCard, TravelCountry } from '#api/records/credit-cards/travel-notices';
import { IncompleteAnswer } from '#core/http/response';
import { TransactionalUtil } from '#core/records/transactional-util';

import { TravelModeApi } from '../api/travel-mode.api';
import { TravelNoticeFacade } from './travel-notice.facade';

const card = new Card({ id: 3, type: 'CREDIT', number: '510000******0016' });

function choicesOf(countries: object[], cards: object[]) {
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
  facade.select(card);
  return firstValueFrom(facade.loadChoices());
}

describe('the card that a travel notice names', () => {
  it.each([
    ['is the one with its number', { idCard: '3', type: 'CREDIT', cardNumber: '510000******0016' }, 1],
    ['is the one in its place when the bank leaves the number out', { idCard: '3', type: 'CREDIT' }, 1],
    ['is no other one that has taken its place', { idCard: '3', type: 'CREDIT', cardNumber: '510000******0024' }, 0],
    ['is none of another kind', { idCard: '3', type: 'DEBIT' }, 0],
  ])('%s', async (_case, listed, count) => {
    expect((await choicesOf([{ code: 'FR' }], [listed])).cards).toHaveLength(count);
  });
});

it('a trip needs a country, so a list without any is a load that failed', () =>
  expect(choicesOf([], [{ idCard: '3', type: 'CREDIT' }])).rejects.toThrow(IncompleteAnswer));
