/*
 * Issues one-time codes and checks them, with at most one open code for each `owner` text.
 * `sendCode` stores the code that `takeCode` later compares, counts against and deletes, so both
 * must be given the same `owner`. `lastCode` keeps the newest code of all owners for the control
 * routes.
 */
import { randomInt } from 'node:crypto';

import { applicationInfo } from './application-info.ts';
import { BankError, refuse } from './errors.ts';
import { settings } from './settings.ts';
import { remembered } from './state.ts';

interface SentCode {
  value: string;
  sentAt: number;
  wrong: number;
}

const open = remembered(() => new Map<string, SentCode>());
export const lastCode = remembered(() => ({ code: null as string | null }));

export type CodeType = 'OTP' | 'TOKEN';

/** Sends a one-time code. `owner` names the customer and what the code is for. */
export function sendCode(owner: string, { atOnce = false } = {}): void {
  // The cooldown holds only while a code is open: with 60_000, a second request after 20 seconds
  // is refused, but a used or voided code can be followed at once.
  const known = atOnce ? undefined : open().get(owner);
  const cooldown = Number(applicationInfo().otpCooldown ?? 0);
  if (known && Date.now() - known.sentAt < cooldown) {
    refuse('otp_too_soon', [
      'A code was sent a moment ago. Please wait before you ask for another one.',
      'أرسلنا رمزاً قبل لحظات. يرجى الانتظار قبل طلب رمز آخر.',
    ]);
  }
  // Padding keeps four digits: 7 becomes 0007.
  const value = settings().codes === 'fixed' ? '1234' : String(randomInt(10_000)).padStart(4, '0');
  open().set(owner, { value, sentAt: Date.now(), wrong: 0 });
  lastCode().code = value;
}

/** Takes a code that may be used once; the third wrong one voids it. */
export function takeCode(owner: string, value: unknown, type: CodeType = 'OTP'): void {
  if (type === 'TOKEN') {
    // Wrong token codes are not counted, and leave an open one-time code as it was.
    if (value !== '123456')
      refuse('otp_wrong', ['Please open your token app and try again.', 'افتح تطبيق رمز الأمان وحاول مرة أخرى.']);
    open().delete(owner);
    return;
  }
  const sent = open().get(owner);
  if (!sent)
    throw new BankError(400, 'otp_missing', [
      'This code is no longer valid. Please ask for a new one.',
      'لم يعد هذا الرمز صالحاً. اطلب رمزاً جديداً.',
    ]);
  // The comparison is strict, so the number 1234 does not match the text '1234'.
  if (sent.value === value) {
    open().delete(owner);
    return;
  }
  sent.wrong += 1;
  if (sent.wrong >= 3) {
    open().delete(owner);
    refuse('641', [
      'The code was wrong three times and is no longer valid. Please start again.',
      'أدخلت رمزاً خاطئاً ثلاث مرات، فلم يعد الرمز صالحاً. ابدأ من جديد.',
    ]);
  }
  refuse(
    'otp_wrong',
    sent.wrong === 1 ? ['You have 2 more tries.', 'بقيت محاولتان.'] : ['You have 1 more try.', 'بقيت محاولة واحدة.'],
  );
}
