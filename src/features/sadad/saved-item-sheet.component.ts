/*
 * Shows the facts of one saved item in a sheet, with a menu to rename or delete it. A parent opens
 * it with `openHub`; the menu passes the chosen id to `choose`, which emits one of the two
 * outputs. The renaming and deleting are left to the parent.
 */
import { ChangeDetectionStrategy, Component, computed, input, output, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { type PaymentFacts, PaymentFactsComponent } from '#shared/payments/payment-facts.component';

/** One saved bill or mobile number, with what can be done to it. It closes before it reports. */
@Component({
  selector: 'app-bill-payment-item-hub, app-single-mobile-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, MenuListComponent, PaymentFactsComponent],
  template: `
    <app-generic-hub-container isReadOnly top="44px" heading="components.sheet_bar.title">
      @if (sheet().isOpen()) {
        <app-payment-facts [facts]="facts()">
          <app-menu-list [options]="options()" (chosen)="choose($event)" />
        </app-payment-facts>
      }
    </app-generic-hub-container>
  `,
})
export class SavedItemSheetComponent {
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly facts = input.required<PaymentFacts>();
  readonly deleteText = input.required<string>();
  readonly isEditShortNameEnabled = input(true);

  readonly showShortName = output();
  readonly proceedDelete = output();

  /**
   * Follows both inputs. With `isEditShortNameEnabled` false, the filter drops `rename` and leaves
   * `delete` as the only entry.
   */
  protected readonly options = computed(() =>
    [
      { id: 'rename', icon: 'pencil', text: 'private.billPayment.billPaymentDashboard.editShortName.title' },
      { id: 'delete', icon: 'trash', text: this.deleteText(), isDestructive: true },
    ].filter(({ id }) => id !== 'rename' || this.isEditShortNameEnabled()),
  );

  openHub(): void {
    this.sheet().openHub();
  }

  protected choose(id: string): void {
    this.sheet().closeHub();
    // Any id other than `rename` ends in `proceedDelete`, so a further menu entry needs a branch
    // of its own here.
    (id === 'rename' ? this.showShortName : this.proceedDelete).emit();
  }
}
