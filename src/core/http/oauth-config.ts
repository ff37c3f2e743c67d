import { InjectionToken } from '@angular/core';

import type { ApiPrefix } from './api-prefix';
import type { Request } from './request';
import type { Scalar } from './request-values';

export interface OAuthConfig {
  /** Tokens taken from response headers and sent as a header of that name with the requests that the test accepts. */
  tokens?: Record<string, (request: Request) => boolean>;
  /** Headers that are computed for each request; nothing leaves the header out. */
  headers?: Record<string, (request: Request) => Scalar | undefined>;
  /** Full addresses. They follow the API prefix, so make them getters. */
  endpoints: { readonly refresh: string; readonly logout: string };
  /**
   * Endings of the addresses that need no login token: they never start a refresh, never wait for one, and
   * go out after a session has expired. The login belongs here, and whatever the refresh may wait for.
   */
  preventRefreshTokenUrls?: readonly string[];
  client_id?: string;
  client_secret?: string;
}

export const OAUTH_CONFIG = new InjectionToken<OAuthConfig>('oauth.config');

/** The addresses of the bank's login. */
export function bankLogin(api: ApiPrefix): OAuthConfig {
  return {
    endpoints: {
      get refresh() {
        return `${api.prefix}/public/v1/oauth/token`;
      },
      get logout() {
        return `${api.prefix}/public/logout`;
      },
    },
    preventRefreshTokenUrls: [
      '/public/v1/oauth/token',
      '/public/logout',
      '/login/mfa',
      '/public/v1/applications',
      '/public/v1/labels',
    ],
  };
}
