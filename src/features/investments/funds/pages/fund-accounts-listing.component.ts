import { privateOrlacInvestment } from '../../investments.flow-names';
import { Component, ChangeDetectionStrategy, inject } from '@angular/core';
import { AccountNumberPipe } from '#shared/wording/account-number';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { InfoSheetComponent, type InfoParagraph } from '#shared/containers/info-sheet.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { PageComponent } from '#shared/page/page.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { TranslatePipe } from '@ngx-translate/core';
import { ActiveFlow } from '#core/flows/active-flow';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';
import { pageLoad } from '#shared/page/page-load';
import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';

const { steps } = privateOrlacInvestment;

/** The customer's fund accounts. */
@Component({
  selector: 'app-investment-fund-accounts-listing',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    FigureCardComponent,
    InfoSheetComponent,
    MissingContentComponent,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './fund-accounts-listing.component.html',
})
export class InvestmentFundAccountsListingComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OrlacInvestmentFacade);

  protected readonly steps = steps;
  protected readonly accounts = pageLoad(() => this.facade.loadInvestmentAccountsList());
  protected readonly paragraphs: InfoParagraph[] = [
    { text: 'private.orlacInvestment.investmentFundAccountListing.info.topContent' },
    {
      heading: 'private.orlacInvestment.investmentFundAccountListing.info.orlacFunds',
      text: 'private.orlacInvestment.investmentFundAccountListing.info.midContent',
    },
    {
      heading: 'private.orlacInvestment.investmentFundAccountListing.info.addMoney',
      text: 'private.orlacInvestment.investmentFundAccountListing.info.lowerContent',
    },
  ];

  /** An account in dollars shows its balance once. */
  protected balancesOf({ balance, balanceUsd }: Account): (Amount | undefined)[] {
    return balance?.currency === balanceUsd?.currency ? [balance] : [balance, balanceUsd];
  }

  protected open(account: Account, step: string): void {
    this.facade.select(account);
    this.activeFlow.sendEvent({ name: step });
  }
}
