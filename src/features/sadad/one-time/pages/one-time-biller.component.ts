/*
 * Asks for the biller and the subscriber number of the bill to be paid. The groups to pick a
 * biller from come through the facade of the add-biller feature, while the entries are kept in the
 * draft of the one-time facade, where the bill and review pages read them. Going on sends an event
 * to the flow, which then has the facade choose the bill.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { AddSadadBillerFacade } from '../../add-biller/add-biller.facade';
import { billerField, subscriberField } from '../../billers/biller-fields';
import { SelectByGroupComponent } from '../../billers/select-by-group.component';
import { privateSadadOneTime } from '../../sadad.flow-names';
import { SadadOneTimePaymentFacade } from '../one-time.facade';

class SadadOneTimePaymentFormModel extends QuiFormModel {
  readonly biller = billerField('private.sadadOneTimePayment.oneTimePayment.biller_placeholder');
  readonly subscriberNo = subscriberField();

  constructor() {
    super();
    // Has to follow the field initialisers above, which run between super() and this line.
    this.init();
  }
}

/** Whose bill it is. */
@Component({
  selector: 'app-sadad-one-time-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule, SelectByGroupComponent],
  template: `
    <app-page
      heading="private.sadadOneTimePayment.oneTimePayment.title"
      lead="private.sadadOneTimePayment.oneTimePayment.desc"
      failedText="private.addSadadBiller.common.failed"
      nextText="common.buttons.next"
      [load]="groups"
      [form]="form"
      (next)="next()"
    >
      <app-select-by-group [model]="form.biller" [billerStructure]="groups.value()" />
      <qui-text-field [model]="form.subscriberNo" />
    </app-page>
  `,
})
export class SadadOneTimePaymentComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly billerFacade = inject(AddSadadBillerFacade);

  /**
   * Tied to the draft of the facade rather than to this component, since the later pages read the
   * biller from there after this page is gone.
   */
  protected readonly form = new SadadOneTimePaymentFormModel().keepIn(inject(SadadOneTimePaymentFacade).draft);
  protected readonly groups = pageLoad(() => this.billerFacade.getBillersGroup());

  protected next(): void {
    // Named after the step, not Next: oneTimePaymentProcess tests for this name, calls chooseBill
    // and only then opens the page.
    this.activeFlow.sendEvent({ name: privateSadadOneTime.steps.billPage });
  }
}
