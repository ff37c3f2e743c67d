import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { BiometricErrorCode, BiometricErrorMessages } from '#features/public/auth/biometric-errors.types';
import type { FeatureError } from '#native/base/feature-result';

export interface BiometricError {
  /** Only for a failure that the app knows. */
  readonly code?: BiometricErrorCode;
  /** Empty where the phone has told the customer itself. */
  readonly message: string;
}

/** Puts the failures of the phone's finger or face prompt into words. */
@Injectable({ providedIn: 'root' })
export class BiometricService {
  private readonly translate = inject(TranslateService);

  getBiometricError({ data }: Pick<FeatureError, 'data'>): BiometricError {
    const { code, message } = Object(data) as { code: BiometricErrorCode; message?: string };
    const key: string | undefined = BiometricErrorMessages[code];
    if (key !== undefined) return { code, message: key && this.translate.instant(key) };
    return { message: message ?? this.translate.instant(BiometricErrorMessages[BiometricErrorCode.UNAVAILABLE]) };
  }
}
