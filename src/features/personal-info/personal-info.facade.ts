import { inject, Injectable, signal } from '@angular/core';
import { catchError, concatMap, map, Observable, of, tap } from 'rxjs';

import { PrivateUser } from '#api/records/common/user';
import { InternationalAddress, NationalAddress, NationalAddressODS } from '#api/records/personal-info/addresses';
import { KycIdInformation } from '#api/records/personal-info/identity';
import { ChangeUserId } from '#api/records/settings/credentials';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';
import { RememberedNameFacade } from '#shared/session/remembered-name.facade';

import { UsersV2PrivateApi } from './api/users-v2-private.api';
import { PersonalInfoSuccessType } from './personal-info.types';

class PersonalInfoState {
  readonly successInfoType = signal<PersonalInfoSuccessType | undefined>(undefined);
  readonly userIdChange = new FacadeStore<ChangeUserId>();
  readonly idExpiryUpdate = new FacadeStore<KycIdInformation>();
  readonly nationalAddressUpdate = new FacadeStore<NationalAddress>();
  goToInternationalAddressStep = false;
  internationalAddress?: InternationalAddress;
  nationalAddressODS?: NationalAddressODS;
}

/** What the bank knows of the customer: username, identity document and addresses. */
@Injectable({ providedIn: 'root' })
export class PersonalInfoFacade extends CustomerFacade<PersonalInfoState> {
  private readonly usersV2Api = inject(UsersV2PrivateApi);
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

  /** Registers the address with the bank. Answers false when the customer has no attempt left. */
  updateNationalAddress(address: NationalAddressODS): Observable<boolean> {
    const call = { ...this.usersApi.nationalAddressUpdates, store: this.state.nationalAddressUpdate };
    const body = new NationalAddress({
      ...address,
      districtId: null,
      alreadyExecuted: false,
      customerConsentFlag: 'Y',
    });
    return this.transactions
      .create({ ...call, body })
      .pipe(
        concatMap((record) =>
          record.maxAttempts
            ? of(false)
            : this.transactions.confirm({ ...call, record, secondFactor: 'none' }).pipe(map(() => true)),
        ),
      );
  }

  /** With `mayBeCached`, an address that is known to be valid is not asked for again. */
  getInternationalAddress$(mayBeCached = false): Observable<InternationalAddress> {
    const { state } = this;
    if (mayBeCached && state.internationalAddress?.isValid) return of(state.internationalAddress);
    return this.usersApi.getInternationalAddress().pipe(tap((address) => (state.internationalAddress = address)));
  }

  /** Whether the address will do for a transfer abroad. Without an answer it does: the bank checks again. */
  hasInternationalAddress(): Observable<boolean> {
    return this.getInternationalAddress$(true).pipe(
      map(({ streetName, districtName, zipCode, city, country }) =>
        [streetName, districtName, zipCode, city, country].every(Boolean),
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
}
