/*
 * Asks for consent and then runs the credit check. The ticked box releases the next button, which
 * starts the check through a page action, and the yes or no that comes back is turned into the
 * event that leads on. The expenses facade takes part only to report the consent under the
 * applicant's token.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { translated } from '#kit/forms/models/translated';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { privateSimahCheck } from '../lending.flow-names';
import { MonthlyExpensesFacade } from '../monthly-expenses.facade';
import { SimahCheckFacade } from '../simah-check.facade';
import { stepCounter } from '../step-counter';

/** The customer allows the bank to look at their credit record. */
@Component({
  selector: 'app-simah-check-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ExplanationComponent, PageComponent, QuiButtonModule, QuiCheckboxFieldModule, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.simahCheck.headings.mainTitle"
      lead="private.simahCheck.headings.subtitle"
      nextText="private.simahCheck.buttons.next"
      [barTitle]="counter"
      [canGoOn]="consent.value"
      (next)="check.run()"
    >
      <qui-button
        type="compact"
        leftIcon="info-circle"
        [text]="'private.applyCreditCard.links.learnMore' | translate"
        (execute)="
          explanation.open('private.simahCheck.explanationHub.title', 'private.simahCheck.explanationHub.description')
        "
      />
      <qui-checkbox-field aboveAction class="qui-checkbox--terms-conditions" data-test="terms-box" [model]="consent" />
    </app-page>
    <app-explanation #explanation />
  `,
})
export class SimahCheckMainViewComponent {
  private readonly facade = inject(SimahCheckFacade);
  private readonly expenses = inject(MonthlyExpensesFacade);

  protected readonly counter = stepCounter('simah');
  /**
   * Its value is bound to canGoOn.
   */
  protected readonly consent = new QuiCheckboxFieldModel({ label: translated('private.simahCheck.checkbox') });
  protected readonly check = pageAction(() => this.facade.checkApplicationSimahStep(), {
    flow: privateSimahCheck,
    // Passes on what goOn returns, so the event goes back to the page action and is not sent here.
    next: (mayGoOn) => this.goOn(mayGoOn),
  });

  private goOn(mayGoOn: boolean) {
    // Reported for either answer, since the consent was given even if the check then refuses. It
    // runs after the check has answered, and does nothing if the applicant has no token for it.
    this.expenses.track('simahConsent');
    // A refusal uses the name of the declined step as its event name.
    return { name: mayGoOn ? FlowEvents.Next : privateSimahCheck.steps.declined };
  }
}
