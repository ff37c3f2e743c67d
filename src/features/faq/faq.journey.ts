/*
 * Ties the FAQ's names to its flow class, texts and pages. Dynamic imports behind functions put
 * off loading until a function is called. The page keys match the step names, so a renamed step
 * must change here too.
 */
import { journey } from '#core/flows/journey';

import { privateFaq } from './faq.flow-names';

export const faqJourney = journey(privateFaq, {
  flow: () => import('./faq.flow').then((m) => m.PrivateFaqFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    faqCategories: () => import('./pages/faq-categories.component').then((m) => m.FaqCategoriesComponent),
    faqQuestions: () => import('./pages/faq-questions.component').then((m) => m.FaqQuestionsComponent),
    faqDetail: () => import('./pages/detail/faq-detail.component').then((m) => m.FaqDetailComponent),
    faqCallback: () => import('./pages/faq-callback-view.component').then((m) => m.FaqCallbackViewComponent),
  },
});
