import { EnvironmentProviders, inject, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { firstValueFrom } from 'rxjs';

import { QuiPlatformService } from '#kit/services/platform.service';
import { AppDeviceService } from '#native/device/app-device.service';
import { SplashScreenFeature } from '#native/device/splash-screen.feature';

import { AppInitService } from './app-init.service';

/** Everything that must be ready before the first page: the phone's plugins or, in a browser, their mocks. */
export const provideStartUp = (): EnvironmentProviders =>
  makeEnvironmentProviders([
    provideAppInitializer(async () => {
      const init = inject(AppInitService);
      await prepareDevice(inject(QuiPlatformService), inject(AppDeviceService), inject(SplashScreenFeature));
      init.setAsInitialized();
    }),
  ]);

async function prepareDevice(
  platform: QuiPlatformService,
  device: AppDeviceService,
  splashScreen: SplashScreenFeature,
): Promise<void> {
  platform.setPlatformType('mobile');
  await (device.isNative ? platform.deviceReady() : firstValueFrom(device.activateMocks()));
  splashScreen.hide().subscribe({ error: () => undefined }); // a phone without a splash screen has nothing to hide
}
