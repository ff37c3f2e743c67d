import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import type { Observable } from 'rxjs';

/**
 * A field's label or message that follows the language, as long as the page stands. Call it where `inject` works, as in
 * a form's properties. The language outlives every page: whatever listened on would keep the page, and its customer.
 */
export const translated = (key: string, params?: object): Observable<string> =>
  inject(TranslateService).stream(key, params).pipe(takeUntilDestroyed());
