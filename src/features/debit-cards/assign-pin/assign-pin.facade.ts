/*
 * Changes the PIN of the selected card through the service of its family, debit or credit. Both
 * bodies are built from the same fields, and the two routes differ in who takes care of encrypting
 * the PIN.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { CardChangePin } from '#api/records/credit-cards/services';
import { DebitCardChangePin } from '#api/records/debit-cards/services';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isDebit } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';
import { EncryptionToServerUtil } from '#shared/encryption/encryption-to-server.util';

import { withEncrypted } from '../with-encrypted';

/** Gives a card a new PIN. */
@Injectable({ providedIn: 'root' })
export class AssignPinFacade extends CardServiceFacade<CardServiceState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly encryption = inject(EncryptionToServerUtil);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CardServiceState());
  }

  /** The PIN of the credit family is among the fields that every request encrypts. */
  changePin(newCardPin: string): Observable<TransactionResult<DebitCardChangePin | CardChangePin>> {
    const card = this.selectedCard;
    // Only the id and the type of the card are sent, not the whole record.
    const fields = { alreadyExecuted: false, card: { id: card.id, type: card.type }, newCardPin };
    // The type is spelled out because the two branches give different records. For a debit card
    // newCardPin has to be named for encryption here; without that wrapper nothing in this method
    // would ask for it.
    return this.transactions.run<DebitCardChangePin | CardChangePin>(
      isDebit(card)
        ? {
            ...withEncrypted(this.cardsApi.debit.changePins, 'newCardPin', this.encryption),
            body: new DebitCardChangePin(fields),
          }
        : { ...this.cardsApi.credit.changePins, body: new CardChangePin(fields) },
    );
  }
}
