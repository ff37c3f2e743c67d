/*
 * Assembles the providers for the whole app: error handling, routing, the connection to the bank,
 * storage, texts, flows and start-up. Other layers define tokens and functions that take settings,
 * and this is where the app fills them in with its own services. That keeps the kit and the flow
 * engine from importing the app.
 */
import { ApplicationConfig, ErrorHandler, provideBrowserGlobalErrorListeners } from '@angular/core';
import { provideRouter, withDisabledInitialNavigation } from '@angular/router';

import { FLOW_TEXTS_LOADER, provideFlowEngine, provideJourneys } from '#core/flows/provide-flows';
import { provideConnection } from '#core/http/provide-connection';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { provideKit } from '#kit/provide-kit';
import { QuiStorageService, QuiTranslateService } from '#kit/services/provider-slots';
import { textsAtHand } from '#kit/services/translation.service';
import { settings } from '#shared/settings';
import { AppStoreService } from '#shared/storage/app-store.service';

import { loadFurtherJourneys, routes, startJourneys } from './app.routes';
import { AppErrorHandler } from './errors/app-error-handler';
import { AppTranslationsLoader } from './labels/app-translations-loader';
import { flowTextsLoader } from './labels/flow-texts';
import { provideLinks } from './links/provide-links';
import { provideInterceptors } from './requests/provide-interceptors';
import { provideStartUp } from './start/start-up';
import ar from './texts/ar';
import en from './texts/en';

/**
 * The storage and translation slots use useExisting, so the kit shares the instance that the app
 * itself injects; useClass would create a second one with its own state. The start journeys are
 * passed as a finished list, the further ones as a function, so their code is not loaded until
 * that function is called.
 */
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
    provideKit({ texts: [textsAtHand({ en, ar })] }),
    provideFlowEngine(),
    { provide: FLOW_TEXTS_LOADER, useFactory: flowTextsLoader },
    BusyIndicatorService, // of the app as a whole; pages provide their own
    provideJourneys(startJourneys, loadFurtherJourneys),
    provideLinks(),
    provideStartUp(),
  ],
};
