import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiLanguageService } from '#kit/services/language.service';

import { offersOf } from './branch-filters';
import type { BranchLocation, BranchTiming } from './branch-location';

/** What a location is called, in the language of the app. */
@Injectable({ providedIn: 'root' })
export class BranchTexts {
  private readonly language = inject(QuiLanguageService);
  private readonly translate = inject(TranslateService);

  nameOf({ englishName, arabicName }: BranchLocation): string {
    return (this.language.currentLanguageCode === 'ar' && arabicName) || englishName;
  }

  /** "Male, Female Branch"; where there is no branch, what else the bank has there. */
  typesOf(location: BranchLocation): string {
    const isBranch = !!location.branches?.length;
    const offers = offersOf(location, isBranch ? 'branches' : undefined);
    const labels = offers.map(({ label }): string => this.translate.instant(label));
    const types = new Intl.ListFormat(this.language.currentLanguageCode, { type: 'unit' }).format(labels);
    return isBranch ? this.translate.instant('private.branch.types', { types }) : types;
  }

  /** "09:30 - 16:30"; what has no em dash says something else, such as "Closed". */
  timesOf({ timings }: BranchTiming): string {
    const [opening, closing] = timings.split('—');
    const isRange = closing !== undefined;
    return this.translate.instant(isRange ? 'private.branch.timings.range' : timings, { opening, closing });
  }
}
