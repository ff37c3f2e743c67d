/*
 * Asks for the residence type and the number of dependants, then checks whether anything speaks
 * against the application. Loading the page fills the dropdown with the residence types. On next,
 * the check asks the facade for an objection: without one the flow moves on to the SIMAH check,
 * with one the customer is told why and stays here. The form is tied to the draft's
 * informationForm, which belongs to the facade and not to this page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import type { RejectErrorInformation } from '#api/records/credit-cards/applications';
import type { FlowEvent } from '#core/flows/flow-events';
import { toChooseFrom } from '#core/http/response';
import { NotificationService } from '#core/ui/notification.service';
import { privateSimahCheck } from '#features/lending/lending.flow-names';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PfNumberIncrementalFieldComponent } from '#shared/forms/number-incremental-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { CommonFacade } from '#shared/reference/common.facade';
import type { KeyDescription } from '#shared/reference/reference-lists';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

/**
 * Used for both the model's maximum and the field's, so that the two limits can't drift apart.
 */
const MOST_DEPENDANTS = 20;

class InformationFormModel extends QuiFormModel {
  readonly residenceType = new QuiDropdownFieldModel<KeyDescription, string>({
    label: translated('private.applyCreditCard.information.form.residenceType.label'),
    emptyText: translated('private.applyCreditCard.information.form.residenceType.placeholder'),
    // A record without a description or key yields an empty text instead of undefined, as both
    // getters must return a string.
    textGetter: ({ description = '' }) => description,
    valueGetter: ({ key = '' }) => key,
    validators: [QuiValidators.required],
  });
  /**
   * Carries no required validator, unlike the residence type. Its range runs from 0 to 20.
   */
  readonly dependantsNumber = new QuiNumberFieldModel({
    label: translated('private.applyCreditCard.information.form.dependants.label'),
    minNumber: 0,
    maxNumber: MOST_DEPENDANTS,
  });

  constructor() {
    super();
    // Fields of a subclass are assigned after super() returns, so init() is called here, where
    // both field models exist. Called from the base constructor, it would find neither.
    this.init();
  }
}

@Component({
  selector: 'app-apply-credit-card-information-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PfNumberIncrementalFieldComponent, QuiDropdownFieldModule],
  template: `
    <app-page
      canCancel
      heading="private.applyCreditCard.information.title"
      lead="private.applyCreditCard.information.subtitle"
      nextText="private.applyCreditCard.buttons.next"
      [load]="residences"
      [form]="form"
      (next)="check.run()"
    >
      <qui-dropdown-field data-test="apply-residence" [model]="form.residenceType" />
      <app-pf-number-incremental-field
        data-test="apply-dependants"
        [model]="form.dependantsNumber"
        [max]="mostDependants"
      />
    </app-page>
  `,
})
export class ApplyCreditCardInformationViewComponent {
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(ApplyCreditCardFacade);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  protected readonly mostDependants = MOST_DEPENDANTS;
  /**
   * Declared before residences, whose load writes into this form.
   */
  protected readonly form = new InformationFormModel().keepIn(this.facade.draft.informationForm);
  /**
   * The list reaches the dropdown as a side effect in tap and passes on unchanged to the page
   * load.
   */
  protected readonly residences = pageLoad(() =>
    this.commonFacade
      .getResidencesPrivateApi()
      .pipe(tap((types) => this.form.residenceType.setData(toChooseFrom(types)))),
  );
  /**
   * An objection arrives as a normal answer, not as an error, so it is handled in next. What goOn
   * returns is the event to send, if there is one.
   */
  protected readonly check = pageAction(() => this.facade.getObjection(), {
    flow: privateSimahCheck,
    next: (objection) => this.goOn(objection),
  });

  /**
   * Undefined means no objection, and the event named after the SIMAH flow is returned. Otherwise
   * a notification is shown and nothing is returned, so there is no event to move the flow on. An
   * objection without a description gives a notification with just its title.
   */
  private goOn(objection: RejectErrorInformation | undefined): FlowEvent<'simahCheck'> | void {
    if (!objection) return { name: privateSimahCheck.flowName };
    this.notifications.danger({
      title: this.translate.instant('common.error_message.business'),
      description: objection.description ?? '',
    });
  }
}
