/*
 * Keeps the choices, branches, fee and collection of a customer who orders gold to a branch, and
 * makes the calls that fill them. The order matters: the branches must have come before
 * selectedBranch can find one, and the fee is asked for with the chosen weight. Confirming sends
 * that stored fee along with the choices. The collection stored then gives the id for the details
 * and the receipt.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { map, type Observable, tap } from 'rxjs';

import { Amount, GOLD } from '#api/records/common/amount';
import { CollectingGoldTransaction, FeeType, type GoldBranch } from '#api/records/gold/collection';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { completeFee } from '#shared/money/money';
import { withPrice } from '#shared/payments/with-price';
import { CustomerFacade } from '#shared/session/customer-facade';

import { GoldPrivateApi } from '../api/gold-private.api';
import { GoldAccountFacade } from '../gold-account.facade';

class CollectGoldState {
  readonly choices: { branch?: string; weight?: number } = {};
  branches: GoldBranch[] = [];
  fee?: FeeType;
  readonly collection = new FacadeStore<CollectingGoldTransaction>();
}

/** The list writes a branch as "0012", a collection as 12. */
export const branchWithId = (branches: readonly GoldBranch[] | undefined, id: string | number | undefined) =>
  branches?.find(({ branchId }) => Number(branchId) === Number(id));

/** Has gold of the gold account brought to a branch. */
@Injectable({ providedIn: 'root' })
export class CollectGoldFacade extends CustomerFacade<CollectGoldState> {
  private readonly gold = inject(GoldAccountFacade);
  private readonly goldApi = inject(GoldPrivateApi);
  private readonly transactions = inject(TransactionalUtil);
  private readonly translate = inject(TranslateService);

  constructor() {
    super(() => new CollectGoldState());
  }

  get choices() {
    return this.state.choices;
  }
  /**
   * While no branch is chosen, the id becomes NaN, which equals nothing, so the result is
   * undefined and not some other branch.
   */
  get selectedBranch(): GoldBranch | undefined {
    return branchWithId(this.state.branches, this.choices.branch);
  }
  get collectFeeResponse(): FeeType | undefined {
    return this.state.fee;
  }
  get collectGoldResponse(): CollectingGoldTransaction | undefined {
    return this.state.collection.value;
  }

  getBranches(): Observable<GoldBranch[]> {
    // Taken before the request, so a late answer is written to the state that asked for it, even
    // if this.state has changed by then.
    const { state } = this;
    return this.goldApi.getBranches().pipe(tap((branches) => (state.branches = branches)));
  }

  getCollectFee(): Observable<FeeType> {
    const { state } = this;
    // Expects an opened gold account and a chosen weight; the casts check nothing at run time.
    const params = { id: this.gold.selectedGoldAccount?.id as number, weight: this.choices.weight as number };
    return this.goldApi.getFeeByIdAndWeight({ params }).pipe(
      map((answer) => {
        // The names cross here: the answer calls the total fee and the net price feeWithoutVAT,
        // while completeFee calls the net price fee. A net price of 300 with a VAT of 45 gives the
        // total 345, and a total of 345 with the same VAT gives the net price 300.
        const { fee, total } = completeFee({ fee: answer.feeWithoutVAT, vat: answer.vat, total: answer.fee });
        // The completed figures come after the spread, so they replace those of the answer, while
        // its other fields stay as they came.
        return (state.fee = new FeeType({ ...answer.json(), fee: total, feeWithoutVAT: fee }));
      }),
      withPrice(({ fee }) => fee, this.translate, 'private.collectGold.apply.noFee'),
    );
  }

  confirmCollectGold(): Observable<TransactionResult<CollectingGoldTransaction>> {
    const { branch, weight = 0 } = this.choices;
    // Number turns a branch chosen as "0012" into 12, the form that a collection uses. The weight
    // is sent both as a number and as text with two decimals, such as 1000 and "1000.00".
    const body = new CollectingGoldTransaction({
      accountId: this.gold.selectedGoldAccount?.id,
      alreadyExecuted: false,
      branchId: Number(branch),
      fee: this.collectFeeResponse,
      weight: new Amount({ currency: GOLD, decimals: 2, display: weight.toFixed(2), value: weight }),
    });
    return this.transactions.run({ ...this.goldApi.collections, body, store: this.state.collection });
  }

  getTransactionDetails(): Observable<CollectingGoldTransaction> {
    return this.goldApi.getGoldPrivateById({ params: { id: this.collectGoldResponse?.id as string } });
  }

  getCollectGoldTransactionPDF(): Observable<Blob> {
    return this.goldApi.collections.receipt(this.collectGoldResponse?.id);
  }
}
