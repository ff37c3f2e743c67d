/*
 * Tests how a card gets into Apple Wallet: the wallet's sheet yields data, the bank turns it into
 * pass data, and the wallet completes the pass. Both sides are mocks, and each test collects
 * everything the service emits until it completes. Covered are the full path, a closed sheet and a
 * device without a wallet.
 */
import { TestBed } from '@angular/core/testing';
import { concat, firstValueFrom, Observable, of, Subject, throwError, toArray } from 'rxjs';

import { provideTestTexts } from '#kit/testing/test-texts';
import { AppleWalletFeature } from '#native/wallet/apple-wallet.feature';

import { CardsFacade } from '../cards.facade';
import { AppleWalletCardService } from './apple-wallet-card.service';

/**
 * The last six digits, 001234, are the suffix of the pass that the mocked wallet reports as
 * remote.
 */
const card = { id: 7, number: '5200000000001234', nameOnCard: 'TALA RASHID' };

/**
 * The subject appended to the sheet never completes, so the service must end the stream by itself
 * after the first answer; otherwise the collected answers would never resolve.
 */
function setUp({ isAvailable = true, sheet$ = of({ data: { nonce: 'n' } }) as Observable<unknown> } = {}) {
  const wallet = {
    isAvailable: () => of(isAvailable),
    updatePassesAsync: () =>
      of({ local: [], remote: [{ primaryAccountNumberSuffix: '001234', primaryAccountIdentifier: 'watch' }] }),
    startAddPaymentPass: vi.fn(() => concat(sheet$, new Subject())),
    completeAddPaymentPass: vi.fn(() => of('added')),
  };
  const bank = { getApplePayEncryptedDebit: vi.fn(() => of('pass data')) };
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      { provide: AppleWalletFeature, useValue: wallet },
      { provide: CardsFacade, useValue: bank },
    ],
  });
  return {
    wallet,
    bank,
    answers: firstValueFrom(TestBed.inject(AppleWalletCardService).addCard(card, true).pipe(toArray())),
  };
}

// The number starts with 52, hence MASTERCARD. The bank gets the id as text and the sheet's data
// without its wrapper.
it("hands the bank's pass data to the wallet, under the identifier that the watch has", async () => {
  const { wallet, bank, answers } = setUp();
  expect(await answers).toEqual(['added']);
  expect(wallet.startAddPaymentPass).toHaveBeenCalledWith(
    expect.objectContaining({ paymentNetwork: 'MASTERCARD', primaryAccountIdentifier: 'watch' }),
  );
  expect(bank.getApplePayEncryptedDebit).toHaveBeenCalledWith('7', { nonce: 'n' });
  expect(wallet.completeAddPaymentPass).toHaveBeenCalledWith('pass data');
});

// Code 1 counts as the customer's choice: the stream completes with no value and no error.
it('ends quietly when the customer closes the sheet', async () => {
  expect(await setUp({ sheet$: throwError(() => ({ code: '1' })) }).answers).toEqual([]);
});

// The bank's mock is checked after the rejection, when the service has finished.
it('fails without asking the bank when there is no wallet', async () => {
  const { bank, answers } = setUp({ isAvailable: false });
  await expect(answers).rejects.toMatchObject({ code: 'APPLE_PAY_NOT_AVAILABLE' });
  expect(bank.getApplePayEncryptedDebit).not.toHaveBeenCalled();
});
