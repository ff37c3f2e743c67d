import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';

import { ApplicationPage } from '../../application/pages/application-page';
import { PfRadioBoxedComponent } from '../../parts/choice-box.component';
import { ApplicationEvents } from '../../personal-finance.flow-names';
import { attributionTokens } from '../../personal-finance.options';
import { TopUpFacade } from '../top-up.facade';

const additional = {
  settles: false,
  testId: 'topup-additional',
  title: 'private.personalFinance.top_up.additional_loan.title',
  text: 'private.personalFinance.top_up.additional_loan.subtitle',
};
const settlement = {
  settles: true,
  testId: 'topup-settle',
  title: 'private.personalFinance.top_up.with_settlement.title',
  text: 'private.personalFinance.top_up.with_settlement.subtitle',
};

/** Explains the top-up and, where the finance allows it, asks whether it is to settle what is running. */
@Component({
  selector: 'app-top-up-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PfRadioBoxedComponent],
  template: `
    <app-page
      canCancel
      nextText="private.personalFinance.top_up.actions.apply"
      [barTitle]="words.header"
      [heading]="intro.title"
      [lead]="intro.text"
      [canGoOn]="!!chosen()"
      (next)="apply()"
    >
      @for (kind of kinds; track kind.testId) {
        <app-pf-radio-boxed-component
          name="kind"
          [attr.data-test]="kind.testId"
          [heading]="kind.title"
          [description]="kind.text"
          [isChosen]="kind === chosen()"
          (boxedChange)="chosen.set(kind)"
        />
      }
    </app-page>
  `,
})
export class TopUpViewComponent extends ApplicationPage {
  private readonly topUp = inject(TopUpFacade);
  private readonly maySettle = this.topUp.maySettle;

  protected readonly kinds = this.maySettle ? [additional, settlement] : [];
  protected readonly intro = this.maySettle
    ? {
        title: 'private.personalFinance.top_up.loan_option_panel.title',
        text: 'private.personalFinance.top_up.loan_option_panel.subtitle',
      }
    : additional;
  protected readonly chosen = signal(this.maySettle ? undefined : additional);

  protected apply(): void {
    const settles = !!this.chosen()?.settles;
    const tokens = attributionTokens.PF_TOPUP;
    this.topUp.application.settles = settles;
    this.attribution.track(settles ? tokens.applyWithSettlement : tokens.applyWithoutSettlement);
    this.send(ApplicationEvents.kindChosen);
  }
}
