import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { OwnTransfer } from '#api/records/transfers/transfer';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { OwnTransfersPrivateApi } from '#features/transfers/api/own-transfers-private.api';
import { dealSeconds } from '#shared/money/quote-timer';
import { CustomerFacade } from '#shared/session/customer-facade';

import { GoldAccountFacade } from '../gold-account.facade';

/** How long the app trusts a price for which the bank names no time. */
export const RATE_SECONDS = 60;

class GoldTradeState {
  readonly transfer = new FacadeStore<OwnTransfer>();
}

/** Gold is traded as a transfer between the gold account and its linked account, which the bank prices. */
export abstract class GoldTradeFacade extends CustomerFacade<GoldTradeState> {
  private readonly ownTransfersApi = inject(OwnTransfersPrivateApi);
  private readonly transactions = inject(TransactionalUtil);
  protected readonly gold = inject(GoldAccountFacade);

  constructor() {
    super(() => new GoldTradeState());
  }

  protected abstract get accounts(): { accountFrom?: Account; accountTo?: Account };
  /** For a quote that names no time. */
  protected readonly quoteSeconds?: number;

  /** The last quote, and after its confirmation the trade. */
  get ownTransfer() {
    return this.state.transfer.toSecureResponse();
  }

  /** When this quote was asked for. */
  quotedAt(quote: OwnTransfer): number | undefined {
    return this.transactions.timeOf(quote);
  }

  /** How long its price holds. */
  priceSeconds(quote: OwnTransfer): number | undefined {
    return dealSeconds(quote) || this.quoteSeconds;
  }

  getRate(): Observable<Amount> {
    return this.gold.getRates(this.accounts.accountFrom, this.accounts.accountTo);
  }

  /** Whether gold can be traded now. */
  checkHours(): Observable<boolean> {
    return this.ownTransfersApi.getTimeCheck();
  }

  /** Asks for the price of this many grams. An earlier quote stays open at the bank. */
  postOwnTransfers(weight: number | undefined): Observable<OwnTransfer> {
    const { currency, decimals } = this.gold.selectedGoldAccount?.balance ?? {};
    const amount = new Amount({ currency, decimals, display: '', value: weight });
    const body = new OwnTransfer({ ...this.accounts, alreadyExecuted: false, amount, narration: '' });
    return this.transactions.create({
      ...this.ownTransfersApi.transfers,
      body,
      priceSeconds: (quote) => this.priceSeconds(quote),
      store: this.state.transfer,
    });
  }

  patchOwnTransfers(record: OwnTransfer): Observable<TransactionResult<OwnTransfer>> {
    return this.transactions.confirm({
      ...this.ownTransfersApi.transfers,
      record,
      store: this.state.transfer,
      secondFactor: 'none',
      confirmWith: () => new OwnTransfer(),
    });
  }

  getReceipt(): Observable<Blob> {
    return this.ownTransfersApi.transfers.receipt(this.state.transfer.value?.id);
  }
}

@Injectable({ providedIn: 'root' })
export class BuyGoldFacade extends GoldTradeFacade {
  protected get accounts() {
    return { accountFrom: this.gold.linkedAccount, accountTo: this.gold.selectedGoldAccount };
  }
}

@Injectable({ providedIn: 'root' })
export class SellGoldFacade extends GoldTradeFacade {
  protected override readonly quoteSeconds = RATE_SECONDS;

  protected get accounts() {
    return { accountFrom: this.gold.selectedGoldAccount, accountTo: this.gold.linkedAccount };
  }
}
