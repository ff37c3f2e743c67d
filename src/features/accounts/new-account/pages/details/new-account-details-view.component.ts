/*
 * Loads the purposes and currencies for a new current account, fills the form with them and sends
 * the opening request built from the customer's choice. The currencies are also kept outside the
 * form, which yields just a key while the request carries a description too. When the result
 * reports a successful MFA check, the merged bank's progress is noted before the flow goes on with
 * Success.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, forkJoin, map, type Observable, of, switchMap, tap } from 'rxjs';

import { GOLD } from '#api/records/common/amount';
import { FlowEvents } from '#core/flows/flow-events';
import { toChooseFrom } from '#core/http/response';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { MergedBankProgressFacade, TundraStepFlag } from '#features/merged-bank/merged-bank-progress.facade';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { CommonFacade } from '#shared/reference/common.facade';
import type { KeyDescription } from '#shared/reference/reference-lists';

import { ADDITIONAL_ACCOUNT } from '../../account-opening.facade';
import { NewAccountFacade } from '../../new-account.facade';
import { NewAccountFormModel } from './new-account-form.model';

/** What a new current account is for, and in which currency. */
@Component({
  selector: 'app-new-account-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, PageComponent, QuiDropdownFieldModule, SelectorHubModule, TranslatePipe],
  templateUrl: './new-account-details-view.component.html',
  styleUrl: './new-account-details-view.component.scss',
})
export class NewAccountDetailsViewComponent {
  private readonly commonFacade = inject(CommonFacade);
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly newAccountFacade = inject(NewAccountFacade);

  protected readonly form = new NewAccountFormModel();
  /**
   * The list as loaded, gold included; the form gets a filtered copy.
   */
  private currencies: readonly KeyDescription[] = [];

  /**
   * forkJoin emits once both requests have completed, so the two lists are set together, and a
   * failure of either leaves both unset.
   */
  protected readonly options = pageLoad(() =>
    forkJoin([this.commonFacade.getOpeningPurpose(), this.commonFacade.getCurrenciesAllowForOpening()]).pipe(
      tap(([purposes, currencies]) => {
        this.currencies = currencies;
        this.form.reason.setData(toChooseFrom(purposes));
        // Gold accounts have their own flow and form, so gold is no choice here: from SAR, USD and
        // gold, SAR and USD remain.
        this.form.currency.setData(currencies.filter(({ key }) => key !== GOLD));
      }),
    ),
  );

  protected readonly opening = pageAction(
    () => {
      const { currency, reason } = this.form.getValues();
      // Undefined when the chosen key is not in the list, which can happen with the form's default
      // currency. The request then has the key without a description.
      const description = this.currencies.find(({ key }) => key === currency)?.description;
      return this.newAccountFacade
        .createNewAccount({
          currency: { key: currency, description },
          reason: reason ?? {},
          type: ADDITIONAL_ACCOUNT,
        })
        .pipe(switchMap((result) => (result.isSuccessMfa ? this.tellMove(result) : of(result))));
    },
    { next: FlowEvents.Success },
  );

  /** A customer of the merged bank has taken the first step with this account. If that is not noted, it is open still. */
  private tellMove(result: MfaCheckResult): Observable<MfaCheckResult> {
    // The order of the operators matters. catchError stands first, so a failed save becomes a
    // plain value, the step is still read again, and the MFA result is still returned. An account
    // that was opened does not turn into an error because the note failed.
    return this.progressFacade.postSaveTundraStep(TundraStepFlag.ACCOUNTS_DONE).pipe(
      catchError(() => of(undefined)),
      tap(() => this.progressFacade.getCheckTundraStep()),
      map(() => result),
    );
  }
}
