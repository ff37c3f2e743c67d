import { EnvironmentProviders, makeEnvironmentProviders } from '@angular/core';

import { TextTables, provideKitTranslations } from './services/translation.service';
import { QuiIconFile, provideKitIcons } from './shell/icon/icon-registry';

export interface KitConfig {
  /** The texts that every screen of the app may need. */
  texts?: readonly TextTables[];
  /** The app's own icons, beside those of the kit. */
  icons?: readonly QuiIconFile[];
}

/** Sets up the kit for the whole app. */
export const provideKit = ({ texts = [], icons = [] }: KitConfig = {}): EnvironmentProviders =>
  makeEnvironmentProviders([provideKitTranslations(...texts), provideKitIcons(icons)]);
