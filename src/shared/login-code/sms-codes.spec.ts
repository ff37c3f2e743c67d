import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { AppDeviceService } from '#native/device/app-device.service';
import { errorOf, useHost } from '#native/testing/use-host';

import { SmsCodes } from './sms-codes';

function receive(message: string, isNative = true) {
  const stopWatch = vi.fn();
  useHost({ smsRetriever: { startWatch: (received: (text: string) => void) => received(message), stopWatch } });
  TestBed.inject(AppDeviceService).isNative = isNative;
  return { code$: TestBed.inject(SmsCodes).next(4), stopWatch };
}

describe('SmsCodes', () => {
  it('takes the first four digits in a row', async () => {
    const { code$, stopWatch } = receive('Orla: 12 is no code, 482193 is');
    expect(await firstValueFrom(code$)).toBe('4821');
    expect(stopWatch).toHaveBeenCalled();
  });

  it('fails for a message without a code', async () =>
    expect(await errorOf(receive('Your parcel is here').code$)).toMatchObject({ operation: 'parseSmsToOtp' }));

  it('stays quiet in a browser', async () =>
    expect(await firstValueFrom(receive('1234', false).code$, { defaultValue: 'none' })).toBe('none'));
});
