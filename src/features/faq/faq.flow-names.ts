/**
 * Names the flow and its steps as literals for flow and journey.
 */
export const privateFaq = {
  moduleName: 'private/faq',
  flowName: 'faq',
  steps: {
    faqCategories: 'faqCategories',
    faqQuestions: 'faqQuestions',
    faqDetail: 'faqDetail',
    faqCallback: 'faqCallback',
  },
} as const;
