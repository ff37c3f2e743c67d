/*
 * Keeps the draft of a new beneficiary between the form and the request, lists the registered ones
 * and sends the registration. The state is made by a factory given to the customer facade.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { AddMOIBeneficiary } from '#api/records/government/payments';
import { BillDetail } from '#api/records/sadad/bills';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { MoiPrivateApi } from '../api/moi-private.api';

class MoiBeneficiariesState {
  readonly draft = { beneficiaryId: '', shortName: '' };
  readonly created = new FacadeStore<AddMOIBeneficiary>();
}

/** The people for whom the customer pays government fees. */
@Injectable({ providedIn: 'root' })
export class MoiBeneficiariesFacade extends CustomerFacade<MoiBeneficiariesState> {
  private readonly moiPrivateApi = inject(MoiPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new MoiBeneficiariesState());
  }

  /** Who is being registered. */
  get draft() {
    // Hands out the state's own object, not a copy, so what the form keeps in it is what postAdd()
    // reads.
    return this.state.draft;
  }

  getBeneficiaries(): Observable<BillDetail[]> {
    return this.moiPrivateApi.getBeneficiaries({ query: {} });
  }

  postAdd(): Observable<TransactionResult<AddMOIBeneficiary>> {
    const body = new AddMOIBeneficiary({
      nickname: this.draft.shortName.trim(),
      subscription: this.draft.beneficiaryId,
    });
    // Body and store follow the spread, so they take precedence over fields of the same name in
    // the operation. The nickname goes out without outer spaces; the id is sent as typed.
    return this.transactions.run({ ...this.moiPrivateApi.additions, body, store: this.state.created });
  }
}
