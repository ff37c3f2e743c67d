import { inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of } from 'rxjs';

import { amountOf, RIYAL } from '#shared/money/money';

import { BeneficiariesFacade } from '../beneficiaries/beneficiaries.facade';
import { isOverLimit } from '../pages/selection/obstacles';
import { totalOf } from '../transfer-fees';
import { TransferQuotesFacade } from '../transfer-quotes.facade';
import { TransfersFacade } from '../transfers.facade';
import { ipsLimitAmount } from './credentials';

/** What has to change before an instant payment can be sent. */
export type RefusalCause = 'recipient' | 'amount' | 'currency';

/** The bank gives the reason of a refusal in words only, so what it knows of the amount tells the cause. */
@Injectable({ providedIn: 'root' })
export class RefusalCauses {
  private readonly beneficiariesFacade = inject(BeneficiariesFacade);
  private readonly facade = inject(TransfersFacade);
  private readonly quotes = inject(TransferQuotesFacade);

  lacksMoney(): boolean {
    const { payer, paymentAmount } = this.facade.draft;
    const amount = paymentAmount();
    const needed = totalOf(amount, this.facade.fees()?.fee) ?? amount;
    return payer.account()?.balance?.currency === needed?.currency && !payer.covers(needed);
  }

  /** Unknown, unless the balance, a limit or the currency stands in the way. */
  find(): Observable<RefusalCause | undefined> {
    if (this.lacksMoney()) return of('amount');
    const { draft } = this.facade;
    const amount = draft.paymentAmount();
    const isInRiyals = amount?.currency === RIYAL;
    // What a mobile number can get is never too much for an instant payment.
    const isSmall = isInRiyals && (amount.value ?? 0) <= ipsLimitAmount;
    const reasons = [
      this.beneficiariesFacade.loadLimit('IPS').pipe(map(({ availableLimit }) => isOverLimit(amount, availableLimit))),
      isSmall
        ? of(false)
        : forkJoin([
            this.quotes.checkIpsAvailability(draft),
            // A bank that takes no instant payments at all says nothing about the amount.
            isInRiyals ? this.quotes.checkIpsAvailability(draft, amountOf(ipsLimitAmount)) : of(true),
          ]).pipe(map(([takesThis, takesLess]) => takesThis === false && takesLess === true)),
    ];
    return forkJoin(reasons.map((reason$) => reason$.pipe(catchError(() => of(false))))).pipe(
      map((answers) => {
        if (!answers.includes(true)) return undefined;
        return isInRiyals ? 'amount' : 'currency';
      }),
    );
  }
}
