/*
 * Sits hidden in the page until a caller hands a finance to open(), which either shows one of
 * three explanations or starts the top-up flow. The marks on the finance choose between them, from
 * the most specific obstacle to the most general. Only a finance that passes them all goes through
 * the risk check, is handed to the top-up facade and enters the flow.
 */
import { ChangeDetectionStrategy, Component, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { pageAction } from '#shared/page/page-action';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';

import { PersonalFinanceFacade } from '../personal-finance.facade';
import { TOP_UP_FLOWS } from '../personal-finance.flow-names';
import type { Finance } from '../personal-finance.types';
import { TopUpFacade } from '../top-up/top-up.facade';
import { NotEligibleComponent } from './not-eligible.component';
import { PfProgressTopUpHubComponent } from './top-up-progress.component';

/** Starts the top-up of a finance, or says why there can be none. */
@Component({
  selector: 'app-top-up-gate',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    GenericInfoModalComponent,
    NotEligibleComponent,
    PfProgressTopUpHubComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  host: { hidden: '' },
  template: `
    <app-generic-info-modal
      #unpaid
      iconType="alert"
      [title]="'private.personalFinance.unpaid_title' | translate"
      [subtitle]="'private.personalFinance.unpaid_subtitle' | translate"
    >
      <ng-template #buttonsTemplate
        ><qui-button
          type="full"
          typeStyle="primary"
          [text]="'common.buttons.close' | translate"
          (execute)="unpaid.close()"
      /></ng-template>
    </app-generic-info-modal>
    <app-generic-hub-container isReadOnly heading="private.personalFinance.top_up_not_eligible_title_new">
      @if (finance(); as finance) {
        <app-pf-progress-top-up-hub [loanAccountSelected]="finance" />
      }
    </app-generic-hub-container>
    <app-top-up-not-eligible isTopUp />
  `,
})
export class TopUpGateComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly finances = inject(PersonalFinanceFacade);
  private readonly topUp = inject(TopUpFacade);
  private readonly unpaid = viewChild.required(GenericInfoModalComponent);
  private readonly progressHub = viewChild.required(GenericHubContainerComponent);
  private readonly notEligible = viewChild.required(NotEligibleComponent);

  /**
   * Stays undefined until the first open(), which keeps the progress component, with its required
   * input, out of the hub until there is a finance to show.
   */
  protected readonly finance = signal<Finance | undefined>(undefined);
  /** The risk check decides on the pages. */
  private readonly start = pageAction((finance: Finance) => this.finances.findRisk().pipe(map(() => finance)), {
    // The value of the risk answer is dropped here: true and false both lead on, and the facade
    // turns a plain refusal into false. The facade keeps an answer for later use.
    next: (finance) => {
      // The facade gets its finance before the event, so that the flow does not start without it.
      this.topUp.begin(finance);
      this.activeFlow.sendEvent({ name: TOP_UP_FLOWS.flowName });
    },
  });

  open(finance: Finance): void {
    // Set before the checks, since the progress hub draws its content from this signal.
    this.finance.set(finance);
    if (finance.isDelinquentCustomer) return void this.unpaid().open();
    if (finance.isFullyPaid) return this.notEligible().open();
    // Must come after the two checks above: overdue and fully paid finances are also marked as not
    // eligible, and would end up here. What remains is too little paid, such as 10,000 against a
    // minimum of 16,000.
    if (!finance.isEligibleForTopUp) return this.progressHub().openHub();
    this.start.run(finance);
  }
}
