import { ErrorHandler, inject, Injectable, Injector } from '@angular/core';
import { firstValueFrom, take } from 'rxjs';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { playground } from '#features/playground/playground.flow-names';
import { publicAuth } from '#features/public/auth/auth.flow-names';
import { publicErrors } from '#features/public/errors/errors.flow-names';
import { QuiTranslationService } from '#kit/services/translation.service';
import { DeviceFeature } from '#native/device/device.feature';
import { IRootFeature } from '#native/device/iroot.feature';
import { ScreenOrientationFeature } from '#native/device/screen-orientation.feature';
import { environment } from '#shared/environment/environment';

import { sharedTexts } from '../labels/flow-texts';
import { fetchDashboard } from './fetch-ahead';
import { FirstPage } from './first-page';

const fade = { extras: { transition: Transition.Fade } };

/** Decides what the customer sees first. */
@Injectable({ providedIn: 'root' })
export class FirstFlow {
  private readonly device = inject(DeviceFeature);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly firstPage = inject(FirstPage);
  private readonly flowManager = inject(FlowManager);
  private readonly injector = inject(Injector);
  private readonly orientation = inject(ScreenOrientationFeature);
  private readonly rootDetection = inject(IRootFeature);
  private readonly translations = inject(QuiTranslationService);

  /** Resolves when the first page stands and other work may begin. */
  async start(): Promise<void> {
    await this.show().finally(() => this.firstPage.whenDrawn());
    // The next page may need them, however soon it comes; one that lacks them asks again.
    this.translations.addTexts(sharedTexts).catch(() => undefined);
    await this.firstPage.settled;
    void fetchDashboard(this.injector);
  }

  /** A phone whose protection was removed gets the page that says so, and nothing else. */
  private async show(): Promise<void> {
    if (await this.isRooted()) {
      const { flowName, steps } = publicErrors;
      await this.flowManager.startFlow(flowName, { step: steps.rootedPhone }, fade);
      return;
    }
    if (this.rootDetection.isSupported() && this.device.isSupported()) {
      this.device
        .getPlatform()
        .pipe(take(1))
        .subscribe((platform) => this.prepare(platform));
    }
    // In a browser the showcase has an address to type; it is the one part of the app that does.
    const isShowcase = environment.playground && location.pathname.startsWith(`/${playground.moduleName}`);
    // The browser's way back would lead to that address, where no page is.
    if (isShowcase) history.replaceState(null, '', '/');
    await this.flowManager.startFlow((isShowcase ? playground : publicAuth).flowName, {}, fade);
  }

  /** A check that fails or keeps silent is like one that the phone doesn't have: nobody is locked out by it. */
  private async isRooted(): Promise<boolean> {
    if (!this.rootDetection.isSupported()) return false;
    return firstValueFrom(this.rootDetection.isRooted()).catch((error: unknown) => {
      this.errorHandler.handleError(error);
      return false;
    });
  }

  private async prepare(platform: string): Promise<void> {
    if (platform.toLowerCase() === 'android') this.lockPortrait();
    await this.firstPage.settled;
    const { registerNotices } = await import('../private/links/register-notices');
    registerNotices(this.injector, platform);
  }

  private lockPortrait(): void {
    if (this.orientation.isSupported()) this.orientation.lock('portrait-primary').subscribe();
    else console.log('[SCREEN_ORIENTATION] Fetaure not supported');
  }
}
