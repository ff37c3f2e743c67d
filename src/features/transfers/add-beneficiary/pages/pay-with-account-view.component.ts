/*
 * Shows the account number and nickname from the landing page for a last look, then saves them as
 * a beneficiary. Success takes the flow to the verification step. Cancel is sent as back, which
 * the flow answers with the landing page, where the details can be changed.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { AddTransfersBeneficiaryFacade } from '../add-beneficiary.facade';

/** An account at this bank and its nickname, once more before they are saved. */
@Component({
  selector: 'app-pay-with-account-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      cancelEvent="back"
      heading="private.addTransfersBeneficiary.reviewDetails.title"
      nextText="common.buttons.next"
      (next)="save.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class PayWithAccountViewComponent {
  private readonly facade = inject(AddTransfersBeneficiaryFacade);
  private readonly number = this.facade.beneficiary;
  /**
   * Trimmed once here, so the nickname shown is exactly the one saved. An unset one becomes an
   * empty text.
   */
  private readonly nickName = this.facade.credential.accountNickname?.trim() ?? '';

  protected readonly rows: DetailRow[] = [
    { label: 'private.addTransfersBeneficiary.reviewDetails.accountNumber', value: accountNumber(this.number) },
    { label: 'private.addTransfersBeneficiary.reviewDetails.nickname', value: this.nickName },
  ];
  /**
   * Sends the number as the facade gives it; the formatting by accountNumber is for the row on the
   * page only.
   */
  protected readonly save = pageAction(
    () => this.facade.addBeneficiary({ kind: 'ORLA', number: this.number, nickName: this.nickName }),
    { next: FlowEvents.Success },
  );
}
