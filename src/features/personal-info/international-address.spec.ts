/*
 * Checks that a foreign address without a city counts as absent at first, and as present once it
 * has been confirmed through the facade. The API object returns the same address on each read, so
 * the change from false to true has to come from what the facade does with the confirmation.
 */
import { TestBed } from '@angular/core/testing';
import { concatMap, firstValueFrom, of } from 'rxjs';

import { InternationalAddress } from '#api/records/personal-info/addresses';
import { TransactionalUtil } from '#core/records/transactional-util';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { LoginFacade } from '#shared/session/login.facade';
import { RememberedNameFacade } from '#shared/session/remembered-name.facade';

import { UpdateMailPrivateApi } from './api/update-mail-private.api';
import { UsersV2PrivateApi } from './api/users-v2-private.api';
import { EKYCInfoDataFacade } from './kyc/ekyc-info-data.facade';
import { PersonalInfoFacade } from './personal-info.facade';

/**
 * Empty objects are enough to let the injector build the facade; a path that called a method on
 * one of them would end in a TypeError.
 */
const unused = [
  EKYCInfoDataFacade,
  LoginFacade,
  RememberedNameFacade,
  TransactionalUtil,
  UpdateMailPrivateApi,
  UsersV2PrivateApi,
].map((provide) => ({ provide, useValue: {} }));

it('lets a transfer abroad go on after an address was confirmed whose city the bank never had', async () => {
  const onFile = new InternationalAddress({ streetName: 'Zeil', districtName: 'Mitte', zipCode: '60313' });
  const api = { getInternationalAddress: () => of(onFile), putInternationalAddress: () => of({}) };
  TestBed.configureTestingModule({ providers: [unused, { provide: UsersPrivateApi, useValue: api }] });
  const facade = TestBed.inject(PersonalInfoFacade);

  expect(await firstValueFrom(facade.hasInternationalAddress())).toBe(false);
  const confirmed$ = facade.putValidateInternationalAddress(onFile);
  // The second question is asked inside concatMap, so it waits until the confirmation has emitted.
  expect(await firstValueFrom(confirmed$.pipe(concatMap(() => facade.hasInternationalAddress())))).toBe(true);
});
