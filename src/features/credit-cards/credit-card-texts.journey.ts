/** The texts of the card pages, and of the parts that the services share. */
export const creditCardTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
