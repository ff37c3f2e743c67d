/*
 * Rewords the pages of the usual card order for the merged bank without copying the pages. It lays
 * other translation keys over the default table and offers the result under the same token,
 * `PAGE_TEXTS`. The values are keys, not the wording itself.
 */
import type { Provider } from '@angular/core';

import { PAGE_TEXTS, pageTexts } from '../new-card/page-texts';

/**
 * Starts from the defaults, so a text not listed here keeps its usual wording. The spread is
 * shallow, though: a nested group given here replaces the whole default group. That is why `fees`
 * and `notice` spread their own defaults first; `notice`, for example, changes `debit` and keeps
 * the rest. `result` has no such spread, so a required key added to that group in `pageTexts` must
 * be added here as well, or the type check fails.
 */
const texts: typeof pageTexts = {
  ...pageTexts,
  pinTitle: 'private.tundraActivateVirtualCard.pinSetup.title',
  pinAgainTitle: 'private.tundraActivateVirtualCard.reEnterPin.title',
  pinLead: 'private.tundraActivateVirtualCard.common.subtitle',
  readTerms: 'private.tundraActivateVirtualCard.common.learnMore',
  courier: 'private.tundraActivateVirtualCard.delivery.fastCourierMethodFree',
  address: 'private.tundraActivateVirtualCard.delivery.delivery_address',
  kiosk: 'private.tundraActivateVirtualCard.delivery.kioskMethod',
  kioskNote: 'private.tundraActivateVirtualCard.delivery.kioskDescription',
  locations: 'private.tundraActivateVirtualCard.delivery.viewLocations',
  reviewTitle: 'private.tundraActivateVirtualCard.reviewDetails.title',
  reviewLead: 'private.tundraActivateVirtualCard.reviewDetails.subtitle',
  name: 'private.tundraActivateVirtualCard.reviewDetails.inputs.name',
  account: 'private.tundraActivateVirtualCard.reviewDetails.inputs.account',
  atKiosk: 'private.tundraActivateVirtualCard.reviewDetails.inputs.deliveryKiosk',
  acceptTerms: 'private.tundraActivateVirtualCard.reviewDetails.acceptTandC',
  tooManyCards: 'private.tundraActivateVirtualCard.reviewDetails.errors.maxNumberCards',
  readyTitle: 'private.tundraActivateVirtualCard.confirmation.title',
  readyLead: 'private.tundraActivateVirtualCard.confirmation.subtitle',
  kioskTitle: 'private.tundraActivateVirtualCard.confirmation.deliveryKiosk',
  kioskLead: 'private.tundraActivateVirtualCard.confirmation.kioskSubtitle',
  sentTitle: 'private.tundraActivateVirtualCard.confirmation.deliveryTitle',
  cardHolder: 'private.tundraActivateVirtualCard.confirmation.inputs.cardHolder',
  cardNumber: 'private.tundraActivateVirtualCard.confirmation.inputs.cardNo',
  accountNumber: 'private.tundraActivateVirtualCard.confirmation.inputs.accountNo',
  fees: {
    ...pageTexts.fees,
    card: 'private.tundraActivateVirtualCard.reviewDetails.inputs.cardsFees',
    vat: 'private.tundraActivateVirtualCard.reviewDetails.inputs.vat',
    total: 'private.tundraActivateVirtualCard.reviewDetails.inputs.total',
  },
  notice: { ...pageTexts.notice, debit: 'private.tundraActivateVirtualCard.notification.debitTitle' },
  result: {
    kioskReference: 'private.tundraActivateVirtualCard.confirmation.kioskReferenceNumber',
    kioskLocations: 'private.tundraActivateVirtualCard.confirmation.viewKioskLocations',
    kioskNotice: 'private.tundraActivateVirtualCard.notification.kioskReferenceNumber',
    wallet: 'private.tundraActivateVirtualCard.confirmation.buttons.addToAppleWallet',
    done: 'private.tundraActivateVirtualCard.confirmation.buttons.activateBeneficiaries',
  },
};

/**
 * Meant for the `providers` of the single pages that wrap a usual one. Provided for the whole app
 * instead, it would reword the usual order too.
 */
export const VIRTUAL_CARD_TEXTS: Provider = { provide: PAGE_TEXTS, useValue: texts };
