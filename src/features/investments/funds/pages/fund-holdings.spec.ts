/*
 * Checks that a tap on a holding opens that very holding, even where codes repeat or are missing.
 * It renders the dashboard with stubbed facades, taps each line in turn and looks for that
 * holding's balance in the opened panel.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { FundBalanceProfileRest } from '#api/records/investments/funds';
import { ActiveFlow } from '#core/flows/active-flow';
import { provideTestTexts } from '#kit/testing/test-texts';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { amountOf } from '#shared/money/money';

import { OrlacInvestmentFacade } from '../orlac-investment.facade';
import { FundAccountDashboardComponent } from './fund-account-dashboard.component';

it('opens the holding that was tapped, also where a fund is held twice or has no code', async () => {
  // The balances run from 100 to 103, so they tell apart holdings whose names and codes don't.
  const holdings = [{ code: 'SKF' }, { code: 'SKF' }, {}, {}].map(
    (names, place) => new FundBalanceProfileRest({ ...names, balance: amountOf(100 + place) }),
  );
  // The facade stub has no fundAccount, so the account's rows are built from undefined. With no
  // filter options the filter stays on ALL and all four lines show.
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      { provide: ActiveFlow, useValue: {} },
      { provide: MenuOptionsFacade, useValue: { getAvailableFeatures: () => [] } },
      { provide: OrlacInvestmentFacade, useValue: { getFundsBalanceProfile: () => of(holdings) } },
    ],
  });
  const fixture = TestBed.createComponent(FundAccountDashboardComponent);
  await fixture.whenStable();
  // The lines are looked up afresh in each round, since a render may have replaced them. The third
  // round, place 2, expects 102.00.
  for (const place of holdings.keys()) {
    document.querySelectorAll<HTMLElement>('[data-test^="holding-"]')[place].click();
    await fixture.whenStable();
    expect(document.querySelector('.qui-hub')?.textContent).toContain(`${100 + place}.00`);
  }
});
