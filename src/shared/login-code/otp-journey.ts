import type { Observable } from 'rxjs';

/** Who asks for the code: the login itself, or a journey that leads to it. */
export type OtpMode = 'login' | 'signUp' | 'recovery' | 'onboarding';

/** What a journey other than the login brings along. Its facade implements it. */
export interface OtpJourney {
  /** What the bank's last response said about the customer's phone. */
  readonly otpReceiver?: { readonly hasSoftToken?: boolean; readonly smsOtpPhoneMasked?: string };
  /** Has a code checked, `type` is "OTP" or "TOKEN". A wrong one fails or, in onboarding, emits anything but true. */
  doMfa(type: string, code: string): Observable<unknown>;
  /** Has a code sent, where the request of the login does not serve. */
  requestOtp?(phoneNumber: string): Observable<unknown>;
}
