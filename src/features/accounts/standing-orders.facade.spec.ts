import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { StandingOrdersFacade } from './standing-orders.facade';

describe('the standing orders of an account', () => {
  let facade: StandingOrdersFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
    facade = TestBed.inject(StandingOrdersFacade);
    bank = TestBed.inject(HttpTestingController);
  });

  it('gives lists for standing orders that the bank leaves out, and drops them when another list begins', () => {
    const path = '/api/private/v3/accounts/1/standingorders';
    facade.getActiveScheduledTransactions(1);
    bank.expectOne(path).flush({ tundraInactive: [{ id: 4 }] });
    expect(facade.activeScheduledTransactions.value).toEqual([]);
    expect(facade.inactiveScheduledTransactions.value).toMatchObject([{ id: 4, status: 'INACTIVE' }]);
    facade.getActiveScheduledTransactions(1);
    const late = bank.expectOne(path);
    facade.cancelLoad();
    expect(late.cancelled).toBe(true);
  });

  it('asks for the receipt of the order that was chosen, although another one has its id', () => {
    facade.getActiveScheduledTransactions(1);
    bank.expectOne(() => true).flush({ active: [{ id: 4 }], tundraInactive: [{ id: 4 }] });
    facade.getStandingOrdersTransactionPdf(facade.inactiveScheduledTransactions.value![0]).subscribe();
    expect(bank.expectOne(() => true).request.body).toMatchObject({ id: 4, status: 'INACTIVE' });
  });
});
