/*
 * Lists the result of an account opening as rows, with a PDF receipt that can be shared, for any
 * kind of account whose facade fits AccountOpeningFacade. The parent passes the flow's name, the
 * opening request, the facade, the file name and one closing row. Rows are recomputed when an
 * input or the user's data changes, and finishing hands control back to the active flow with a
 * Confirm event.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';

import type { NewAccountOpeningRequest } from '#api/records/accounts/opening';
import { GOLD } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import type { FileName } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { LoginFacade } from '#shared/session/login.facade';
import { accountNumber } from '#shared/wording/account-number';
import { friendlyName } from '#shared/wording/friendly-name';

import type { AccountOpening, AccountOpeningFacade } from '../account-opening.facade';

/** The account that was opened, and its receipt to share. Buttons placed inside stand above that for the receipt. */
@Component({
  selector: 'app-opening-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  templateUrl: './opening-summary.component.html',
  styles: '.note { color: var(--ink-600); font-size: var(--text-s); }',
})
export class OpeningSummaryComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /** The name of the flow, and of its texts. */
  readonly name = input.required<string>();
  readonly account = input.required<NewAccountOpeningRequest | undefined>();
  readonly facade = input.required<AccountOpeningFacade<AccountOpening>>();
  /** The name of the receipt's file. */
  readonly fileName = input.required<FileName>();
  /** What only this kind of account has. */
  readonly lastRow = input.required<DetailRow>();
  readonly note = input<string>();

  /**
   * Both arguments are functions because required inputs have no value yet while the fields are
   * initialised; reading one here directly would throw.
   */
  protected readonly receipt = sharedFile(
    () => this.facade().getPDFReceipt(),
    () => this.fileName(),
  );
  /**
   * May be undefined until the user's data has come, hence the optional chaining in rows.
   */
  private readonly user = toSignal(inject(LoginFacade).userDataResponse.current$);
  /**
   * With the name 'newAccount' the first label is private.newAccount.summaryView.name, so each
   * flow needs these texts under its own name. Gold is shown by a translated text (valueKey), any
   * other currency by its code, such as SAR.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: `private.${this.name()}.summaryView.name`, value: friendlyName(this.user()?.fullName) },
    { label: `private.${this.name()}.summaryView.accountNo`, value: accountNumber(this.account()?.newAccountNumber) },
    {
      label: `private.${this.name()}.summaryView.currency`,
      ...(this.account()?.currency === GOLD
        ? { valueKey: 'private.newGoldAccount.inputs.mainFormView.ggmCurrency.label' }
        : { value: this.account()?.currency }),
    },
    this.lastRow(),
  ]);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
