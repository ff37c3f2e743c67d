/*
 * Binds the e-service hub to its flow class, texts and page through dynamic imports, so their code
 * loads when it is needed.
 */
import { journey } from '#core/flows/journey';

import { privateEservice } from '../e-services.flow-names';

export const eServiceJourney = journey(privateEservice, {
  flow: () => import('./e-service.flow').then((m) => m.PrivateEserviceFlow),
  texts: { en: () => import('../texts/en'), ar: () => import('../texts/ar') },
  pages: {
    manager: () => import('./e-services-list.component').then((m) => m.EServicesListView),
  },
});
