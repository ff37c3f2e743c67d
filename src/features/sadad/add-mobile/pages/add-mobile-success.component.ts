import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateAddMobile, privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { MobileFacade } from '../../mobiles/mobile.facade';
import { operators } from '../../mobiles/operators';
import { AddMobileFacade } from '../add-mobile.facade';

/** The number is saved and can be topped up at once. */
@Component({
  selector: 'app-add-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.addMobile.successView.title"
      desc="private.addSadadBiller.successView.line"
      [params]="{ name, subtitle: 'private.addMobile.successView.subtitle' | translate }"
      [actionText]="canRecharge ? 'private.addMobile.successView.buttons.rechargeMobile' : undefined"
      (action)="rechargeMobile()"
      (done)="done()"
    />
  `,
})
export class AddMobileSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AddMobileFacade);
  private readonly mobileFacade = inject(MobileFacade);
  private readonly mobile = this.facade.createdMobileToRechargeRequestData?.bill ?? new BillDetail();

  protected readonly name = this.facade.draft.shortName ?? '';
  protected readonly canRecharge = operators.some(({ biller }) => biller === this.mobile.biller);

  protected rechargeMobile(): void {
    this.mobileFacade.chooseForRecharge([this.mobile]);
    this.activeFlow.sendEvent({ name: privateSadadRecharge.flowName });
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateAddMobile.events.done });
  }
}
