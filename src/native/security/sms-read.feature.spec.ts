/*
 * Checks how a one-time code is read from an SMS and that watching ends after one message.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { errorOf, useHost } from '../testing/use-host';
import { SmsReadFeature } from './sms-read.feature';

describe('SmsReadFeature', () => {
  // A longer run of digits is cut to the length asked for: `12345678` gives `1234` for 4. A run
  // that is too short is skipped, as `12` is for 6.
  it.each([
    ['Your code is: 1234 Xv4Rk8Ln2Pq', 4, '1234'],
    ['Code 12345678', 4, '1234'],
    ['Code 12345678', 6, '123456'],
    ['Ref 12, code 987654', 6, '987654'],
  ])('reads from "%s" the code of %i digits', async (sms, length, code) => {
    useHost();
    expect(await firstValueFrom(TestBed.inject(SmsReadFeature).parseSmsToOtp(sms, length))).toBe(code);
  });

  // `12 34` holds four digits, but runs are not joined across the space.
  it.each(['12 34', '', undefined])('fails when "%s" holds no code', async (sms) => {
    useHost();
    const code$ = TestBed.inject(SmsReadFeature).parseSmsToOtp(sms, 4);
    expect(await errorOf(code$)).toMatchObject({ code: '500', operation: 'parseSmsToOtp' });
  });

  it('stops watching after the first message', async () => {
    const stopWatch = vi.fn();
    // The message arrives while `startWatch` is still running, the earliest moment possible, and
    // the watch must be stopped even then.
    useHost({ smsRetriever: { startWatch: (received: (sms: string) => void) => received('Code 1234'), stopWatch } });
    const { data } = await firstValueFrom(TestBed.inject(SmsReadFeature).startSmsWatch());
    expect(data).toEqual({ msg: 'Code 1234' });
    expect(stopWatch).toHaveBeenCalledOnce();
  });
});
