import { inject, Injectable, signal } from '@angular/core';
import { defer, delay, lastValueFrom, type Observable, of, tap, timeout } from 'rxjs';

import { OtpRequest, SendOTPRequest } from '#api/records/common/otp';
import { PrivateUser } from '#api/records/common/user';
import type { LoginTokenRequest, ValidateLoginResponse } from '#api/records/public/login';
import { OAuthToken } from '#core/http/oauth-token';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { MfaService } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';

import { AppService } from '../application/app.service';
import { ApplicationFacade } from '../application/application.facade';
import type { AppLinkPayload } from '../links/app-link';
import { LoggedUserPrivateApi } from './api/logged-user-private.api';
import { LoginAuthApi, LoginV2AuthApi } from './api/login-auth.api';
import { LogoutApi } from './api/logout.api';
import { OauthPublicApi } from './api/oauth-public.api';
import { UsersAuthApi } from './api/users-auth.api';
import { InactivityTimer } from './inactivity-timer';
import { LoginCode } from './login-code';
import { type CardCredentials, cardLogin, fullLogin, type LoginCredentials } from './login-requests';
import { SessionEnd, type SessionEndReason } from './session-end';

/** `codeOpen`: the password was right, the one-time code is still owed. */
export type LoginState = 'none' | 'codeOpen' | 'loggedIn';

/** A bank that does not respond must not keep anybody from logging out. */
const LOGOUT_PATIENCE_MS = 5000;

/** The customer's session, from the password to its one end. */
@Injectable({ providedIn: 'root' })
export class LoginFacade {
  private readonly appService = inject(AppService);
  private readonly inactivity = inject(InactivityTimer);
  private readonly loggedUserApi = inject(LoggedUserPrivateApi);
  private readonly loginApi = inject(LoginAuthApi);
  private readonly loginV2Api = inject(LoginV2AuthApi);
  private readonly logoutApi = inject(LogoutApi);
  private readonly mfaService = inject(MfaService);
  private readonly oauthApi = inject(OauthPublicApi);
  private readonly sessionEnd = inject(SessionEnd);
  private readonly token = inject(OAuthToken);
  private readonly usersAuthApi = inject(UsersAuthApi);

  private readonly current = signal<LoginState>('none');
  private readonly isLogged = new FacadeStore<boolean>();
  private readonly code = new LoginCode();
  private readonly userData = new FacadeStore<PrivateUser>();
  private answer?: ValidateLoginResponse;
  private leaving?: Promise<void>;

  readonly loader = new Loader();
  /** Busy while the bank is asked whether an ID belongs to a customer who can sign up. */
  readonly loaderDoesNationalIdHaveCif = new Loader();
  /** Whether the session was opened with a card and its PIN, which allows less. */
  isFastLogin = false;
  /** The user name of the last try to log in. */
  selectedUserName?: string;
  /** A flow that a link from outside asked for; the next login takes it. */
  communicationPayload: AppLinkPayload | null = null;
  /** Whether the customer has just set a phone-banking PIN. */
  showHub = false;

  constructor() {
    this.isLogged.set(false);
    // Runs after the callers have got the error. Some screens handle a rejection themselves and would stay open
    // without a session.
    this.token.expired$.pipe(delay(0)).subscribe(() => this.clearLoginData());
    inject(ApplicationFacade).applicationResponse.valueNotNull$.subscribe(({ maxInactiveInterval }) => {
      if (maxInactiveInterval) this.inactivity.intervalSeconds = maxInactiveInterval;
    });
  }

  get state(): LoginState {
    return this.current();
  }
  get logged() {
    return this.isLogged.toSecureResponse();
  }
  get loginData(): ValidateLoginResponse | undefined {
    return this.answer;
  }
  get requiredMFA(): boolean {
    return this.state === 'codeOpen';
  }
  get userDataResponse() {
    return this.userData.toSecureResponse();
  }
  /** The seconds before another login code can be sent. */
  get countdownMFA() {
    return this.code.secondsLeft.toSecureResponse();
  }
  get termsAccepted(): boolean {
    return this.userData.value?.termsAndConditions !== true;
  }
  get isNonSaudiCustomer(): boolean {
    return this.userData.value?.idType === '2';
  }
  /** False only for a customer whose roles are known and open nothing in this app. */
  get hasSufficientPermissionsNative(): boolean {
    const roles = this.userData.value?.roles;
    return !roles || roles.split(',').some((role) => role.trim().startsWith('FUNC_LM_'));
  }
  /** Emits at every end of a session, while the customer's data can still be read. */
  get onLogout(): Observable<SessionEndReason> {
    return this.sessionEnd.ended$;
  }

  /** Logs in with a user name and its password, or with a fingerprint. */
  doLogin(credentials: LoginCredentials): Observable<ValidateLoginResponse> {
    return defer(() => {
      this.selectedUserName = credentials.username;
      return this.logIn(fullLogin(credentials), credentials.username, false);
    });
  }

