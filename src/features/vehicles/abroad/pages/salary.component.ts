/*
 * Asks for the sponsor's number and date of birth, and offers a blank form as a PDF. The form is
 * tied to the sponsor in the draft, and the payment page later makes its rows from that same
 * object. Customers come here from the insurance page when the draft's isSaudi is false.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiGregorianDate } from '#kit/dates/values/date';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { sharedFile } from '#shared/files/shared-file';
import { PageComponent } from '#shared/page/page.component';

import { DocumentInputComponent } from '../../parts/document-input.component';
import { idNumberRules } from '../../parts/field-rules';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';

/**
 * The names of the two fields are also the keys under which abroadRows reads the sponsor from the
 * draft, so renaming one means changing it in both places.
 */
class AutoLeaseDriveAbroadSalaryFormModel extends QuiFormModel {
  readonly sponsorsID = new QuiTextFieldModel({
    id: 'sponsorsID',
    label: translated('private.autoLeaseDriveAbroad.salary.inputs.sponsors_Id'),
    validators: idNumberRules,
  });
  /**
   * The upper limit is taken when the form is made, as a date of birth cannot lie in the future.
   */
  readonly dateSponsorsDOB = new QuiDateFieldModel({
    id: 'dateSponsorsDOB',
    label: translated('private.autoLeaseDriveAbroad.salary.inputs.sponsors_DOB'),
    maxDate: new QuiGregorianDate(),
    validators: [QuiValidators.required],
  });

  constructor() {
    super();
    // Comes last, because the two fields above exist only once super() has returned.
    this.init();
  }
}

/** The sponsor and the papers of a driver who is a resident. */
@Component({
  selector: 'app-auto-lease-drive-abroad-salary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DocumentInputComponent,
    PageComponent,
    QuiButtonModule,
    QuiDatepickerFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './salary.component.html',
  styleUrl: '../../parts/hint.scss',
})
export class AutoLeaseDriveAbroadSalaryViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AutoLeaseDriveAbroadFacade);

  protected readonly draft = this.facade.draft;
  /**
   * The draft belongs to the facade and not to this component, so what is typed here can be read
   * on later pages.
   */
  protected readonly form = new AutoLeaseDriveAbroadSalaryFormModel().keepIn(this.draft.sponsor);
  /**
   * The request is handed over as a function, so creating this field does not fetch the file by
   * itself; sharedFile decides when to call it.
   */
  protected readonly blankForm = sharedFile(() => this.facade.getRequestForm(), 'abroad_form.pdf');

  /**
   * There is a single way on from here, so the general event is enough, whereas the insurance page
   * has to choose between two.
   */
  protected onNext(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
