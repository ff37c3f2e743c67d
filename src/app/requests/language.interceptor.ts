/*
 * Adds an Accept-Language header to requests whose method is listed in the settings. The language
 * is read as each request passes, so a switch in the app needs no new interceptor.
 */
import { type Observable, of } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Request } from '#core/http/request';
import type { QuiLanguageService } from '#kit/services/language.service';
import { settings } from '#shared/settings';

import { withHeader } from './request-util';

/** Lets the bank answer in the language of the app. */
export class LanguageInterceptor extends Interceptor {
  constructor(private readonly languages: QuiLanguageService) {
    super(50);
  }

  override shouldInterceptRequest({ method }: Request): boolean {
    return settings.requests.languageMethods.includes(method);
  }
  override request(request: Request): Observable<Request> {
    // Any code other than 'en' gives 'ar-SA', also one that is not set.
    const language = this.languages.currentLanguageCode === 'en' ? 'en-US' : 'ar-SA';
    return of(withHeader(request, 'Accept-Language', language));
  }
}
