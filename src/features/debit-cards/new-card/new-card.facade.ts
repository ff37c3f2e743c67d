/*
 * Keeps the choices of a card order and sends them to the bank, for debit and prepaid cards alike.
 * The pages and the flow write into one shared draft; `createNewCard()` turns it into a request
 * and leaves the resulting order in a store beside it. The card details and the receipt are read
 * from that store, so they have content only after an order. The draft also decides which calls
 * are used, and a reset comes before a new order.
 */
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { PrepaidCreditCardApplication } from '#api/records/credit-cards/prepaid';
import { type CardFee, NewDebitCardRequest } from '#api/records/debit-cards/issuance';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult, TwoPhaseResource } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { ApplicationFacade } from '#shared/application/application.facade';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { CardPictures } from '#shared/cards/card';
import {
  CardDelivery,
  type CardNameFormatOption,
  type CardPrintMethod,
  nameOptionsOf,
} from '#shared/cards/order/card-order';
import { EncryptionToServerUtil } from '#shared/encryption/encryption-to-server.util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { CardsV2PrivateApi } from '../api/cards-v2-private.api';
import { withEncrypted } from '../with-encrypted';

type CardOrder = NewDebitCardRequest | PrepaidCreditCardApplication;

/** What the customer has chosen so far. */
export class NewCardDraft {
  isPrepaidCard = false;
  account?: Account;
  /**
   * The choices that pages bind to are signals, so a change shows at once. The account, PIN and
   * address are plain fields, and a change to them alone doesn't refresh a page.
   */
  readonly selectedNameFormat = signal<CardNameFormatOption | undefined>(undefined);
  newCardPin?: string;
  readonly selectedPrintMethod = signal<CardPrintMethod | undefined>(undefined);
  readonly selectedDeliveryMethod = signal<CardDelivery | undefined>(undefined);
  address?: DeliveryAddress;

  /**
   * No choice yet counts as not plastic.
   */
  get isPlastic(): boolean {
    return this.selectedPrintMethod() === 'PLASTIC';
  }

  /** A choice counts only while the card can have it. */
  get deliveryMethod(): CardDelivery | undefined {
    // The signal itself isn't cleared. If the customer picks plastic with a courier and then
    // changes to virtual, this gives undefined, and so does `deliveryAddress`; changing back to
    // plastic brings both back.
    return this.isPlastic ? this.selectedDeliveryMethod() : undefined;
  }

  /**
   * An address entered for a courier isn't sent once the customer prefers another way of delivery.
   */
  get deliveryAddress(): DeliveryAddress | undefined {
    return this.deliveryMethod === CardDelivery.Courier ? this.address : undefined;
  }

  get pathImageCard(): string {
    return this.isPrepaidCard ? CardPictures.prepaid : CardPictures.newDebit;
  }
}

type CardDetail =
  'cardId' | 'cardNumber' | 'expiryDate' | 'cvv' | 'date' | 'orderedAt' | 'cardDescription' | 'referenceKioskNumber';
/** The card that was made, under the same names for both kinds. `date` is when a prepaid card will be there. */
export type NewCardDetails = Partial<Record<CardDetail, string>>;

/**
 * Draft and order sit in one state so that they are dropped together, and no earlier PIN or card
 * details show up in the next order.
 */
class NewCardState {
  readonly draft = new NewCardDraft();
  readonly order = new FacadeStore<CardOrder>();
}

