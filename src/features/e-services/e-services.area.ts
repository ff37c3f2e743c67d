/*
 * Collects the journeys of the e-services into one list. The hub and Simah bring one journey each,
 * the other services a pair. An import alone does not make a journey part of the area; it has to
 * stand in the array.
 */
import { absherActivationJourney, absherManagementJourney } from './absher/absher.journey';
import { eServiceJourney } from './hub/e-service.journey';
import { ipsManageJourney, ipsRegistrationJourney } from './ips/ips.journey';
import { p2pManageJourney, p2pRegisterJourney } from './p2p/e-service-p2p.journey';
import { pelixManageJourney, pelixRegisterJourney } from './pelix/pelix.journey';
import { simahJourney } from './simah/simah.journey';
import { tokenActivationJourney, tokenModificationJourney } from './veltra/veltra.journey';

export const eServicesArea = [
  eServiceJourney,
  absherActivationJourney,
  absherManagementJourney,
  ipsManageJourney,
  ipsRegistrationJourney,
  p2pManageJourney,
  p2pRegisterJourney,
  pelixManageJourney,
  pelixRegisterJourney,
  simahJourney,
  tokenActivationJourney,
  tokenModificationJourney,
];
