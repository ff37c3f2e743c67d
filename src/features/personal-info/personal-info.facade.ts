import { inject, Injectable, signal } from '@angular/core';
import { catchError, concatMap, filter, map, Observable, of, tap } from 'rxjs';

import { MailRequest, MailResponse } from '#api/records/common/mail';
import { PrivateUser } from '#api/records/common/user';
import { InternationalAddress, NationalAddress, NationalAddressODS } from '#api/records/personal-info/addresses';
import { KycIdInformation } from '#api/records/personal-info/identity';
import { ChangeUserId } from '#api/records/settings/credentials';
import { FacadeStore } from '#core/records/response-store';
import { acceptIfDone } from '#core/records/single-requests';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';
import { RememberedNameFacade } from '#shared/session/remembered-name.facade';

import { UpdateMailPrivateApi } from './api/update-mail-private.api';
import { UsersV2PrivateApi } from './api/users-v2-private.api';
import { EKYCInfoDataFacade } from './kyc/ekyc-info-data.facade';
import { PersonalInfoSuccessType } from './personal-info.types';

const RESEND_SECONDS = 90;

export interface EmailInfo {
  email: string;
  recipientName?: string;
}

/** The seconds before another mail may be sent. A phone's clock may be wrong, so they never exceed the whole wait. */
function secondsBeforeResend(lastRequest: string | undefined, now = Date.now()): number {
  const left = Math.ceil(RESEND_SECONDS - (now - Date.parse(lastRequest ?? '')) / 1000);
  return left > 0 ? Math.min(left, RESEND_SECONDS) : 0;
}

class PersonalInfoState {
  readonly successInfoType = signal<PersonalInfoSuccessType | undefined>(undefined);
  readonly userIdChange = new FacadeStore<ChangeUserId>();
  readonly idExpiryUpdate = new FacadeStore<KycIdInformation>();
  readonly nationalAddressUpdate = new FacadeStore<NationalAddress>();
  goToInternationalAddressStep = false;
  emailUpdated?: EmailInfo;
  internationalAddress?: InternationalAddress;
  nationalAddressODS?: NationalAddressODS;
}

