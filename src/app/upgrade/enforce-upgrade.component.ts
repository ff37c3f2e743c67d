/*
 * Asks for the market version once the view is drawn and, when the facade finds the app too old,
 * opens a dialog whose button leads to the store. The version arrives through the facade's stream,
 * and its arrival sets off the check. That check also picks the entry from which the dialog's
 * title and text are read, so it has to come before the dialog.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  inject,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { take } from 'rxjs';

import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { QuiLanguageService } from '#kit/services/language.service';
import { QuiPlatformService } from '#kit/services/platform.service';
import { InAppBrowserService } from '#native/browsers/in-app-browser.service';
import { ModalComponent } from '#shared/results/modal.component';
import { settings } from '#shared/settings';

import { EnforceUpgradeFacade } from './enforce-upgrade.facade';

/** Sends customers with an app that is too old to the store. The application info must be there when it is made. */
@Component({
  selector: 'app-enforce-upgrade',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ModalComponent, TranslatePipe],
  template: `
    <ng-template #message>
      <app-modal
        icon="download"
        [title]="facade.getTitle(languages.currentLanguageCode)"
        [subtitle]="facade.getDescription(languages.currentLanguageCode)"
        [actionButtonText]="'public.enforceUpgrade.upgrade' | translate"
        (action)="goToUpdateVersion()"
      />
    </ng-template>
  `,
})
export class EnforceUpgradeComponent {
  private readonly browser = inject(InAppBrowserService);
  private readonly modals = inject(QuiModalService);
  private readonly platform = inject(QuiPlatformService);
  protected readonly facade = inject(EnforceUpgradeFacade);
  protected readonly languages = inject(QuiLanguageService);

  private readonly message = viewChild.required<TemplateRef<unknown>>('message');
  /**
   * Kept so that the button's handler can close the dialog that `openMessage` opened.
   */
  private modal?: QuiModalRef;

  constructor() {
    // Built here because `takeUntilDestroyed()` without an argument needs the constructor's
    // injection context, which the render callback lacks. `take(1)` limits the check to one per
    // component.
    const marketVersion$ = this.facade.marketVersion.value$.pipe(take(1), takeUntilDestroyed());
    // The required `message` query throws when read before the view exists, so nothing may open
    // earlier than this.
    afterNextRender(() => {
      marketVersion$.subscribe(() => {
        if (this.facade.needUpgradeApplication()) this.openMessage();
      });
      // Requested after subscribing, so that an answer that comes at once is not missed.
      this.facade.getMarketVersion();
    });
  }

  protected goToUpdateVersion(): void {
    this.modal?.close();
    const store = settings.storeAddresses[this.platform.getDeviceOS().toLowerCase()] ?? '';
    this.browser.openExternalLink(store).subscribe({
      next: () => console.log('success opening market'),
      error: ({ data }) => console.log('error opening market', data),
    });
  }

  /**
   * With no close icon and no closing by a tap on the backdrop, the action button is the way on.
   */
  private openMessage(): void {
    this.modal = this.modals.open({
      template: this.message(),
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
      closeOnBackdropClicked: false,
    });
  }
}
