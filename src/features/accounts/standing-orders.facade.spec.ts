/*
 * Runs the facade against Angular's testing backend for HTTP, so that its requests are caught and
 * answered by hand. The cases start a call, flush an answer and then look at what came of it.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';

import { StandingOrdersFacade } from './standing-orders.facade';

describe('the standing orders of an account', () => {
  let facade: StandingOrdersFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    // The facade gets a parsed token before it sends its first request.
    TestBed.inject(OAuthToken).parse({ access_token: 'a', refresh_token: 'r', expires_in: 300, token_type: 'Bearer' });
    facade = TestBed.inject(StandingOrdersFacade);
    bank = TestBed.inject(HttpTestingController);
  });

  it('gives lists for standing orders that the bank leaves out', async () => {
    // firstValueFrom subscribes at once and so sends the request that expectOne looks for.
    // Awaiting it here, before the flush, would hang.
    const orders = firstValueFrom(facade.getActiveScheduledTransactions(1));
    bank.expectOne('/api/private/v3/accounts/1/standingorders').flush({ tundraInactive: [{ id: 4 }] });
    expect(await orders).toMatchObject({ active: [], inactive: [{ id: 4, status: 'INACTIVE' }] });
  });

  it('asks for the receipt of the order that was chosen, although another one has its id', async () => {
    const orders = firstValueFrom(facade.getActiveScheduledTransactions(1));
    bank.expectOne(() => true).flush({ active: [{ id: 4 }], tundraInactive: [{ id: 4 }] });
    // Both orders have id 4, so the status in the body is what tells them apart.
    facade.getStandingOrdersTransactionPdf((await orders).inactive[0]).subscribe();
    expect(bank.expectOne(() => true).request.body).toMatchObject({ id: 4, status: 'INACTIVE' });
  });
});
