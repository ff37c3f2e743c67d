import { ChangeDetectionStrategy, Component } from '@angular/core';

import { UserPPDto } from '#api/records/transfers/peer-to-peer';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { P2pRegistrationPage } from './p2p-registration';

/** The number and the account once more, before the code. */
@Component({
  selector: 'app-register-p2p-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, PayingAccountComponent],
  template: `
    <app-page
      canCancel
      heading="private.eServiceP2p.register.review_title"
      nextId="confirm"
      nextText="private.eServiceP2p.common.buttons.confirm"
      [canGoOn]="!!facade.selectedAccount.account()"
      [load]="[profile, accounts]"
      (next)="goNext.run(profile.value()!)"
    >
      <app-paying-account
        appliesOnTap
        label="private.eServiceP2p.register.labels.review_to_account"
        fieldTest="p2p-account"
        [model]="facade.selectedAccount"
      />
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class RegisterP2pReviewComponent extends P2pRegistrationPage {
  protected readonly goNext = pageAction((profile: UserPPDto) => this.facade.createNewP2pRegistration(profile), {
    next: 'success',
  });
}
