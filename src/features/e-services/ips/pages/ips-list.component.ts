import { ChangeDetectionStrategy, Component, ErrorHandler, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { IPSProxyAlias } from '#api/records/transfers/proxies';
import { ActiveFlow } from '#core/flows/active-flow';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { mobileNumber } from '#shared/wording/mobile-number';

import { E_SERVICE_IPS_FLOWS } from '../../e-services.flow-names';
import { type IpsAccountEntry, removing } from '../aliases';
import { type IpsEditAction, IpsFacade } from '../ips.facade';
import { IpsEditSheetComponent } from './ips-edit-sheet.component';

/** The aliases of each account. */
@Component({
  selector: 'app-e-service-ips-list-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    IpsEditSheetComponent,
    MissingContentComponent,
    PageComponent,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './ips-list.component.html',
  styleUrl: '../../rows.scss',
})
export class EserviceIpsListView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(IpsFacade);
  private readonly editSheet = viewChild.required(IpsEditSheetComponent);

  protected readonly entries = pageLoad(() => this.facade.loadListIPSAccounts());
  protected readonly customer = pageLoad(() => this.facade.getProxyInquiryCustomerDataRequest());

  protected readonly updateIPS = pageAction(
    (entry: IpsAccountEntry, changes: IPSProxyAlias[]) => this.facade.doRegisterNewIPSService(entry, changes),
    {
      next: () => this.entries.retry(),
      failed: (failure) => this.offerAgain(failure),
      unsettled: (failure) => this.offerAgain(failure),
    },
  );
  protected readonly removeMobileIPS = pageAction(
    (entry: IpsAccountEntry) => this.facade.doRegisterNewIPSService(entry, removing(entry, 'MOBILE')),
    { next: () => this.report('REMOVE_NUMBER') },
  );
  protected readonly deactivateIPS = pageAction(
    (entry: IpsAccountEntry) =>
      this.facade.doRegisterNewIPSService(entry, removing(entry, 'EMAIL', 'NATID', 'MOBILE'), 'deactivate'),
    { next: () => this.report('DEACTIVE_ACCOUNT') },
  );

  protected rowsOf({ number, iban, aliases: { NATID, MOBILE, EMAIL } }: IpsAccountEntry): DetailRow[] {
    return [
      { label: 'private.eServiceIPS.fields.account_number', value: accountNumber(number ?? iban) },
      { label: 'private.eServiceIPS.fields.id_number', value: NATID?.aliasValue },
      { label: 'private.eServiceIPS.fields.mobile', value: mobileNumber(MOBILE?.aliasValue) },
      { label: 'private.eServiceIPS.fields.email_address', value: EMAIL?.aliasValue },
    ];
  }

  protected addNew(): void {
    this.activeFlow.sendEvent({ name: E_SERVICE_IPS_FLOWS.registration.flowName });
  }

  private offerAgain(failure: unknown): void {
    this.editSheet().reopen();
    this.errorHandler.handleError(failure);
  }

  private report(action: IpsEditAction): FlowEvent<'next'> {
    this.editSheet().close();
    this.facade.editIps = action;
    return { name: FlowEvents.Next };
  }
}
