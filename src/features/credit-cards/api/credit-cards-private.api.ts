/*
 * Sends the requests about credit cards and turns the answers into records. Most methods follow
 * one pattern: `send` takes the verb, a path below `path` and the options, then `one` or `listOf`
 * maps the answer to a record class. Paged lists go through the pagination helper and files
 * through `fileOf`, while some changes return the plain response. The services in two phases are
 * fields, made by `twoPhase` when the class is created. Nothing is kept between calls.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { TermsConditionsVersionId } from '#api/records/common/terms';
import {
  CardApplication,
  CardApplicationDetails,
  CardApplicationLogo,
  CardPendingApplication,
  CreditCardLendingProgram,
  CurrentAccount,
} from '#api/records/credit-cards/applications';
import { Card } from '#api/records/credit-cards/card';
import {
  CardDetail,
  CardReissuableData,
  KeyCCStatusDescriptionResponse,
  KeySheltraResponse,
} from '#api/records/credit-cards/card-details';
import { TrackedCards } from '#api/records/credit-cards/delivery';
import {
  CardTransactionInstallment,
  EligibleForInstallmentTransaction,
  UnderInstallmentTransaction,
} from '#api/records/credit-cards/installments';
import {
  CardAvailablePaymentTypes,
  CardCashAdvance,
  CardDetailWithPaymentTypes,
  CardOtherPayment,
  CardOwnPayment,
  CardPaymentMethods,
  CardScheduledPayment,
} from '#api/records/credit-cards/payments';
import {
  CardChangeLimit,
  CardChangePhoneNumber,
  CardChangeSheltra,
  CardLimit,
  ReceiptResponseDto,
} from '#api/records/credit-cards/services';
import { CardEStatements, CardStatement, CardStatementPdf } from '#api/records/credit-cards/statements';
import { IWatchCard } from '#api/records/settings/watch';
import { type ApiCallOptions, fileOf, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

type Options = ApiCallOptions;
/**
 * R is a single row, not the list: Page<CardStatement> stands for an observable of
 * PagedResult<CardStatement[]>.
 */
type Page<R> = Observable<PagedResult<R[]>>;

