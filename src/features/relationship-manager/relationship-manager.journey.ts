/*
 * Ties the relationship manager flow to the code it runs: the flow class, the English and Arabic
 * texts and the page components. Each entry is a function around a dynamic import, so registering
 * the journey loads none of them; a part is fetched when its function is called.
 */
import { journey } from '#core/flows/journey';

import { privateRelationshipManager } from './relationship-manager.flow-names';

export const relationshipManagerJourney = journey(privateRelationshipManager, {
  flow: () => import('./relationship-manager.flow').then((m) => m.PrivateRelationshipManagerFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    landing: () => import('./pages/landing/landing.component').then((m) => m.RelationshipManagerLandingComponent),
    selectType: () => import('./pages/select-type.component').then((m) => m.RelationshipSelectTypeComponent),
    scheduleVideoCall: () => import('./pages/schedule-video-call.component').then((m) => m.ScheduleVideoCallComponent),
    privateVideoChat: () =>
      import('./pages/video-chat/private-video-chat.component').then((m) => m.PrivateVideoChatComponent),
    success: () => import('./pages/call-requested.component').then((m) => m.CallRequestedComponent),
  },
});