/** What the bank knows of the customer: username, email address, identity document and addresses. */
@Injectable({ providedIn: 'root' })
export class PersonalInfoFacade extends CustomerFacade<PersonalInfoState> {
  private readonly usersV2Api = inject(UsersV2PrivateApi);
  private readonly kycFacade = inject(EKYCInfoDataFacade);
  private readonly updateMailApi = inject(UpdateMailPrivateApi);
  private readonly loginFacade = inject(LoginFacade);
  private readonly rememberedName = inject(RememberedNameFacade);
  private readonly transactions = inject(TransactionalUtil);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    super(() => new PersonalInfoState());
  }

  get getUserDetails$(): Observable<PrivateUser> {
    return this.loginFacade.userDataResponse.valueNotNull$;
  }

  /** Set by a transfer abroad: the flow then opens at the international address and ends after it. */
  get goToInternationalAddressStep(): boolean {
    return this.state.goToInternationalAddressStep;
  }
  set goToInternationalAddressStep(isWanted: boolean) {
    this.state.goToInternationalAddressStep = isWanted;
  }

  get successInfoType(): PersonalInfoSuccessType | undefined {
    return this.state.successInfoType();
  }
  set successInfoType(type: PersonalInfoSuccessType | undefined) {
    this.state.successInfoType.set(type);
  }

  /** The national address as it is used for a delivery. */
  get nationalAddressODS(): NationalAddressODS | undefined {
    return this.state.nationalAddressODS;
  }
  set nationalAddressODS(address: NationalAddressODS | undefined) {
    this.state.nationalAddressODS = address;
  }

  // Username

  getIsFreeByUsername(username: string): Observable<boolean> {
    return this.loginFacade.getIsFreeByUsername(username);
  }

  /** The phone learns the new name too: with the old one, the next logins would fail and lock the customer out. */
  changeUserIdTransaction(newUserId: string): Observable<TransactionResult<ChangeUserId>> {
    const before = this.loginFacade.userDataResponse.value?.userName ?? '';
    const body = new ChangeUserId({ newUserId, alreadyExecuted: false });
    return this.transactions.run({ ...this.usersApi.userIdChanges, body, store: this.state.userIdChange }).pipe(
      concatMap((result) => {
        if (!result.isSuccessMfa) return of(result);
        return this.rememberedName.rename(before, newUserId).pipe(
          catchError(() => of(undefined)), // the bank has changed it, whatever the phone's storage says
          map(() => result),
        );
      }),
    );
  }

  // Email address

  /** The held record gets the address too, or its next confirmation would bring the old one back. */
  updateEmail(info: EmailInfo): Observable<unknown> {
    const { state } = this;
    return this.updateMailApi.putUpdateMail({ body: new MailRequest(info) }).pipe(
      tap(() => {
        state.emailUpdated = info;
        this.kycFacade.change({ personalInformation: { email: info.email } });
      }),
    );
  }

  /** The address that was just saved, or else the one on file. */
  getEmail(): Observable<EmailInfo> {
    if (this.state.emailUpdated) return of(this.state.emailUpdated);
    return this.kycFacade
      .loadKycidDataInformation()
      .pipe(
        map(({ personalInformation: person }) => ({ email: person?.email ?? '', recipientName: person?.firstName })),
      );
  }

  /** Answers the seconds before the next one may be sent. */
  sendVerificationMail(info: EmailInfo): Observable<number> {
    return this.usersApi.putSendVerificationMail({ body: new MailRequest(info) }).pipe(
      concatMap(() => this.mailVerificationInfo()),
      map(({ lastVerificationRequest }) => secondsBeforeResend(lastVerificationRequest)),
    );
  }

  mailVerificationInfo(): Observable<MailResponse> {
    return this.usersApi.getMailVerificationInfo();
  }

  /** Tells the bank that the customer followed the link, and answers whether the address counts as verified now. */
  completeVerificationMail(): Observable<boolean> {
    return this.kycFacade.loadKycidDataInformation().pipe(
      concatMap(({ personalInformation }) =>
        this.usersApi
          .putCompleteVerificationMail({ body: new MailRequest({ email: personalInformation?.email }) })
          .pipe(acceptIfDone<unknown>(() => this.mailVerificationInfo().pipe(filter(({ verified }) => !!verified)))),
      ),
      concatMap(() => this.mailVerificationInfo()),
      map(({ verified }) => verified === true),
    );
  }

  // Identity document

  getKycidInformation$(): Observable<KycIdInformation> {
    return this.usersV2Api.getKycidInformation();
  }

  postKycidValidateNationalId(shown: KycIdInformation): Observable<TransactionResult<KycIdInformation>> {
    const { birthDate, birthDateHijri, canUpdate, expiryDate, expiryDateHijri } = shown;
    const { idType, idTypeDescription, idNumber, idIssuePlace, nationalityCode } = shown;
    const body = new KycIdInformation({
      ...{ birthDate, birthDateHijri, canUpdate, expiryDate, expiryDateHijri },
      ...{ idType, idTypeDescription, idNumber, idIssuePlace, nationalityCode },
      alreadyExecuted: false,
    });
    return this.transactions.run({ ...this.usersApi.idExpiryUpdates, body, store: this.state.idExpiryUpdate });
  }

  // Addresses

  loadNationalAddress(): Observable<NationalAddressODS> {
    return this.usersApi.getNationalAddressOds();
  }

  /** Asks the bank to register the address. Its `maxAttempts` says that the customer has no attempt left. */
  postValidateNationalAddress(address: NationalAddressODS): Observable<NationalAddress> {
    const body = new NationalAddress({
      ...address,
      districtId: null,
      alreadyExecuted: false,
      customerConsentFlag: 'Y',
    });
    return this.transactions.create({ ...this.nationalAddressCall, body });
  }

  patchValidateNationalAddress(record: NationalAddress): Observable<unknown> {
    return this.transactions.confirm({ ...this.nationalAddressCall, record, secondFactor: 'none' });
  }

  /** With `mayBeCached`, an address that is known to be valid is not asked for again. */
  getInternationalAddress$(mayBeCached = false): Observable<InternationalAddress> {
    const { state } = this;
    if (mayBeCached && state.internationalAddress?.isValid) return of(state.internationalAddress);
    return this.usersApi.getInternationalAddress().pipe(tap((address) => (state.internationalAddress = address)));
  }

  /**
   * Whether the address will do for a transfer abroad. Without an answer it does: the bank checks again. So does one that
   * the customer has just confirmed, since the city and the country can't be changed here.
   */
  hasInternationalAddress(): Observable<boolean> {
    return this.getInternationalAddress$(true).pipe(
      map(
        ({ isValid, streetName, districtName, zipCode, city, country }) =>
          isValid === true || [streetName, districtName, zipCode, city, country].every(Boolean),
      ),
      catchError(() => of(true)),
    );
  }

  putValidateInternationalAddress(address: InternationalAddress): Observable<unknown> {
    const { state } = this;
    return this.usersApi
      .putInternationalAddress({ body: new InternationalAddress({ ...address, isValid: null }) })
      .pipe(tap(() => (state.internationalAddress = new InternationalAddress({ ...address, isValid: true }))));
  }

  private get nationalAddressCall() {
    return { ...this.usersApi.nationalAddressUpdates, store: this.state.nationalAddressUpdate };
  }
}
