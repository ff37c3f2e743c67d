/*
 * Ties the names of each incident flow to its flow class, texts and pages. Everything is given as
 * a function around a dynamic import, so a module loads when its function is first called. The
 * keys under pages are the step names of the flow names and have to change together with them.
 */
import { journey } from '#core/flows/journey';

import { privateAddIncident, privateIncidentsAndComplaints } from './incidents.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const incidentsJourney = journey(privateIncidentsAndComplaints, {
  flow: () => import('./incidents.flow').then((m) => m.PrivateIncidentsAndComplaintsFlow),
  texts,
  pages: {
    incidentsAndComplaintsList: () =>
      import('./pages/list/incidents-list.component').then((m) => m.IncidentsAndComplaintsListComponent),
  },
});

/**
 * Takes the texts of the shared cards as well, because its further details page can show card
 * summaries.
 */
export const addIncidentJourney = journey(privateAddIncident, {
  flow: () => import('./incidents.flow').then((m) => m.PrivateAddIncidentFlow),
  texts: [texts, { en: () => import('#shared/cards/texts/en'), ar: () => import('#shared/cards/texts/ar') }],
  pages: {
    addIncidentNew: () => import('./pages/new/add-incident-new.component').then((m) => m.AddIncidentNewViewComponent),
    addIncidentFurtherDetails: () =>
      import('./pages/further-details/further-details.component').then((m) => m.AddIncidentFurtherDetailsViewComponent),
    addIncidentSuccess: () =>
      import('./pages/success/add-incident-success.component').then((m) => m.AddIncidentSuccessViewComponent),
  },
});
