import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  CardApplication,
  CardApplicationDetails,
  CardApplicationLogo,
  CreditCardLendingProgram,
} from '#api/records/credit-cards/applications';
import { Card } from '#api/records/credit-cards/card';
import { CardDetail, KeySheltraResponse } from '#api/records/credit-cards/card-details';
import {
  CardTransactionInstallment,
  EligibleForInstallmentTransaction,
  UnderInstallmentTransaction,
} from '#api/records/credit-cards/installments';
import {
  CardCashAdvance,
  CardDetailWithPaymentTypes,
  CardOwnPayment,
  CardPaymentMethods,
} from '#api/records/credit-cards/payments';
import {
  CardChangeLimit,
  CardChangePhoneNumber,
  CardChangeSheltra,
  CardLimit,
} from '#api/records/credit-cards/services';
import { CardEStatements } from '#api/records/credit-cards/statements';
import { type ApiCallOptions, fileOf, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import { RestApi } from '#core/http/rest-api';

type Options = ApiCallOptions;
type Page<R> = Observable<PagedResult<R[]>>;

/** What only credit cards have. Lists, transactions and the services of all cards are in `shared/cards`. */
@Injectable({ providedIn: 'root' })
export class CreditCardsPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();
  protected readonly path = '/private/v1/cards';

  readonly applications = this.twoPhase(CardApplication, '/applications');
  readonly cashAdvance = this.twoPhase(CardCashAdvance, '/cashAdvance');
  readonly changeLimits = this.twoPhase(CardChangeLimit, '/changeLimits');
  readonly changePhoneNumber = this.twoPhase(CardChangePhoneNumber, '/changePhoneNumber');
  readonly changeSheltra = this.twoPhase(CardChangeSheltra, '/changeSheltra');
  readonly installmentPrograms = this.twoPhase(CardTransactionInstallment, '/installmentPrograms');
  readonly ownPayments = this.twoPhase(CardOwnPayment, '/ownPayments');

  getSupplementaryByCardId(options: Options): Observable<Card[]> {
    return this.send('GET', '/supplementary/{{cardId}}', options).pipe(map(listOf(Card)));
  }
  getCreditWithSheltreByCardId(options: Options): Observable<CardDetail> {
    return this.send('GET', '/credit_with_sheltre/{{cardId}}', options).pipe(map(one(CardDetail)));
  }
  getOwnPaymentsCardDetailWithPaymentTypesById(options: Options): Observable<CardDetailWithPaymentTypes> {
    return this.send('GET', '/ownPayments/cardDetailWithPaymentTypes/{{id}}', options).pipe(
      map(one(CardDetailWithPaymentTypes)),
    );
  }

  getTransactionsEligibleForInstallmentByCardId(
    options: Options,
    page?: PageCall,
  ): Page<EligibleForInstallmentTransaction> {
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

  getEstatementsById(options: Options, page?: PageCall): Page<CardEStatements> {
    return this.send('GET', '/{{id}}/estatements', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination('array', answer, 'getEstatementsById', CardEStatements, options.params, this),
      ),
    );
  }
  /** `format` is "pdf" or "xls". */
  getEstatementFile(options: Options): Observable<Blob> {
    return this.send('GET', '/{{cardId}}/estatements/{{statementId}}/{{format}}', options, {
      responseType: 'blob',
    }).pipe(map(fileOf));
  }

  getSheltraTypes(options?: Options): Observable<KeySheltraResponse[]> {
    return this.send('GET', '/sheltraTypes', options).pipe(map(listOf(KeySheltraResponse)));
  }
  getPaymentMethods(options?: Options): Observable<CardPaymentMethods[]> {
    return this.send('GET', '/paymentMethods', options).pipe(map(listOf(CardPaymentMethods)));
  }
  postPaymentMethods(options: Options): Observable<CardDetail> {
    return this.send('POST', '/paymentMethods', options).pipe(map(one(CardDetail)));
  }

  getChangeLimitsLimitsByCardId(options: Options): Observable<CardLimit> {
    return this.send('GET', '/changeLimits/limits/{{cardId}}', options).pipe(map(one(CardLimit)));
  }
  getChangeLimitsLimitsV2ByCardId(options: Options): Observable<CardLimit> {
    return this.send('POST', '/changeLimits/limitsV2/{{cardId}}', options, { search: true }).pipe(map(one(CardLimit)));
  }

  getApplicationsDetailsByAccountIndex(options: Options): Observable<CardApplicationDetails> {
    return this.send('GET', '/applications/details/{{accountIndex}}', options).pipe(map(one(CardApplicationDetails)));
  }
  getApplicationsLogosByAccountIndex(options: Options): Observable<CardApplicationLogo[]> {
    return this.send('GET', '/applications/logos/{{accountIndex}}', options).pipe(map(listOf(CardApplicationLogo)));
  }
  postApplicationsApplicationStep(options: Options): Observable<CardApplication> {
    return this.send('POST', '/applications/applicationStep', options).pipe(map(one(CardApplication)));
  }
  /** None for a customer who has never declared their expenses. */
  getGetResponsibleLendingDetails(options?: Options): Observable<CreditCardLendingProgram | null> {
    return this.send('GET', '/getResponsibleLendingDetails', options).pipe(
      map((answer) => (answer.json ? one(CreditCardLendingProgram)(answer) : null)),
    );
  }
}
