/*
 * Gives access to debit, credit and prepaid cards: their lists and details, fees, limits, and the
 * services that change them. Services made with `twoPhase` are grouped by family in three objects,
 * which are built once with the class. Everything else is a method that sends one request and
 * turns the answer into a record with `one`, into a list with `listOf`, or into a file with
 * `fileOf`. The wallet calls share `getPassData`.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { Card, CardStop } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { PrepaidCardPayment, PrepaidCreditCardApplication } from '#api/records/credit-cards/prepaid';
import {
  CardActivate,
  CardChangePin,
  CardDetailVirtual,
  CardReissue,
  CardShowPin,
  ReceiptResponseDto,
} from '#api/records/credit-cards/services';
import { DebitCard, DebitCardStop } from '#api/records/debit-cards/card';
import {
  CardFee,
  ConvertCardReceipt,
  DebitCardReissue,
  DebitCardRenew,
  DeliveryFee,
  EmbossedNameResponse,
  NewDebitCardRequest,
} from '#api/records/debit-cards/issuance';
import {
  DebitCardActivate,
  DebitCardChangePin,
  DebitCardDetailVirtual,
  DebitCardEcommerce,
  DebitCardFreeze,
  DebitCardLinkAccounts,
  LinkedAccount,
} from '#api/records/debit-cards/services';
import { AppleEncryptedPassData } from '#api/records/debit-cards/wallet';
import { LoyaltyMembership } from '#api/records/rewards/loyalty';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

type Options = ApiCallOptions;

/** The cards of both families, and the services that both have. */
@Injectable({ providedIn: 'root' })
export class CardsPrivateApi extends RestApi {
  /**
   * Stays above the groups: fields are set in order, so the path is already there when `twoPhase`
   * runs for them.
   */
  protected readonly path = '/private/v1/cards';

  /**
   * Each entry ties a path to the class its answers are read into. `new` and `newVirtual` share
   * `NewDebitCardRequest` and differ in the path and the charset setting.
   */
  readonly debit = {
    activate: this.twoPhase(DebitCardActivate, '/debit/activate'),
    changePins: this.twoPhase(DebitCardChangePin, '/debit/changePins'),
    convertVirtualCard: this.twoPhase(ConvertCardReceipt, '/debit/convertVirtualCard'),
    ecommerceStatus: this.twoPhase(DebitCardEcommerce, '/debit/ecommerce/change/status'),
    linkAccounts: this.twoPhase(DebitCardLinkAccounts, '/debit/linkAccounts'),
    new: this.twoPhase(NewDebitCardRequest, '/debit/new'),
    newVirtual: this.twoPhase(NewDebitCardRequest, '/debit/virtual/new', { charset: true }),
    reissues: this.twoPhase(DebitCardReissue, '/debit/reissues'),
    renews: this.twoPhase(DebitCardRenew, '/debit/renews'),

    stops: this.twoPhase(DebitCardStop, '/debit/stops'),
    virtualDetails: this.twoPhase(DebitCardDetailVirtual, '/debit/virtualDetails'),
  };
  /**
   * Most of these paths name no family, such as '/stops' beside '/debit/stops'. Only
   * `convertVirtualCard` has '/credit' in front, and it shares its record class with the debit
   * entry.
   */
  readonly credit = {
    activate: this.twoPhase(CardActivate, '/activations'),
    changePins: this.twoPhase(CardChangePin, '/changePins'),
    convertVirtualCard: this.twoPhase(ConvertCardReceipt, '/credit/convertVirtualCard'),
    reissues: this.twoPhase(CardReissue, '/reissues'),
    showPins: this.twoPhase(CardShowPin, '/showPins'),
    stops: this.twoPhase(CardStop, '/stops'),
    virtualDetails: this.twoPhase(CardDetailVirtual, '/virtualDetails'),
  };
  readonly prepaid = {
    application: this.twoPhase(PrepaidCreditCardApplication, '/prepaid/application'),
    paymentTopup: this.twoPhase(PrepaidCardPayment, '/prepaid/paymentTopup'),
  };

