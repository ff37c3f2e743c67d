import { ChangeDetectionStrategy, Component, computed, inject, input, output, viewChild } from '@angular/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import type { DashboardProductAction } from '#shared/menu/dashboard-product-action';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { UnavailableInFastLoginComponent } from '#shared/results/unavailable-in-fast-login.component';
import { LoginFacade } from '#shared/session/login.facade';

import { productOptions } from '../dashboard.options';

/** The button at the end of a tab that opens a new product, if the bank offers it to the customer. */
@Component({
  selector: 'app-tab-plus',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, UnavailableInFastLoginComponent],
  template: `
    @if (isOffered()) {
      <qui-button
        type="full"
        typeStyle="tertiary"
        leftIcon="plus"
        data-test="dash-plus"
        [text]="text()"
        (execute)="doPlusAction()"
      />
    }
    <app-unavailable-in-fast-login />
  `,
})
export class TabPlusComponent {
  private readonly loginFacade = inject(LoginFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly unavailable = viewChild.required(UnavailableInFastLoginComponent);

  readonly product = input.required<`${DashboardProductAction}`>();
  readonly text = input.required<string>();
  /** After a login with a card, the button only explains that this needs the password. */
  readonly needsFullLogin = input(false);
  readonly chosen = output();

  protected readonly isOffered = computed(() => this.menuOptions.getEnabledFeatures(productOptions, this.product()));

  protected doPlusAction(): void {
    if (this.needsFullLogin() && this.loginFacade.isFastLogin) this.unavailable().open();
    else this.chosen.emit();
  }
}
