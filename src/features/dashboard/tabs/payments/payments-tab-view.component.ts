/*
 * Shows the payment rows available to the customer and a button for adding a payment, and turns a
 * tap on either into an event. Both go through `send`, which is bound to `privateSadadDashboard`;
 * a row passes its id and the button passes `addPayment`.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';

import { TabPlusComponent } from '../tab-plus.component';
import { paymentsTabOptions } from './payments-tab.options';

/** The ways to pay a bill. */
@Component({
  selector: 'app-payments-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, TabPlusComponent, TranslatePipe],
  template: `
    <app-menu-list testPrefix="dash-open-" [options]="options()" (chosen)="send($event)" />
    <app-tab-plus
      product="NEW_SADAD_PAYMENT"
      [text]="'private.dashboard.plus.payment' | translate"
      (chosen)="send(addPayment)"
    />
  `,
  styleUrl: '../tab.scss',
})
export class PaymentsTabViewComponent {
  private readonly menuOptions = inject(MenuOptionsFacade);
  protected readonly send = eventSender(privateSadadDashboard);

  /**
   * A row added to `paymentsTabOptions` still has to pass the facade's selection before it
   * appears.
   */
  protected readonly options = computed(() => this.menuOptions.getAvailableFeatures(paymentsTabOptions));
  /**
   * This is a step, not an event, yet it is sent the same way.
   */
  protected readonly addPayment = privateSadadDashboard.steps.addPayment;
}
