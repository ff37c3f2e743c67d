/*
 * Lists the customer's fund accounts and leads from one of them to a further step. The list is
 * loaded through the facade, and each account gets a caption that says whether its dollar value
 * repeats the balance in another currency. Opening an account first records it in the facade and
 * then sends the step's name to the active flow. The info paragraphs are fixed text keys.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { accountName } from '#shared/accounts/account-row';
import { type InfoParagraph, InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { privateOrlacInvestment } from '../../investments.flow-names';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';

/**
 * Taken out at module level so that the class can offer it under the same name.
 */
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
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  /**
   * A template reaches only members of its class, so the module's constant is repeated here as a
   * field.
   */
  protected readonly steps = steps;
  protected readonly accountName = accountName;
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

  /** The value in dollars is the same money, so it must not look like a second sum. */
  protected captionOf({ balance, balanceUsd }: Account): string {
    // A balance of 375 SAR with 100 USD beside it gets the caption that names the dollars. The
    // plain caption is used for a balance in USD, for a missing dollar text and for a balance of
    // 0, because zero counts as no value in this test.
    const key =
      !balance?.value || !balanceUsd?.display || balance.currency === balanceUsd.currency
        ? 'private.orlacInvestment.investmentFundAccountListing.currencyTotals'
        : 'private.orlacInvestment.investmentFundAccountListing.alsoInDollars';
    // The dollars go along with both keys, also when balanceUsd is missing, so the money wording
    // has to cope with undefined. A text without that placeholder ignores the parameter.
    return this.translate.instant(key, { dollars: this.wording.money(balanceUsd) });
  }

  /**
   * The order matters: the event names only the step, and the page behind it reads the account
   * from the facade, so the selection has to be in place before the flow moves.
   */
  protected open(account: Account, step: string): void {
    this.facade.select(account);
    this.activeFlow.sendEvent({ name: step });
  }
}
