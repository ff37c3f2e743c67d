/*
 * Prepares and sends the request for a gold account that is linked to one of the customer's SAR
 * accounts. Purposes, currencies and accounts are loaded together; then the SAR accounts are
 * offered and the primary one is preselected. The currency is not a choice: it is shown as a fixed
 * row and sent as gold, with the description found in the loaded list.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { GOLD } from '#api/records/common/amount';
import { FlowEvents } from '#core/flows/flow-events';
import { toChooseFrom } from '#core/http/response';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { CommonFacade } from '#shared/reference/common.facade';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { ADDITIONAL_ACCOUNT } from '../../account-opening.facade';
import { privateNewAccount } from '../../new-account.flow-names';
import { NewGoldAccountFacade } from '../../new-gold-account.facade';
import { NewGoldAccountFormModel } from './new-gold-account-form.model';

/** What a new gold account is for, and the account in riyals that it is linked to. */
@Component({
  selector: 'app-new-gold-account-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    DetailRowsComponent,
    InfoSheetComponent,
    PageComponent,
    QuiDropdownFieldModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './new-gold-account-details-view.component.html',
})
export class NewGoldAccountDetailsViewComponent {
  private readonly commonFacade = inject(CommonFacade);
  private readonly newGoldAccountFacade = inject(NewGoldAccountFacade);

  protected readonly form = new NewGoldAccountFormModel();
  protected readonly send = eventSender(privateNewAccount);
  protected readonly rows = [
    {
      label: 'private.newGoldAccount.inputs.mainFormView.accountCurrency.label',
      valueKey: 'private.newGoldAccount.inputs.mainFormView.ggmCurrency.label',
    },
  ];
  /**
   * Kept from loading until the request is built. It stays undefined when the list has no gold,
   * and the request then carries the key alone.
   */
  private goldName?: string;

  /**
   * The form is filled after all three requests have completed; if one fails, none of the lists is
   * set.
   */
  protected readonly options = pageLoad(() =>
    forkJoin([
      this.newGoldAccountFacade.getOpeningPurpose(),
      this.commonFacade.getCurrenciesAllowForOpening(),
      this.newGoldAccountFacade.loadAccounts(),
    ]).pipe(
      tap(([purposes, currencies, accounts]) => {
        // An account without a currency drops out here as well, since undefined does not equal
        // 'SAR'.
        const inRiyals = accounts.filter(({ currency }) => currency?.currency === 'SAR');
        this.goldName = currencies.find(({ key }) => key === GOLD)?.description;
        this.form.reason.setData(toChooseFrom(purposes));
        this.form.account.setData(inRiyals);
        // An account that is already chosen stays, because ??= assigns only over null or
        // undefined. If none of the SAR accounts is primary, the field remains empty and the
        // customer has to choose.
        this.form.account.value ??= inRiyals.find(({ primary }) => primary);
      }),
    ),
  );

  protected readonly opening = pageAction(
    () => {
      // The form may give undefined for both. The cast on account below only changes the type and
      // checks nothing at run time, so the action counts on a filled, required field. A missing
      // reason is sent as an empty object.
      const { account, reason } = this.form.getValues();
      return this.newGoldAccountFacade.createNewGoldAccount({
        account: account as Account,
        currency: { key: GOLD, description: this.goldName },
        reason: reason ?? {},
        type: ADDITIONAL_ACCOUNT,
      });
    },
    { next: FlowEvents.Success },
  );
}
