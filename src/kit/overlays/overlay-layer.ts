import { OverlayConfig, OverlayRef, createGlobalPositionStrategy, createOverlayRef } from '@angular/cdk/overlay';
import { Injector } from '@angular/core';

import { QuiLanguageService } from '../services/language.service';

/**
 * Opens a layer above the page in the direction of the current language. Everything that floats goes through here:
 * in the browser's own top layer, which is the default, a sheet that opens later would hide the notices.
 */
export function createLayer(injector: Injector, config: OverlayConfig = {}): OverlayRef {
  const { isRtl } = injector.get(QuiLanguageService).currentLanguage;
  return createOverlayRef(injector, {
    positionStrategy: createGlobalPositionStrategy(injector),
    direction: isRtl ? 'rtl' : 'ltr',
    usePopover: false,
    ...config,
  });
}
