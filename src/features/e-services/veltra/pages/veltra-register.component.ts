import { Component, ChangeDetectionStrategy, inject, computed } from '@angular/core';
import { DetailRowsComponent, type DetailRow } from '#shared/rows/detail-rows.component';
import { PageComponent } from '#shared/page/page.component';
import { TranslatePipe } from '@ngx-translate/core';
import { ActiveFlow } from '#core/flows/active-flow';
import { VeltraTokenFacade } from '../veltra-token.facade';
import { pageLoad } from '#shared/page/page-load';
import { tap } from 'rxjs';
import { pageAction } from '#shared/page/page-action';
import { Account } from '#api/records/accounts/account';
import { accountNumber } from '#shared/wording/account-number';
import { amountOf, sumOf } from '#shared/money/money';
import { FlowEvents } from '#core/flows/flow-events';
import { SoftTokensResponse } from '#api/records/settings/soft-tokens';

/** Orders a token for its fee, or leads on to activate the one that is waiting. */
@Component({
  selector: 'app-eservice-veltra-register-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      heading="private.e_service_veltra.register.title"
      [lead]="token() ? 'private.e_service_veltra.register.issued' : 'private.e_service_veltra.register.description'"
      [load]="[tokens, account]"
      [nextText]="token() ? 'private.e_service_veltra.register.connect' : 'private.e_service_veltra.register.order'"
      [canGoOn]="!!token() || !!account.value()"
      (next)="token() ? next() : order.run(account.value()!)"
    >
      <app-detail-rows [rows]="rows()" />
      @if (!token() && !account.value()) {
        <p role="status">{{ 'private.e_service_veltra.register.no_account' | translate }}</p>
      }
    </app-page>
  `,
})
export class EServiceVeltraRegisterView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(VeltraTokenFacade);
  private hasOrdered = false;

  protected readonly tokens = pageLoad(() => this.facade.loadTokens().pipe(tap((tokens) => this.take(tokens))));
  protected readonly account = pageLoad(() => this.facade.loadAccount());
  protected readonly token = computed(() => this.tokens.value()?.tokensList?.[0]);

  protected readonly order = pageAction((account: Account) => this.facade.doCreateToken(account), {
    next: () => {
      this.hasOrdered = true;
      this.tokens.retry();
    },
  });

  protected readonly rows = computed((): DetailRow[] => {
    if (this.token()) return [{ label: 'private.e_service_veltra.serial_number', value: this.token()?.serialNumber }];

    const { fee = 0, vat = 0 } = this.tokens.value() ?? {};
    const account = this.account.value();
    return [
      {
        label: 'private.e_service_veltra.register.account',
        value: account?.nickName,
        note: accountNumber(account?.number),
      },
      { label: 'private.e_service_veltra.register.fee', value: amountOf(fee) },
      { label: 'private.e_service_veltra.register.vat', value: amountOf(vat) },
      { label: 'private.e_service_veltra.register.total', value: amountOf(sumOf([fee, vat])), isTotal: true },
    ];
  });

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  private take({ registrationCode, tokensList }: SoftTokensResponse): void {
    this.facade.draft.registrationCode ||= registrationCode ?? '';
    if (this.hasOrdered && tokensList?.length) this.next();
  }
}
