import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { TabMenuComponent } from '../tab-menu.component';
import { TabPlusComponent } from '../tab-plus.component';
import { paymentsTabOptions } from './payments-tab.options';

/** The ways to pay a bill. */
@Component({
  selector: 'app-payments-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TabMenuComponent, TabPlusComponent, TranslatePipe],
  template: `
    <app-tab-menu [options]="options()" (chosen)="send($event)" />
    <app-tab-plus
      product="NEW_SADAD_PAYMENT"
      [text]="'private.dashboard.plus.payment' | translate"
      (chosen)="send(addPayment)"
    />
  `,
  styleUrl: '../tab.scss',
})
export class PaymentsTabViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly menuOptions = inject(MenuOptionsFacade);

  protected readonly options = computed(() => this.menuOptions.getAvailableFeatures(paymentsTabOptions));
  protected readonly addPayment = privateSadadDashboard.steps.addPayment;

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }
}
