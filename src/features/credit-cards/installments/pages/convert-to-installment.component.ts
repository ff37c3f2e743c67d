/*
 * Lets the customer choose between the plans that the selected purchase has options for. The
 * choice goes straight into the draft shared by the steps, and the next button is enabled once the
 * draft holds a plan. Going on sends stepOneInstallment to the flow, and a purchase without
 * options shows a message in place of the panels.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { privateActivateCreditCardInstallment } from '../../credit-cards.flow-names';
import { InstallmentFacade } from '../installment.facade';
import { plansOf } from '../installment-plans';

/** Which plan. */
@Component({
  selector: 'app-convert-to-installment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ExplanationComponent,
    ChoicePanelComponent,
    MissingContentComponent,
    PageComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      cancelText="common.buttons.close"
      heading="private.creditCardInstallment.convertToInstallment.title"
      nextText="common.buttons.next"
      [canGoOn]="!!draft.selectedInstallmentPlan()"
      (next)="send('stepOneInstallment')"
    >
      @for (plan of plans; track plan.type) {
        <app-choice-panel
          group="plan"
          [attr.data-test]="'inst-plan-' + plan.type"
          [heading]="plan.shortName"
          [isChosen]="plan === draft.selectedInstallmentPlan()"
          (chosen)="draft.choosePlan(plan)"
        >
          <p>{{ plan.description | translate }}</p>
          <qui-button
            type="compact"
            [text]="'private.creditCardInstallment.convertToInstallment.buttons.learn_more' | translate"
            (execute)="about.open(plan.shortName, plan.about)"
          />
        </app-choice-panel>
      } @empty {
        <app-missing-content icon="calendar" heading="private.creditCardInstallment.convertToInstallment.none" />
      }
    </app-page>
    <app-explanation #about />
  `,
})
export class ConvertToInstallmentComponent {
  protected readonly send = eventSender(privateActivateCreditCardInstallment);
  /**
   * The draft belongs to the facade and outlives this page, so a plan chosen earlier is still
   * marked when the customer comes back from the next step.
   */
  protected readonly draft = inject(InstallmentFacade).draft;
  /**
   * Worked out once, when the page is created, and after draft, which it reads. The selected
   * purchase is a plain field and not a signal, so it has to be set before this step opens.
   * plansOf returns the same plan objects on every call, which is why the template can compare a
   * plan with the chosen one by identity.
   */
  protected readonly plans = plansOf(this.draft.selectedTransaction);
}
