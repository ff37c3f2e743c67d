import { inject } from '@angular/core';

import type { FlowTexts } from '#core/flows/journey';
import { authJourney } from '#features/public/auth/auth.journey';
import { QuiTranslationService } from '#kit/services/translation.service';

/** The texts of the parts that features share. They grow with the app, so the login page does without them. */
export const sharedTexts: FlowTexts = { en: () => import('#shared/texts/en'), ar: () => import('#shared/texts/ar') };

/** Every flow but the first waits for the shared texts as for its own. */
export function flowTextsLoader(): (texts: FlowTexts) => Promise<void> {
  const translations = inject(QuiTranslationService);
  return async (texts) => {
    const wanted = texts === authJourney.texts ? [texts] : [texts, sharedTexts];
    await Promise.all(wanted.map((tables) => translations.addTexts(tables)));
  };
}
