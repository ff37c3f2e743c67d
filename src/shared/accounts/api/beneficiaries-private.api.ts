/*
 * Covers the calls about beneficiaries: looking them up, changing them, and finding their banks,
 * countries and currencies. Changes such as adding, activating or deleting are exposed as fields
 * made by the inherited twoPhase, each pairing a record class with a path. The remaining calls are
 * methods that send one request and map the answer to a list, one record, a file or a page. The
 * fields are built once with the service and shared by its users.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { ActivationCallbackTransRequest, BulkActivationCallbackRequest } from '#api/records/common/call-backs';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import {
  BeneficiaryAddCmd,
  BeneficiaryBankDetails,
  BeneficiaryBankName,
  BeneficiaryCountryDto,
  BeneficiaryListOperationRequest,
  BeneficiaryUpdateNickNameRequest,
  CustomerAddressType,
} from '#api/records/transfers/beneficiaries';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { MakeMeBeneficiary, MakeMeBeneficiaryPetition } from '#api/records/transfers/make-me-beneficiary';
import { type ApiCallOptions, fileOf, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import { RestApi } from '#core/http/rest-api';

/** The people and companies that the customer sends money to, and their banks. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesPrivateApi extends RestApi {
  /**
   * Stays above the twoPhase fields: class fields are set in the order they are written, so the
   * path already has its value when those calls run.
   */
  protected readonly path = '/private/v1/beneficiaries';

  readonly additions = this.twoPhase(BeneficiaryAddCmd, '/add');
  /**
   * Activation and deletion take the same record class, so only the path tells them apart; a
   * mix-up would still compile.
   */
  readonly activations = this.twoPhase(BeneficiaryListOperationRequest, '/activate');
  readonly deletions = this.twoPhase(BeneficiaryListOperationRequest, '/delete');
  readonly nicknameUpdates = this.twoPhase(BeneficiaryUpdateNickNameRequest, '/update_nickname');
  readonly makeMeBeneficiary = this.twoPhase(MakeMeBeneficiary, '/makeMeBeneficiary');

  /**
   * The type fills the only segment after the base path, where fixed names such as '/countries'
   * and '/sariswift' stand too. A type of 'countries' would therefore give the path of
   * getCountries, whose answer is not a list of beneficiaries.
   */
  getBeneficiariesPrivateByType(options: ApiCallOptions): Observable<Beneficiary[]> {
    return this.send('GET', '/{{type}}', options).pipe(map(listOf(Beneficiary)));
  }
  getSariswift(options?: ApiCallOptions): Observable<Beneficiary[]> {
    return this.send('GET', '/sariswift', options).pipe(map(listOf(Beneficiary)));
  }
  postActivationCallback(options: ApiCallOptions): Observable<ActivationCallbackTransRequest> {
    return this.send('POST', '/activation_callback', options).pipe(map(one(ActivationCallbackTransRequest)));
  }
  postBulkActivationCallback(options: ApiCallOptions): Observable<BulkActivationCallbackRequest> {
    return this.send('POST', '/bulk_activation_callback', options).pipe(map(one(BulkActivationCallbackRequest)));
  }
  /**
   * Posts although it is named as a read, and passes the search flag with the request, as does the
   * QR code variant below.
   */
  getBankName(options: ApiCallOptions): Observable<BeneficiaryBankName> {
    return this.send('POST', '/bank_name', options, { search: true }).pipe(map(one(BeneficiaryBankName)));
  }
  getBankNameQrCode(options: ApiCallOptions): Observable<BeneficiaryBankName> {
    return this.send('POST', '/bank_name/qr_code', options, { search: true }).pipe(map(one(BeneficiaryBankName)));
  }
  /**
   * The blob response type is needed for fileOf, which takes the image out of the answer; a JSON
   * mapping would not fit here.
   */
  getBankLogoByBankId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/banks/{{bankId}}/logo', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getIpsBanks(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/ips_banks', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getLocalBanks(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/local_banks', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getMatchingBanks(options?: ApiCallOptions): Observable<BeneficiaryBankDetails[]> {
    return this.send('GET', '/matching_banks', options).pipe(map(listOf(BeneficiaryBankDetails)));
  }
  getCountries(options?: ApiCallOptions): Observable<BeneficiaryCountryDto[]> {
    return this.send('GET', '/countries', options).pipe(map(listOf(BeneficiaryCountryDto)));
  }
  getBeneficiaryCurrenciesByIsoCountryCode(options: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/beneficiary_currencies/{{isoCountryCode}}', options).pipe(
      map(listOf(KeyDescriptionResponse)),
    );
  }
  getRemitterData(options?: ApiCallOptions): Observable<CustomerAddressType> {
    return this.send('GET', '/remitter_data', options).pipe(map(one(CustomerAddressType)));
  }
  /**
   * Its path lies below that of nicknameUpdates, but this is one plain request outside the
   * two-phase calls.
   */
  postUpdateNicknameUpdatePost(options: ApiCallOptions): Observable<BeneficiaryUpdateNickNameRequest> {
    return this.send('POST', '/update_nickname/updatePost', options).pipe(map(one(BeneficiaryUpdateNickNameRequest)));
  }
  getMakeMeBeneficiaryRequests(
    options?: ApiCallOptions,
    page?: PageCall,
  ): Observable<PagedResult<MakeMeBeneficiaryPetition[]>> {
    // Must equal the name of this method, since the paging uses it to call the operation again
    // through the object passed last.
    const operation = 'getMakeMeBeneficiaryRequests';
    // A new PaginationUtil is made for each answer, so nothing in it is carried from one page to
    // the next.
    return this.send('GET', '/makeMeBeneficiary/requests', options, page).pipe(
      map((answer) =>
        new PaginationUtil().getPagination('array', answer, operation, MakeMeBeneficiaryPetition, undefined, this),
      ),
    );
  }
}
