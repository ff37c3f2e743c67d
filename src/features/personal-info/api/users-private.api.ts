import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StatementSettings } from '#api/records/account-statements';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** What the bank keeps about a customer. Who has logged in is asked by the login itself. */
@Injectable({ providedIn: 'root' })
export class UsersPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** How the customer gets statements. */
  getStatements(options: ApiCallOptions = {}): Observable<StatementSettings> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/users/statements`, options);
    return this.connection.request(request).pipe(map(({ json }) => new StatementSettings(json)));
  }
}