/** What only credit cards have. Lists, transactions and the services of all cards are in `shared/cards`. */
@Injectable({ providedIn: 'root' })
export class CreditCardsPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();
  /**
   * Class fields are set from top to bottom, so the path is there when the `twoPhase` calls below
   * run. Keep it above them.
   */
  protected readonly path = '/private/v1/cards';

  /**
   * Here and in the next fields, the record class and the path have to belong together: the class
   * gives the field its type, and the compiler cannot tell whether the path fits it.
   */
  readonly applications = this.twoPhase(CardApplication, '/applications');
  readonly cashAdvance = this.twoPhase(CardCashAdvance, '/cashAdvance');
  readonly changeLimits = this.twoPhase(CardChangeLimit, '/changeLimits');
  readonly changePhoneNumber = this.twoPhase(CardChangePhoneNumber, '/changePhoneNumber');
  readonly changeSheltra = this.twoPhase(CardChangeSheltra, '/changeSheltra');
  readonly installmentPrograms = this.twoPhase(CardTransactionInstallment, '/installmentPrograms');
  readonly otherPayments = this.twoPhase(CardOtherPayment, '/otherPayments');
  readonly ownPayments = this.twoPhase(CardOwnPayment, '/ownPayments');

  /**
   * The name in the braces is the key that the caller has to use in `params`: `cardId` here, but
   * `id` or `accountIndex` in other methods. The type of the options does not check it.
   */
  getSupplementaryByCardId(options: Options): Observable<Card[]> {
    return this.send('GET', '/supplementary/{{cardId}}', options).pipe(map(listOf(Card)));
  }
  getCreditWithSheltreByCardId(options: Options): Observable<CardDetail> {
    return this.send('GET', '/credit_with_sheltre/{{cardId}}', options).pipe(map(one(CardDetail)));
  }
  /**
   * The card goes as `id`, although the method above calls it `cardId`.
   */
  getOwnPaymentsCardDetailWithPaymentTypesById(options: Options): Observable<CardDetailWithPaymentTypes> {
    return this.send('GET', '/ownPayments/cardDetailWithPaymentTypes/{{id}}', options).pipe(
      map(one(CardDetailWithPaymentTypes)),
    );
  }

  /**
   * `page` says which part of the list is wanted, and without it the call goes out with no page
   * settings. The params belong in `options`, as they are needed again for the paging.
   */
  getTransactionsEligibleForInstallmentByCardId(
    options: Options,
    page?: PageCall,
  ): Page<EligibleForInstallmentTransaction> {
    // The helper gets the name of this method as a string, with the params and `this`. Renaming
    // the method does not change the string, so the two have to be kept alike by hand. The same
    // holds for the other paged lists.
    return this.send('GET', '/{{cardId}}/transactions/eligibleForInstallment', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsEligibleForInstallmentByCardId',
          EligibleForInstallmentTransaction,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * These are the transactions already in instalments, in a record of their own. The paging works
   * as in the method above.
   */
  getTransactionsUnderInstallmentByCardId(options: Options, page?: PageCall): Page<UnderInstallmentTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/underInstallment', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsUnderInstallmentByCardId',
          UnderInstallmentTransaction,
          options.params,
          this,
        ),
      ),
    );
  }

  /**
   * The card goes as `id` here, whereas the two downloads below call it `cardId`. Params cannot be
   * passed on from one to the other unchanged.
   */
  getEstatementsById(options: Options, page?: PageCall): Page<CardEStatements> {
    return this.send('GET', '/{{id}}/estatements', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination('array', answer, 'getEstatementsById', CardEStatements, options.params, this),
      ),
    );
  }
  getEstatementsPdfByCardIdAndStatementId(options: Options): Observable<Blob> {
    const below = '/{{cardId}}/estatements/{{statementId}}/pdf';
    // A PDF is binary and would fail if it were read as JSON, hence the blob. `fileOf` then takes
    // the file out of the answer. Both ids are needed in `params`.
    return this.send('GET', below, options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getEstatementsXlsByCardIdAndStatementId(options: Options): Observable<Blob> {
    const below = '/{{cardId}}/estatements/{{statementId}}/xls';
    // Differs from the PDF in the end of the path alone, and needs the blob for the same reason.
    return this.send('GET', below, options, { responseType: 'blob' }).pipe(map(fileOf));
  }

  getSheltraTypes(options?: Options): Observable<KeySheltraResponse[]> {
    return this.send('GET', '/sheltraTypes', options).pipe(map(listOf(KeySheltraResponse)));
  }
  getPaymentMethods(options?: Options): Observable<CardPaymentMethods[]> {
    return this.send('GET', '/paymentMethods', options).pipe(map(listOf(CardPaymentMethods)));
  }
  /**
   * Shares its path with the method above, but the verb changes the answer: GET gives the list of
   * payment methods, POST a single card detail.
   */
  postPaymentMethods(options: Options): Observable<CardDetail> {
    return this.send('POST', '/paymentMethods', options).pipe(map(one(CardDetail)));
  }

  getChangeLimitsLimitsByCardId(options: Options): Observable<CardLimit> {
    return this.send('GET', '/changeLimits/limits/{{cardId}}', options).pipe(map(one(CardLimit)));
  }
  getChangeLimitsLimitsV2ByCardId(options: Options): Observable<CardLimit> {
    // Version 2 asks by POST and so can carry a body. `search: true` marks the call as a search
    // and not a change. The answer is the same record as that of the older GET above, so callers
    // can treat the two alike.
    return this.send('POST', '/changeLimits/limitsV2/{{cardId}}', options, { search: true }).pipe(map(one(CardLimit)));
  }

  /**
   * Asks by `accountIndex` and not by a card's id, as does the next method.
   */
  getApplicationsDetailsByAccountIndex(options: Options): Observable<CardApplicationDetails> {
    return this.send('GET', '/applications/details/{{accountIndex}}', options).pipe(map(one(CardApplicationDetails)));
  }
  getApplicationsLogosByAccountIndex(options: Options): Observable<CardApplicationLogo[]> {
    return this.send('GET', '/applications/logos/{{accountIndex}}', options).pipe(map(listOf(CardApplicationLogo)));
  }
  /**
   * Answers with the same record as the `applications` field above, but is one plain call outside
   * its two phases.
   */
  postApplicationsApplicationStep(options: Options): Observable<CardApplication> {
    return this.send('POST', '/applications/applicationStep', options).pipe(map(one(CardApplication)));
  }
  /** None for a customer who has never declared their expenses. */
  getGetResponsibleLendingDetails(options?: Options): Observable<CreditCardLendingProgram | null> {
    // The check stands before `one`, which therefore sees no answer without content. Callers have
    // to be ready for null.
    return this.send('GET', '/getResponsibleLendingDetails', options).pipe(
      map((answer) => (answer.json ? one(CreditCardLendingProgram)(answer) : null)),
    );
  }

  // The bank offers these too. No screen uses them yet.
  getCreditWithHidden(options?: Options): Observable<Card[]> {
    return this.send('GET', '/creditWithHidden', options).pipe(map(listOf(Card)));
  }
  getScheduledPaymentByCardId(options: Options): Observable<CardScheduledPayment> {
    return this.send('GET', '/{{cardId}}/scheduledPayment', options).pipe(map(one(CardScheduledPayment)));
  }
  /**
   * Gives one record for the tracked cards together and not a list, hence `one`.
   */
  getTracked(options?: Options): Observable<TrackedCards> {
    return this.send('GET', '/tracked', options).pipe(map(one(TrackedCards)));
  }
  getCreditIwatch(options?: Options): Observable<IWatchCard[]> {
    return this.send('GET', '/credit/iwatch', options).pipe(map(listOf(IWatchCard)));
  }
  /**
   * A POST that answers with a list, in the same record as the GET above.
   */
  postCreditIwatchAmountGreaterThan(options: Options): Observable<IWatchCard[]> {
    return this.send('POST', '/credit/iwatch/amount_greater_than', options).pipe(map(listOf(IWatchCard)));
  }
  /**
   * No record is made of the answer: this change and the ones after it hand back the whole
   * response, so the caller reads the status there.
   */
  patchCreditUpdateNicknameByCardId(options: Options): Observable<Response> {
    return this.send('PATCH', '/credit/{{cardId}}/update_nickname', options);
  }
  /**
   * Has a path of its own beside the plain nickname change. The two are separate calls to the
   * bank, not one call with a flag.
   */
  patchCreditUpdateNicknameWithHiddenByCardId(options: Options): Observable<Response> {
    return this.send('PATCH', '/credit/{{cardId}}/update_nicknameWithHidden', options);
  }
  patchCreditUpdateVisibilityByCardId(options: Options): Observable<Response> {
    return this.send('PATCH', '/credit/{{cardId}}/update_visibility', options);
  }
  patchCreditUpdateVisibilityWithHiddenByCardId(options: Options): Observable<Response> {
    return this.send('PATCH', '/credit/{{cardId}}/update_visibilityWithHidden', options);
  }
  /**
   * Concerns the balance, while the two methods above change the visibility of the card.
   */
  patchCreditUpdateBalanceVisibilityByCardId(options: Options): Observable<Response> {
    return this.send('PATCH', '/credit/{{cardId}}/update_balanceVisibility', options);
  }
  putLogoActivateMobileByAppNumberAndLogoId(options: Options): Observable<unknown> {
    // `body: undefined` stands after the spread, so a body from the caller is dropped, while
    // params and the other options stay. The path needs both `appNumber` and `logoId`. The answer
    // is passed on as `unknown`.
    return this.send('PUT', '/{{appNumber}}/logo/{{logoId}}/activateMobile', { ...options, body: undefined }).pipe(
      map(({ json }) => json),
    );
  }
  /**
   * Activates by the card's `id` and returns the whole response. The PUT above goes by application
   * and logo instead.
   */
  patchActivateMobileById(options: Options): Observable<Response> {
    return this.send('PATCH', '/{{id}}/activateMobile', options);
  }
  /**
   * Not the same list as the e-statements further up: path and record differ, though the paging is
   * alike.
   */
  getStatementsByCardId(options: Options, page?: PageCall): Page<CardStatement> {
    return this.send('GET', '/{{cardId}}/statements', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getStatementsByCardId',
          CardStatement,
          options.params,
          this,
        ),
      ),
    );
  }
  postEstatementsRegisterUser(options?: Options): Observable<CardStatementPdf> {
    return this.send('POST', '/estatements/register_user', options).pipe(map(one(CardStatementPdf)));
  }
  getCreditStatuses(options?: Options): Observable<KeyCCStatusDescriptionResponse[]> {
    return this.send('GET', '/credit/statuses', options).pipe(map(listOf(KeyCCStatusDescriptionResponse)));
  }
  getInstallmentPeriods(options?: Options): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/installmentPeriods', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * Gives the same record as getSheltraTypes but asks another path, so the two lists need not be
   * equal.
   */
  getSheltraTypesList(options?: Options): Observable<KeySheltraResponse[]> {
    return this.send('GET', '/sheltra_types_list', options).pipe(map(listOf(KeySheltraResponse)));
  }
  /**
   * In spite of its name this is a GET that gives the version of some terms, not a phone number.
   * The change itself goes through `changePhoneNumber`.
   */
  getGetUpdateCreditCardPhoneNumber(options?: Options): Observable<TermsConditionsVersionId> {
    return this.send('GET', '/getUpdateCreditCardPhoneNumber', options).pipe(map(one(TermsConditionsVersionId)));
  }
  getApplicationsPendings(options?: Options): Observable<CardPendingApplication[]> {
    return this.send('GET', '/applications/pendings', options).pipe(map(listOf(CardPendingApplication)));
  }
  getApplicationsGetCCApplicTermsAndCond(options?: Options): Observable<TermsConditionsVersionId> {
    return this.send('GET', '/applications/getCCApplicTermsAndCond', options).pipe(map(one(TermsConditionsVersionId)));
  }
  getApplicationsGetPayrollAccount(options?: Options): Observable<CurrentAccount> {
    return this.send('GET', '/applications/getPayrollAccount', options).pipe(map(one(CurrentAccount)));
  }
  /**
   * Gives the same kind of record as the terms of the application above, so the type does not show
   * when the two are mixed up.
   */
  getApplicationsGetSIMAHForApplyCC(options?: Options): Observable<TermsConditionsVersionId> {
    return this.send('GET', '/applications/getSIMAHForApplyCC', options).pipe(map(one(TermsConditionsVersionId)));
  }
  /**
   * Answers with the record that `changeSheltra` uses, but goes out as a single call to a path of
   * its own.
   */
  postChangeSheltraUpdateSheltraType(options: Options): Observable<CardChangeSheltra> {
    return this.send('POST', '/changeSheltra/updateSheltraType', options).pipe(map(one(CardChangeSheltra)));
  }
  /**
   * A change that answers with a receipt, which is mapped to a record and not returned as the
   * plain response.
   */
  postCreditConvertVirtualCardByCardId(options: Options): Observable<ReceiptResponseDto> {
    return this.send('POST', '/credit/{{cardId}}/convertVirtualCard', options).pipe(map(one(ReceiptResponseDto)));
  }
  getOwnPaymentsAvailablePaymentTypesById(options: Options): Observable<CardAvailablePaymentTypes> {
    return this.send('GET', '/ownPayments/availablePaymentTypes/{{id}}', options).pipe(
      map(one(CardAvailablePaymentTypes)),
    );
  }
  /**
   * Only reads the data for a reissue; the card goes as `id`.
   */
  getReissuesReissuableDataById(options: Options): Observable<CardReissuableData> {
    return this.send('GET', '/reissues/reissuableData/{{id}}', options).pipe(map(one(CardReissuableData)));
  }
}
