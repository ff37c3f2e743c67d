/*
 * Checks which recipients the landing form accepts, how numbers from the address book are
 * rewritten, and that the waiting page of a QR code stops its timer when it is left. The forms are
 * built directly, without their page, and the flow is replaced by a sendEvent mock.
 */
import { TestBed } from '@angular/core/testing';

import { ActiveFlow } from '#core/flows/active-flow';
import { provideTestTexts } from '#kit/testing/test-texts';

import { type AddTransfersBeneficiaryType, credentialKinds } from './credentials';
import { AddBeneficiaryLandingFormModel } from './pages/landing/landing-form.model';
import { ScanningQrCodeViewComponent } from './pages/scanning-qr-code-view.component';

describe('somebody new', () => {
  const sendEvent = vi.fn();
  beforeEach(() =>
    TestBed.configureTestingModule({
      providers: [provideTestTexts(), { provide: ActiveFlow, useValue: { sendEvent } }],
    }),
  );
  // Only the last test switches to fake timers; they are put back here so that they cannot leak
  // into another test.
  afterEach(() => vi.useRealTimers());

  // The rows sit on the edges of the rules. 2500 passes for a mobile number and 2500.01 does not,
  // while an IBAN passes with 9000 because it has no proxy. A SWIFT code has 8 or 11 characters in
  // either case, so 9 fail. The same ten digits pass as a national ID and fail as an iqamah, which
  // must start with 2.
  it.each<[AddTransfersBeneficiaryType, string, number, boolean]>([
    ['mobile', '966500000001', 2500, true],
    ['mobile', '966500000001', 2500.01, false],
    ['mobile', '050000000001', 10, false],
    ['email', 'ali@example.com', 10, true],
    ['email', 'ali@', 10, false],
    ['iban', 'SA1691000000001000000101', 9000, true],
    ['iban', 'SA1691000000001000000102', 10, false],
    ['nationalId', '1000000123', 10, true],
    ['iqamahId', '1000000123', 10, false],
    ['swift', 'orladeff', 9000, true],
    ['swift', 'ORLADEFF1', 10, false],
    ['swift', 'ORLADEFF123', 10, true],
    ['account', '00000002200002', 10, false], // it needs a nickname
  ])('named by %s "%s" for %d is accepted: %s', (credentialType, textField, amount, isValid) => {
    // The constructor injects the translate service as a default parameter, so it needs an
    // injection context.
    const form = TestBed.runInInjectionContext(() => new AddBeneficiaryLandingFormModel(credentialKinds, amount, {}));
    form.setValues({ credentialType, textField });
    expect(form.getValid()).toBe(isValid);
  });

  it.each([
    ['966500000001', '966500000001', true],
    ['+966 50 000 0001', '966500000001', true],
    ['050-000-0001', '966500000001', true],
    ['+971 50 000 0001', '966971500000001', false],
  ])('picked from the contacts with %s counts as %s', (phone, textField, isValid) => {
    const form = TestBed.runInInjectionContext(() => new AddBeneficiaryLandingFormModel(credentialKinds, 10, {}));
    form.setMobileCredential(phone);
    expect(form.getValues()).toMatchObject({ credentialType: 'mobile', textField });
    // A refused number must show its error at once, since the customer picked it and did not type
    // it.
    expect([form.getValid(), form.textField.hasErrorsToView()]).toEqual([isValid, !isValid]);
  });

  it('is not shown for a QR code once the waiting page was left', () => {
    vi.useFakeTimers();
    // Two pages wait side by side: the one destroyed must stay silent, and the other proves that
    // the timer does fire within the 5 seconds.
    const [left, shown] = [1, 2].map(() => TestBed.createComponent(ScanningQrCodeViewComponent));
    left.destroy();
    vi.advanceTimersByTime(5000);
    expect(sendEvent.mock.calls).toEqual([[{ name: 'qrCode' }]]);
    shown.destroy();
  });
});
