/*
 * Turns the application's status, the bank's call counts and the fact of a fresh signature into
 * one stage, and formats a number of seconds as a clock. Both functions are pure, so the result
 * depends on the arguments alone.
 */
import type { OutBoundCallDetails } from '#api/records/common/call-backs';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { minutesAndSeconds } from '#shared/wording/minutes-and-seconds';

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
  // A fresh signature counts as the first call whatever the status says.
  const isFirstCall = hasJustSigned || status === ApplicationStatus.activation;
  if (status === ApplicationStatus.approved) return 'completed';
  // Tested before the details, so a closed application gets its answer even when no call counts
  // came.
  if (!isPending(application)) return isFirstCall ? 'cancelled' : 'requestAgain';
  if (!details) return 'first';
  if (hasJustSigned && status === ApplicationStatus.approval) return 'completed';

  const { currentCallCount: made = 0, maxAttemptsCount, remainingAttempts } = details;
  if (isFirstCall) {
    // A missing limit becomes NaN and falls back to 3 below, while null would become 0.
    const allowed = Number(application.firstCallbackAttempts);
    // Either condition is enough: 0 left and 2 made of 3 still allows a call, 0 left and 3 made
    // does not.
    const mayCall = remainingAttempts !== 0 || made < (Number.isNaN(allowed) ? FIRST_CALL_ATTEMPTS : allowed);
    return status === ApplicationStatus.activation && mayCall ? 'first' : 'cancelled';
  }
  return status === ApplicationStatus.approval && remainingAttempts !== 0 && made !== maxAttemptsCount
    ? 'second'
    : 'requestAgain';
}

/** "3:04". From an hour on "2:03:04"; hours go on counting past a day. */
export function clockText(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  return hours ? `${hours}:${minutesAndSeconds(seconds % 3600).padStart(5, '0')}` : minutesAndSeconds(seconds);
}
