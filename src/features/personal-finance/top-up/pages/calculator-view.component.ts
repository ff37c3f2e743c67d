/*
 * Asks for the amount and the term once any saved draft has been loaded into the top-up state. The
 * calculator reports each result through an event, and one that is not eligible opens the
 * explanatory sheet. Its buttons are a template that this page draws in its own action area, and
 * going on is tracked before the flow is told.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { ApplicationPage } from '../../application/pages/application-page';
import { PfCalculatorComponent } from '../../parts/calculator.component';
import { NotEligibleComponent } from '../../parts/not-eligible.component';
import { TOP_UP_FLOWS } from '../../personal-finance.flow-names';
import { attributionTokens } from '../../personal-finance.options';
import { TopUpFacade } from '../top-up.facade';

/** How much more, and for how long. */
@Component({
  selector: 'app-calculator-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgTemplateOutlet, NotEligibleComponent, PageComponent, PfCalculatorComponent],
  template: `
    <app-page heading="private.personalFinance.top_up.generic_calculator.title" [lead]="lead" [load]="draft">
      @if (draft.value()) {
        <app-pf-calculator-component
          lendsButtons
          (calculateEvent)="$event.eligible || notEligible.open()"
          (nextEvent)="next()"
        />
      }
      <ng-container action [ngTemplateOutlet]="calculator()?.buttons() ?? null" />
    </app-page>
    <app-top-up-not-eligible #notEligible isTopUp />
  `,
})
export class CalculatorViewComponent extends ApplicationPage {
  private readonly topUpFacade = inject(TopUpFacade);
  private readonly topUp = this.topUpFacade.application;

  /**
   * Stays undefined until the draft has a value, since the calculator sits inside that condition.
   * The outlet gets null meanwhile and draws nothing.
   */
  protected readonly calculator = viewChild(PfCalculatorComponent);
  /**
   * The template needs a truthy value here, which is why the facade answers true when there is no
   * draft to fetch or the request was refused.
   */
  protected readonly draft = pageLoad(() => this.topUpFacade.loadDraft());
  /**
   * Worked out once, when the page is created, so a later change of the state does not alter the
   * text.
   */
  protected readonly lead =
    !this.topUp.settles && this.topUp.withSalary
      ? 'private.personalFinance.top_up.generic_calculator.subtitle_extra'
      : 'private.personalFinance.top_up.generic_calculator.subtitle';

  protected next(): void {
    this.attribution.track(attributionTokens.PF_TOPUP.calculated);
    this.send(TOP_UP_FLOWS.steps.topUp);
  }
}