  getDebit(options?: Options): Observable<DebitCard[]> {
    return this.send('GET', '/debit', options).pipe(map(listOf(DebitCard)));
  }
  /**
   * The account number stands directly after '/debit', where other calls have a fixed word such as
   * 'limits'.
   */
  getDebitByAccountNumber(options: Options): Observable<DebitCard[]> {
    return this.send('GET', '/debit/{{accountNumber}}', options).pipe(map(listOf(DebitCard)));
  }
  /**
   * Answers with a `DebitCardFreeze` and not with the card, so a `DebitCard` the caller already
   * holds isn't renewed by it.
   */
  postDebitFreezeCard(options: Options): Observable<DebitCardFreeze> {
    return this.send('POST', '/debit/freezeCard', options).pipe(map(one(DebitCardFreeze)));
  }
  /**
   * Gives the card back, so the caller can replace the one it holds without fetching the list
   * again.
   */
  postDebitChangeLimit(options: Options): Observable<DebitCard> {
    return this.send('POST', '/debit/changeLimit', options).pipe(map(one(DebitCard)));
  }
  /**
   * A PATCH for the daily limit of online shopping, while `postDebitChangeLimit` posts to another
   * path. Both answer with a `DebitCard`.
   */
  patchDebitEcommerceChangeDailyLimit(options: Options): Observable<DebitCard> {
    return this.send('PATCH', '/debit/ecommerce/change/dailyLimit', options).pipe(map(one(DebitCard)));
  }
  getDebitLinkedAccountsById(options: Options): Observable<LinkedAccount[]> {
    return this.send('GET', '/debit/{{id}}/linkedAccounts', options).pipe(map(listOf(LinkedAccount)));
  }
  /**
   * These reasons are pairs of key and description; the ones from `getStopsReasons` are plain
   * strings, so the two can't be swapped.
   */
  getDebitStopsReasons(options?: Options): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/debit/stops/reasons', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getDebitNewCardFee(options?: Options): Observable<CardFee> {
    return this.send('GET', '/debit/new/card_fee', options).pipe(map(one(CardFee)));
  }
  /**
   * The fee for a virtual card has its own path but the same record as `getDebitNewCardFee`, so
   * both can be shown alike.
   */
  getDebitVirtualNewCardFee(options?: Options): Observable<CardFee> {
    return this.send('GET', '/debit/virtual/new/card_fee', options).pipe(map(one(CardFee)));
  }
  getDebitNewDeliveryFee(options?: Options): Observable<DeliveryFee> {
    return this.send('GET', '/debit/new/delivery_fee', options).pipe(map(one(DeliveryFee)));
  }
  getDebitNewEmbossedName(options?: Options): Observable<EmbossedNameResponse> {
    return this.send('GET', '/debit/new/embossed_name', options).pipe(map(one(EmbossedNameResponse)));
  }
  /**
   * Shares the record of the debit call above, though the name belongs to a prepaid application.
   */
  getPrepaidApplicationEmbossedName(options?: Options): Observable<EmbossedNameResponse> {
    return this.send('GET', '/prepaid/application/embossed_name', options).pipe(map(one(EmbossedNameResponse)));
  }

  getDebitLimits(options?: Options): Observable<Amount[]> {
    return this.send('GET', '/debit/limits', options).pipe(map(listOf(Amount)));
  }

  postDebitUpdateOfflineTransactionFlag(options: Options): Observable<DebitCard> {
    return this.send('POST', '/debit/updateOfflineTransactionFlag', options).pipe(map(one(DebitCard)));
  }

  /**
   * Gives one card, not a list, and needs `cardId` in the options.
   */
  getDebitVirtualByCardId(options: Options): Observable<DebitCard> {
    return this.send('GET', '/debit/virtual/{{cardId}}', options).pipe(map(one(DebitCard)));
  }

  /**
   * Not the same as `debit.convertVirtualCard`: this is a single request with the card in its
   * path, and it answers with a `ReceiptResponseDto`.
   */
  postDebitVirtualConvertVirtualAtmCardByCardId(options: Options): Observable<ReceiptResponseDto> {
    return this.send('POST', '/debit/virtual/{{cardId}}/convertVirtualAtmCard', options).pipe(
      map(one(ReceiptResponseDto)),
    );
  }

  getDebitVirtualNewDeliveryFee(options?: Options): Observable<DeliveryFee> {
    return this.send('GET', '/debit/virtual/new/delivery_fee', options).pipe(map(one(DeliveryFee)));
  }

  /**
   * Sets `charset`, as `newVirtual` does; the same question for a physical card is sent without
   * it.
   */
  getDebitVirtualNewEmbossedName(options?: Options): Observable<EmbossedNameResponse> {
    return this.send('GET', '/debit/virtual/new/embossed_name', options, { charset: true }).pipe(
      map(one(EmbossedNameResponse)),
    );
  }

  /**
   * Answers with the records of the `linkAccounts` service, not with the `LinkedAccount` of
   * `getDebitLinkedAccountsById`.
   */
  getDebitAlive(options?: Options): Observable<DebitCardLinkAccounts[]> {
    return this.send('GET', '/debit/alive', options).pipe(map(listOf(DebitCardLinkAccounts)));
  }

  /**
   * Uses the record class of the `ecommerceStatus` service.
   */
  getDebitEcommerceAlive(options?: Options): Observable<DebitCardEcommerce[]> {
    return this.send('GET', '/debit/ecommerce/alive', options).pipe(map(listOf(DebitCardEcommerce)));
  }

  /**
   * Gives a file and not a status to compare, in spite of the word in the path. The 'blob'
   * response type and `fileOf` belong together.
   */
  getPrepaidApplicationStatusByApplicationNumber(options: Options): Observable<Blob> {
    const below = '/prepaid/application/status/{{applicationNumber}}';
    return this.send('GET', below, options, { responseType: 'blob' }).pipe(map(fileOf));
  }

  /** Credit and prepaid cards. */
  getCredit(options?: Options): Observable<Card[]> {
    return this.send('GET', '/credit', options).pipe(map(listOf(Card)));
  }
  /**
   * The fixed word 'accountNumber' keeps this path apart from '/credit/{{cardId}}', which has a
   * single part after '/credit'.
   */
  getCreditAccountNumberByAccountNumber(options: Options): Observable<Card[]> {
    return this.send('GET', '/credit/accountNumber/{{accountNumber}}', options).pipe(map(listOf(Card)));
  }
  /**
   * Answers with a `CardDetail`, a different class from the `Card` in the lists.
   */
  getCreditByCardId(options: Options): Observable<CardDetail> {
    return this.send('GET', '/credit/{{cardId}}', options).pipe(map(one(CardDetail)));
  }
  /**
   * The body is passed on unread and typed `unknown`, so the caller has to check it before use.
   * The debit counterpart gives a typed record instead.
   */
  patchCreditFreezeByCardId(options: Options): Observable<unknown> {
    return this.send('PATCH', '/credit/{{cardId}}/freeze', options).pipe(map(({ json }) => json));
  }
  /**
   * Pictures belong to the product and not to the single card, so cards of one product can share
   * the result.
   */
  getImagesByProductId(options: Options): Observable<Blob> {
    return this.send('GET', '/images/{{productId}}', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * An answer without a body becomes an empty list. Each entry is turned into text, so a number 7
   * would arrive as '7'.
   */
  getStopsReasons(options?: Options): Observable<string[]> {
    return this.send('GET', '/stops/reasons', options).pipe(map(({ json }) => (json ?? []).map(String)));
  }
  /**
   * Both numbers are parts of the path, so `options` has to hold the two of them.
   */
  getRewardsMembershipDetailsByMembershipNumberAndNationalId(options: Options): Observable<LoyaltyMembership> {
    const below = '/rewards/membership_details/{{membershipNumber}}/{{nationalId}}';
    return this.send('GET', below, options).pipe(map(one(LoyaltyMembership)));
  }

  getDebitApplePayEncryptedByCardId(options: Options): Observable<AppleEncryptedPassData> {
    return this.getPassData('/debit/{{cardId}}/apple_pay_encrypted', options);
  }
  getCreditApplePayEncryptedByCardId(options: Options): Observable<AppleEncryptedPassData> {
    return this.getPassData('/credit/{{cardId}}/apple_pay_encrypted', options);
  }
  /**
   * A new card is named by its application number and logo id, in place of the `cardId` that the
   * two calls above use.
   */
  getCreditApplePayEncryptedNewCardByAppNumberAndLogoId(options: Options): Observable<AppleEncryptedPassData> {
    return this.getPassData('/credit/{{appNumber}}/apple_pay_encrypted/{{logoId}}/newCard', options);
  }

  /**
   * Sends a POST although the callers are named `get`. All three wallet calls pass through here,
   * so a change to the verb or to `search` reaches debit, credit and new cards alike.
   */
  private getPassData(below: string, options: Options): Observable<AppleEncryptedPassData> {
    return this.send('POST', below, options, { search: true }).pipe(map(one(AppleEncryptedPassData)));
  }
}
