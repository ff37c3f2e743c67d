/*
 * Introduces the top-up and settles which kind it is. If the finance may be settled, the customer
 * picks an option and confirms it in a sheet; otherwise the page goes straight on as an additional
 * loan. Both roads end in goToApply, which stores the choice, tracks it and tells the flow which
 * step comes next.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';

import { ApplicationPage } from '../../application/pages/application-page';
import { TOP_UP_FLOWS } from '../../personal-finance.flow-names';
import { attributionTokens } from '../../personal-finance.options';
import { TopUpFacade } from '../top-up.facade';
import { GenericHubMessageComponent } from './hub-message.component';
import { TopUpLoanOptionPanelComponent } from './loan-option-panel.component';

const loanOption = {
  title: 'private.personalFinance.top_up.loan_option_panel.title',
  subtitle: 'private.personalFinance.top_up.loan_option_panel.subtitle',
};
/**
 * Used in two places: as the introduction when there is nothing to choose, and as the sheet's
 * message when the additional loan was picked.
 */
const additionalLoan = {
  title: 'private.personalFinance.top_up.additional_loan.title',
  subtitle: 'private.personalFinance.top_up.additional_loan.subtitle',
};
const withSettlement = {
  title: 'private.personalFinance.top_up.with_settlement.title',
  subtitle: 'private.personalFinance.top_up.with_settlement.subtitle',
};

/** Explains the top-up. Where the finance allows it, it first asks whether to settle what is running. */
@Component({
  selector: 'app-top-up-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubMessageComponent, PageComponent, TopUpLoanOptionPanelComponent],
  template: `
    <app-page
      canCancel
      nextText="private.personalFinance.top_up.actions.apply"
      [barTitle]="words.header"
      [heading]="intro.title"
      [lead]="intro.subtitle"
      [canGoOn]="isAdditionalLoan() !== undefined"
      (next)="maySettle ? hub.openHub() : goToApply()"
    >
      @if (maySettle) {
        <app-top-up-loan-option-panel [(isAdditionalLoan)]="isAdditionalLoan" />
      }
    </app-page>
    <app-generic-hub-message #hub [data]="message()" (apply)="goToApply()" />
  `,
})
export class TopUpViewComponent extends ApplicationPage {
  private readonly topUp = inject(TopUpFacade);

  protected readonly maySettle = this.topUp.maySettle;
  protected readonly intro = this.maySettle ? loanOption : additionalLoan;
  /**
   * Starting undefined keeps canGoOn false until a box is chosen. Without a choice it is true from
   * the start, so the page can go on at once.
   */
  protected readonly isAdditionalLoan = signal<boolean | undefined>(this.maySettle ? undefined : true);
  /**
   * An undefined choice also falls to the settlement text, but the page does not allow going on
   * while it is undefined.
   */
  protected readonly message = computed(() => (this.isAdditionalLoan() ? additionalLoan : withSettlement));

  protected goToApply(): void {
    const settles = !this.isAdditionalLoan();
    const tokens = attributionTokens.PF_TOPUP;
    // Must be stored before isBundleSettlement is read below, since that getter depends on it. For
    // a BUNDLE finance, choosing the additional loan gives false and skips the bundle page, while
    // choosing settlement gives true and leads to it.
    this.topUp.application.settles = settles;
    this.attribution.track(settles ? tokens.applyWithSettlement : tokens.applyWithoutSettlement);
    this.send(this.topUp.isBundleSettlement ? TOP_UP_FLOWS.steps.applyBundle : this.topUp.firstStepAboutYou);
  }
}
