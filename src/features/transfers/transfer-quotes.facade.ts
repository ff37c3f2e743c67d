/*
 * Asks the bank for currencies, rates, purposes and prices, and turns its answers about price into
 * parts of a Quote. Nothing is kept here: a call reads the draft as it is at that moment, so a
 * later change of the draft needs a new call. TransfersFacade merges the parts into one signal,
 * from which feesOf works out the Fees. The price of a transfer arrives as feeLine, that of a
 * standing order as standingOrder, and feesOf prefers the second.
 */
import { inject, Injectable } from '@angular/core';
import { concat, EMPTY, filter, map, type Observable, of, switchMap, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { TransferFeeRequest } from '#api/records/transfers/fees';
import { Purpose, PurposesResponse } from '#api/records/transfers/purposes';
import { SimpleStandingOrder } from '#api/records/transfers/standing-orders';
import { IpsAvailabilityRequest } from '#api/records/transfers/transfer';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { knownPrice, RIYAL } from '#shared/money/money';
import { type Schedule } from '#shared/schedule/schedule';

import { AccountsV2PrivateApi } from './api/accounts-v2-private.api';
import { CurrenciesPrivateApi } from './api/currencies-private.api';
import { DefaultPurposesPrivateApi } from './api/default-purposes-private.api';
import { FeePrivateApi } from './api/fee-private.api';
import { IpsTransferPrivateApi } from './api/ips-transfer-private.api';
import { PurposesPrivateApi } from './api/purposes-private.api';
import { RatesPrivateApi } from './api/rates-private.api';
import { TransferDraft } from './transfer-draft';
import { type Quote } from './transfer-fees';

/** What the bank tells about a transfer before it is made: currencies, rate, purposes and price. */
@Injectable({ providedIn: 'root' })
export class TransferQuotesFacade {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly accountsV2Api = inject(AccountsV2PrivateApi);
  private readonly currenciesApi = inject(CurrenciesPrivateApi);
  private readonly defaultPurposesApi = inject(DefaultPurposesPrivateApi);
  private readonly feeApi = inject(FeePrivateApi);
  private readonly ipsTransferApi = inject(IpsTransferPrivateApi);
  private readonly purposesApi = inject(PurposesPrivateApi);
  private readonly ratesApi = inject(RatesPrivateApi);

  loadCurrencies(): Observable<KeyDescriptionResponse[]> {
    return this.currenciesApi.getCurrenciesPrivate();
  }

  /** What one unit of the currency costs in that of the account. */
  loadRate({ id, currency }: Account, toCurrency: string): Observable<Amount> {
    // An account without a currency counts as one in riyals. The target currency goes out twice,
    // since the rate is wanted per unit of it.
    const query = {
      accountFromIndex: id as number,
      fromCurrency: currency?.currency ?? RIYAL,
      toCurrency,
      currencyForRate: toCurrency,
    };
    return this.ratesApi.getRatesPrivate({ query });
  }

  /**
   * No list is kept here; TransfersFacade keeps the first one that isn't empty.
   */
  loadPurposes(): Observable<PurposesResponse[]> {
    return this.purposesApi.getPurposesPrivate();
  }

  /** Ends without a value for a beneficiary that has none. */
  loadDefaultPurpose({ beneficiaryId }: Beneficiary): Observable<Purpose> {
    if (!beneficiaryId) return EMPTY;
    const purpose$ = this.defaultPurposesApi.getDefaultPurposesPrivateByBeneficiaryId({ params: { beneficiaryId } });
    // An answer without a code is dropped too, so a subscriber has to cope with a stream that only
    // completes.
    return purpose$.pipe(filter(({ code }) => !!code));
  }

  /** For a local beneficiary it first emits whether the payment is instant: that holds even if the fee then fails. */
  loadTransferFees(draft: TransferDraft): Observable<Quote> {
    // Read once, before the availability check, so that the fee request that follows is about the
    // same account and amount even if the draft changes meanwhile.
    const [accountFrom, amount, beneficiary] = [
      draft.payer.account(),
      draft.paymentAmount(),
      draft.selectedBeneficiary(),
    ];
    // Of the lines in the answer, the first with status A becomes the price. Without one, feeLine
    // stays undefined and feesOf gives no fees.
    const feeOf = (operation: 'postInt' | 'postIps' | 'postLocal') =>
      this.feeApi[operation]({
        body: new TransferFeeRequest({ accountFrom: accountFrom?.id, amount, beneficiary }),
      }).pipe(map((lines): Quote => ({ feeLine: lines.find(({ status }) => status === 'A') })));

    if (beneficiary?.type === 'INTERNATIONAL') return feeOf('postInt');
    if (beneficiary?.type === 'IPS') return feeOf('postIps');
    // One empty part instead of EMPTY, because loadFees ends in last(), which fails on a stream
    // without a value.
    if (beneficiary?.type !== 'LOCAL') return of({});
    // If the check says true, a subscriber gets { isInstant: true } and then the feeLine from
    // postIps; false or undefined leads to postLocal. If the check itself fails, no fee is asked
    // for.
    return this.checkIpsAvailability(draft).pipe(
      switchMap((isInstant) => concat(of({ isInstant }), feeOf(isInstant ? 'postIps' : 'postLocal'))),
    );
  }

  /** Whether the beneficiary's bank takes this amount as an instant payment; unless given, that of the transfer. */
  checkIpsAvailability(
    { payer, paymentAmount, selectedBeneficiary }: TransferDraft,
    amount = paymentAmount(),
  ): Observable<boolean | undefined> {
    const { bankId, bankName } = selectedBeneficiary() ?? {};
    const body = new IpsAvailabilityRequest({
      accountFrom: payer.account(),
      amount,
      bankId,
      bankName,
    });
    return this.ipsTransferApi.getCheckAvailability({ body }).pipe(map(({ ipsEnabled }) => ipsEnabled));
  }

  /**
   * Both ways fill standingOrder, but not alike: for another bank feesOf has to add feeWithoutVAT
   * and vatAmount, while within this bank a feeAmount, if there is one, is the total.
   */
  loadStandingOrderFees(draft: TransferDraft, schedule: Schedule): Observable<Quote> {
    return draft.isToOtherBank
      ? this.loadStandingOrderFee(draft, schedule)
      : this.loadSimpleStandingOrder(draft, schedule);
  }

  /** The price of a standing order to another bank. */
  loadStandingOrderFee({ payer, paymentAmount }: TransferDraft, { frequency }: Schedule): Observable<Quote> {
    // The amount itself isn't sent, only its currency. What knownPrice returns is dropped by the
    // tap; only an error thrown there would end the stream.
    return this.accountsV2Api
      .getStandingordersFeeByAccIndex({
        params: { accIndex: payer.account()?.id as number },
        query: { currency: paymentAmount()?.currency ?? RIYAL, frequency },
      })
      .pipe(
        tap(({ feeWithoutVAT }) => knownPrice(feeWithoutVAT)),
        map(({ feeWithoutVAT, vatAmount }) => ({ standingOrder: { feeWithoutVAT, vatAmount } })),
      );
  }

  /** The price of one within this bank. */
  loadSimpleStandingOrder({ payer, paymentAmount }: TransferDraft, { frequency }: Schedule): Observable<Quote> {
    const body = new SimpleStandingOrder({
      accountFromId: payer.account()?.id,
      amount: paymentAmount(),
      frequencyTransfer: frequency,
    });
    // The answer calls the tax vat; it is renamed so that feesOf reads one shape for both kinds of
    // standing order.
    return this.accountsApi.getStandingordersPopulateAccountFrom({ body }).pipe(
      tap(({ feeAmount, feeWithoutVAT }) => knownPrice(feeAmount ?? feeWithoutVAT)),
      map(({ feeAmount, feeWithoutVAT, vat }) => ({ standingOrder: { feeAmount, feeWithoutVAT, vatAmount: vat } })),
    );
  }
}
