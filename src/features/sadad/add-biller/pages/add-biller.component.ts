/*
 * Collects the biller, the subscriber number and the short name of a bill to save. The form model
 * holds the fields and their rules, and is tied to the facade's draft, which the review page and
 * the save read later. The groups of billers are loaded for the page and passed to the selector,
 * and the next button only sends the event that moves the flow to review.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { shortNameRules } from '#shared/payments/short-name-rules';

import { billerField, subscriberField } from '../../billers/biller-fields';
import { SelectByGroupComponent } from '../../billers/select-by-group.component';
import { privateAddSadadBiller } from '../../sadad.flow-names';
import { AddSadadBillerFacade } from '../add-biller.facade';

/**
 * The field names are those of the facade's draft, biller, subscriberNo and shortName, and
 * renaming one here alone would part the form from what is saved.
 */
class AddSadadBillerFormModel extends QuiFormModel {
  readonly biller = billerField('private.addSadadBiller.common.labels.selectBillerPlaceholder');
  readonly subscriberNo = subscriberField(QuiValidators.maxLength(18));
  readonly shortName = new QuiTextFieldModel({
    id: 'shortName',
    label: translated('private.addSadadBiller.common.labels.shortName'),
    validators: shortNameRules(20),
  });

  /**
   * Fields of a subclass are set only after super() returns, so init can't be left to the base
   * constructor: it would run before the three fields exist.
   */
  constructor() {
    super();
    this.init();
  }
}

/** Which bill to save, and under what name. */
@Component({
  selector: 'app-add-sadad-biller',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule, SelectByGroupComponent],
  template: `
    <app-page
      heading="private.addSadadBiller.addView.title"
      lead="private.addSadadBiller.addView.subtitle"
      failedText="private.addSadadBiller.common.failed"
      nextText="private.addSadadBiller.common.buttons.add_biller_next"
      [load]="groups"
      [form]="form"
      (next)="next()"
    >
      <app-select-by-group [model]="form.biller" [billerStructure]="groups.value()" />
      <qui-text-field [model]="form.subscriberNo" />
      <qui-text-field [model]="form.shortName" />
    </app-page>
  `,
})
export class AddSadadBillerComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AddSadadBillerFacade);

  /**
   * The same draft object is passed on each visit within a run of the flow, so entries outlive
   * this page.
   */
  protected readonly form = new AddSadadBillerFormModel().keepIn(this.facade.draft);
  /**
   * One load serves two readers: the page takes it as its load, and the selector takes its value.
   */
  protected readonly groups = pageLoad(() => this.facade.getBillersGroup());

  protected next(): void {
    this.activeFlow.sendEvent({ name: privateAddSadadBiller.steps.review });
  }
}
