import { createGlobalPositionStrategy, createOverlayRef, OverlayConfig, OverlayRef } from '@angular/cdk/overlay';
import { Injector } from '@angular/core';

import { QuiStrayTaps } from '../display/press/stray-taps';
import { QuiLanguageService } from '../services/language.service';

/**
 * Opens a layer above the page in the direction of the current language. Everything that floats goes through here:
 * in the browser's own top layer, which is the default, a sheet that opens later would hide the notices.
 */
export function createLayer(injector: Injector, config: OverlayConfig = {}): OverlayRef {
  const { isRtl } = injector.get(QuiLanguageService).currentLanguage;
  const strayTaps = injector.get(QuiStrayTaps);
  const layer = createOverlayRef(injector, {
    positionStrategy: createGlobalPositionStrategy(injector),
    direction: isRtl ? 'rtl' : 'ltr',
    usePopover: false,
    ...config,
  });
  layer.attachments().subscribe(() => strayTaps.screenChanges());
  layer.detachments().subscribe(() => strayTaps.appears());
  return layer;
}

/** Whether nothing was opened above the layer. What has just closed is only a picture. */
export function isNewestLayer({ hostElement }: OverlayRef): boolean {
  const layers = hostElement.parentElement?.querySelectorAll(':scope > :not(.qui-leaving)') ?? [];
  return Array.from(layers).at(-1) === hostElement;
}

/**
 * Closes a layer: it is gone at once, with its components. A picture of it plays the way out, so that nothing disappears
 * in a blink and nobody has to wait for an animation.
 */
export function closeLayer(overlay: OverlayRef): void {
  leaveImageBehind(overlay);
  overlay.dispose();
}

function leaveImageBehind({ hostElement, backdropElement }: OverlayRef): void {
  const layer = hostElement.parentElement;
  if (!layer || !hostElement.getAnimations) return;
  const image = hostElement.ownerDocument.createElement('div');
  image.className = 'qui-leaving';
  image.toggleAttribute('inert', true);
  image.ariaHidden = 'true';
  if (backdropElement) image.append(backdropElement.cloneNode());
  image.append(hostElement.cloneNode(true));
  image.querySelector('.qui-notification-container')?.remove(); // the real one moves on to what lies below
  // A second element with the same id or radio name would disturb the page.
  for (const element of image.querySelectorAll('*')) {
    for (const attribute of ['id', 'name', 'data-test']) element.removeAttribute(attribute);
  }
  layer.append(image);
  restoreScrolling(hostElement, image.lastElementChild!);
  // The shimmer of a skeleton would keep the picture for ever.
  const animations = image
    .getAnimations({ subtree: true })
    .filter(({ effect }) => Number.isFinite(effect?.getComputedTiming().endTime));
  void Promise.allSettled(animations.map(({ finished }) => finished)).then(() => image.remove());
}

function restoreScrolling(from: Element, to: Element): void {
  const copies = to.querySelectorAll('*');
  for (const [index, element] of from.querySelectorAll('*').entries()) {
    if (element.scrollTop) copies[index].scrollTop = element.scrollTop;
  }
}
