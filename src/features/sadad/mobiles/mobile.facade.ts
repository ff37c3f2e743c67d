import { inject, Injectable, signal } from '@angular/core';
import { type Observable } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { DeleteMobileToRecharge } from '#api/records/sadad/mobile-recharge';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { Choice } from '#shared/payments/choice';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';
import { billKey } from '../bill-row';
import { type MobilityType } from './operators';

class MobileState {
  readonly selectedBiller = signal<MobilityType>('MOBILY');
  readonly choice = new Choice(billKey);
  billsDetail: readonly BillDetail[] = [];
}

/** The prepaid numbers that the customer has saved. */
@Injectable({ providedIn: 'root' })
export class MobileFacade extends CustomerFacade<MobileState> {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new MobileState());
  }

  /** The operator whose numbers are shown or topped up. */
  get selectedBiller() {
    return this.state.selectedBiller;
  }

  /** The ticked numbers. They stay while the customer goes on to a top-up and comes back without one. */
  get choice(): Choice<BillDetail> {
    return this.state.choice;
  }

  getMobilityListByType(type: MobilityType): Observable<BillDetail[]> {
    return this.billsApi.getMobilityList({ query: { type } });
  }

  confirmDeleteMobile(mobiles: readonly BillDetail[]): Observable<TransactionResult<DeleteMobileToRecharge>> {
    const body = new DeleteMobileToRecharge({ bills: [...mobiles], alreadyExecuted: false });
    return this.transactions.run({ ...this.billsApi.mobileDeletions, body });
  }

  chooseForRecharge(mobiles: readonly BillDetail[]): void {
    this.state.billsDetail = mobiles;
  }

  /** Hands the chosen numbers over once, so that none of them goes along with the next top-up. */
  takeChoice(): readonly BillDetail[] {
    const { billsDetail } = this.state;
    this.state.billsDetail = [];
    return billsDetail;
  }
}
