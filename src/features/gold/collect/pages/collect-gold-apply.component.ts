/*
 * Lets the customer choose a branch and a weight, and shows the daily limit below. Loading opens
 * the gold account first and then fetches the branches and the limit side by side. The form is
 * kept in the facade's choices, which is where getCollectFee finds the weight when the customer
 * goes on. A fee that arrives leads to the confirm step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { forkJoin, switchMap, tap } from 'rxjs';

import { toChooseFrom } from '#core/http/response';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';

import { DailyLimitComponent } from '../../daily-limit.component';
import { GoldAccountFacade } from '../../gold-account.facade';
import { openedGold } from '../../opened-gold';
import { CollectGoldFacade } from '../collect-gold.facade';
import { CollectGoldApplyFormModel } from './collect-gold-apply-form.model';
import { CollectGoldInfoHubComponent } from './collect-gold-info-hub.component';

/** Where, and how much. */
@Component({
  selector: 'app-collect-gold-apply',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CollectGoldInfoHubComponent,
    DailyLimitComponent,
    PageComponent,
    QuiDropdownFieldModule,
    QuiNumberFieldModule,
  ],
  template: `
    <app-page
      heading="private.collectGold.apply.description"
      nextText="private.collectGold.buttons.collectGold"
      [load]="options"
      [form]="form"
      (next)="askForFee.run()"
    >
      <app-collect-gold-info-hub headerAction />
      <qui-dropdown-field data-test="branch" [model]="form.branch" />
      <qui-number-field data-test="trade-weight" [model]="form.weight" />
      <app-gold-daily-limit
        usedText="private.collectGold.apply.limitUsed"
        remainingText="private.collectGold.apply.limitRemaining"
        [limit]="options.value()?.limit"
      />
    </app-page>
  `,
})
export class CollectGoldApplyComponent {
  private readonly facade = inject(CollectGoldFacade);
  private readonly gold = inject(GoldAccountFacade);
  /**
   * openedGold calls inject, so it has to run while the component is being built. The function it
   * returns can be called later.
   */
  private readonly openGold = openedGold();

  /**
   * The choices live in the facade and not in this page, so the confirm page can read them after
   * this one is gone.
   */
  protected readonly form = new CollectGoldApplyFormModel().keepIn(this.facade.choices);
  /**
   * Without a gold account, openGold completes without a value, and neither request is sent.
   * forkJoin answers when both requests are done and fails if one of them fails, so options holds
   * branches and limit together or not at all.
   */
  protected readonly options = pageLoad(() =>
    this.openGold().pipe(
      switchMap(() => forkJoin({ branches: this.facade.getBranches(), limit: this.gold.getLimit() })),
      tap(({ branches }) => this.form.branch.setData(toChooseFrom(branches))),
    ),
  );
  /**
   * An answer without a price becomes an error in the facade, so the confirm step isn't reached
   * without a total to show.
   */
  protected readonly askForFee = pageAction(() => this.facade.getCollectFee(), {
    next: 'confirm',
  });
}
