/** The texts of the parts that all vehicle services share. */
export const vehicleTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
