/*
 * Lets the customer choose the number of months for the purchase and plan held in the facade's
 * draft. The options are worked out once, when the page is built, and a click stores the chosen
 * one with its position in the draft's signal. That signal marks the chosen panel and enables the
 * next button, and step two later reads the cost from it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { BankDatePipe, CountedPipe, MoneyPipe } from '#shared/wording/wording.pipes';

import { privateActivateCreditCardInstallment } from '../../credit-cards.flow-names';
import { InstallmentFacade } from '../installment.facade';
import { optionsOf } from '../installment-plans';

/** How many months. */
@Component({
  selector: 'app-step-one-installment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BankDatePipe,
    ChoicePanelComponent,
    CountedPipe,
    DetailRowsComponent,
    MoneyPipe,
    PageComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      lead="private.creditCardInstallment.stepOne.instruction"
      nextText="common.buttons.next"
      [heading]="plan?.shortName"
      [canGoOn]="!!draft.selectedMonthlyInstallmentOption()"
      (next)="send('stepTwoInstallment')"
    >
      <h2>{{ 'private.creditCardInstallment.stepOne.transactionAmount' | translate }}</h2>
      <app-detail-rows
        [rows]="[
          {
            label: purchase?.description || 'private.creditCardInstallment.transactionDetails.title',
            value: purchase?.transactionAmount,
            note: purchase?.transactionDate | bankDate,
          },
        ]"
      />
      <h2>{{ 'private.creditCardInstallment.stepOne.monthlyInstallment' | translate }}</h2>
      @for (placed of options; track placed.position) {
        @let option = placed.option;
        <app-choice-panel
          group="months"
          [attr.data-test]="'inst-option-' + placed.position"
          [heading]="
            option.numberOfInstallments
              ? ('private.creditCardInstallment.stepOne.months' | counted: +option.numberOfInstallments)
              : (plan?.shortName ?? '')
          "
          [isChosen]="placed.position === draft.selectedMonthlyInstallmentOption()?.position"
          (chosen)="draft.selectedMonthlyInstallmentOption.set(placed)"
        >
          @let amount = option.monthlyAmount | money;
          @let hasRate = option.interestRate !== undefined;
          <p>
            @if (amount) {
              {{ 'private.creditCardInstallment.stepOne.perMonth' | translate: { amount } }}
            }
            @if (amount && hasRate) {
              •
            }
            @if (hasRate) {
              {{ 'private.creditCardInstallment.stepOne.markup' | translate }}
              <bdi dir="ltr">{{ option.interestRate }}%</bdi>
            }
          </p>
        </app-choice-panel>
      }
    </app-page>
  `,
})
export class StepOneInstallmentComponent {
  protected readonly send = eventSender(privateActivateCreditCardInstallment);
  /**
   * The draft is shared through the facade, so the choice made here outlives the page. The fields
   * below depend on the order of declaration: draft first, then plan and purchase, then the
   * options made from them.
   */
  protected readonly draft = inject(InstallmentFacade).draft;
  /**
   * Read once, so a later change of plan wouldn't reach a page that is already open. The chosen
   * option is instead read in the template as a signal, which lets the marked panel follow each
   * click.
   */
  protected readonly plan = this.draft.selectedInstallmentPlan();
  protected readonly purchase = this.draft.selectedTransaction;
  /**
   * The chosen panel is matched by position and not by object, so an earlier choice is still
   * marked after the page is rebuilt, provided that the options come in the same order. An option
   * without a number of months takes the plan's short name as its heading. A rate of 0 is still
   * shown as 0%, since the template tests for undefined.
   */
  protected readonly options = optionsOf(this.purchase, this.plan);
}
