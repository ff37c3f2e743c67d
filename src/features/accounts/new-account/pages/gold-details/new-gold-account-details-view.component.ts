import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defer, forkJoin, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { GOLD } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { answered } from '#core/records/load-into';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { CommonFacade } from '#shared/reference/common.facade';

import { ADDITIONAL_ACCOUNT } from '../../account-opening.facade';
import { privateNewAccount } from '../../new-account.flow-names';
import { NewGoldAccountFacade } from '../../new-gold-account.facade';
import { ExplanationSheetComponent } from '../../opening/explanation-sheet.component';
import { OpeningPageComponent } from '../../opening/opening-page.component';
import { NewGoldAccountFormModel } from './new-gold-account-form.model';

/** What a new gold account is for, and the account in riyals that it is linked to. */
@Component({
  selector: 'app-new-gold-account-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ExplanationSheetComponent,
    OpeningPageComponent,
    QuiDropdownFieldModule,
    QuiIconsModule,
    QuiTextFieldModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './new-gold-account-details-view.component.html',
})
export class NewGoldAccountDetailsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly newGoldAccountFacade = inject(NewGoldAccountFacade);

  protected readonly form = new NewGoldAccountFormModel();
  private goldName?: string;

  protected readonly options$ = forkJoin([
    this.newGoldAccountFacade.getOpeningPurpose(),
    this.commonFacade.getCurrenciesAllowForOpening(),
    defer(() => {
      this.newGoldAccountFacade.loadAccounts();
      return answered(this.newGoldAccountFacade.accountsList);
    }),
  ]).pipe(
    tap(([purposes, currencies, accounts]) => {
      const inRiyals = accounts.filter(({ currency }) => currency?.currency === 'SAR');
      const proposed = this.newGoldAccountFacade.selectedAccount;
      this.goldName = currencies.find(({ key }) => key === GOLD)?.description;
      this.form.reason.setData(purposes);
      this.form.account.setData(inRiyals);
      this.form.account.value ??= inRiyals.find((account) => account === proposed);
    }),
  );

  protected readonly opening$ = defer(() => {
    const { account, reason } = this.form.getValues();
    return this.newGoldAccountFacade.createNewGoldAccount({
      account: account as Account,
      currency: { key: GOLD, description: this.goldName },
      reason: reason ?? {},
      type: ADDITIONAL_ACCOUNT,
    });
  });

  /** Back to the choice between the kinds of account. */
  protected back(): void {
    this.activeFlow.sendEvent({ name: privateNewAccount.flowName });
  }
}
