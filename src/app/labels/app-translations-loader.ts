import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY, filter, map, type Observable, switchMap, take } from 'rxjs';

import { type QuiServerTranslations, QuiTranslateService } from '#kit/services/provider-slots';
import { forConsole } from '#shared/errors/describe-error';

import { AppInitService } from '../start/app-init.service';
import { LabelsFacade } from './labels.facade';

/** Asks the bank for the labels of a language as soon as its address is known. */
@Injectable({ providedIn: 'root' })
export class AppTranslationsLoader extends QuiTranslateService {
  private readonly init = inject(AppInitService);
  private readonly labels = inject(LabelsFacade);

  override getTranslations({ language, etag }: { language: string; etag?: string }): Observable<QuiServerTranslations> {
    return this.init.initialized$.pipe(
      filter(Boolean),
      take(1),
      switchMap(() => this.labels.loadLabels(language, etag)),
      map(({ etag, labels }) => ({ language, translations: labels, etag })),
      // The app goes on with the texts that it has, which is all that a 304 says: nothing for a customer to hear of.
      catchError((failure: unknown) => {
        if ((Object(failure) as { status?: number }).status !== 304) console.error(forConsole(failure));
        return EMPTY;
      }),
    );
  }
}
