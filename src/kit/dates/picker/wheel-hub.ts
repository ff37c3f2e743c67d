import { QuiHubConfig } from '#kit/overlays/hub/hub.types';

/** The hub of all wheel pickers: as high as the wheels need it, above the phone's own bar. */
export const getWheelHub = (customOverlayClass: string): QuiHubConfig => ({
  customOverlayClass,
  customHubClass: 'qui-hub--no-padding',
  height: 'calc(18.5rem + env(safe-area-inset-bottom, 0px))',
});
