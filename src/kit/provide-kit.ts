import { EnvironmentProviders, makeEnvironmentProviders } from '@angular/core';
import { REMOVE_STYLES_ON_COMPONENT_DESTROY } from '@angular/platform-browser';

import { provideKitTranslations, TextTables } from './services/translation.service';
import { provideKitIcons, QuiIconFile } from './shell/icon/icon-registry';

export interface KitConfig {
  /** The texts that every screen of the app may need. */
  texts?: readonly TextTables[];
  /** The app's own icons, beside those of the kit. */
  icons?: readonly QuiIconFile[];
}

/** Sets up the kit for the whole app. */
export const provideKit = ({ texts = [], icons = [] }: KitConfig = {}): EnvironmentProviders =>
  makeEnvironmentProviders([
    provideKitTranslations(...texts),
    provideKitIcons(icons),
    // What slides or fades away is no component any more, and must keep its looks until it is out of sight.
    { provide: REMOVE_STYLES_ON_COMPONENT_DESTROY, useValue: false },
  ]);
