/*
 * Collects the report of a lost card: a required complaint number, comments that may stay empty,
 * and a file. All of it lives in the registration draft, which the facade holds: the text fields
 * are tied to the draft's report object and the file is bound to its signal. The page itself names
 * no next step; it only sends the Next event to the active flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';

import { DocumentInputComponent } from '../../parts/document-input.component';
import { CarRegistrationFacade } from '../car-registration.facade';

class StatusReportFormModel extends QuiFormModel {
  readonly complaintNumber = new QuiTextFieldModel({
    id: 'complaintNumber',
    label: translated('private.carRegistration.statusReport.number'),
    validators: [QuiValidators.required],
  });
  readonly comments = new QuiTextFieldModel({
    id: 'comments',
    label: translated('private.carRegistration.statusReport.comments'),
  });

  constructor() {
    super();
    // Fields of a subclass are set only after super() returns, so the base constructor cannot see
    // the two text fields yet. This call has to stay here, where they exist.
    this.init();
  }
}

/** The report of the card's loss. */
@Component({
  selector: 'app-car-registration-status-report-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DocumentInputComponent, PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      canCancel
      heading="private.carRegistration.statusReport.title"
      lead="private.carRegistration.statusReport.subtitle"
      nextText="common.buttons.next"
      [form]="form"
      [canGoOn]="!!draft.reportFile()"
      (next)="goOn()"
    >
      <qui-text-field [model]="form.complaintNumber" />
      <qui-text-field [model]="form.comments" />
      <app-vehicle-document
        internalId="statusReport"
        label="private.carRegistration.statusReport.file"
        [(file)]="draft.reportFile"
      />
    </app-page>
  `,
})
export class CarRegistrationStatusReportViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly draft = inject(CarRegistrationFacade).draft;
  /**
   * Needs the draft from the field above, so the order of the two matters. The keys of the form
   * are those of the draft's report object, which statusReport of the draft later spreads into the
   * update.
   */
  protected readonly form = new StatusReportFormModel().keepIn(this.draft.report);

  /**
   * The template's canGoOn looks at the file only; the rule for the complaint number sits in the
   * form that the page is given.
   */
  protected goOn(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
