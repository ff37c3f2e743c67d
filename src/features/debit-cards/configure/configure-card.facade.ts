/*
 * Holds the choices made while a debit card is set up and sends one of two requests from them: a
 * reference for a kiosk or the issue of a card. The flow stores the account in the draft first,
 * the name page then fills in the name, and both requests read the draft when they are called. The
 * kiosk request writes its reference back for the success page. That page also sets a flag in the
 * phone's storage, which outlives the draft.
 */
import { inject, Injectable, signal } from '@angular/core';
import { filter, map, type Observable, switchMap, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { DebitCard, DebitCardEnums } from '#api/records/debit-cards/card';
import { type EmbossedNameResponse, GenerateATMReference } from '#api/records/debit-cards/issuance';
import { SingleRequests } from '#core/records/single-requests';
import { QuiStorageService } from '#kit/services/provider-slots';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import type { CardNameFormatOption } from '#shared/cards/order/card-order';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AtmCardIssuePrivateApi, GenerateATMReferencePrivateApi } from '../api/atm-cards-private.api';

/**
 * The facade of the same name one folder up reads this key too, so the two strings have to change
 * together.
 */
const CONFIGURED = 'isCardConfigured';

/** What the customer has chosen so far, and the reference that a kiosk needs. */
export class ConfigureCardDraft {
  /**
   * Set in the flow's `start`, right after the reset; both requests need it.
   */
  account?: Account;
  /**
   * A signal because the name page binds it two-way to the choice component.
   */
  readonly selectedName = signal<CardNameFormatOption | undefined>(undefined);
  /**
   * Filled by `generateAtmReference$` alone, so it stays undefined when the card is delivered.
   */
  referenceNumber?: string;
}

/** The set-up of a debit card. */
@Injectable({ providedIn: 'root' })
export class ConfigureCardFacade extends CustomerFacade<ConfigureCardDraft> {
  private readonly atmCardIssueApi = inject(AtmCardIssuePrivateApi);
  private readonly atmReferenceApi = inject(GenerateATMReferencePrivateApi);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly requests = inject(SingleRequests);
  private readonly storage = inject(QuiStorageService);

  constructor() {
    super(() => new ConfigureCardDraft());
  }

  get draft(): ConfigureCardDraft {
    return this.state;
  }

  getUserNameOptionsForTheCard$(): Observable<EmbossedNameResponse> {
    return this.cardsApi.getDebitNewEmbossedName();
  }

  generateAtmReference$(): Observable<unknown> {
    // Taken once before the call, so the answer lands in the same draft that the request was built
    // from.
    const { draft } = this;
    const body = new GenerateATMReference({ accountId: `${draft.account?.id}` });
    return this.atmReferenceApi
      .postGenerateATMReferencePrivate({ body })
      .pipe(tap(({ referenceNumber }) => (draft.referenceNumber = referenceNumber)));
  }

  /** Each request would bring another card. */
  atmCardIssue$(): Observable<unknown> {
    const { draft } = this;
    const accountNumber = draft.account?.number ?? '';
    const nameOnCard = draft.selectedName()?.value;
    // A virtual card that was ordered meanwhile is none for the ATM.
    const cards$ = this.cardsApi
      .getDebitByAccountNumber({ params: { accountNumber } })
      .pipe(map((cards) => cards.filter(({ type }) => type !== DebitCardEnums.Type.VIRTUAL_DEBIT)));
    // `cards$` is read twice: here for the count before the order, and again in `find` to look for
    // the new card.
    return cards$.pipe(
      switchMap((cards) =>
        this.requests.send<unknown>({
          kind: 'atm-card',
          subject: accountNumber,
          // A function, so nothing is posted until `SingleRequests` calls it.
          send: () =>
            this.atmCardIssueApi.postAtmCardIssuePrivate({ body: new DebitCard({ accountNumber, nameOnCard }) }),
          before: cards.length,
          // With 2 cards before, a list of 2 ends empty and a list of 3 passes as proof that the
          // order arrived.
          find: (before) => cards$.pipe(filter((found) => found.length > before)),
        }),
      ),
    );
  }

  /** Nobody waits for the storage. */
  setIsCardConfigured(): void {
    this.storage.setItem(CONFIGURED, 'true');
  }

  /** "true" once a card was set up on this phone, otherwise empty. */
  getIsCardConfigured(): Observable<string> {
    // A missing entry becomes an empty string, and a stored boolean would read as text, so callers
    // deal with strings only.
    return this.storage.getItem<string>(CONFIGURED).pipe(map((stored) => String(stored ?? '')));
  }
}
