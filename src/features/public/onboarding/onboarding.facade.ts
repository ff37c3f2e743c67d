import { inject, Injectable } from '@angular/core';
import { catchError, concatMap, defer, map, type Observable, of, tap, throwError } from 'rxjs';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { OnboardingOtpRequest, OnlineAccountOpening } from '#api/records/public/account-opening';
import { CreateUser, UserCreationRest } from '#api/records/public/registration';
import { isRefusal } from '#core/http/response';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { AppService } from '#shared/application/app.service';
import type { OtpJourney } from '#shared/login-code/otp-journey';
import { OnlineAccountOpeningV1PublicApi } from '#shared/reference/api/online-account-opening-v1-public.api';
import { LoginFacade } from '#shared/session/login.facade';
import { resetOnLogout } from '#shared/session/session-end';

import { IsDormantAuthApi } from '../auth/api/is-dormant-auth.api';
import { CustomerAuthApi } from './api/customer-auth.api';
import { UsersV2AuthApi, UsersV3AuthApi } from './api/new-users-auth.api';
import { OnlineAccountOpeningV2PublicApi } from './api/online-account-opening-v2.api';
import { identityError } from './identity/identity-problem';
import { NewUserDraft } from './new-user-draft';
import { type NewUser, UserCreation } from './user-creation';

class OnBoardingState {
  readonly onlineAccountOpeningDetails = new FacadeStore<OnlineAccountOpening>();
  readonly blackListResponse = new FacadeStore<boolean>();
  readonly customerDataResponse = new FacadeStore<CustomerKYCInformationDto>();
  readonly isUserDormantResponse = new FacadeStore<boolean>();
  readonly postCreateUserAuthResponse = new FacadeStore<CreateUser | UserCreationRest>();
  readonly loader = new Loader();
  isTundraCustomer = false;
  onboardingNafathError = '';
  /** The id to which the answer about sleeping accounts belongs. */
  checkedId?: string;
  /** The user name of a dormant customer, who may keep it. */
  dormantUsername?: string;
  /** The customer may have this user name already: the bank did not say whether it made the user. */
  unsettledUsername?: string;
  createUserFormData: NewUser = { username: '', password: '', email: '', phone: '' };
}

/**
 * What becoming a customer, or becoming one again, has found out so far. Customers of the merged bank and those who
 * were away are known to the bank: their data are brought up to date. For everybody else an account is opened.
 */
@Injectable({ providedIn: 'root' })
export class OnBoardingFacade implements OtpJourney {
  private readonly appService = inject(AppService);
  private readonly customerApi = inject(CustomerAuthApi);
  private readonly draft = inject(NewUserDraft);
  private readonly isDormantApi = inject(IsDormantAuthApi);
  private readonly loginFacade = inject(LoginFacade);
  private readonly openingV1Api = inject(OnlineAccountOpeningV1PublicApi);
  private readonly openingV2Api = inject(OnlineAccountOpeningV2PublicApi);
  private readonly userCreation = inject(UserCreation);
  private readonly usersV2Api = inject(UsersV2AuthApi);
  private readonly usersV3Api = inject(UsersV3AuthApi);
  private state = new OnBoardingState();

  constructor() {
    resetOnLogout(() => (this.state = new OnBoardingState()));
  }

  /** Who the customer is, as the identity service has confirmed it. */
  get onlineAccountOpeningDetails() {
    return this.state.onlineAccountOpeningDetails.toSecureResponse();
  }
  get customerDataResponse() {
    return this.state.customerDataResponse.toSecureResponse();
  }
  get isUserDormantResponse() {
    return this.state.isUserDormantResponse.toSecureResponse();
  }
  /** The new user, once the bank has it. */
  get postCreateUserAuthResponse() {
    return this.state.postCreateUserAuthResponse.toSecureResponse();
  }
  get isTundraOrDormant(): boolean {
    return this.state.isTundraCustomer || !!this.state.isUserDormantResponse.value;
  }
  /** Why the last identity check failed, as the bank said it. Empty unless it did. */
  get retrieveNafathError(): string {
    return this.state.onboardingNafathError;
  }
  get dormantUsername(): string | undefined {
    return this.state.dormantUsername;
  }
  set dormantUsername(username: string | undefined) {
    this.state.dormantUsername = username;
  }
  get createUserFormData(): NewUser {
    return this.state.createUserFormData;
  }
  set createUserFormData(user: NewUser) {
    this.state.createUserFormData = user;
  }

  /** `nationalId` says whose accounts are meant. What was known about somebody else is forgotten. */
  setIsDormantUser(isDormant: boolean, nationalId?: string): void {
    this.state.isUserDormantResponse.set(isDormant);
    this.state.checkedId = nationalId;
    this.dormantUsername = undefined;
  }

  /** Asks whether the accounts of whoever is logged in must be woken first. The caller gets the answer or the failure. */
  getIsUserDormant(): Observable<boolean> {
    const { isUserDormantResponse, loader } = this.state;
    return askInto(
      isUserDormantResponse,
      this.isDormantApi.getIsDormantAuth().pipe(map((answer) => answer === true)),
      loader,
    );
  }

  /** Reads whom the identity service has confirmed under this reference. Whoever it is replaces the one before. */
  getOnlineAccountOpeningDetails(enrollmentReference: string): Observable<OnlineAccountOpening> {
    const { onlineAccountOpeningDetails, loader } = this.state;
    const details$ = this.openingV2Api.getRetrieveSession().pipe(
      concatMap((session) => {
        const body = new OnlineAccountOpening({ ...session.json(), checkOtp: false });
        return this.openingV1Api.postRetrievePartyInfo({ body });
      }),
      concatMap((party) => {
        this.recognise(party);
        const body = new OnlineAccountOpening({ ...party.json(), enrollmentReference });
        return this.openingV2Api.postElmInfo({ body });
      }),
      concatMap((details) => this.draft.changeOwner(details.onlineAccountOpeningId).pipe(map(() => details))),
      tap({
        subscribe: () => (this.state.onboardingNafathError = ''),
        error: (failure) => (this.state.onboardingNafathError = identityError(failure)),
      }),
    );
    return askInto(onlineAccountOpeningDetails, details$, loader);
  }

