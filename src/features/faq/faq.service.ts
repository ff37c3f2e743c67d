import { computed, inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { type FaqCategory, HIDDEN } from './faq.types';
import { readCategories } from './faq-tree';

/** The bank's frequently asked questions, in the current language. */
@Injectable({ providedIn: 'root' })
export class FaqService {
  private readonly translate = inject(TranslateService);

  /** A label that the bank hasn't sent counts as unused: nobody wants to read its key. */
  private readonly categories = computed(() =>
    readCategories((key) => {
      const text: string = this.translate.instant(key);
      return text === key ? HIDDEN : text;
    }),
  );

  getCategories(): FaqCategory[] {
    return this.categories();
  }
}
