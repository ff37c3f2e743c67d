import { computed, inject, Injectable, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { CustomerFacade } from '#shared/session/customer-facade';

import { type FaqCategory, type FaqQuestion, HIDDEN } from './faq.types';
import { readCategories } from './faq-tree';

class FaqState {
  readonly selectedCategory = signal<FaqCategory | undefined>(undefined);
  readonly selectedQuestion = signal<FaqQuestion | undefined>(undefined);
}

/** The bank's frequently asked questions, and the one that the customer is reading. */
@Injectable({ providedIn: 'root' })
export class FaqFacade extends CustomerFacade<FaqState> {
  private readonly translate = inject(TranslateService);

  /** In the current language. A label that the bank hasn't sent counts as unused: nobody wants to read its key. */
  readonly categories = computed(() =>
    readCategories((key) => {
      const text: string = this.translate.instant(key);
      return text === key ? HIDDEN : text;
    }),
  );
  readonly questions = computed(() => this.categories().flatMap(({ questions }) => questions));

  constructor() {
    super(() => new FaqState());
  }

  get selectedCategory(): FaqCategory | undefined {
    return this.state.selectedCategory();
  }
  get selectedQuestion(): FaqQuestion | undefined {
    return this.state.selectedQuestion();
  }

  selectCategory(category: FaqCategory): void {
    this.state.selectedCategory.set(category);
  }

  /** Selects its category too, so that Back leads to its neighbours. */
  selectQuestion(question: FaqQuestion): void {
    const category = this.categories().find(({ questions }) => questions.includes(question));
    if (category) this.selectCategory(category);
    this.state.selectedQuestion.set(question);
  }
}
