/*
 * Keeps what the token pages share and makes their requests to the bank. loadTokens stores the
 * last answer, and the activation, change and deactivation take their numbers from it, so a load
 * has to come first. The register page adds the registration code to the draft, which the
 * activation and the callback send along. Each order runs through the shared transaction helper
 * with a store of its own. A flow that starts resets this state, since the facade itself lives as
 * long as the app.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable, switchMap, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { CommonsActivationCallbackRequest } from '#api/records/common/call-backs';
import {
  SoftTokenInfo,
  SoftTokensResponse,
  TokenActivate,
  TokenChange,
  TokenCreate,
  TokenDeactivate,
} from '#api/records/settings/soft-tokens';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { CommonsPrivateApi } from '#shared/contact/api/commons-private.api';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { completeFee } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

/**
 * All three amounts are required, although the order record leaves them optional, so an order
 * can't be built from a half-known price.
 */
export type TokenPrice = Required<Pick<TokenCreate, 'fee' | 'feeWithoutVAT' | 'vat'>>;

/** The fee includes the VAT. */
export function priceOf(tokens: SoftTokensResponse): TokenPrice {
  // The names change meaning here: completeFee's fee is the net amount and its total includes the
  // VAT. If it returns fee 100, vat 15 and total 115, the result is fee 115, feeWithoutVAT 100 and
  // vat 15.
  const { fee, vat, total } = completeFee({ fee: tokens.fee, vat: tokens.vat });
  return { fee: total, feeWithoutVAT: fee, vat };
}

/**
 * The type parameter hides TypeScript's own Record within this line.
 */
type Outcome<Record> = Observable<TransactionResult<Record>>;

class VeltraTokenFacadeState {
  tokens?: SoftTokensResponse;
  /**
   * The object stays the same while its field is written from outside, by the register page. Its
   * field name matters, because doActivateToken spreads it into the request.
   */
  readonly draft = { registrationCode: '' };
  readonly created = new FacadeStore<TokenCreate>();
  readonly activated = new FacadeStore<TokenActivate>();
  readonly changed = new FacadeStore<TokenChange>();
  readonly deactivated = new FacadeStore<TokenDeactivate>();
}

/** Orders, activates, replaces and deletes the customer's soft token. */
@Injectable({ providedIn: 'root' })
export class VeltraTokenFacade extends CustomerFacade<VeltraTokenFacadeState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly commonsApi = inject(CommonsPrivateApi);
  private readonly loginFacade = inject(LoginFacade);
  private readonly usersApi = inject(UsersPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // Hands over a factory and not an instance, so that each fresh state gets its own draft and
    // stores.
    super(() => new VeltraTokenFacadeState());
  }

  /** The first token of the last answer: only that one counts. */
  get token(): SoftTokenInfo | undefined {
    return this.state.tokens?.tokensList?.[0];
  }

  get draft() {
    return this.state.draft;
  }

  loadTokens(): Observable<SoftTokensResponse> {
    // Taken before the request, so a late answer is written to the state that asked for it and not
    // to one that has replaced it meanwhile.
    const state = this.state;
    return this.getTokens().pipe(tap((tokens) => (state.tokens = tokens)));
  }

  /** The code sheet goes by what the login said of the token, so that is kept up to date. */
  getTokens(): Observable<SoftTokensResponse> {
    // Also taken beforehand, so the answer updates the login data that was current when the
    // request began.
    const { loginData } = this.loginFacade;
    return this.usersApi.getTokens().pipe(
      tap(({ hasActiveToken }) => {
        // Only a missing answer keeps the old value. An explicit false is written, as after a
        // deletion.
        if (loginData) loginData.hasSoftToken = hasActiveToken ?? loginData.hasSoftToken;
      }),
    );
  }

  /** The primary account pays for a token, hidden or not. */
  loadAccount(): Observable<Account | undefined> {
    // Hidden accounts are asked for on purpose, since the primary one may be among them. Without a
    // primary account the result is undefined, and the register page then says that one is needed.
    return this.accountsApi
      .getAccountsPrivate({ query: { getHidden: true } })
      .pipe(map((accounts) => accounts.find(({ primary }) => primary)));
  }

  doCreateToken(account: Account, price: TokenPrice): Outcome<TokenCreate> {
    // Spreads the price as priceOf built it, so fee goes out with the VAT included.
    const body = new TokenCreate({ account, accountId: String(account.id), ...price, type: 'CREATE_TOKEN' });
    return this.transactions.run({ ...this.usersApi.tokenOrders, body, store: this.state.created });
  }

  doActivateToken(): Outcome<TokenActivate> {
    // Unlike a change or a deactivation, this also needs the registration code, which comes in
    // with the draft.
    const body = new TokenActivate({ ...this.numbers(), ...this.draft, type: 'ACTIVATE_TOKEN' });
    return this.transactions.run({ ...this.usersApi.tokenActivations, body, store: this.state.activated });
  }

  doChangeToken(): Outcome<TokenChange> {
    const body = new TokenChange({ ...this.numbers(), type: 'CHANGE_TOKEN' });
    return this.transactions.run({ ...this.usersApi.tokenChanges, body, store: this.state.changed });
  }

  doDeactivateToken(): Outcome<TokenDeactivate> {
    const body = new TokenDeactivate({ ...this.numbers(), type: 'DEACTIVATE_TOKEN' });
    return this.transactions.run({ ...this.usersApi.tokenDeactivations, body, store: this.state.deactivated });
  }

  /** Asks the bank to call the customer's number about this token. */
  doActivationCallback(serialNumber: string): Observable<CommonsActivationCallbackRequest> {
    // The customer's data is fetched first because the request needs the ID number and mobile
    // number from it. If that fetch fails, no call is requested.
    return this.usersApi.getInformation().pipe(
      switchMap(({ contactSettings, myInformation }) => {
        // The serial number is sent without its hyphens: "12-345-6" becomes "123456".
        const body = new CommonsActivationCallbackRequest({
          autoRequest: true,
          cif: myInformation?.idNumber,
          mobileNumber: contactSettings?.personalContactInformation?.mobileNo,
          registrationCode: this.draft.registrationCode,
          result: true,
          serialNumber: serialNumber.replaceAll('-', ''),
        });
        return this.commonsApi.postActivationCallback({ body });
      }),
    );
  }

  /**
   * Reads the token at the moment of the request. With none loaded both numbers are empty strings,
   * so the callers rely on an earlier loadTokens.
   */
  private numbers() {
    return { serialNumber: this.token?.serialNumber ?? '', activationCode: this.token?.activationCode ?? '' };
  }
}
