import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { type InfoParagraph, InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { privateOrlacInvestment } from '../../investments.flow-names';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';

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
