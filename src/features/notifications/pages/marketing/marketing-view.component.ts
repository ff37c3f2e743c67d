/*
 * Lets the customer edit marketing channels and tracking consent on one page. The form is filled
 * once from what SettingsNotificationsFacade already holds, so those preferences have to be loaded
 * before this component is built. Consent takes a separate path through AdjustFacade and is not
 * part of the request body. Signals holding the last saved values sit beside the form, and
 * comparing the two shows whether there is anything to save.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { take } from 'rxjs';

import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { AppDeviceService } from '#native/device/app-device.service';
import { ApplicationFacade } from '#shared/application/application.facade';
import { AdjustFacade } from '#shared/attribution/adjust.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { SettingsNotificationsFacade } from '../../settings-notifications.facade';
import { NotificationsSettingsMarketingForm } from './marketing.form';

/** Where offers and news may reach the customer, and whether the app may share how it is used. */
@Component({
  selector: 'app-notifications-settings-marketing-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiCheckboxFieldModule, TranslatePipe],
  templateUrl: './marketing-view.component.html',
  styleUrl: './marketing-view.component.scss',
})
export class NotificationsSettingsMarketingViewComponent {
  private readonly adjustFacade = inject(AdjustFacade);
  private readonly facade = inject(SettingsNotificationsFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  /**
   * Undefined until a response arrives, and showTracking is false for that time.
   */
  private readonly application = toSignal(inject(ApplicationFacade).applicationResponse.current$);
  private readonly isIOS = inject(AppDeviceService).isIOS();

  protected readonly form = new NotificationsSettingsMarketingForm(
    this.facade.marketingNotifications,
    this.facade.preferences,
  );
  /** iOS asks about tracking itself. */
  protected readonly showTracking = computed(() => !this.isIOS && !!this.application()?.enabledAdjust);

  private readonly savedChoices = signal(this.form.choices);
  private readonly savedTracking = signal(false);
  /**
   * Each read of choices builds a new object, so identity would always differ. The getter writes
   * email, sms, push in a fixed order, so equal values give equal JSON.
   */
  protected readonly changesMade = computed(
    () =>
      JSON.stringify(this.form.choices) !== JSON.stringify(this.savedChoices()) ||
      this.form.tracking.value !== this.savedTracking(),
  );

  protected readonly saveChanges = pageAction(() => this.facade.updateNotificationsPreferences(this.form.choices), {
    next: () => {
      // Runs only when the update emits, so a failed save leaves consent and both snapshots
      // untouched. While showTracking is false, false is passed whatever the field holds.
      this.adjustFacade.setCustomerConsentResponse(this.showTracking() && this.form.tracking.value);
      this.savedChoices.set(this.form.choices);
      this.savedTracking.set(this.form.tracking.value);
      this.notices.success({ title: this.translate.instant('private.notifications_settings.marketing.saved') });
    },
  });

  constructor() {
    this.adjustFacade
      .getCustomerConsentResponse()
      .pipe(take(1), takeUntilDestroyed())
      .subscribe((isAllowed) => {
        // Field and snapshot are set together, so the arriving consent does not count as a change.
        this.form.tracking.value = !!isAllowed;
        this.savedTracking.set(!!isAllowed);
      });
  }
}
