export { IpoListItemComponent } from './ipos/ipo-list-item.component';

/**
 * Each language sits behind a function with a dynamic import, so its texts are loaded only when
 * that function is called.
 */
export const ipoTexts = { en: () => import('./ipos/texts/en'), ar: () => import('./ipos/texts/ar') };
