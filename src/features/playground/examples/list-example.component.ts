/*
 * Renders sample list items, an amount field and a group of checkboxes, to show how the list parts
 * of the kit look together. The first items come from a small table of statuses, while the last
 * one is written out in the template. The form controls take their models from one form object,
 * and the component passes its checkbox models on as an array so that the template can loop over
 * them.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

/**
 * Holds the models of the amount field and the checkboxes in one form. The mix of default values
 * shows ticked and unticked boxes side by side without any input.
 */
class ListForm extends QuiFormModel {
  readonly amount = new QuiTextFieldModel({ placeholder: '0' });
  readonly senaryCheckbox1 = new QuiCheckboxFieldModel();
  readonly senaryCheckbox2 = new QuiCheckboxFieldModel({ defaultValue: true });
  readonly senaryCheckbox3 = new QuiCheckboxFieldModel({ defaultValue: true });
  readonly senaryCheckbox4 = new QuiCheckboxFieldModel();
  readonly senaryCheckbox5 = new QuiCheckboxFieldModel({ defaultValue: true });

  constructor() {
    super();
    // Field initializers of a subclass run only after super() returns, so this call has to stay in
    // the subclass constructor. Run from the base constructor, it would come before any of the
    // fields above exist.
    this.init();
  }
}

/**
 * The status rows are tracked by index because two of them carry the same status, whereas the
 * checkboxes are tracked by the model object itself. The checkbox labels count from one: $index 0
 * gives number 1, and $index 4 gives number 5.
 */
@Component({
  selector: 'app-list-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldModule, QuiListItemModule, QuiTextFieldModule, QuiTextModule, TranslatePipe],
  template: `
    @for (row of rows; track $index) {
      <qui-list-item>
        <qui-list-item-left-icon>
          <img class="qui-squared-img" src="assets/images/lumen/avatar.png" alt="" />
        </qui-list-item-left-icon>
        <qui-list-item-left-content>
          <qui-text type="line" fontType="primary-medium" fontSize="m" align="left">
            {{ 'playground.list.company' | translate }}
          </qui-text>
          <qui-text type="line" color="secondary" fontSize="xxs" align="left">549</qui-text>
        </qui-list-item-left-content>
        <qui-list-item-right-content>
          <qui-text type="line" fontSize="m" align="right"><bdi dir="ltr">40,600.00 SAR</bdi></qui-text>
          <qui-text type="line" fontSize="xxs" align="right" [color]="row.color" [fontType]="row.fontType">
            {{ row.status | translate }}
          </qui-text>
        </qui-list-item-right-content>
      </qui-list-item>
    }
    <qui-list-item>
      <qui-list-item-left-content>
        <qui-text type="line" fontType="primary-medium" fontSize="m">{{ 'playground.list.loan' | translate }}</qui-text>
        <qui-text color="secondary" fontSize="xxs">{{ 'playground.list.loan-text' | translate }}</qui-text>
      </qui-list-item-left-content>
      <qui-list-item-right-content>
        <qui-text type="line" fontType="primary-medium" fontSize="xxs" color="quinary">
          {{ 'playground.list.wednesday' | translate }}
        </qui-text>
      </qui-list-item-right-content>
    </qui-list-item>
    <qui-text-field [model]="myForm.amount"><ng-template #previousInside>SAR</ng-template></qui-text-field>
    @for (checkbox of checkboxes; track checkbox) {
      <qui-checkbox-field [model]="checkbox">
        <ng-template #after>{{ 'playground.lists.transaction' | translate: { number: $index + 1 } }}</ng-template>
      </qui-checkbox-field>
    }
  `,
})
export class ListExampleComponent {
  protected readonly myForm = new ListForm();
  /**
   * Reads from myForm, so it must stay declared after it. The entries are the form's own models,
   * not copies, and their order decides the number in each label. A checkbox added to the form
   * shows up only when it is listed here too.
   */
  protected readonly checkboxes = [
    this.myForm.senaryCheckbox1,
    this.myForm.senaryCheckbox2,
    this.myForm.senaryCheckbox3,
    this.myForm.senaryCheckbox4,
    this.myForm.senaryCheckbox5,
  ];
  /**
   * The status is a translation key, and the color and fontType go straight to the text component.
   * Rows without a fontType pass undefined to that input.
   */
  protected readonly rows = [
    { status: 'playground.list.approved', color: 'secondary' },
    { status: 'playground.list.approved', color: 'septenary' },
    { status: 'playground.list.view', color: 'quinary', fontType: 'primary-medium' },
  ];
}
