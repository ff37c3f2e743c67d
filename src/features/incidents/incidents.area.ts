/*
 * Gathers the two journeys of the incidents feature into one list.
 */
import { addIncidentJourney, incidentsJourney } from './incidents.journey';

export const incidentsArea = [addIncidentJourney, incidentsJourney];
