/*
 * Turns an application into labelled rows for the review and for a filed application. The computed
 * lists follow the application input, and isFiled switches the headings, the source of the settled
 * sum and the place of the payment method. The main rows are shown at first, and a button adds the
 * longer list. Commodity and purpose need code lists that are loaded separately, so the rows are
 * built again once these arrive.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { accountName } from '#shared/accounts/account-row';
import { amountOf, sumOf } from '#shared/money/money';
import { pageLoad } from '#shared/page/page-load';
import { describeCode } from '#shared/reference/code-field';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { topUpWords, wordsOf } from '../application/words';
import { PersonalFinanceFacade } from '../personal-finance.facade';
import { isTopUp } from '../personal-finance.types';
import { percentValue } from './figure-rows';

/**
 * Looked up by zero-based position, so the order matters: the third settlement has position 2 and
 * takes the third key.
 */
const ordinals = [
  'private.personalFinance.top_up.commons.first',
  'private.personalFinance.top_up.commons.second',
  'private.personalFinance.top_up.commons.third',
  'private.personalFinance.top_up.commons.fourth',
  'private.personalFinance.top_up.commons.fifth',
  'private.personalFinance.top_up.commons.sixth',
  'private.personalFinance.top_up.commons.seventh',
  'private.personalFinance.top_up.commons.eighth',
  'private.personalFinance.top_up.commons.ninth',
  'private.personalFinance.top_up.commons.tenth',
];

/**
 * The first key says whether the application is filed, the second whether it has more than one
 * settlement. Settlements must not lose these two distinctions, as the numbered headings make
 * sense for several entries alone.
 */
const settlementHeadings = {
  review: {
    one: 'private.personalFinance.top_up.commons.settlement',
    several: 'private.personalFinance.top_up.commons.numbered_settlement',
  },
  filed: {
    one: 'private.personalFinance.top_up.pending_request.settlement_information',
    several: 'private.personalFinance.top_up.pending_request.labels.settlement_information',
  },
};

/** All figures of an application, before it is submitted and after. */
@Component({
  selector: 'app-application-rows',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, QuiButtonModule, TranslatePipe],
  template: `
    <h2>{{ words().loanDetails | translate }}</h2>
    <app-detail-rows [rows]="showsMore() ? [...mainRows(), ...moreRows()] : mainRows()" />
    <qui-button
      type="compact"
      data-test="see-more"
      [text]="(showsMore() ? words().seeLess : words().seeMore) | translate"
      (execute)="showsMore.set(!showsMore())"
    />
    @for (settlement of settlements(); track $index) {
      <h2>{{ settlement.heading | translate: { index: $index + 1, ordinal: settlement.ordinal | translate } }}</h2>
      <app-detail-rows data-test="settlement" [rows]="settlement.rows" />
    }
    @if (isFiled() && settlements().length) {
      <app-detail-rows
        [rows]="[
          {
            label: 'private.personalFinance.top_up.commons.payment_method',
            value: accountName(application().repaymentAccount),
            id: 'payment-method',
          },
        ]"
      />
    }
    <h2>{{ words().aboutYou | translate }}</h2>
    <app-detail-rows [rows]="aboutRows()" />
    @if (isTopUp(application()) && !isFiled()) {
      <h2>{{ 'private.personalFinance.top_up.commons.payment_method' | translate }}</h2>
      <app-detail-rows [rows]="paymentRows" />
    }
  `,
  styleUrl: './stack.scss',
})
export class ApplicationRowsComponent {
  private readonly finances = inject(PersonalFinanceFacade);
  private readonly wording = inject(Wording);

  readonly application = input.required<PersonalFinanceApplicationLmp>();
  readonly isFiled = input(false);
  /** What the bank has priced the settled finances at. A filed application only lists them one by one. */
  readonly settlementAmount = input<Amount>();

  /**
   * Both lists arrive together, because forkJoin emits once both requests have completed. If one
   * of them fails, neither is delivered. Their order here is the order in which moreRows takes
   * them apart.
   */
  private readonly lists = pageLoad(() =>
    forkJoin([this.finances.loadChoices('commodityTypes'), this.finances.loadChoices('purposes')]),
  );
  protected readonly accountName = accountName;
  protected readonly isTopUp = isTopUp;
  /**
   * A fixed text, used for a top-up that is not filed yet. A filed application with settlements
   * names its repayment account instead.
   */
  protected readonly paymentRows: DetailRow[] = [
    {
      label: 'private.personalFinance.top_up.commons.account',
      valueKey: 'private.personalFinance.top_up.commons.payroll_account',
    },
  ];
  protected readonly showsMore = signal(false);
  /**
   * Follows the kind of application, so a top-up and a new finance label the same figures in their
   * own words.
   */
  protected readonly words = computed(() => wordsOf(this.application()));

