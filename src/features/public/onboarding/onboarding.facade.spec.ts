/*
 * Drives the real `OnBoardingFacade` against a faked HTTP backend and a store that lives in a map.
 * `prove` brings the facade to a confirmed customer, `create` starts making the user, and `answer`
 * then serves the requests one by one. The order of the `answer` calls is therefore the order in
 * which the facade has to ask. Both fakes reply synchronously, so the next request is already
 * waiting when an answer returns.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { provideConnection } from '#core/http/provide-connection';
import { AppStoreService } from '#shared/storage/app-store.service';

import { OnBoardingFacade } from './onboarding.facade';

const huda = { onlineAccountOpeningId: '1000000073', tundraCustomer: false, maritalStatus: '1', streetName: 'Palm St' };
/**
 * The path for a new customer carries the name; known customers are asked about at
 * `/auth/v3/users/is_free`, with the name in the body.
 */
const isFree = '/auth/v2/users/huda_73/is_free';
const user = { username: 'huda_73', password: 'sunny77', email: 'huda@example.com', phone: '512345678' };

describe('the way to a new user', () => {
  let facade: OnBoardingFacade;
  let bank: HttpTestingController;
  // Shared by the tests and the fake store, so it is emptied before each test; a draft left behind
  // would otherwise leak into the next one.
  const stored = new Map<string, unknown>();

  beforeEach(() => {
    stored.clear();
    const store = {
      // `of` emits at once. A store that answered later would hold up `changeOwner`, and `prove`
      // would go on before the details are there.
      getItem: (key: string) => of(stored.get(key) ?? null),
      setItem: (key: string, value: unknown) => void stored.set(key, value),
      removeItem: (key: string) => void stored.delete(key),
    };
    TestBed.configureTestingModule({
      providers: [provideConnection(), provideHttpClientTesting(), { provide: AppStoreService, useValue: store }],
    });
    facade = TestBed.inject(OnBoardingFacade);
    bank = TestBed.inject(HttpTestingController);
  });
  // Fails a test that leaves a request unanswered. That is how the tests also show that something
  // was not asked.
  afterEach(() => bank.verify());

  /** Answers the one request that waits, and tells what it carried. */
  const answer = (path: string, body: object | boolean = {}, status = 200) => {
    // Exactly one request may match: none or two fail the test here.
    const asked = bank.expectOne(`/api${path}`);
    asked.flush(body, { status, statusText: 'Answered' });
    return asked.request.body;
  };

  // Session, party and `elm_info` must be asked in this order, each built from the answer before.
  // Customer data are loaded last, because `createUserPinCode` throws without them. For a new
  // customer that sends nothing; for a known one it leaves a request which the test has to answer.
  function prove(identity: object = huda): void {
    facade.getOnlineAccountOpeningDetails('REF-1').subscribe();
    answer('/public/v2/online_account_opening/retrieve_session', { ...identity, checkOtp: true });
    // The session said `checkOtp: true`, yet the next request has to say `false`: the facade sets
    // it after copying the session.
    expect(answer('/public/v1/online_account_opening/retrieve_party_info', identity)).toMatchObject({
      checkOtp: false,
    });
    const last = answer('/public/v2/online_account_opening/elm_info', identity);
    expect(last).toMatchObject({ ...identity, enrollmentReference: 'REF-1' });
    facade.loadCustomerData().subscribe();
  }

  // The list is returned while still empty and fills up as later answers fail, so look at it only
  // after the last `answer`.
  function create(pin = '4711'): { failures: unknown[] } {
    const failures: unknown[] = [];
    facade.createUserPinCode(pin).subscribe({ error: (failure) => failures.push(failure.status) });
    return { failures };
  }

  it('opens an account for a new customer, and forgets the password when the user is there', () => {
    prove();
    facade.createUserFormData = user;
    // Stored after `prove`, where the change of owner clears the draft. Put there earlier, it
    // would be gone already and the last expectation would prove nothing.
    stored.set('create-user-username', user.username);
    create();
    const opened = answer('/auth/v2/online_account_opening', { cif: '7' });
    expect(opened).toMatchObject({ ...huda, mobileNumber: '966512345678', homePhoneNumber: '966512345678' });
    const { phone: _, ...credentials } = user;
    answer(isFree, true);
    // `cif` stays null here although the opening answered "7"; only `createUser` in the next test
    // passes that number on.
    expect(answer('/auth/v2/createUser', { username: user.username })).toMatchObject({ ...credentials, cif: null });
    expect(answer('/auth/v1/createIvr')).toMatchObject({ username: null, password: '4711' });
    expect(JSON.stringify(facade.createUserFormData)).not.toContain(user.password);
    expect(stored.has('create-user-username')).toBe(false);
  });

  it('makes a user in one step with the number as it was typed and the new customer number', () => {
    prove();
    facade.createUser(user).subscribe();
    expect(answer('/auth/v2/online_account_opening', { cif: '7' })).toMatchObject({ mobileNumber: user.phone });
    answer(isFree, true);
    expect(answer('/auth/v2/createUser', { username: user.username })).toMatchObject({ cif: '7' });
    expect(facade.postCreateUserAuthResponse.value?.username).toBe(user.username);
  });

  // The message can outweigh the code: in the second row `NATIONAL_ADDRESS_FOUND` wins although
  // the code is `ERROR_CIF_FOUND`. With `mwexception` the message itself is kept.
  it.each([
    [{ code: 'ERROR_CIF_FOUND', message: 'Refused' }, 'ERROR_CIF_FOUND'],
    [{ code: 'ERROR_CIF_FOUND', message: 'x NATIONAL_ADDRESS_FOUND' }, 'NATIONAL_ADDRESS_FOUND'],
    [{ code: 'mwexception', message: 'Nafath is down' }, 'Nafath is down'],
  ])('keeps why the identity check failed (%j) until the next one', (body, expected) => {
    facade.getOnlineAccountOpeningDetails('REF-1').subscribe({ error: () => undefined });
    answer('/public/v2/online_account_opening/retrieve_session', body, 400);
    expect(facade.retrieveNafathError).toBe(expected);
    prove();
    expect(facade.retrieveNafathError).toBe('');
  });

  it('brings the data of a known customer up to date, and loses none of them', () => {
    // Does not survive `prove`: no id was given, so it differs from the confirmed one and the mark
    // is dropped. The v3 paths below come from `tundraCustomer` alone.
    facade.setIsDormantUser(true);
    prove({ ...huda, tundraCustomer: true });
    answer('/auth/v1/customer/data', {
      educationAndWork: { employerName: 'Palm School' },
      nationalAddress: { street: 'Old Mill St', regionCode: '01' },
      personalInformation: { maritalStatus: '2', sponsorName: 'Nasser' },
    });
    facade.createUserFormData = user;
    create();
    // The two sources are merged: the street comes from the confirmed identity ("Palm St"), while
    // `regionCode` and the marital status "2" stay as the bank had them, although the identity
    // says "1".
    expect(answer('/auth/v2/customer/update')).toMatchObject({
      educationAndWork: { employerName: 'Palm School' },
      nationalAddress: { street: 'Palm St', regionCode: '01' },
      personalInformation: { maritalStatus: '2', sponsorName: 'Nasser', mobile: '512345678' },
    });
    answer('/auth/v3/users/is_free', true);
    answer('/auth/v3/createUser', { username: user.username });
    answer('/auth/v2/createIvr');
  });

  it('does again only what is missing when the PIN failed', () => {
    prove();
    facade.createUserFormData = user;
    const { failures } = create();
    answer('/auth/v2/online_account_opening');
    answer(isFree, true);
    answer('/auth/v2/createUser', { username: user.username });
    answer('/auth/v1/createIvr', {}, 500);
    expect(failures).toEqual([500]);
    create('4712');
    // The created user was kept, so the second try goes straight to the PIN. Any repeated opening
    // would be caught by `verify`.
    expect(answer('/auth/v1/createIvr')).toMatchObject({ password: '4712' });
  });

  it.each([
    ['may have been made', 500, true],
    ['was refused', 400, false],
  ])('the name of a user that %s (%i) is free for the next try: %s', (_case, status, isOwn) => {
    prove();
    facade.createUserFormData = user;
    create();
    answer('/auth/v2/online_account_opening');
    answer(isFree, true);
    answer('/auth/v2/createUser', {}, status);
    // This question fails as well and settles nothing, so the status of `createUser` decides:
    // after 500 the name counts as the customer's own and is not asked about again, after 400 the
    // bank is asked.
    answer(isFree, {}, 502);
    const answers: boolean[] = [];
    facade.loadIsFreeByUsername(user.username).subscribe((free) => answers.push(free));
    if (!isOwn) answer(isFree, false);
    expect(answers).toEqual([isOwn]);
  });

  // After each refusal the facade looks at how things stand. `cifFound: true` shows that the
  // account exists, and a name that was free before and is not now shows that the user was made.
  it('goes on when the bank refuses what the browser has repeated', () => {
    prove();
    facade.createUserFormData = user;
    const { failures } = create();
    answer('/auth/v2/online_account_opening', {}, 400);
    answer('/public/v1/online_account_opening/retrieve_party_info', { ...huda, cifFound: true });
    answer(isFree, true);
    answer('/auth/v2/createUser', {}, 400);
    answer(isFree, false);
    answer('/auth/v1/createIvr');
    expect([failures, facade.postCreateUserAuthResponse.value?.username]).toEqual([[], user.username]);
  });

  // The counterpart: a name that was taken beforehand, or a party without `cifFound`, proves
  // nothing was made, so the 400 reaches the caller.
  it.each([
    ['a name that somebody else has just taken', false],
    ['an account that the bank does not want to open', undefined],
  ])('is told of %s', (_case, wasFree) => {
    prove();
    facade.createUserFormData = user;
    const { failures } = create();
    answer('/auth/v2/online_account_opening', {}, wasFree === undefined ? 400 : 200);
    if (wasFree === undefined) answer('/public/v1/online_account_opening/retrieve_party_info', huda);
    else {
      answer(isFree, wasFree);
      answer('/auth/v2/createUser', {}, 400);
    }
    expect(failures).toEqual([400]);
  });

  it('knows nobody after a failed identity check', () => {
    prove();
    const failures: unknown[] = [];
    facade.getOnlineAccountOpeningDetails('REF-2').subscribe({ error: ({ status }) => failures.push(status) });
    answer('/public/v2/online_account_opening/retrieve_session', {}, 400);
    expect([failures, facade.onlineAccountOpeningDetails.value]).toEqual([[400], undefined]);
  });

  it('lets a dormant customer keep the own username, and nobody else take it', () => {
    const isFree = () => {
      const answers: boolean[] = [];
      facade.loadIsFreeByUsername('dana_03').subscribe((free) => answers.push(free));
      return answers;
    };
    facade.setIsDormantUser(true);
    // Set after `setIsDormantUser`, which clears the name. The next call with another id clears it
    // again, hence the request that follows.
    facade.dormantUsername = 'dana_03';
    expect(isFree()).toEqual([true]);

    facade.setIsDormantUser(true, '1000000032'); // another dormant customer
    isFree();
    expect(answer('/auth/v3/users/is_free', false)).toMatchObject({ username: 'dana_03' });

    prove(); // yet another person, and a new one
    expect(facade.isTundraOrDormant).toBe(false);
    const answers = isFree();
    answer('/auth/v2/users/dana_03/is_free', false);
    expect(answers).toEqual([false]);
  });

  // An id that starts with "2" gives `idType` "0002", others "0001". Status 0 stands for a
  // connection that broke, which `flush` cannot play.
  it.each([
    ['somebody whom the bank may have', '1000000073', 200, '0001', true],
    ['somebody whom the bank refuses', '2000000022', 400, '0002', false],
    ['a lost connection, which is no refusal', '1000000073', 0, '0001', 'failed'],
    ['a bank that is down, which is none either', '1000000073', 503, '0001', 'failed'],
  ])('asks about %s', (_case, onlineAccountOpeningId, status, idType, expected) => {
    const answers: unknown[] = [];
    const error = () => answers.push('failed');
    prove({ onlineAccountOpeningId });
    facade
      .getBlackList(facade.onlineAccountOpeningDetails.value!)
      .subscribe({ next: (may) => answers.push(may), error });
    const asked = bank.expectOne('/api/public/v1/online_account_opening/blacklist');
    expect(asked.request.body).toMatchObject({ onlineAccountOpeningId, idType, adult: null });
    if (status) asked.flush({}, { status, statusText: 'Answered' });
    else asked.error(new ProgressEvent('error'));
    expect(answers).toEqual([expected]);
  });
});
