import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import type { Observable } from 'rxjs';

/** A field's label or message that follows the language. Call it where `inject` works, as in a form's properties. */
export const translated = (key: string, params?: object): Observable<string> =>
  inject(TranslateService).stream(key, params);
