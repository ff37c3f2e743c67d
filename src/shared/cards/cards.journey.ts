/** The texts of the parts that all cards share, for a journey that uses them. */
export const cardTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
