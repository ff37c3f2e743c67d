/*
 * Checks how a failure of the prompt becomes a message: a known code gets the app's text, an
 * unknown one keeps the phone's own.
 */
import { TestBed } from '@angular/core/testing';
import { TranslateService } from '@ngx-translate/core';

import { BiometricService } from './biometric.service';

describe('a failure of the biometric prompt', () => {
  it.each([
    [
      { code: -108, message: 'x' },
      { code: -108, message: 'public.auth.components.rememberMe.biometric_dismissed' },
    ],
    [
      { code: -111, message: 'x' },
      { code: -111, message: '' },
    ],
    [{ code: -120, message: 'Sensor is wet' }, { message: 'Sensor is wet' }],
    [undefined, { message: 'public.auth.components.rememberMe.biometric_unavailable' }],
  ])('%j is told as %j', (data, told) => {
    // With String as the translation, the key itself comes back, so the table can name keys and
    // needs no texts.
    TestBed.configureTestingModule({ providers: [{ provide: TranslateService, useValue: { instant: String } }] });
    // Code -111 is known but has an empty text, and that must stay empty and not fall back to the
    // phone's "x". A failure without data gets the text for an unavailable sensor.
    expect(TestBed.inject(BiometricService).getBiometricError({ data })).toEqual(told);
  });
});