  /**
   * The short list, which stays in front when the longer one is added.
   */
  protected readonly mainRows = computed((): DetailRow[] => {
    const [words, application] = [this.words(), this.application()];
    return [
      { label: words.amount, value: application.amount, id: 'amount' },
      { label: words.tenor, value: this.months(application.tenor), id: 'tenor' },
      { label: words.firstInstallment, value: application.firstInstallment },
      { label: words.remainingInstallments, value: application.remainingInstallments },
      { label: words.lastInstallment, value: application.lastInstallment },
    ];
  });

  protected readonly moreRows = computed((): DetailRow[] => {
    const [words, application] = [this.words(), this.application()];
    // Until the lists are loaded both are undefined, and the commodity and purpose rows are worked
    // out without them. The computed runs again when the value arrives.
    const [commodities, purposes] = this.lists.value() ?? [];
    // The file name is shown when there is one. Without it a new finance says that nothing was
    // uploaded, while the row of a top-up gets neither a value nor a text. Missing settlements are
    // treated as an empty list.
    const { salaryCertificateFileName: certificate, settlements = [] } = application;
    // A filed application with settlements of 3000 and 2000 shows their sum, 5000. Before filing
    // this is 0, which makes the settlement row below use the settlementAmount input. A filed
    // application whose sum is 0 falls back to that input too.
    const settled = this.isFiled() ? sumOf(settlements.map((entry) => entry.settlementAmount)) : 0;
    return [
      { label: words.gracePeriod, value: this.months(application.gracePeriod) },
      {
        label: words.salaryCertificate,
        value: certificate,
        valueKey: certificate || isTopUp(application) ? undefined : 'private.personalFinance.commons.not_uploaded',
      },
      { label: words.accountNumber, value: accountNumber(application.account?.number) },
      { label: words.netAmount, value: application.netAmount },
      { label: words.settlementAmount, value: settled ? amountOf(settled) : this.settlementAmount() },
      { label: words.adminFee, value: application.adminFee },
      { label: words.commodityType, value: describeCode(commodities, application.commodityType) },
      { label: words.purpose, value: describeCode(purposes, application.loanPurpose) },
      { label: words.profitAmount, value: application.profitAmount },
      { label: words.totalLoanAmount, value: application.totalLoanAmount },
      { label: words.profitRate, ...percentValue(application.profitRate, words) },
      { label: words.apr, value: application.aprAmount },
      { label: words.numberOfCommodities, value: application.numberOfCommodities },
      { label: words.commodityFee, value: application.commodityFee },
      { label: words.vatAdminFee, value: application.vatAdminFee },
      { label: words.vatCommodity, value: application.vatCommodityCommission },
      { label: words.repaymentAccount, value: accountNumber(application.repaymentAccount?.number) },
    ];
  });

  protected readonly aboutRows = computed((): DetailRow[] => [
    { label: this.words().dependants, value: this.application().numberOfDependents },
    { label: this.words().finalSalary, value: this.application().salary },
  ]);

  /**
   * The heading depends on the whole list, not on the single entry: two settlements under review
   * both take the numbered heading, while a lone one takes the plain heading. The ordinal is
   * handed over as a key, and the template translates it before placing it in the heading together
   * with the number.
   */
  protected readonly settlements = computed(() =>
    (this.application().settlements ?? []).map((entry, position, all) => ({
      heading: settlementHeadings[this.isFiled() ? 'filed' : 'review'][all.length > 1 ? 'several' : 'one'],
      ordinal: ordinals[position] ?? ordinals[0],
      rows: [
        { label: topUpWords.calculatorAmount, value: entry.settlementAmount },
        {
          label: 'private.personalFinance.top_up.review.labels.from_account',
          value: accountNumber(entry.accountNumber),
        },
      ],
    })),
  );

  private months(count: number | undefined): string | undefined {
    // Tests the type rather than the truth of the count, so that a grace period of 0 months is
    // still put into words. A missing count gives undefined.
    return typeof count === 'number' ? this.wording.counted(this.words().months, count, { months: count }) : undefined;
  }
}
