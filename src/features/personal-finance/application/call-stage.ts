import type { OutBoundCallDetails } from '#api/records/common/call-backs';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';

import { ApplicationStatus, isPending } from '../personal-finance.types';

/** Where the bank's verification calls stand. */
export type CallStage = 'first' | 'second' | 'completed' | 'cancelled' | 'requestAgain';

const FIRST_CALL_ATTEMPTS = 3;

/** `details` are absent while the bank has not called yet. */
export function callStage(
  application: PersonalFinanceApplicationLmp,
  details: OutBoundCallDetails | undefined,
  hasJustSigned: boolean,
): CallStage {
  const status = application.applicationStatus;
  const isFirstCall = hasJustSigned || status === ApplicationStatus.activation;
  if (status === ApplicationStatus.approved) return 'completed';
  if (!isPending(application)) return isFirstCall ? 'cancelled' : 'requestAgain';
  if (!details) return 'first';
  if (hasJustSigned && status === ApplicationStatus.approval) return 'completed';

  const { currentCallCount: made = 0, maxAttemptsCount, remainingAttempts } = details;
  if (isFirstCall) {
    const allowed = Number(application.firstCallbackAttempts);
    const mayCall = remainingAttempts !== 0 || made < (Number.isNaN(allowed) ? FIRST_CALL_ATTEMPTS : allowed);
    return status === ApplicationStatus.activation && mayCall ? 'first' : 'cancelled';
  }
  return status === ApplicationStatus.approval && remainingAttempts !== 0 && made !== maxAttemptsCount
    ? 'second'
    : 'requestAgain';
}

/** "03m 04s", from an hour on "02h 03m 04s", from a day on "01d 02h 03m 04s". */
export function clockText(seconds: number): string {
  const parts = [seconds / 86_400, (seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60].map(Math.floor);
  return parts
    .map((part, position) => String(part).padStart(2, '0') + 'dhms'[position])
    .slice(parts[0] ? 0 : parts[1] ? 1 : 2)
    .join(' ');
}
