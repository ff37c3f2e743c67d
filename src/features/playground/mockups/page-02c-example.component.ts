/*
 * Lays out a long form in a shell whose header carries a sticky look, with a directive on the
 * block that holds the form. The parent supplies the title and chooses between the private and
 * public shell styles through inputs. The title goes to the header untranslated, as a text key.
 * The header and the directive are given the same string, 'page02c', so change both together.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';
import { sampleText } from '../parts/sample-text';
import { StickyHeaderDirective } from '../parts/sticky-header.directive';

/**
 * Two models serve seven inputs. The number field is bound once, while textField is bound six
 * times: once at the top, four times in the loop and once in the two-column layout. Those six
 * share one model, so they hold a single value between them rather than six separate entries.
 */
class Page02cForm extends QuiFormModel {
  readonly textField = new QuiTextFieldModel({ label: sampleText('playground.page.field-text') });
  readonly numberField = new QuiNumberFieldModel({ label: sampleText('playground.page.field-number') });

  constructor() {
    super();
    // Runs last because both field models are created between the return of super() and this line;
    // the base constructor itself cannot see them yet.
    this.init();
  }
}

/** A form that scrolls under its header. */
@Component({
  selector: 'app-page-02c-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiNumberFieldModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextFieldModule,
    QuiTextModule,
    StickyHeaderDirective,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container
      [class.qui-shell-container--private]="isPrivate()"
      [class.qui-shell-container--public]="!isPrivate()"
    >
      <ng-template #quiShellHeaderTemplate>
        <app-page-header
          page="page02c"
          look="qui-header--sticky"
          [left]="{ text: 'playground.page.cancel', color: 'secondary' }"
          [center]="title()"
          [right]="{ text: 'playground.page.done' }"
        />
      </ng-template>
      <div appStickyHeader="page02c">
        <qui-form>
          <div class="qui-page--layout">
            <div class="qui-page--layout-info">
              <qui-form-layout layoutStyle="noPadding">
                <h2>{{ 'playground.page.heading-example' | translate }}</h2>
                <qui-text>{{ 'playground.page.fast-login-text' | translate }}</qui-text>
                <qui-separator type="empty" />
                <qui-text-field [model]="myForm.textField" />
                <qui-number-field [model]="myForm.numberField">
                  <ng-template #afterInside><qui-icon class="qui-form-field__icon" icon="phone2" /></ng-template>
                </qui-number-field>
                @for (field of [1, 2, 3, 4]; track field) {
                  <qui-text-field [model]="myForm.textField" />
                }
              </qui-form-layout>
              <qui-separator type="empty" />
              <qui-form-layout layoutStyle="noPadding" [columns]="2">
                <qui-text-field [model]="myForm.textField" />
              </qui-form-layout>
            </div>
            <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.done']" /></div>
          </div>
        </qui-form>
      </div>
    </qui-shell-container>
  `,
})
export class Page02cExampleComponent {
  /** The text key of the page's title. */
  readonly title = input('');
  /**
   * The two class bindings on the shell test this value and its negation, so exactly one of the
   * private and public classes is set at a time. Left out by the parent, it is false and the
   * public look applies. As a signal input read in the template, a later change redraws the view
   * even with OnPush.
   */
  readonly isPrivate = input(false);
  /**
   * Built once per component instance, so switching the title or the shell style from outside
   * leaves the form and its entries in place.
   */
  protected readonly myForm = new Page02cForm();
}
