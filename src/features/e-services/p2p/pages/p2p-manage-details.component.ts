import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { UserPPDto } from '#api/records/transfers/peer-to-peer';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { EServiceP2PFacade } from '../e-service-p2p.facade';
import { P2pManageModalComponent } from './p2p-manage-modal.component';
import { phoneRow } from './p2p-registration';

/** Which account the customer's number leads to, and the way to end that. */
@Component({
  selector: 'app-p2p-manage-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, P2pManageModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-page heading="private.eServiceP2p.manage.title" lead="private.eServiceP2p.manage.subtitle" [load]="profile">
      <app-detail-rows [rows]="rows()" />
      <qui-button
        action
        class="qui-button--error"
        type="full"
        data-test="p2p-deactivate"
        [text]="'private.eServiceP2p.common.buttons.deactivate' | translate"
        (execute)="question.open()"
      />
    </app-page>
    <app-p2p-manage-modal-component #question (end)="$event && unsubscribe.run(profile.value()!)" />
  `,
})
export class P2pManageDetailsComponent {
  private readonly facade = inject(EServiceP2PFacade);

  protected readonly profile = pageLoad(() => this.facade.loadP2pStatus());
  protected readonly unsubscribe = pageAction((profile: UserPPDto) => this.facade.deactivateP2P(profile), {
    next: FlowEvents.Next,
  });

  protected readonly rows = computed((): DetailRow[] => {
    const profile = this.profile.value();
    const number = accountNumber(profile?.account?.number ?? profile?.iban);
    const name = profile?.account?.nickName;
    return [
      phoneRow(profile),
      { label: 'private.eServiceP2p.manage.account', value: name || number, note: name && number },
    ];
  });
}
