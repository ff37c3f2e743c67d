/*
 * Lists the available security options and turns a choice into an event for the security menu
 * flow. The page loads the list of biometric phones, and whether that list is empty decides both
 * the hint on the biometric row and the event it sends. The rows are computed from signals, so
 * they follow the load without further calls.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { catchError, of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { SiriShortcutsService } from '#native/device/siri-shortcuts.service';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateChangePassword, privateSecurityMenu } from '../settings.flow-names';
import { securityAndPrivacyMenuOptions } from '../settings.options';
import { SecurityAndPrivacyFacade } from './security-and-privacy.facade';

const { events, steps } = privateSecurityMenu;
const BIOMETRIC_ID = 'biometric_id';

/**
 * Keyed by option id, so the keys have to match the ids in securityAndPrivacyMenuOptions. An id
 * without an entry still gets its row, since spreading undefined adds nothing.
 */
const looks: Record<string, Pick<MenuRow, 'icon' | 'description'>> = {
  [BIOMETRIC_ID]: { icon: 'fingerprint', description: 'private.security_and_privacy.hints.manage_biometric' },
  [privateChangePassword.flowName]: { icon: 'password', description: 'private.security_and_privacy.hints.password' },
  [steps.devices]: { icon: 'devices', description: 'private.security_and_privacy.hints.devices' },
  [events.shortcuts]: { icon: 'chat', description: 'private.security_and_privacy.hints.shortcuts' },
};

/** How the customer logs in, and on which devices. */
@Component({
  selector: 'app-security-menu',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.settingsDashboard.options.security" [load]="phones">
      <app-menu-list [options]="options()" (chosen)="navigate($event)" />
    </app-page>
  `,
})
export class SecurityAndPrivacyMenuViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(SecurityAndPrivacyFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  /**
   * Asked once, when the page is created; an answer other than true hides the shortcuts row.
   */
  private readonly hasShortcuts = inject(SiriShortcutsService).isSupported() === true;

  /** The password can be changed also when this fails. */
  protected readonly phones = pageLoad(() => this.facade.loadFingerList().pipe(catchError(() => of(undefined))));
  /**
   * True only for a list that has arrived and is empty. After a failed load the value is
   * undefined, and undefined === 0 is false, so the row then offers managing, not activating.
   */
  private readonly isBiometricOff = computed(() => this.phones.value()?.length === 0);

  /**
   * Later spreads win: the look goes over the option, and the activate hint over the look's own.
   * With an empty list the biometric row ends with hints.activate_biometric; with one phone it
   * keeps hints.manage_biometric.
   */
  protected readonly options = computed(() =>
    this.menuOptions
      .getAvailableFeatures(securityAndPrivacyMenuOptions)
      .filter(({ id }) => id !== events.shortcuts || this.hasShortcuts)
      .map((option) => ({
        ...option,
        ...looks[option.id],
        ...(option.id === BIOMETRIC_ID &&
          this.isBiometricOff() && { description: 'private.security_and_privacy.hints.activate_biometric' }),
      })),
  );

  protected navigate(id: string): void {
    // The biometric id is no event of the flow, so it is exchanged for one: biometric_id becomes
    // activate_biometric for an empty list, otherwise manage_biometric. Other ids, such as
    // changePassword, are sent unchanged.
    const biometricEvent = this.isBiometricOff() ? events.activateBiometric : events.manageBiometric;
    this.activeFlow.sendEvent({ name: id === BIOMETRIC_ID ? biometricEvent : id });
  }
}
