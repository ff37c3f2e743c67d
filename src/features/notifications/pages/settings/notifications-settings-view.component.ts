/*
 * Shows the menu of notification topics and sends the customer on from it. Preferences load with
 * the page and decide whether the marketing row appears; a chosen row comes back as an id, which
 * is turned into a flow event. Only marketing has a step of its own here, and every other row
 * leads to the coming-soon step.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateNotificationsSettings } from '../../notifications.flow-names';
import { notificationsSettingsMenuOptions } from '../../notifications.options';
import { SettingsNotificationsFacade } from '../../settings-notifications.facade';

const { marketing, comingSoonFeature } = privateNotificationsSettings.steps;

/** What the bank may write about. */
@Component({
  selector: 'app-notifications-settings-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.notifications_settings.title" [load]="preferences">
      <app-menu-list [options]="options()" (chosen)="open($event)" />
    </app-page>
  `,
})
export class NotificationsSettingsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(SettingsNotificationsFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);

  protected readonly preferences = pageLoad(() => this.facade.loadCommunicationProductPreference());
  /** The marketing choices are stored with a product. The other options share one id, and rows need their own. */
  protected readonly options = computed(() =>
    this.menuOptions
      .getAvailableFeatures(notificationsSettingsMenuOptions)
      .filter(({ id }) => id !== marketing || this.preferences.value()?.products?.length)
      .map((option, index) => (option.id === marketing ? option : { ...option, id: `${option.id}-${index}` })),
  );

  /**
   * Suffixed ids need no parsing, since anything other than marketing is handled alike.
   */
  protected open(id: string): void {
    this.activeFlow.sendEvent({ name: id === marketing ? marketing : comingSoonFeature });
  }
}
