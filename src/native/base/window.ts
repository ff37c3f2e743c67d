import { DOCUMENT, inject, InjectionToken } from '@angular/core';

/** The web view's global object, in which a native host places its plugins. Tests provide a plain object. */
export const Window = new InjectionToken<object>('Window', {
  providedIn: 'root',
  factory: () => inject(DOCUMENT).defaultView ?? globalThis,
});
