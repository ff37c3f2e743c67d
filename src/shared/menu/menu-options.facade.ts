import { inject, Injectable, signal } from '@angular/core';

import { DeviceInfoFacade } from '../application/device-info.facade';
import { LoginFacade } from '../session/login.facade';
import { resetOnLogout } from '../session/session-end';
import type { MenuOption } from './menu-option';
import { ADD_TO_APPLE_WALLET } from './menu-option-ids';

/** Decides which options the customer may see. A view that calls it updates when the customer's codes change. */
@Injectable({ providedIn: 'root' })
export class MenuOptionsFacade {
  private readonly deviceInfo = inject(DeviceInfoFacade);
  private readonly loggedUserAssignedRoles = signal<string | undefined>(undefined);

  constructor() {
    inject(LoginFacade).userDataResponse.valueNotNull$.subscribe(({ roles }) => (this.loggedUserRoles = roles));
    resetOnLogout(() => this.reset());
  }

  /** The customer's codes, separated by commas. */
  get loggedUserRoles(): string | undefined {
    return this.loggedUserAssignedRoles();
  }
  set loggedUserRoles(roles: string | undefined) {
    this.loggedUserAssignedRoles.set(roles);
  }

  reset(): void {
    this.loggedUserRoles = undefined;
  }

  getAvailableFeatures<Option extends MenuOption>(options: readonly Option[]): Option[] {
    return options.filter(
      ({ id, hasRoles, hasAnyRoles, parentHasRoles, parentHasAnyRoles }) =>
        this.userHasAllRoles(hasRoles) &&
        this.userHasAllRoles(parentHasRoles) &&
        (this.userHasAnyRole(hasAnyRoles) || this.userHasAnyRole(parentHasAnyRoles)) &&
        (id !== ADD_TO_APPLE_WALLET || !!this.deviceInfo.device?.isIOS),
    );
  }

  getEnabledFeatures(options: readonly MenuOption[], id: string): boolean {
    return this.getAvailableFeatures(options).some((option) => option.id === id);
  }

  userHasAllRoles(roles: readonly string[]): boolean {
    const held = this.heldRoles();
    return roles.every((role) => held.includes(role));
  }

  userHasAnyRole(roles: readonly string[]): boolean {
    const held = this.heldRoles();
    return roles.length === 0 || roles.some((role) => held.includes(role));
  }

  private heldRoles(): string[] {
    return (this.loggedUserRoles ?? '').split(',').map((role) => role.trim());
  }
}
