import { inject, Injectable, signal } from '@angular/core';
import { filter, map, type Observable, switchMap, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { DebitCard } from '#api/records/debit-cards/card';
import { type EmbossedNameResponse, GenerateATMReference } from '#api/records/debit-cards/issuance';
import { SingleRequests } from '#core/records/single-requests';
import { QuiStorageService } from '#kit/services/provider-slots';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { numberOf } from '#shared/cards/card';
import { statusOfCard } from '#shared/cards/card-status';
import type { CardNameFormatOption } from '#shared/cards/order/card-order';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AtmCardIssuePrivateApi, GenerateATMReferencePrivateApi } from '../api/atm-cards-private.api';

const CONFIGURED = 'isCardConfigured';

/** What the customer has chosen so far, and the reference that a kiosk needs. */
export class ConfigureCardDraft {
  account?: Account;
  readonly selectedName = signal<CardNameFormatOption | undefined>(undefined);
  referenceNumber?: string;
  /** The account's cards before one was ordered, by which the new one is known. */
  earlierCards?: readonly (string | undefined)[];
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
    const cards$ = this.cardsApi.getDebitByAccountNumber({ params: { accountNumber } });
    // Without the earlier cards, as after a restart, it is one with this name that waits for its activation.
    const isNew = (card: DebitCard) =>
      draft.earlierCards
        ? !draft.earlierCards.includes(numberOf(card))
        : statusOfCard(card) === 'inactive' && card.nameOnCard === nameOnCard;
    return cards$.pipe(
      switchMap((cards) =>
        this.requests.send<unknown>({
          kind: 'atm-card',
          subject: accountNumber,
          send: () => {
            draft.earlierCards ??= cards.map(numberOf);
            return this.atmCardIssueApi.postAtmCardIssuePrivate({ body: new DebitCard({ accountNumber, nameOnCard }) });
          },
          find: () => cards$.pipe(filter((found) => found.some(isNew))),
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
    return this.storage.getItem<string>(CONFIGURED).pipe(map((stored) => String(stored ?? '')));
  }
}
