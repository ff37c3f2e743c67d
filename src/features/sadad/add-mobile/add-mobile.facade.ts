import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { AddMobileToRecharge } from '#api/records/sadad/mobile-recharge';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';
import { MobileFacade } from '../mobiles/mobile.facade';
import { type Operator } from '../mobiles/operators';

class AddMobileState {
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

  /** Afterwards the list of numbers opens at this operator. */
  postMobilityAdd(): Observable<TransactionResult<AddMobileToRecharge>> {
    const { biller, fullName, mobileNumber, shortName } = this.draft;
    const { selectedBiller } = this.mobileFacade;
    const bill = new BillDetail({
      biller: biller?.biller,
      billerDescription: biller?.id,
      fullname: fullName?.trim(),
      nickname: shortName?.trim(),
      paymentType: 'Recharge',
      subscription: mobileNumber,
    });
    const body = new AddMobileToRecharge({ bill, alreadyExecuted: false });
    return this.transactions
      .run({ ...this.billsApi.mobileAdditions, body, store: this.state.created })
      .pipe(tap(({ isSuccessMfa }) => isSuccessMfa && biller && selectedBiller.set(biller.id)));
  }
}
