import { inject, Injectable } from '@angular/core';
import { catchError, concatMap, EMPTY, filter, map, type Observable, of } from 'rxjs';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { CreateUser, UserCreationRest } from '#api/records/public/registration';
import { acceptIfDone } from '#core/records/single-requests';
import { COUNTRY_CODE } from '#shared/forms/mobile-number';
import { OnlineAccountOpeningV1PublicApi } from '#shared/reference/api/online-account-opening-v1-public.api';

import { CreateIvrAuthApi, CreateIvrV2AuthApi } from './api/create-ivr-auth.api';
import { CreateUserV2AuthApi, CreateUserV3AuthApi } from './api/create-user-auth.api';
import { CustomerV2AuthApi } from './api/customer-auth.api';
import { UsersV2AuthApi, UsersV3AuthApi } from './api/new-users-auth.api';
import { OnlineAccountOpeningV2AuthApi } from './api/online-account-opening-v2.api';

/** What the customer chose and confirmed. */
export interface NewUser {
  username: string;
  password: string;
  email: string;
  /** Nine digits, without the country code. */
  phone: string;
  /** The customer had this user name before ("kept"), or may have it since an earlier try. */
  ownName?: 'kept' | 'unsettled';
}

/** The requests that end with a new user, in their order: each one needs what the one before has done. */
@Injectable({ providedIn: 'root' })
export class UserCreation {
  private readonly createIvrApi = inject(CreateIvrAuthApi);
  private readonly createIvrV2Api = inject(CreateIvrV2AuthApi);
  private readonly createUserV2Api = inject(CreateUserV2AuthApi);
  private readonly createUserV3Api = inject(CreateUserV3AuthApi);
  private readonly customerApi = inject(CustomerV2AuthApi);
  private readonly openingApi = inject(OnlineAccountOpeningV2AuthApi);
  private readonly partyApi = inject(OnlineAccountOpeningV1PublicApi);
  private readonly usersV2Api = inject(UsersV2AuthApi);
  private readonly usersV3Api = inject(UsersV3AuthApi);

  /** A new customer: the account comes first. The bank knows a second try by the id. */
  openAccount(identity: OnlineAccountOpening, user: NewUser): Observable<CreateUser> {
    const { email, password, phone, username } = user;
    return this.open(identity, email, COUNTRY_CODE + phone).pipe(
      concatMap(() => this.createCustomerUser(user, new CreateUser({ email, password, username }))),
    );
  }

  /** The same where no PIN follows: the number goes as it was typed, and the user names the new customer. */
  openAccountAtOnce(identity: OnlineAccountOpening, user: NewUser): Observable<CreateUser> {
    const { email, password, phone, username } = user;
    return this.open(identity, email, phone).pipe(
      concatMap(({ cif }) => this.createCustomerUser(user, new CreateUser({ cif, email, password, username }))),
    );
  }

  /** Somebody whom the bank knows: their data are brought up to date first. */
  updateCustomer(
    known: CustomerKYCInformationDto,
    identity: OnlineAccountOpening,
    user: NewUser,
  ): Observable<UserCreationRest> {
    const { email, password, username } = user;
    const body = new UserCreationRest({ email, password, username });
    return this.customerApi
      .postUpdate({ body: updatedCustomer(known, identity, user) })
      .pipe(
        concatMap(() =>
          this.createOnce(
            user,
            this.createUserV3Api.postCreateUserV3Auth({ body }),
            this.usersV3Api.postIsFree({ body: new UserCreationRest({ username }) }),
          ),
        ),
      );
  }

  setPin(password: string, isKnown: boolean): Observable<unknown> {
    if (isKnown) return this.createIvrV2Api.postCreateIvrV2Auth({ body: new UserCreationRest({ password }) });
    return this.createIvrApi.postCreateIvrAuth({ body: new CreateUser({ password }) });
  }

  private open(identity: OnlineAccountOpening, email: string, mobileNumber: string): Observable<OnlineAccountOpening> {
    const body = new OnlineAccountOpening({
      ...identity.json(),
      cifFound: false,
      email,
      homePhoneNumber: mobileNumber,
      mobileNumber,
    });
    return this.openingApi
      .postOnlineAccountOpeningV2Auth({ body })
      .pipe(acceptIfDone(() => (identity.cifFound ? EMPTY : this.findCustomer(identity))));
  }

  /** Whoever was no customer when they proved their identity has become one since. */
  private findCustomer(identity: OnlineAccountOpening): Observable<OnlineAccountOpening> {
    const body = new OnlineAccountOpening({ ...identity.json(), checkOtp: false });
    return this.partyApi.postRetrievePartyInfo({ body }).pipe(filter(({ cifFound }) => cifFound === true));
  }

  private createCustomerUser(user: NewUser, body: CreateUser): Observable<CreateUser> {
    return this.createOnce(
      user,
      this.createUserV2Api.postCreateUserV2Auth({ body }),
      this.usersV2Api.getIsFreeByUsername({ params: { username: user.username } }),
    );
  }

  /** A name that was free right before a failure, and is taken right after it, is the customer's own. */
  private createOnce<T extends CreateUser | UserCreationRest>(
    { email, ownName, username }: NewUser,
    creation$: Observable<T>,
    isFree$: Observable<unknown>,
  ): Observable<T | CreateUser> {
    const wasFree$ = ownName ? of(ownName === 'unsettled') : isFree$.pipe(catchError(() => of(undefined)));
    const findCreated = () =>
      isFree$.pipe(
        filter((isFree) => isFree === false),
        map(() => new CreateUser({ email, username })),
      );
    return wasFree$.pipe(
      concatMap((wasFree) =>
        wasFree === true ? creation$.pipe(acceptIfDone<T | CreateUser>(findCreated)) : creation$,
      ),
    );
  }
}

/** The bank's record of the customer, with what the identity service and the customer say now. */
function updatedCustomer(
  known: CustomerKYCInformationDto,
  identity: OnlineAccountOpening,
  { email, phone }: NewUser,
): CustomerKYCInformationDto {
  const { maritalStatus, countryOfBirth } = known.personalInformation ?? {};
  return new CustomerKYCInformationDto({
    ...known.json(),
    alreadyExecuted: false,
    cif: identity.cif,
    idType: identity.idTypeDescription,
    nationalAddress: {
      ...known.nationalAddress?.json(),
      additionalNumber: identity.additionalNumber,
      basicNumber: identity.buildingNumber,
      cityCode: identity.city,
      district: identity.district,
      postalCode: identity.postalCode,
      street: identity.streetName,
      unitNumber: identity.unitNumber,
    },
    personalInformation: {
      ...known.personalInformation?.json(),
      countryOfBirth: countryOfBirth || identity.countryOfBirth,
      dateOfBirth: identity.dateBirthGregorian,
      email,
      expiryDate: identity.idExpiryDateGregorian,
      familyName: identity.familiyNameEnglish,
      familyNameEnglish: identity.familiyNameEnglish,
      firstName: identity.firstNameEnglish,
      firstNameEnglish: identity.firstNameEnglish,
      gender: identity.gender,
      issueDate: identity.idIssueDateGreg,
      issuePlace: identity.idIssuePlace,
      maritalStatus: maritalStatus || identity.maritalStatus,
      mobile: phone,
      nationality: identity.nationality,
      placeOfBirth: identity.placeOfBirth,
    },
  });
}
