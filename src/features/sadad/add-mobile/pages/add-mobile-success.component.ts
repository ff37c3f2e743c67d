/*
 * Confirms the saved number and offers to top it up straight away. The top-up first fetches the
 * number as its operator's list has it, then marks it as the choice for the recharge and only then
 * tells the flow to open that flow. Done leaves without choosing anything.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { pageAction } from '#shared/page/page-action';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateAddMobile, privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { MobileFacade } from '../../mobiles/mobile.facade';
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
      actionText="private.addMobile.successView.buttons.rechargeMobile"
      (action)="rechargeMobile.run()"
      (done)="done()"
    />
  `,
})
export class AddMobileSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AddMobileFacade);
  private readonly mobileFacade = inject(MobileFacade);

  /**
   * The short name may be missing from the draft, and the text then gets an empty name instead of
   * undefined.
   */
  protected readonly name = this.facade.draft.shortName ?? '';
  /** A top-up whose page fails to load has taken the number all the same, so every tap chooses it anew. */
  protected readonly rechargeMobile = pageAction(() => this.facade.getCreatedMobile(), {
    next: (mobile) => {
      // Has to come before the event: the recharge flow takes its numbers from MobileFacade, and
      // sending first would let it start without this one.
      this.mobileFacade.chooseForRecharge([mobile]);
      this.activeFlow.sendEvent({ name: privateSadadRecharge.flowName });
    },
  });

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateAddMobile.events.done });
  }
}
