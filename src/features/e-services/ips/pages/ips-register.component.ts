import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Account } from '#api/records/accounts/account';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PayingAccount } from '#shared/accounts/paying-account';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';

import { LearnMoreComponent } from '../../learn-more.component';
import { registering } from '../aliases';
import { IpsFacade } from '../ips.facade';
import { IdSwitchComponent } from './id-switch.component';
import { IpsRegisterFormModel } from './ips-form.models';

/** Links a mobile number, the id and an e-mail address to one account. */
@Component({
  selector: 'app-e-service-ips-register-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    LearnMoreComponent,
    MobileFieldComponent,
    PageComponent,
    PayingAccountComponent,
    IdSwitchComponent,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './ips-register.component.html',
  styleUrl: '../../rows.scss',
})
export class EserviceIpsRegisterView {
  private readonly facade = inject(IpsFacade);

  protected readonly form = new IpsRegisterFormModel();
  /** The bank's list holds only accounts that can have aliases. */
  protected readonly target = new PayingAccount({ offers: () => true });
  protected readonly accounts = pageLoad(() => this.target.load(this.facade.loadListSarAccounts()));
  protected readonly customer = pageLoad(() => this.facade.getProxyInquiryCustomerDataRequest());

  protected readonly aliases = computed(() => [
    ...registering('MOBILE', this.form.phoneNumber.value),
    ...registering('NATID', this.form.registerIdNumber.value ? this.customer.value()?.idNumber : undefined),
    ...registering('EMAIL', this.form.email.value),
  ]);

  protected readonly registerIPS = pageAction(
    ({ iban, nickName }: Account) => this.facade.doRegisterNewIPSService({ iban, shortName: nickName }, this.aliases()),
    { next: FlowEvents.Next },
  );
}