  /** Whether the bank may have this person as a customer. Whatever it answers but a refusal is a yes. */
  getBlackList(details: OnlineAccountOpening): Observable<boolean> {
    const { onlineAccountOpeningId, firstNameArabic, fatherNameArabic, grandFatherNameArabic, familiyNameArabic } =
      details;
    const body = new OnlineAccountOpening({
      ...{ onlineAccountOpeningId, firstNameArabic, fatherNameArabic, grandFatherNameArabic, familiyNameArabic },
      idType: onlineAccountOpeningId?.startsWith('2') ? '0002' : '0001',
    });
    const mayJoin$ = this.openingV1Api.postBlacklist({ body }).pipe(
      map(() => true),
      // A lost answer or a bank that is down says nothing about the person.
      catchError((failure: unknown) => (isRefusal(failure) ? of(false) : throwError(() => failure))),
    );
    return askInto(this.state.blackListResponse, mayJoin$, this.state.loader);
  }

  /** What the bank knows about the customer; nothing about a new one. */
  loadCustomerData(): Observable<CustomerKYCInformationDto> {
    const { customerDataResponse, loader } = this.state;
    const data$ = this.isTundraOrDormant ? this.customerApi.getData() : of(new CustomerKYCInformationDto());
    return askInto(customerDataResponse, data$, loader);
  }

  /** A name is free for whoever has it: customers who were away, and who try again after a failure. */
  loadIsFreeByUsername(username: string): Observable<boolean> {
    const isFree$ = this.ownName(username) ? of(true) : this.askForUsername(username);
    // The field and the button may ask at once: in one store, the later request would cancel the other.
    return isFree$.pipe(map((answer) => answer === true));
  }

  requestOtp(mobile: string): Observable<unknown> {
    return defer(() => {
      this.appService.forceRefreshApplication();
      const body = new OnboardingOtpRequest({ mobile });
      return this.openingV2Api.postRequestOTP({ body }).pipe(tap(() => this.loginFacade.startMfaCountdown()));
    });
  }
  doMfa(_type: string, otp: string): Observable<unknown> {
    return this.openingV2Api.postValidateOTP({ body: new OnboardingOtpRequest({ otp }) });
  }

  /**
   * Makes the customer's user and then the phone-banking PIN. When only the PIN is missing from an earlier try, the
   * rest is not done again.
   */
  createUserPinCode(pin: string): Observable<unknown> {
    const { postCreateUserAuthResponse: created, loader } = this.state;
    return defer(() => (created.value ? of(created.value) : askInto(created, this.createUserOfForm(), loader))).pipe(
      concatMap(() => {
        this.forgetPassword();
        this.draft.forget();
        return this.userCreation.setPin(pin, this.isTundraOrDormant);
      }),
    );
  }

  /** Opens the account of a new customer and makes the user in one step, without a PIN for phone banking. */
  createUser(user: NewUser): Observable<CreateUser | UserCreationRest> {
    const { onlineAccountOpeningDetails, postCreateUserAuthResponse, loader } = this.state;
    const created$ = defer(() => {
      if (!onlineAccountOpeningDetails.value) throw new Error('Nobody has proved who they are');
      return this.userCreation.openAccountAtOnce(onlineAccountOpeningDetails.value, user);
    });
    return askInto(postCreateUserAuthResponse, created$, loader);
  }

  forgetPassword(): void {
    this.createUserFormData = { ...this.createUserFormData, password: '' };
  }

  reset(): void {
    this.state = new OnBoardingState();
    this.loginFacade.forgetMfa(); // the next login needs a code of its own
  }

  private createUserOfForm(): Observable<CreateUser | UserCreationRest> {
    const { customerDataResponse, onlineAccountOpeningDetails } = this.state;
    const user = { ...this.createUserFormData, ownName: this.ownName(this.createUserFormData.username) };
    const { value: identity } = onlineAccountOpeningDetails;
    const { value: known } = customerDataResponse;
    if (!identity || !known) throw new Error('Nobody has proved who they are');
    const created$: Observable<CreateUser | UserCreationRest> = this.isTundraOrDormant
      ? this.userCreation.updateCustomer(known, identity, user)
      : this.userCreation.openAccount(identity, user);
    return created$.pipe(
      tap({ error: (failure) => (this.state.unsettledUsername = isRefusal(failure) ? undefined : user.username) }),
    );
  }

  private ownName(username: string): NewUser['ownName'] {
    const { dormantUsername, isUserDormantResponse, unsettledUsername } = this.state;
    if (isUserDormantResponse.value && username === dormantUsername) return 'kept';
    return username === unsettledUsername ? 'unsettled' : undefined;
  }

  private askForUsername(username: string): Observable<unknown> {
    if (this.isTundraOrDormant) return this.usersV3Api.postIsFree({ body: new UserCreationRest({ username }) });
    return this.usersV2Api.getIsFreeByUsername({ params: { username } });
  }

  /** Whoever proved who they are may be somebody else than the one whose id was checked. */
  private recognise({ onlineAccountOpeningId, tundraCustomer }: OnlineAccountOpening): void {
    this.state.isTundraCustomer = tundraCustomer === true;
    if (this.state.checkedId !== onlineAccountOpeningId) this.setIsDormantUser(false);
  }
}
