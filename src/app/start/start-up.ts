import { EnvironmentProviders, inject, Injector, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';

import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';
import { QuiPlatformService } from '#kit/services/platform.service';
import { MOCKS_ON_DEMAND } from '#native/base/mocks-on-demand';
import { AppDeviceService } from '#native/device/app-device.service';
import { DeviceFeature } from '#native/device/device.feature';
import { NetworkInformationService } from '#native/device/network-information.service';
import { SplashScreenFeature } from '#native/device/splash-screen.feature';
import { DeviceInfoFacade } from '#shared/application/device-info.facade';
import { environment } from '#shared/environment/environment';

import { AppInitService } from './app-init.service';
import { FirstPage } from './first-page';

/** Everything that must be ready before the first page: the phone's plugins or, in a browser, their mocks; the API. */
export const provideStartUp = (): EnvironmentProviders =>
  makeEnvironmentProviders([
    { provide: MOCKS_ON_DEMAND, useFactory: () => !inject(AppDeviceService).isNative },
    { provide: AFTER_FIRST_PAGE, useFactory: () => inject(FirstPage).settled },
    provideAppInitializer(async () => {
      const init = inject(AppInitService);
      const injector = inject(Injector);
      await Promise.all([prepareDevice(injector), environment.apiConfigurable && chooseApi(injector)]);
      init.setAsInitialized();
    }),
  ]);

/** A bridge that never gets ready must not keep the customer before an empty page: each plugin is looked up when it is used. */
const BRIDGE_MS = 10_000;

async function prepareDevice(injector: Injector): Promise<void> {
  const [platform, device] = [injector.get(QuiPlatformService), injector.get(AppDeviceService)];
  platform.setPlatformType('mobile');
  if (device.isNative)
    await Promise.race([platform.deviceReady(), new Promise((resolve) => setTimeout(resolve, BRIDGE_MS))]);
  injector.get(NetworkInformationService); // it must be listening before the connection is lost
  // A phone without a splash screen has nothing to hide, one that does not tell its name gets no upgrade message.
  const ignore = { error: () => undefined };
  injector.get(SplashScreenFeature).hide().subscribe(ignore);
  const next = (deviceOS: string) =>
    (injector.get(DeviceInfoFacade).device = { deviceOS, isIOS: deviceOS.toLowerCase() === 'ios' });
  injector
    .get(DeviceFeature)
    .getPlatform()
    .subscribe({ ...ignore, next });
}

async function chooseApi(injector: Injector): Promise<void> {
  const { ApiConfigurationFacade } = await import('#features/public/configuration/api-configuration.facade');
  const { apiConfigurations: configurations, name } = environment;
  const defaultApiConfiguration = configurations.find(({ id }) => id === name) ?? configurations[1];
  await injector.get(ApiConfigurationFacade).configure({ configurations, defaultApiConfiguration });
}
