import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiProgressBarModule } from '#kit/shell/progress-bar.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { sumOf } from '#shared/money/money';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { TOP_UP_FLOWS } from '../personal-finance.flow-names';
import type { Finance } from '../personal-finance.types';
import { TopUpFacade } from '../top-up/top-up.facade';
import { FinanceRepaymentComponent } from './finance-repayment.component';
import { NotEligibleComponent } from './not-eligible.component';

/** Starts the top-up of a finance, or says why there can be none. */
@Component({
  selector: 'app-top-up-gate',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FinanceRepaymentComponent,
    GenericHubContainerComponent,
    GenericInfoModalComponent,
    MoneyPipe,
    NotEligibleComponent,
    QuiButtonModule,
    QuiProgressBarModule,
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
        @let minimum = { amount: finance.minimumAmountPaidForTopup | money };
        <div class="buttons">
          <p>{{ 'private.personalFinance.top_up_not_eligible_subtitle_new' | translate: minimum }}</p>
          <app-finance-repayment [finance]="finance" />
          @if (progress()) {
            <p class="quiet">{{ 'private.personalFinance.reach_to_apply' | translate: minimum }}</p>
            <qui-progress-bar class="qui-progress-bar--warning" [progress]="progress()" />
          }
        </div>
      }
    </app-generic-hub-container>
    <app-top-up-not-eligible isTopUp />
  `,
  styleUrl: './stack.scss',
})
export class TopUpGateComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly topUp = inject(TopUpFacade);
  private readonly unpaid = viewChild.required(GenericInfoModalComponent);
  private readonly progressHub = viewChild.required(GenericHubContainerComponent);
  private readonly notEligible = viewChild.required(NotEligibleComponent);

  protected readonly finance = signal<Finance | undefined>(undefined);
  protected readonly progress = computed(() => {
    const minimum = sumOf([this.finance()?.minimumAmountPaidForTopup]);
    return minimum ? Math.round((100 * sumOf([this.finance()?.account.amountPaid])) / minimum) : 0;
  });

  open(finance: Finance): void {
    this.finance.set(finance);
    if (finance.isDelinquentCustomer) return void this.unpaid().open();
    if (finance.isFullyPaid) return this.notEligible().open();
    if (!finance.isEligibleForTopUp) return this.progressHub().openHub();
    this.topUp.begin(finance);
    this.activeFlow.sendEvent({ name: TOP_UP_FLOWS.flowName });
  }
}
