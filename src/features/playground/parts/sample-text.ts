import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { map, Observable } from 'rxjs';

/** A text of the showcase for a field model; it follows the language. */
export const sampleText = (key: string): Observable<string> => inject(TranslateService).stream(key);

/** Options "1", "2" and so on with these texts. */
export const sampleOptions = (...keys: string[]): Observable<{ text: string; value: string }[]> =>
  inject(TranslateService)
    .stream(keys)
    .pipe(map((texts) => keys.map((key, index) => ({ text: texts[key], value: String(index + 1) }))));
