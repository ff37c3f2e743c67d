import { inject, Injectable, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, filter, map, type Observable, of, switchMap, tap } from 'rxjs';

import { CardStop } from '#api/records/credit-cards/card';
import { CardReissue } from '#api/records/credit-cards/services';
import { DebitCardStop } from '#api/records/debit-cards/card';
import { DebitCardReissue } from '#api/records/debit-cards/issuance';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult, TwoPhaseResource } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isDebit, isSameCard, withDetails } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

export type Reissue = DebitCardReissue | CardReissue;

/** A reason by the key that is sent. */
export interface StopReason {
  readonly key: string;
  readonly text: string;
}

/** The bank may name further reasons; only those with a text are offered. */
const reasonTexts: Readonly<Record<string, string>> = {
  LOST: 'private.stopReissueCard.reasons.LOST',
  STOLEN: 'private.stopReissueCard.reasons.STOLEN',
  DAMAGED: 'private.stopReissueCard.reasons.DAMAGED',
  L: 'private.stopReissueCard.reasons.L',
  S: 'private.stopReissueCard.reasons.S',
  '60': 'private.stopReissueCard.reasons._60',
};

class StopCardState extends CardServiceState {
  readonly reason = signal<StopReason | undefined>(undefined);
  readonly reissue = new FacadeStore<Reissue>();
}

/** Stops a card for good, and orders the one that replaces it. */
@Injectable({ providedIn: 'root' })
export class StopCardFacade extends CardServiceFacade<StopCardState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);
  private readonly translate = inject(TranslateService);

  constructor() {
    super(() => new StopCardState());
  }

  get selectedStopReason() {
    return this.state.reason;
  }

  /** As the bank has worked it out; after the confirmation, with the new card. */
  get reissue(): Reissue | undefined {
    return this.state.reissue.value;
  }

  /** The credit family's codes come as names ("_60") or as values ("60"). */
  loadStopsReasons(): Observable<StopReason[]> {
    const keys$ = isDebit(this.selectedCard)
      ? this.cardsApi.getDebitStopsReasons().pipe(map((reasons) => reasons.map(({ key = '' }) => key)))
      : this.cardsApi.getStopsReasons().pipe(map((codes) => codes.map((code) => code.replace(/^_/, ''))));
    return keys$.pipe(map((keys) => keys.map((key) => ({ key, text: reasonTexts[key] })).filter(({ text }) => text)));
  }

  /**
   * The stop of a credit or prepaid card names its details too, if they can be had. It ends empty when the bank has put
   * another card in the place of this one.
   */
  updateCardDetails(): Observable<unknown> {
    const { state, selectedCard: card } = this;
    if (isDebit(card)) return of(card);
    return this.cardsApi.getCreditByCardId({ params: { cardId: `${card.id}` } }).pipe(
      filter((details) => isSameCard(card, details)),
      map((details) => (state.card = withDetails(card, details))),
      catchError(() => of(card)),
    );
  }

  createNewCardStop(): Observable<TransactionResult<DebitCardStop | CardStop>> {
    const { key, text = '' } = this.state.reason() ?? {};
    const fields = { alreadyExecuted: false, card: this.selectedCard, reason: key };
    return this.transactions.run<DebitCardStop | CardStop>(
      isDebit(this.selectedCard)
        ? { ...this.cardsApi.debit.stops, body: new DebitCardStop(fields) }
        : {
            ...this.cardsApi.credit.stops,
            body: new CardStop({ ...fields, reasonDescription: this.translate.instant(text) }),
          },
    );
  }

  /** Creates the reissue and fetches what it costs, for the review. */
  createReissue(): Observable<Reissue> {
    const { reissue: store } = this.state;
    const fields = { alreadyExecuted: false, card: this.selectedCard };
    const body = isDebit(this.selectedCard) ? new DebitCardReissue(fields) : new CardReissue(fields);
    return this.transactions.create({ ...this.reissues, body, store }).pipe(
      switchMap((created) => this.read(created)),
      tap((fetched) => store.set(fetched)),
    );
  }

  /** Fetches the created reissue once more. */
  reloadReissue(): Observable<Reissue> {
    const { reissue: store } = this.state;
    return this.read(store.value as Reissue).pipe(tap((fetched) => store.set(fetched)));
  }

  /** It is read first, by which the bank learns what the second factor is for. */
  confirmReissue(): Observable<TransactionResult<Reissue>> {
    const { reissue: store } = this.state;
    const known = store.value as Reissue;
    return this.read(known).pipe(
      catchError(() => of(known)),
      switchMap((record) => this.transactions.confirm({ ...this.reissues, record, store })),
    );
  }

  downloadReceiptPdf(): Observable<Blob> {
    return this.reissues.receipt(this.reissue?.id);
  }

  private get reissues(): TwoPhaseResource<Reissue> {
    return this.cardsApi[isDebit(this.selectedCard) ? 'debit' : 'credit'].reissues;
  }

  private read(reissue: Reissue): Observable<Reissue> {
    return this.reissues.read?.({ params: { id: `${reissue.id}` } }) ?? of(reissue);
  }
}
