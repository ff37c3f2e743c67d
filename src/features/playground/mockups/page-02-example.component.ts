/*
 * Shows a registration-style page: a header with back and next items, a form, and a next button in
 * the action area. A local form class declares the fields, the component creates one instance of
 * it, and the template binds each input to one of its members. The last password field sits in a
 * second, two-column layout, apart from the single-column one above. Nothing here reacts to the
 * next button or moves to another page.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { sampleText } from '../parts/sample-text';

/**
 * Each field is a member holding its own model, and the template reaches it by name, so a field
 * added here appears on the page only once an input is bound to it.
 */
class Page02Form extends QuiFormModel {
  readonly textField = new QuiTextFieldModel({ label: sampleText('playground.page.username'), placeholder: '' });
  /**
   * The placeholder is literal text, unlike the label, which goes through sampleText with a text
   * key.
   */
  readonly numberField = new QuiNumberFieldModel({
    label: sampleText('playground.page.mobile'),
    placeholder: '+966',
  });
  readonly passwordField = new QuiPasswordFieldModel({ label: sampleText('playground.page.password') });
  readonly passwordField2 = new QuiPasswordFieldModel({ label: sampleText('playground.page.confirm-password') });
  /**
   * It carries the same label as passwordField2 but is a separate model, so an entry in one does
   * not show up in the other.
   */
  readonly passwordField3 = new QuiPasswordFieldModel({ label: sampleText('playground.page.confirm-password') });

  constructor() {
    super();
    // The order matters: field initialisers of a subclass run only after super() returns, so the
    // base constructor would still see every field as undefined. Calling init() here, at the end,
    // means that all five models exist by then.
    this.init();
  }
}

/** A page with a form. */
@Component({
  selector: 'app-page-02-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiNumberFieldModule,
    QuiPasswordFieldModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header
          page="page02"
          center="playground.page.center-text"
          [type]="3"
          [left]="back"
          [right]="{ text: 'playground.page.next' }"
        />
      </ng-template>
      <qui-form>
        <div class="qui-page--layout">
          <div class="qui-page--layout-info">
            <qui-form-layout layoutStyle="noPadding">
              <h2>{{ 'playground.page.fast-login' | translate }}</h2>
              <h4>{{ 'playground.page.fast-login-text' | translate }}</h4>
              <qui-separator type="empty" />
              <qui-text-field [model]="myForm.textField" />
              <qui-number-field [model]="myForm.numberField">
                <ng-template #afterInside><qui-icon class="qui-form-field__icon" icon="phone2" /></ng-template>
              </qui-number-field>
              <qui-password-field [model]="myForm.passwordField" />
              <qui-password-field [model]="myForm.passwordField2" />
            </qui-form-layout>
            <qui-separator type="empty" />
            <qui-form-layout layoutStyle="noPadding" [columns]="2">
              <qui-password-field [model]="myForm.passwordField3" />
            </qui-form-layout>
          </div>
          <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.next']" /></div>
        </div>
      </qui-form>
    </qui-shell-container>
  `,
})
export class Page02ExampleComponent {
  protected readonly myForm = new Page02Form();
  /**
   * The header's [left] binding can read only class members, so the imported item is passed on
   * through this one.
   */
  protected readonly back = backItem;
}
