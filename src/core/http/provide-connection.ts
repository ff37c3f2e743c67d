import { provideHttpClient, withNoXsrfProtection } from '@angular/common/http';
import {
  type EnvironmentProviders,
  inject,
  makeEnvironmentProviders,
  provideEnvironmentInitializer,
} from '@angular/core';

import { API_PREFIX, type ApiPrefix } from './api-prefix';
import { Connection } from './connection';
import { Driver } from './driver';
import { HttpClientDriver } from './http-client-driver';
import { bankLogin, OAUTH_CONFIG, type OAuthConfig } from './oauth-config';
import { OAuthConnection } from './oauth-connection';
import { OAuthToken } from './oauth-token';
import { Request } from './request';

export interface ConnectionSettings {
  /** The first value of the API prefix. */
  baseUrl?: string;
  /** The configuration of the login token; the bank's login unless given. */
  connection?: (api: ApiPrefix) => OAuthConfig;
}

/** Everything a REST service needs: the connection, its driver, the login token and the API prefix. */
export function provideConnection({
  baseUrl = '/api',
  connection = bankLogin,
}: ConnectionSettings = {}): EnvironmentProviders {
  return makeEnvironmentProviders([
    provideHttpClient(withNoXsrfProtection()), // the bank has a CSRF token of its own
    OAuthToken,
    { provide: API_PREFIX, useFactory: () => ({ prefix: baseUrl }) },
    { provide: OAUTH_CONFIG, useFactory: () => connection(inject(API_PREFIX)) },
    { provide: Driver, useClass: HttpClientDriver },
    {
      provide: Connection,
      useFactory: () => new OAuthConnection(inject(OAUTH_CONFIG), inject(OAuthToken), inject(Driver)),
    },
    provideEnvironmentInitializer(() => {
      Request.headersTemplates = { default: {}, identification: {} };
    }),
  ]);
}
