/*
 * Turns the selected virtual card into a plastic one. The pages put the customer's choices into
 * one shared draft, the facade builds a single request from it, and the answer stays in a store
 * for the success page. The draft and that store live in one state object, which the base class
 * gets through a factory. The account, delivery option and address have to be in the draft before
 * the conversion runs, and the receipt can be fetched only after it.
 */
import { inject, Injectable, signal } from '@angular/core';
import { forkJoin, type Observable, of, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { type CardFee, ConvertCardReceipt, type DeliveryFee } from '#api/records/debit-cards/issuance';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult, TwoPhaseResource } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isDebit } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';
import { CardDelivery } from '#shared/cards/order/card-order';

import { CardPayer } from '../card-payer';

/** What the customer has chosen so far. */
export class CardDeliveryDraft {
  /** It pays the fees, where that is known. */
  account?: Account;
  /**
   * A signal, so that the choice page can bind to it in both directions; getFees and the request
   * read whatever it holds when they are called.
   */
  readonly selectedDeliveryOption = signal<CardDelivery | undefined>(undefined);
  address?: DeliveryAddress;
}

class CardDeliveryState extends CardServiceState {
  readonly draft = new CardDeliveryDraft();
  /**
   * Handed to the transaction as its store; receiptData reads the answer from here.
   */
  readonly conversion = new FacadeStore<ConvertCardReceipt>();
}

/** Turns a virtual card into a plastic one. */
@Injectable({ providedIn: 'root' })
export class CardDeliveryFacade extends CardServiceFacade<CardDeliveryState> {
  private readonly cardPayer = inject(CardPayer);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CardDeliveryState());
  }

  get draft(): CardDeliveryDraft {
    return this.state.draft;
  }

  get receiptData(): ConvertCardReceipt | undefined {
    return this.state.conversion.value;
  }

  loadAccount(): Observable<Account | undefined> {
    // The draft is taken before the request starts, so a late answer goes into the draft it was
    // asked for and not into a newer one.
    const { draft } = this;
    return this.cardPayer.find(this.selectedCard).pipe(tap((account) => (draft.account = account)));
  }

  /** What a plastic card costs. Only the courier costs extra. */
  getFees(): Observable<[CardFee, DeliveryFee | undefined]> {
    const isCourier = this.draft.selectedDeliveryOption() === CardDelivery.Courier;
    // Waits for both answers and fails if either fails. The undefined stands in for the courier
    // fee, so the pair keeps its two places: a kiosk order gives [cardFee, undefined].
    return forkJoin([
      this.cardsApi.getDebitNewCardFee(),
      isCourier ? this.cardsApi.getDebitNewDeliveryFee() : of(undefined),
    ]);
  }

  doConvertToPlasticCard(): Observable<TransactionResult<ConvertCardReceipt>> {
    const { address, selectedDeliveryOption } = this.draft;
    const body = new ConvertCardReceipt({
      alreadyExecuted: false,
      cardId: `${this.selectedCard.id}`,
      deliveryAddress: address,
      deliveryOption: selectedDeliveryOption(),
    });
    // The body and store come after the spread, so they win over entries of the same name in the
    // resource.
    return this.transactions.run({ ...this.conversions, body, store: this.state.conversion });
  }

  getReceipt(): Observable<Blob> {
    return this.conversions.receipt(this.receiptData?.id);
  }

  /**
   * Looked up at each use from the selected card. Whatever isDebit rejects goes through the credit
   * resource, prepaid cards included, for the conversion and its receipt alike.
   */
  private get conversions(): TwoPhaseResource<ConvertCardReceipt> {
    return this.cardsApi[isDebit(this.selectedCard) ? 'debit' : 'credit'].convertVirtualCard;
  }
}
