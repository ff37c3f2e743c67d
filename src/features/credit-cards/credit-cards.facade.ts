import { inject, Injectable, signal } from '@angular/core';
import { catchError, EMPTY, filter, map, type Observable, of, switchMap, tap } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { UnderInstallmentTransaction } from '#api/records/credit-cards/installments';
import { CardEStatements } from '#api/records/credit-cards/statements';
import { AppFileService } from '#core/ui/app-file.service';
import { FreezeCardFacade } from '#features/debit-cards/freeze/freeze-card.facade';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isSameCard } from '#shared/cards/card';
import { CustomerFacade } from '#shared/session/customer-facade';
import { pagedRows, type RowsPage } from '#shared/transactions/long-list';

import { CreditCardsPrivateApi } from './api/credit-cards-private.api';
import { findAgain, isListed, isPrimary } from './card-rules';

const STATEMENTS_PER_PAGE = 12;

export type StatementFormat = 'pdf' | 'xls';

class CreditCardsState {
  /** The card that was opened. The selected one is this, or one of its supplementary cards. */
  readonly openedCard = signal<Card | undefined>(undefined);
  readonly selectedCard = signal<Card | undefined>(undefined);
  /** The card that a link names, until the list has come. */
  linkedCardId?: number;
  selectedCardDetails?: CardDetail;
  /** By product. An entry without an address is under way, or could not be had. */
  readonly pictures = signal<Record<string, string | undefined>>({});
}

/** The customer's credit cards, and the one that the pages speak of. */
@Injectable({ providedIn: 'root' })
export class CreditCardsFacade extends CustomerFacade<CreditCardsState> {
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly files = inject(AppFileService);
  private readonly freezeFacade = inject(FreezeCardFacade);

  constructor() {
    super(() => new CreditCardsState());
  }

  get openedCard(): Card | undefined {
    return this.state.openedCard();
  }

  get selectedCard(): Card | undefined {
    return this.state.selectedCard();
  }

  /** The selected card's details with its insurance, as they came last. */
  get selectedCardDetails(): CardDetail | undefined {
    const { selectedCard, state } = this;
    return selectedCard && isSameCard(selectedCard, state.selectedCardDetails) ? state.selectedCardDetails : undefined;
  }

  open(card: Card | undefined): void {
    this.state.linkedCardId = undefined;
    this.state.openedCard.set(card);
    this.select(card);
  }

  /** The next `loadSelectedCard` takes that card from the list. */
  openById(cardId: number): void {
    if (this.openedCard?.id === cardId) return this.open(this.openedCard);
    this.open(undefined);
    this.state.linkedCardId = cardId;
  }

  /** Turns to the opened card or to one of its supplementary cards. */
  select(card: Card | undefined): void {
    this.state.selectedCard.set(card);
    this.state.selectedCardDetails = undefined;
  }

  /** Absent until it has come; the card's face then shows its own. */
  getCreditCardImageUrl({ productId = '' }: Card): string | undefined {
    return this.state.pictures()[productId];
  }

  /** The primary credit cards. */
  getCreditCards(): Observable<Card[]> {
    return this.getAllCards().pipe(map((cards) => cards.filter(isListed)));
  }

  /** The selected card as it is now; none if the bank no longer lists it. Its details may have changed, too. */
  loadSelectedCard(): Observable<Card | undefined> {
    const { state } = this;
    state.selectedCardDetails = undefined;
    return this.getAllCards().pipe(
      map((cards) => {
        const linked = cards.find(({ id, isPrepaid }) => id === state.linkedCardId && !isPrepaid);
        state.linkedCardId = undefined;
        state.openedCard.update((card) => linked ?? findAgain(card, cards));
        state.selectedCard.update((card) => linked ?? findAgain(card, cards));
        return state.selectedCard();
      }),
    );
  }

  getSupplementaryCards(card: Card): Observable<Card[]> {
    return isPrimary(card) ? this.api.getSupplementaryByCardId({ params: { cardId: `${card.id}` } }) : of([]);
  }

  /** Ends empty when the bank has put another card in the place of this one. So does the next. */
  getCreditCardDetails(card: Card): Observable<CardDetail> {
    return this.cardsApi
      .getCreditByCardId({ params: { cardId: `${card.id}` } })
      .pipe(filter((details) => isSameCard(card, details)));
  }

  getInsurancePlanStatus(card: Card): Observable<CardDetail> {
    const { state } = this;
    return this.api.getCreditWithSheltreByCardId({ params: { cardId: `${card.id}` } }).pipe(
      filter((details) => isSameCard(card, details)),
      tap((details) => (state.selectedCardDetails = details)),
    );
  }

  getUnderInstallmentList(cardId: number, page: number, size = 10): Observable<RowsPage<UnderInstallmentTransaction>> {
    return this.api
      .getTransactionsUnderInstallmentByCardId({ params: { cardId }, query: { page, size } })
      .pipe(map(pagedRows));
  }

  getEstatements(page: number): Observable<RowsPage<CardEStatements>> {
    const options = { params: { id: `${this.selectedCard?.id}` }, query: { page, size: STATEMENTS_PER_PAGE } };
    return this.api.getEstatementsById(options).pipe(map(pagedRows));
  }

  getEstatementFile({ cacheIndex }: CardEStatements, format: StatementFormat): Observable<Blob> {
    const params = { cardId: `${this.selectedCard?.id}`, statementId: `${cacheIndex}` };
    return format === 'pdf'
      ? this.api.getEstatementsPdfByCardIdAndStatementId({ params })
      : this.api.getEstatementsXlsByCardIdAndStatementId({ params });
  }

  private getAllCards(): Observable<Card[]> {
    return this.freezeFacade
      .afterFreeze(() => this.cardsApi.getCredit())
      .pipe(tap((cards) => cards.filter(isListed).forEach(({ productId }) => this.loadPicture(productId))));
  }

  private loadPicture(productId: string | undefined): void {
    const { pictures } = this.state;
    if (!productId || productId in pictures()) return;
    const keep = (address?: string) => pictures.update((known) => ({ ...known, [productId]: address }));
    keep();
    this.cardsApi
      .getImagesByProductId({ params: { productId } })
      .pipe(
        switchMap((bytes) => this.files.readFile(bytes)),
        catchError(() => EMPTY),
      )
      .subscribe(({ fileContent }) => keep(fileContent));
  }
}
