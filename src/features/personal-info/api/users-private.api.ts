/*
 * Reads and changes a customer's statement settings and addresses. The public methods name a
 * method and a path, and the private send builds the full address and passes the request to the
 * connection. Reads wrap the JSON in a record, so callers work with typed objects rather than raw
 * answers.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StatementSettings } from '#api/records/account-statements';
import { DeliveryAddress } from '#api/records/cards';
import { NationalAddress, NationalAddressODS } from '#api/records/personal-information';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { RequestMethod } from '#core/http/request';
import type { Response } from '#core/http/response';

/** What the bank keeps about a customer. Who has logged in is asked by the login itself. */
@Injectable({ providedIn: 'root' })
export class UsersPrivateApi {
  private readonly connection = inject(Connection);
  /**
   * Kept as an object whose prefix is read on each request, not copied once at creation.
   */
  private readonly api = inject(API_PREFIX);

  /** How the customer gets statements. */
  getStatements(options?: ApiCallOptions): Observable<StatementSettings> {
    return this.send('GET', '/statements', options).pipe(map(({ json }) => new StatementSettings(json)));
  }

  /** Where cards and papers go. */
  getDeliveryAddress(options?: ApiCallOptions): Observable<DeliveryAddress> {
    return this.send('GET', '/delivery_address', options).pipe(map(({ json }) => new DeliveryAddress(json)));
  }
  putDeliveryAddress(options: ApiCallOptions): Observable<Response> {
    // Returns the bare response, so a caller that needs the stored address has to read it again or
    // keep what it sent.
    return this.send('PUT', '/delivery_address', options);
  }

  /** The address that the national address service knows. */
  getNationalAddressOds(options?: ApiCallOptions): Observable<NationalAddressODS> {
    return this.send('GET', '/national_address/ods', options).pipe(map(({ json }) => new NationalAddressODS(json)));
  }
  postNationalAddress(options: ApiCallOptions): Observable<NationalAddress> {
    // Unlike the delivery address, this change maps the answer to a record.
    return this.send('POST', '/national_address', options).pipe(map(({ json }) => new NationalAddress(json)));
  }

  private send(method: RequestMethod, path: string, options?: ApiCallOptions): Observable<Response> {
    // The path must begin with a slash, as it is joined without a separator: with a prefix of
    // /api, /statements becomes /api/private/v1/users/statements.
    return this.connection.request(jsonRequest(method, `${this.api.prefix}/private/v1/users${path}`, options));
  }
}
