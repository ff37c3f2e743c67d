import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { AppDeviceService } from '#native/device/app-device.service';

import { publicAuth } from '../../auth.flow-names';
import { NoticePageComponent } from '../../notice-page.component';

/** For customers whose accounts are in the bank's other app, and for new ones while this app opens no accounts. */
@Component({
  selector: 'app-download-veltra-mobile',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NoticePageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-notice-page [title]="texts.title | translate" [description]="texts.description | translate">
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'public.auth.redirect.download' | translate"
        (execute)="openDownloadVeltraMobile()"
      />
      <qui-button
        type="full"
        typeStyle="secondary"
        [text]="'public.auth.redirect.login' | translate"
        (execute)="goToLogin()"
      />
    </app-notice-page>
  `,
})
export class DownloadVeltraMobileComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly browser = inject(SystemBrowserService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly translate = inject(TranslateService);

  protected readonly texts = this.activeFlow.getData<boolean>('isNewCustomer')
    ? { title: 'public.auth.redirect.not_here', description: 'public.auth.redirect.not_here_description' }
    : { title: 'public.auth.redirect.dear_customer', description: 'public.auth.redirect.download_description' };

  protected openDownloadVeltraMobile(): void {
    const store = this.device.isIOS() ? 'common.urls.apple_store' : 'common.urls.play_store';
    this.browser.open(this.translate.instant(store)).pipe(takeUntilDestroyed(this.destroyRef)).subscribe();
  }

  protected goToLogin(): void {
    this.activeFlow.sendEvent({ name: publicAuth.steps.login });
  }
}
