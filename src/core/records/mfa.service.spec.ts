/*
 * Plays both the caller and the sheet of `MfaService`, and compares the complete sequence of
 * values that its streams emit.
 */
import { TestBed } from '@angular/core/testing';

import { MfaService } from './mfa.service';

describe('the second factor', () => {
  it('is heard by the newest check only', () => {
    const mfa = TestBed.inject(MfaService);
    const shown: boolean[] = [];
    mfa.isMfaHubShown$.subscribe((isShown) => shown.push(isShown));
    // No check is waiting yet, so this success is lost and can't settle a later one.
    mfa.successMfa();
    const results: unknown[] = [];
    mfa.checkMfa({ state: 'MFA' }).subscribe(() => results.push('older'));
    mfa.checkMfa({ state: 'MFA' }).subscribe((check) => results.push(check, shown.at(-1)));
    mfa.successMfa();
    expect(results).toEqual([{ hasMfa: true, isSuccessMfa: true }, false]);
    // The second check replaces `listening` before it completes the first, whose `end` then leaves
    // the hub open: hence a single true.
    expect(shown).toEqual([false, true, false]);
  });

  it('closes the hub when the caller leaves', () => {
    const mfa = TestBed.inject(MfaService);
    mfa.checkMfa({}).subscribe().unsubscribe();
    const shown: boolean[] = [];
    mfa.isMfaHubShown$.subscribe((isShown) => shown.push(isShown));
    expect(shown).toEqual([false]);
  });

  it('counts down to 0, or keeps the value at which it was stopped', () => {
    vi.useFakeTimers();
    const mfa = TestBed.inject(MfaService);
    const seconds: (number | undefined)[] = [];
    mfa.countdown$.subscribe((left) => seconds.push(left));
    mfa.initCountdown(3);
    vi.advanceTimersByTime(1000);
    mfa.initCountdown(2);
    vi.advanceTimersByTime(9000);
    mfa.initCountdown(9);
    vi.advanceTimersByTime(0);
    mfa.stopCountdown();
    vi.advanceTimersByTime(9000);
    // After the initial undefined, each start emits undefined and then its full number at once;
    // the second start cuts the first countdown off at 2.
    expect(seconds).toEqual([undefined, undefined, 3, 2, undefined, 2, 1, 0, undefined, 9]);
    vi.useRealTimers();
  });
});
