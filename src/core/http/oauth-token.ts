import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';

import { isMap } from './request-values';

export type TokenStatus = 'GONE' | 'EXPIRED' | 'REFRESH' | 'ACTIVE';

const PROPERTIES = ['token_type', 'access_token', 'refresh_token', 'expires_in', 'scope'] as const;
type TokenValues = { token_type?: string; access_token?: string; refresh_token?: string; scope?: string } & {
  expires_in?: number;
};

/** The login token of the session. Its status follows from which of its parts are there. */
@Injectable()
export class OAuthToken {
  static readonly PROPERTIES = PROPERTIES;
  /** Nobody is logged in. */
  static readonly GONE = 'GONE';
  /** The session cannot be continued; a new login is needed. */
  static readonly EXPIRED = 'EXPIRED';
  /** A new access token is needed, or on its way. */
  static readonly REFRESH = 'REFRESH';
  static readonly ACTIVE = 'ACTIVE';

  /** Emits at every `reset`: what began in one session must not go on in the next customer's. */
  readonly ended$ = new Subject<void>();
  /** Emits when the bank no longer continues the session; whoever owns the token then resets it. */
  readonly expired$ = new Subject<void>();
  private values: TokenValues = {};

  get token_type(): string | undefined {
    return this.values.token_type;
  }
  get access_token(): string | undefined {
    return this.values.access_token;
  }
  get refresh_token(): string | undefined {
    return this.values.refresh_token;
  }
  get expires_in(): number | undefined {
    return this.values.expires_in;
  }
  get scope(): string | undefined {
    return this.values.scope;
  }

  get status(): TokenStatus {
    if (!this.token_type) return OAuthToken.GONE;
    if (!this.refresh_token) return OAuthToken.EXPIRED;
    return this.access_token ? OAuthToken.ACTIVE : OAuthToken.REFRESH;
  }
  /** Drops the parts that a token of this status does not have. */
  set status(status: TokenStatus) {
    if (status === OAuthToken.GONE) this.reset();
    if (status === OAuthToken.REFRESH) this.values = { ...this.values, access_token: '' };
    if (status !== OAuthToken.EXPIRED) return;
    this.values = { ...this.values, access_token: '', refresh_token: '' };
    this.expired$.next();
  }

  /** Takes the token from a response that holds all of it; any other response changes nothing. */
  parse(json: unknown): void {
    if (isMap(json) && PROPERTIES.every((name) => name in json)) this.values = pick(json as TokenValues);
  }

  json(): TokenValues {
    return pick(this.values);
  }

  /** Ends the session on this side. */
  reset(): void {
    this.values = { token_type: '', access_token: '', refresh_token: '', expires_in: 0, scope: '' };
    this.ended$.next();
  }
}

function pick({ token_type, access_token, refresh_token, expires_in, scope }: TokenValues): TokenValues {
  return { token_type, access_token, refresh_token, expires_in, scope };
}
