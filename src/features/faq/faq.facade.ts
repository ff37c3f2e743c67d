/*
 * Serves the FAQ's categories and questions and remembers what the customer has opened. The
 * content is derived from the service, while the selection sits in a state object managed by the
 * base class and changes only through the select methods.
 */
import { computed, inject, Injectable, signal } from '@angular/core';

import { CustomerFacade } from '#shared/session/customer-facade';

import { FaqService } from './faq.service';
import type { FaqCategory, FaqQuestion } from './faq.types';

class FaqState {
  readonly selectedCategory = signal<FaqCategory | undefined>(undefined);
  readonly selectedQuestion = signal<FaqQuestion | undefined>(undefined);
}

/** The bank's frequently asked questions, and the one that the customer is reading. */
@Injectable({ providedIn: 'root' })
export class FaqFacade extends CustomerFacade<FaqState> {
  private readonly faqService = inject(FaqService);

  /**
   * Computed, so the tree is kept between reads and its objects stay the same until a signal it
   * depends on changes.
   */
  readonly categories = computed(() => this.faqService.getCategories());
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
    // Compares by identity, so the question has to come from the current tree; an equal copy isn't
    // found. In that case the earlier category stays selected, and the question is still set.
    const category = this.categories().find(({ questions }) => questions.includes(question));
    if (category) this.selectCategory(category);
    this.state.selectedQuestion.set(question);
  }
}
