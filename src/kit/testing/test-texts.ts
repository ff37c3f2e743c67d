import { EnvironmentProviders, inject, makeEnvironmentProviders, provideEnvironmentInitializer } from '@angular/core';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';

import { wholeTextParser } from '../services/text-parser';
import kitTexts from '../texts/en';

/** The kit's English texts for tests, there from the start, and any others that the test needs. */
export const provideTestTexts = (texts: Record<string, string> = {}): EnvironmentProviders =>
  makeEnvironmentProviders([
    provideTranslateService({ lang: 'en', parser: wholeTextParser }),
    provideEnvironmentInitializer(() => inject(TranslateService).setTranslation('en', { ...kitTexts, ...texts })),
  ]);
