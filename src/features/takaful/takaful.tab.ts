export { TakafulContractsComponent } from './tab/takaful-contracts.component';
export { TakafulFindOutMoreComponent } from './tab/takaful-find-out-more.component';

/**
 * The same texts as the journey's, loaded on demand for the tab.
 */
export const takafulTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
