import { InjectionToken } from '@angular/core';

import type { CardResultTexts } from '#shared/cards/order/card-result.component';

import { newCardTexts } from './order-texts';

export const pageTexts = {
  ...newCardTexts,
  pinTitle: 'private.newDebitCard.pinSetup.title',
  pinAgainTitle: 'private.newDebitCard.reEnterPin.title',
  pinLead: 'private.newDebitCard.common.subtitle',
  readTerms: 'common.terms.learn_more',
  courier: 'private.newDebitCard.delivery.fastCourierMethodFree',
  address: 'private.newDebitCard.delivery.delivery_address',
  kiosk: 'private.newDebitCard.delivery.kioskMethod',
  kioskNote: 'private.newDebitCard.delivery.kioskDescription',
  locations: 'private.newDebitCard.delivery.viewLocations',
  reviewTitle: 'private.newDebitCard.reviewDetails.title',
  reviewLead: 'private.newDebitCard.reviewDetails.subtitle',
  name: 'private.newDebitCard.reviewDetails.inputs.name',
  account: 'private.newDebitCard.reviewDetails.inputs.account',
  atKiosk: 'private.newDebitCard.reviewDetails.inputs.deliveryKiosk',
  acceptTerms: 'private.newDebitCard.reviewDetails.acceptTandC',
  tooManyCards: 'private.newDebitCard.reviewDetails.errors.maxNumberCards',
  readyTitle: 'private.newDebitCard.confirmation.title',
  readyLead: 'private.newDebitCard.confirmation.subtitle',
  kioskTitle: 'private.newDebitCard.confirmation.deliveryKiosk',
  kioskLead: 'private.newDebitCard.confirmation.kioskSubtitle',
  sentTitle: 'private.newDebitCard.confirmation.deliveryTitle',
  cardHolder: 'private.newDebitCard.confirmation.inputs.cardHolder',
  cardNumber: 'private.newDebitCard.confirmation.inputs.cardNo',
  accountNumber: 'private.newDebitCard.confirmation.inputs.accountNo',
  result: {} as CardResultTexts,
};

/** The keys that the pages of an order show. The bank words the first card of a merged-bank customer apart. */
export const PAGE_TEXTS = new InjectionToken('PAGE_TEXTS', { factory: () => pageTexts });
