/*
 * Saves the drafted number and keeps the shared list of numbers in step with it. The form fills
 * the draft, postMobilityAdd sends it, and on success the selected operator in MobileFacade
 * becomes the one of the new number. getCreatedMobile relies on that order: it looks for the
 * number in the list of the selected operator, so it belongs after a successful add.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable, tap } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { AddMobileToRecharge } from '#api/records/sadad/mobile-recharge';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';
import { MobileFacade } from '../mobiles/mobile.facade';
import { type Operator } from '../mobiles/operators';

class AddMobileState {
  /**
   * The operator is kept whole, so that the review page can show its text and the request can take
   * its codes.
   */
  readonly draft: { biller?: Operator; mobileNumber?: string; fullName?: string; shortName?: string } = {};
  readonly created = new FacadeStore<AddMobileToRecharge>();
}

/** Saves a prepaid number with its operator. */
@Injectable({ providedIn: 'root' })
export class AddMobileFacade extends CustomerFacade<AddMobileState> {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly mobileFacade = inject(MobileFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new AddMobileState());
  }

  get draft() {
    return this.state.draft;
  }

  get createdMobileToRechargeRequestData(): AddMobileToRecharge | undefined {
    return this.state.created.value;
  }
  /**
   * Built anew from the draft at each read, both for the request and for finding the number
   * afterwards. The names are trimmed, the number goes out as it was entered.
   */
  private get entered(): BillDetail {
    const { biller, fullName, mobileNumber, shortName } = this.draft;
    return new BillDetail({
      biller: biller?.biller,
      billerDescription: biller?.id,
      fullname: fullName?.trim(),
      nickname: shortName?.trim(),
      paymentType: 'Recharge',
      subscription: mobileNumber,
    });
  }

  /** Afterwards the list of numbers opens at this operator, without the ticks of another one. */
  postMobilityAdd(): Observable<TransactionResult<AddMobileToRecharge>> {
    const { biller } = this.draft;
    // These belong to MobileFacade, so setting or clearing them changes what the list of numbers
    // shows as well.
    const { choice, selectedBiller } = this.mobileFacade;
    const body = new AddMobileToRecharge({ bill: this.entered, alreadyExecuted: false });
    const showOperator = ({ isSuccessMfa }: TransactionResult<AddMobileToRecharge>) => {
      // Ticks are dropped only when the operator really changes. With another operator selected,
      // adding a number of 'ZAIN' selects 'ZAIN' and clears the ticks; with 'ZAIN' already
      // selected they stay. An unsuccessful result changes nothing.
      if (!isSuccessMfa || !biller || biller.id === selectedBiller()) return;
      selectedBiller.set(biller.id);
      choice.clear();
    };
    return this.transactions
      .run({ ...this.billsApi.mobileAdditions, body, store: this.state.created })
      .pipe(tap(showOperator));
  }

  /** The new number as its operator's list has it, or as it was created while the list lacks it. */
  getCreatedMobile(): Observable<BillDetail> {
    // Starts from the entered bill, so there is a subscription to compare even when the store
    // holds no value.
    const created = copyOf(this.entered, this.createdMobileToRechargeRequestData?.bill?.json());
    const { selectedBiller } = this.mobileFacade;
    // The match is by subscription alone and exact, and the record from the list is preferred
    // because it can carry an id, which the entered one lacks.
    return this.mobileFacade
      .getMobilityListByType(selectedBiller())
      .pipe(map((mobiles) => mobiles.find(({ subscription }) => subscription === created.subscription) ?? created));
  }
}
