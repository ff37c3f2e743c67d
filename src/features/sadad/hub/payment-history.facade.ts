/*
 * Sends the history requests for bills, government payments and refunds, and fetches the options
 * for the government and refund filters. The two government lists come in pages, which are
 * unwrapped here so that callers get plain arrays, as they do for bills. It keeps no state.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SadadMOIPaymentHistoryAPI, SadadMOIPaymentHistoryFilter } from '#api/records/government/payment-history';
import { MOIApplicationConfig } from '#api/records/government/payments';
import { MOIRefundFilter, RefundRecordAPI } from '#api/records/government/refunds';
import { SadadPaymentHistoryFilter, SadadPaymentSummaryDTOAPI } from '#api/records/sadad/payment-history';
import { MoiPrivateApi } from '#features/government/api/moi-private.api';

import { BillsPrivateApi } from '../api/bills-private.api';

/** The history shows one page, and so asks for a long one. */
const query = { page: 0, size: 100 };

/** What was paid through Sadad and to the government, and what the government has refunded. */
@Injectable({ providedIn: 'root' })
export class SphFacade {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly moiApi = inject(MoiPrivateApi);

  /**
   * Called without a filter, it sends a blank one. The paging query isn't sent here, only the
   * body.
   */
  getBillsHistory(body = new SadadPaymentHistoryFilter()): Observable<SadadPaymentSummaryDTOAPI[]> {
    return this.billsApi.getHistory({ body });
  }

  filterGovPayments(body = new SadadMOIPaymentHistoryFilter()): Observable<SadadMOIPaymentHistoryAPI[]> {
    // An answer without items becomes an empty list, so callers can map over it at once. With page
    // 0 and size 100, entries past the first hundred aren't asked for.
    return this.moiApi.getPaymentHistory({ query, body }).pipe(map(({ items = [] }) => items));
  }

  filterRefundHistory(body = new MOIRefundFilter()): Observable<RefundRecordAPI[]> {
    return this.moiApi.getRefundHistory({ query, body }).pipe(map(({ items = [] }) => items));
  }

  loadGovFiltersOptions(): Observable<MOIApplicationConfig> {
    return this.moiApi.getPaymentConfig();
  }

  loadRefundFiltersOptions(): Observable<MOIApplicationConfig> {
    return this.moiApi.getRefundRefundConfig();
  }
}
