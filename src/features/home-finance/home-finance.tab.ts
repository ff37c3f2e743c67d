// What the dashboard's finance tab shows of this feature.
export { ResidentialFinanceInfoHubComponent } from './parts/info-hub.component';

export const residentialFinanceTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