  /** Logs in with a card and its PIN. */
  doFastLogin(credentials: CardCredentials): Observable<ValidateLoginResponse> {
    return defer(() => {
      this.appService.forceRefreshApplication();
      const card = credentials.atmCardNumber ?? credentials.creditCardNumber ?? '';
      return this.logIn(cardLogin(credentials), card, true);
    });
  }

  /** Sends a login code to the customer's phone, unless one is on its way. */
  getMfa(): Observable<object> {
    return defer(() => {
      if (this.code.isWaiting) return of({});
      this.appService.forceRefreshApplication();
      const body = new SendOTPRequest({ international: false, purpose: 'LOGIN' });
      return this.loginApi.postMfa({ body }).pipe(tap(() => this.startMfaCountdown()));
    });
  }

  /** A code has just been sent, here or by the request of another journey: the next one has to wait. */
  startMfaCountdown(): void {
    this.code.start(Math.floor((this.appService.getMFACooldown() ?? 0) / 1000));
  }

  /** Checks the login code. `type` is "OTP" or "TOKEN"; the right code completes the login. */
  doMfa(type: string, codeOTP: string, uuid?: string): Observable<unknown> {
    const body = new OtpRequest({ codeOTP, purpose: 'LOGIN', type, uuid });
    return this.loginV2Api.putMfa({ body }).pipe(tap(() => this.completeLogin()));
  }

  /** Another journey asks for codes of its own: the countdown of the last one does not count there. */
  forgetMfa(): void {
    this.code.forget();
  }

  /** Takes the terms that the customer has just accepted to the bank. */
  acceptTerms(): Observable<unknown> {
    return this.loginApi
      .postTerms()
      .pipe(
        tap(() => this.userData.set(new PrivateUser({ ...this.userData.value?.json(), termsAndConditions: false }))),
      );
  }

  getUsersData(): void {
    loadInto(this.userData, this.loggedUserApi.getUsersPrivate(), this.loader);
  }

  /** Asks again after a change of the language, in which the bank writes names. Until it answers the data stay. */
  refreshUsersData(): void {
    this.userData.question.unsubscribe();
    this.userData.question = this.loggedUserApi
      .getUsersPrivate()
      .subscribe({ next: (user) => this.userData.set(user), error: () => undefined });
  }

  getIsFreeByUsername(username: string): Observable<boolean> {
    return this.usersAuthApi.getIsFreeByUsername({ params: { username } });
  }

  startMaxInactiveIntervalCountdown(): void {
    this.inactivity.start(() => void this.leave('inactive'));
  }
  refreshMaxInactiveIntervalCountdown(): void {
    this.inactivity.refresh();
  }

  /** Logs out, with or without a response from the bank. The caller then resets the flow stack. */
  doLogout(): Promise<void> {
    return this.leave('logout');
  }

  /** Logs out a customer who never got to the dashboard: whoever has the phone next must not find the session. */
  async endLeftSession(): Promise<void> {
    if (this.state === 'loggedIn') await this.doLogout();
  }

  /** The bank has ended the session, so the phone forgets it too. */
  clearLoginData(): void {
    this.end(this.leaving ? 'logout' : 'refused');
  }

  /** Forgets a login that leads nowhere, or that the customer gives up. Whoever calls it says why. */
  breakOffLogin(): void {
    this.end('logout');
  }

  private logIn(body: LoginTokenRequest, owner: string, isFastLogin: boolean): Observable<ValidateLoginResponse> {
    return this.oauthApi.postToken({ body }).pipe(
      tap((answer) => {
        this.code.changeOwner(owner);
        this.isFastLogin = isFastLogin;
        this.answer = answer;
        if (answer.skipMFA) this.completeLogin();
        else this.current.set('codeOpen');
      }),
    );
  }

  private completeLogin(): void {
    if (this.state === 'none' && !this.answer) return; // the customer gave up while the code was on its way
    this.code.forget();
    this.current.set('loggedIn');
    this.startMaxInactiveIntervalCountdown();
    this.isLogged.set(true);
  }

  private leave(reason: SessionEndReason): Promise<void> {
    if (this.leaving) return this.leaving;
    this.leaving = this.tellBank().then(() => {
      this.code.forget();
      this.end(reason);
      this.leaving = undefined;
    });
    this.sessionEnd.leaving$.next(this.leaving);
    return this.leaving;
  }

  private async tellBank(): Promise<void> {
    if (this.state === 'none') return;
    const told$ = this.logoutApi.getLogout().pipe(timeout(LOGOUT_PATIENCE_MS));
    await lastValueFrom(told$, { defaultValue: undefined }).catch(() => undefined);
  }

  /** Every session ends here. After the first of several rejected requests there is nothing left to end. */
  private end(reason: SessionEndReason): void {
    if (this.state === 'none') return;
    this.mfaService.cancelMfa();
    this.inactivity.stop();
    this.sessionEnd.ended$.next(reason);
    this.token.reset();
    this.userData.question.unsubscribe();
    this.userData.clear();
    this.answer = undefined;
    this.isFastLogin = false;
    this.selectedUserName = undefined;
    this.current.set('none');
    if (this.isLogged.value) this.isLogged.set(false);
    this.appService.forceRefreshApplication();
  }
}
