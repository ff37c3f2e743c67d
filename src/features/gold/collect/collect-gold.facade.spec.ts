/*
 * Checks that getCollectFee works out the figure missing from a fee answer, and that an answer
 * without a price fails with a text key. The real facade runs against a faked HTTP backend, and
 * only the gold account is a stub.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';
import { amountOf } from '#shared/money/money';

import { GoldAccountFacade } from '../gold-account.facade';
import { CollectGoldFacade } from './collect-gold.facade';

/** Texts show as their keys. */
it.each([
  ['the fee and its VAT', { feeWithoutVAT: amountOf(300), vat: amountOf(45) }, [300, 45, 345]],
  ['the total and its VAT', { fee: amountOf(345), vat: amountOf(45) }, [300, 45, 345]],
  ['a VAT alone', { vat: amountOf(45) }, 'private.collectGold.apply.noFee'],
])('collecting gold costs what follows from %s', async (_named, answer, expected) => {
  TestBed.configureTestingModule({
    providers: [
      provideConnection(),
      provideHttpClientTesting(),
      provideTestTexts(),
      { provide: GoldAccountFacade, useValue: { selectedGoldAccount: { id: 3 } } },
    ],
  });
  const facade = TestBed.inject(CollectGoldFacade);
  facade.choices.weight = 1000;
  // Success and failure are folded into one value, so a single comparison serves all three cases.
  // Subscribing here is also what sends the request.
  const price = firstValueFrom(facade.getCollectFee()).then(
    ({ fee, feeWithoutVAT, vat }) => [feeWithoutVAT?.value, vat?.value, fee?.value],
    ({ message }: Error) => message,
  );
  // expectOne throws while no request is pending, so it is retried until there is one to answer.
  await vi.waitFor(() =>
    TestBed.inject(HttpTestingController)
      .expectOne(() => true)
      .flush(answer),
  );
  expect(await price).toEqual(expected);
});
