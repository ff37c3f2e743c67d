/*
 * Reads, checks and updates the know-your-customer record through calls below one base path. Most
 * methods send a request and map the JSON answer to a typed record; two leave the answer less
 * processed. Options may be omitted on reads but are required on the posts, which have something
 * to submit.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { CustomerKYCInformationDto, CustomerKYCUpdatableDto } from '#api/records/personal-info/kyc';
import { type ApiCallOptions, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The know-your-customer record. */
@Injectable({ providedIn: 'root' })
export class CustomerPrivateApi extends RestApi {
  /**
   * The methods give only what follows this, so data is read from
   * /private/v1/customer/kyc/updateCustomerKYCinfo/data.
   */
  protected readonly path = '/private/v1/customer/kyc/updateCustomerKYCinfo';

  /**
   * The empty suffix stands for the base path itself. Fields are initialised in order, so keep
   * path above this line in case the call reads it at once.
   */
  readonly updates = this.twoPhase(CustomerKYCInformationDto, '', { charset: true });

  getKycUpdateCustomerKYCinfoData(options?: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    return this.send('GET', '/data', options).pipe(map(one(CustomerKYCInformationDto)));
  }
  getKycUpdateCustomerKYCinfoUpdatable(options?: ApiCallOptions): Observable<CustomerKYCUpdatableDto> {
    return this.send('GET', '/updatable', options).pipe(map(one(CustomerKYCUpdatableDto)));
  }
  /**
   * Answers with the same record type as the updatable call, but from an endpoint of its own.
   */
  getKycUpdateCustomerKYCinfoCheckUpdatable(options?: ApiCallOptions): Observable<CustomerKYCUpdatableDto> {
    return this.send('GET', '/checkUpdatable', options).pipe(map(one(CustomerKYCUpdatableDto)));
  }
  getKycUpdateCustomerKYCinfoCheckHighRisk(options?: ApiCallOptions): Observable<unknown> {
    // The JSON is passed on unmapped and typed unknown, so a caller has to check its shape before
    // using it.
    return this.send('GET', '/check_high_risk', options).pipe(map(({ json }) => json));
  }
  getKycUpdateCustomerKYCinfoValidateCustomerKYC(options?: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    return this.send('GET', '/validateCustomerKYC', options).pipe(map(one(CustomerKYCInformationDto)));
  }
  /** The update for a customer of the merged bank, without a code. */
  postKycUpdateCustomerKYCinfoManage(options: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    // The charset setting goes with the posts here and with the two-phase update; the reads do not
    // pass it.
    return this.send('POST', '/manage', options, { charset: true }).pipe(map(one(CustomerKYCInformationDto)));
  }
  /** The update before a first account, without a code. */
  postKycUpdateCustomerKYCinfoUpdate(options: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    return this.send('POST', '/update', options, { charset: true }).pipe(map(one(CustomerKYCInformationDto)));
  }
  getKycUpdateCustomerKYCinfoValidateKYCNationalAddress(
    options?: ApiCallOptions,
  ): Observable<CustomerKYCInformationDto> {
    return this.send('GET', '/validateKYCNationalAddress', options).pipe(map(one(CustomerKYCInformationDto)));
  }
  postKycUpdateCustomerKYCinfoInquery(options: ApiCallOptions): Observable<Response> {
    // Hands over the whole response, so the caller reads the body itself.
    return this.send('POST', '/inquery', options, { charset: true });
  }
}
