/*
 * Collects what a customer chooses while applying for a card, and turns it into the two request
 * bodies that the bank receives. The pages write into the fields and signals, and the getters
 * derive from them whether the card is plastic and whether it goes to a kiosk. `toCheck` builds
 * the body of the intermediate checks, `toApplication` that of the final order; both start from
 * `common`, which needs the paying account and the selected card to be set for a complete body.
 */
import { signal } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import {
  CardApplication,
  CardApplicationDetails,
  CardApplicationLogo,
  CreditCardLendingProgram,
} from '#api/records/credit-cards/applications';
import { KeySheltraResponse } from '#api/records/credit-cards/card-details';
import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { CardPaymentMethods } from '#api/records/credit-cards/payments';
import { PayingAccount } from '#shared/accounts/paying-account';
import { CardDelivery, type CardNameFormatOption, type CardPrintMethod } from '#shared/cards/order/card-order';
import { amountOf } from '#shared/money/money';

import { NO_INSURANCE } from '../card-rules';
import { isCurrentInRiyals } from '../payment/card-payment.facade';

/** The `logoId` of the cashback card, which kiosks cannot print. */
export const CASHBACK_CARD_ID = 20;

/** The application as the customer assembles it. */
export class ApplicationDraft {
  readonly payer = new PayingAccount({ offers: isCurrentInRiyals, preset: () => undefined });
  readonly selectedCard = signal<CardApplicationLogo | undefined>(undefined);
  /**
   * A plain object, not a signal: changing a field here notifies no computed value or template by
   * itself.
   */
  readonly informationForm: { residenceType?: string; dependantsNumber?: number } = {};
  readonly selectedSheltra = signal<KeySheltraResponse | undefined>(undefined);
  readonly selectedPaymentMethod = signal<CardPaymentMethods | undefined>(undefined);
  readonly selectedCardFormatName = signal<CardNameFormatOption | undefined>(undefined);
  readonly selectedCardPrintMethod = signal<CardPrintMethod | undefined>(undefined);
  /** The post delivers to the customer's own address, which the shared choice calls the courier's way. */
  readonly selectedDeliveryMethod = signal<CardDelivery | undefined>(CardDelivery.Courier);
  cardApplicationDetails?: CardApplicationDetails;
  setupPin?: string;
  address?: DeliveryAddress;

  get isPlastic(): boolean {
    return this.selectedCardPrintMethod() === 'PLASTIC';
  }

  get allowsKiosk(): boolean {
    // Both conditions matter: a plastic card with `logoId` 20 is refused, and so is any other card
    // while the print method isn't 'PLASTIC'.
    return this.isPlastic && this.selectedCard()?.logoId !== CASHBACK_CARD_ID;
  }

  /** A method counts only while the card can have it. */
  get isForKiosk(): boolean {
    // The chosen method stays in its signal when the card changes. Kiosk chosen first and a
    // non-plastic print method afterwards gives false here, so `toApplication` sends 'MAIL'.
    return this.allowsKiosk && this.selectedDeliveryMethod() === CardDelivery.Kiosk;
  }

  /** What the bank checks on the way. What it has stored counts before what was typed. */
  toCheck(applicationStep: 'BACHK' | 'SIMAH' | 'RLEND', declaredCoreExpenses?: Amount): CardApplication {
    const { cityCode, dependents, email, fullMiddleName, occupationDescription, paymentMethod, postalCode } =
      this.cardApplicationDetails ?? {};
    // `||` lets a stored 0 give way to the typed number, which `??` would not. Stored 3 and typed
    // 2 send '3', stored 0 and typed 2 send '2', and with neither it is '0'.
    return new CardApplication({
      ...this.common(declaredCoreExpenses),
      applicationStep,
      cityCode,
      email,
      occupationDescription,
      paymentMethod,
      postalCode,
      dependents: `${dependents || this.informationForm.dependantsNumber || 0}`,
      namePrintedOnCard: fullMiddleName,
    });
  }

  toApplication(totalExpenses: number): CardApplication {
    const expenses = amountOf(totalExpenses);
    const sheltra = this.selectedSheltra()?.key;
    // An address entered for a plastic card stays in the draft when the customer changes the print
    // method. It is dropped here, and an empty `DeliveryAddress` is serialised in its place.
    const address = this.isPlastic ? this.address : undefined;
    // Unlike `toCheck`, this takes dependants, printed name and payment method from the customer's
    // own input and not from the stored details. The same expenses go out twice, as declared core
    // expenses and as monthly obligation.
    return new CardApplication({
      ...this.common(expenses),
      applicationStep: 'NEWAP',
      cardPin: this.setupPin,
      deliveryAddress: (address ?? new DeliveryAddress()).json(),
      deliveryMethod: this.isForKiosk ? 'KIOSK' : 'MAIL',
      dependents: `${this.informationForm.dependantsNumber ?? 0}`,
      monthlyObligation: expenses,
      namePrintedOnCard: this.selectedCardFormatName()?.value,
      paymentMethod: this.selectedPaymentMethod()?.value,
      sheltraType: sheltra === 'SHELTRA' || sheltra === 'SHELTRA_PLUS' ? sheltra : NO_INSURANCE,
    });
  }

  private common(declaredCoreExpenses: Amount | undefined) {
    // Without a selected card the fallback `{}` leaves these four values undefined instead of
    // throwing.
    const { billingCycle, logoId, organization, processControl } = this.selectedCard() ?? {};
    return {
      account: this.payer.account(),
      alreadyExecuted: false,
      billingCycle,
      cardLogoId: logoId,
      cardLogoOrganization: organization,
      creditCardLendingProgram: new CreditCardLendingProgram({ declaredCoreExpenses }),
      educationLevel: this.cardApplicationDetails?.educationLevel,
      isPlastic: this.isPlastic,
      poBox: this.cardApplicationDetails?.poBox,
      processControl,
    };
  }
}