/** Orders a debit or a prepaid card. */
@Injectable({ providedIn: 'root' })
export class NewCardFacade extends CustomerFacade<NewCardState> {
  private readonly applicationFacade = inject(ApplicationFacade);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly cardsV2Api = inject(CardsV2PrivateApi);
  private readonly encryption = inject(EncryptionToServerUtil);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // Hands over a way to make the state rather than a finished one, so that a fresh one can be
    // made.
    super(() => new NewCardState());
  }

  /**
   * Read through the state on each call rather than kept in a field, so that code running after a
   * reset doesn't hold on to the earlier draft.
   */
  get draft(): NewCardDraft {
    return this.state.draft;
  }

  /** A prepaid card always gets its PIN here, a debit card while the bank says so. */
  get pinSetupBusinessGlobalParameterEnabled(): boolean {
    // While the application response is missing, a debit card counts as having no PIN step. The
    // flow uses this for the way back from the print page and `createNewCard()` for sending the
    // PIN, so the two agree.
    return this.draft.isPrepaidCard || !!this.applicationFacade.applicationResponse.value?.tundraLmProcessActivation;
  }

  /**
   * Brings both kinds of order to the same names. A debit order has fewer fields, so its issuance
   * date serves as both dates, and its journal id as both description and kiosk reference. Before
   * any order the debit branch runs on undefined, and each field is undefined.
   */
  get newCardDetailsFields(): NewCardDetails {
    const order = this.state.order.value;
    const common = { cardId: order?.cardId, expiryDate: order?.expiryDate, cvv: order?.cvv };
    return order instanceof PrepaidCreditCardApplication
      ? {
          ...common,
          cardNumber: order.receipt?.creditCardNumberMasked,
          date: order.deliveryDate,
          orderedAt: order.timestamp,
          cardDescription: order.shipmentChargesDescription,
          referenceKioskNumber: order.kioskReferenceNumber,
        }
      : {
          ...common,
          cardNumber: order?.cardNumber,
          date: order?.issuanceDate,
          orderedAt: order?.issuanceDate,
          cardDescription: order?.journalId,
          referenceKioskNumber: order?.journalId,
        };
  }

  /** Before the flow starts. Without it the order is for a debit card on the selected account. */
  startOrder({ isPrepaidCard = false, account }: { isPrepaidCard?: boolean; account?: Account }): void {
    // The reset must come first, or it would wipe the values just set. It also drops the name, PIN
    // and delivery chosen for an earlier order.
    this.reset();
    Object.assign(this.draft, { isPrepaidCard, account });
  }

  /** The first name is chosen until the customer chooses another. */
  loadUserNameOptions(): Observable<CardNameFormatOption[]> {
    // Takes the signal out of the draft, not its value, so the choice is looked up when the names
    // arrive rather than when they are asked for.
    const { isPrepaidCard, selectedNameFormat } = this.draft;
    const names$ = isPrepaidCard
      ? this.cardsApi.getPrepaidApplicationEmbossedName()
      : this.cardsApi.getDebitNewEmbossedName();
    // With the names A and B and nothing chosen, A is selected; if B was chosen before, loading
    // again keeps B. An empty list leaves the choice undefined.
    return names$.pipe(
      map(nameOptionsOf),
      tap((options) => selectedNameFormat.update((chosen) => chosen ?? options[0])),
    );
  }

  /**
   * The fee depends on the print method, so it must be asked for after that choice; with none made
   * it is the fee of a virtual card.
   */
  getCardFee(): Observable<CardFee> {
    return this.draft.isPlastic ? this.cardsApi.getDebitNewCardFee() : this.cardsApi.getDebitVirtualNewCardFee();
  }

  createNewCard(): Observable<TransactionResult<CardOrder>> {
    // Delivery is read through the getters, so a virtual card is ordered without a delivery method
    // or address even if some were entered earlier.
    const { account, deliveryAddress, deliveryMethod, isPlastic, isPrepaidCard, newCardPin } = this.draft;
    const name = this.draft.selectedNameFormat();
    // The part that both requests share. The PIN goes out as null when it isn't set here, even if
    // the draft still holds one.
    const common = {
      alreadyExecuted: false,
      deliveryAddress,
      deliveryMethod,
      pinCard: this.pinSetupBusinessGlobalParameterEnabled ? newCardPin : null,
      plastic: isPlastic,
    };
    // The two requests name the same choices differently: the kind of name goes into
    // `printedNameOnCardEnum` for a prepaid card and into `middleName` for a debit card.
    const body = isPrepaidCard
      ? new PrepaidCreditCardApplication({
          ...common,
          account: { id: account?.id },
          embossedName: name?.value,
          printedNameOnCardEnum: name?.type,
        })
      : new NewDebitCardRequest({
          ...common,
          accountId: `${account?.id}`,
          middleName: name?.type,
          newIssuance: 'N',
          operationType: 'ADDITIONAL',
          printedCustomerName: name?.value,
        });
    // The spread adds the calls for this kind of card. The store passed along is the one that the
    // card details and the receipt read.
    return this.transactions.run({ ...this.orders, body, store: this.state.order });
  }

  getReceipt(): Observable<Blob> {
    // Picks its calls from the draft again, so the kind of card and the print method must still be
    // those of the order.
    return this.orders.receipt(this.state.order.value?.id);
  }

  /** The PIN of a prepaid card is among the fields that every request encrypts. */
  private get orders(): TwoPhaseResource<CardOrder> {
    const { debit } = this.cardsApi;
    if (this.draft.isPrepaidCard) return this.cardsV2Api.prepaidApplication;
    // For a debit card `pinCard` is named explicitly, so that it is encrypted for both the plastic
    // and the virtual call.
    return withEncrypted(this.draft.isPlastic ? debit.new : debit.newVirtual, 'pinCard', this.encryption);
  }
}
