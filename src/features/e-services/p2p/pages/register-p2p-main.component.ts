import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { register } from '../e-service-p2p.flow-names';
import { P2pRegistrationPage } from './p2p-registration';

/** Explains payments by mobile number, and asks for the account. */
@Component({
  selector: 'app-register-p2p-main',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, PayingAccountComponent],
  template: `
    <app-page
      heading="private.eServiceP2p.register.title"
      lead="private.eServiceP2p.register.subtitle"
      nextText="common.buttons.next"
      [load]="[profile, accounts]"
      [canGoOn]="!!facade.selectedAccount.account()"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows()" />
      <app-paying-account
        appliesOnTap
        fieldTest="p2p-account"
        label="private.eServiceP2p.register.labels.review_to_account"
        [model]="facade.selectedAccount"
      />
    </app-page>
  `,
})
export class RegisterP2pMainComponent extends P2pRegistrationPage {
  private readonly activeFlow = inject(ActiveFlow);

  protected next(): void {
    this.activeFlow.sendEvent({ name: register.steps.reviewP2p });
  }
}
