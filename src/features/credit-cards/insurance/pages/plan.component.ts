/*
 * Shows the insurance that a card has, with menu entries to change or cancel it. Loading asks for
 * the card's current type and the list of types together, and the matching type fills the heading
 * text and the rows. The load also refreshes the draft's currentType, and if that comes back empty
 * the page sends the customer to the introduction. It tests currentType and not the loaded plan,
 * because the plan is also undefined when the card's type is missing from the list.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { tap } from 'rxjs';

import { cardLoad } from '#shared/cards/card-load';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { privateCardInsurance } from '../../credit-cards.flow-names';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CreditCardsInsuranceFacade } from '../credit-cards-insurance.facade';
import { planRows } from '../plan-rows';

const { steps } = privateCardInsurance;

/** The insurance that the card has. */
@Component({
  selector: 'app-insurance-plan',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, DetailRowsComponent, MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.cardInsurance.plan.title" [lead]="plan.value()?.details" [load]="plan">
      <app-credit-card-summary [card]="card" />
      <app-detail-rows [rows]="rows()" />
      <app-menu-list testPrefix="insurance-" [options]="options" (chosen)="send($event)" />
    </app-page>
  `,
})
export class CardInsurancePlanComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);

  protected readonly send = eventSender(privateCardInsurance);
  protected readonly card = this.facade.selectedCard;
  /** The insurance may have been cancelled elsewhere. */
  protected readonly plan = cardLoad(() =>
    this.facade.getCurrentPlan().pipe(tap(() => this.facade.draft.currentType || this.send(steps.intro))),
  );
  /**
   * Computed, so the rows follow the load; planRows also gets undefined while there is no value.
   */
  protected readonly rows = computed(() => planRows(this.plan.value()));
  /**
   * The ids are step names, so a chosen id can be sent to the flow as it is, and planProcess
   * accepts both. Using satisfies checks the rows against MenuRow without widening the array to
   * that type.
   */
  protected readonly options = [
    { id: steps.types, icon: 'shield-check', text: 'private.cardInsurance.plan.change' },
    { id: steps.remove, icon: 'shield-exclamation', text: 'private.cardInsurance.plan.cancel', isDestructive: true },
  ] satisfies MenuRow[];
}
