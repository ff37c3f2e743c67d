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

  /** "Branch for men • SME hubs"; where there is no branch, what else the bank has there. */
  typesOf(location: BranchLocation): string {
    const isBranch = !!location.branches?.length;
    const offers = offersOf(location, isBranch ? 'branches' : undefined);
    const serves = (type: string) => offers.some((offer) => offer.type === type);
    const others = offers.filter(({ type }) => type !== 'Male' && type !== 'Female').map(({ label }) => label);
    const branch = isBranch ? [branchFor(serves('Male'), serves('Female'))] : [];
    return [...branch, ...others].map((text): string => this.translate.instant(text)).join(' • ');
  }

  /** "09:30 - 16:30"; what has no em dash says something else, such as "Closed". */
  timesOf({ timings }: BranchTiming): string {
    const [opening, closing] = timings.split('—');
    const isRange = closing !== undefined;
    return this.translate.instant(isRange ? 'private.branch.timings.range' : timings, { opening, closing });
  }
}

function branchFor(men: boolean, women: boolean): string {
  if (men && women) return 'private.branch.types.everybody';
  if (men) return 'private.branch.types.men';
  return women ? 'private.branch.types.women' : 'private.branch.types';
}
