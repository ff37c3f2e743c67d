import { ApplicationConfig, ErrorHandler, inject, provideBrowserGlobalErrorListeners } from '@angular/core';
import { provideRouter, withDisabledInitialNavigation } from '@angular/router';

import type { FlowTexts } from '#core/flows/journey';
import { FLOW_TEXTS_LOADER, provideFlowEngine, provideJourneys } from '#core/flows/provide-flows';
import { provideConnection } from '#core/http/provide-connection';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { provideKit } from '#kit/provide-kit';
import { QuiStorageService, QuiTranslateService } from '#kit/services/provider-slots';
import { QuiTranslationService } from '#kit/services/translation.service';

import { loadPrivateJourneys, routes, startJourneys } from './app.routes';
import { AppErrorHandler } from './errors/app-error-handler';
import { AppStoreService } from '#shared/storage/app-store.service';
import { AppTranslationsLoader } from './labels/app-translations-loader';
import { provideLinks } from './links/provide-links';
import { provideInterceptors } from './requests/provide-interceptors';
import { settings } from '#shared/settings';
import { provideStartUp } from './start/start-up';

export const appConfig: ApplicationConfig = {
  providers: [
    provideBrowserGlobalErrorListeners(),
    { provide: ErrorHandler, useClass: AppErrorHandler },
    // Only flows open pages: an address that was typed or reloaded opens nothing.
    provideRouter(routes, withDisabledInitialNavigation()),
    provideConnection({ baseUrl: settings.baseUrl }),
    provideInterceptors(),
    { provide: QuiStorageService, useExisting: AppStoreService },
    { provide: QuiTranslateService, useExisting: AppTranslationsLoader },
    provideKit({
      texts: [
        { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
        { en: () => import('#shared/texts/en'), ar: () => import('#shared/texts/ar') },
      ],
    }),
    provideFlowEngine(),
    {
      provide: FLOW_TEXTS_LOADER,
      useFactory: () => {
        const translations = inject(QuiTranslationService);
        return (texts: FlowTexts) => translations.addTexts(texts);
      },
    },
    BusyIndicatorService, // of the app as a whole; pages provide their own
    provideJourneys(startJourneys, loadPrivateJourneys),
    provideLinks(),
    provideStartUp(),
  ],
};
