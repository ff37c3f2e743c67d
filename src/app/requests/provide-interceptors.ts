/*
 * Makes the app's HTTP interceptors and hands them to the connection as one list while Angular
 * sets up the environment injector. They are plain objects built with `new`, so the services they
 * need are looked up here and passed in. Those services and the connection therefore exist from
 * this moment at the latest, not from the first request.
 */
import { EnvironmentProviders, inject, provideEnvironmentInitializer } from '@angular/core';

import { Connection } from '#core/http/connection';
import { QuiLanguageService } from '#kit/services/language.service';
import { AppService } from '#shared/application/app.service';
import { ApplicationFacade } from '#shared/application/application.facade';
import { DecryptionFromServerUtil } from '#shared/encryption/decryption-from-server.util';
import { EncryptionToServerUtil } from '#shared/encryption/encryption-to-server.util';
import { LoginFacade } from '#shared/session/login.facade';
import { SessionEnd } from '#shared/session/session-end';

import { CsrfInterceptor } from './csrf.interceptor';
import { DecryptInterceptor } from './decrypt.interceptor';
import { EncryptInterceptor } from './encrypt.interceptor';
import { LanguageInterceptor } from './language.interceptor';
import { MaxInactiveIntervalInterceptor } from './max-inactive-interval.interceptor';
import { MfaInterceptor } from './mfa.interceptor';
import { NoContentInterceptor } from './no-content.interceptor';

/** Everything that each request of the app passes on its way to the bank and back. */
export const provideInterceptors = (): EnvironmentProviders =>
  provideEnvironmentInitializer(() => {
    // Each `inject` in this callback has to run synchronously: after an `await` the injection
    // context is gone and Angular throws. The CSRF, encryption and decryption interceptors share
    // this one facade.
    const application = inject(ApplicationFacade);
    inject(Connection).registerInterceptors([
      new NoContentInterceptor(),
      new CsrfInterceptor(inject(AppService), application),
      new MfaInterceptor(inject(SessionEnd)),
      new EncryptInterceptor(inject(EncryptionToServerUtil), application),
      new DecryptInterceptor(inject(DecryptionFromServerUtil), application),
      new LanguageInterceptor(inject(QuiLanguageService)),
      new MaxInactiveIntervalInterceptor(inject(LoginFacade)),
    ]);
  });
