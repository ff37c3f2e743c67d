import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { sampleText } from '../parts/sample-text';
import { StickyHeaderDirective } from '../parts/sticky-header.directive';

class Page02dForm extends QuiFormModel {
  readonly textField1 = new QuiTextFieldModel({
    label: sampleText('playground.page.food'),
    placeholder: sampleText('playground.page.food-example'),
  });
  readonly textField2 = new QuiTextFieldModel({
    label: sampleText('playground.page.housing'),
    placeholder: sampleText('playground.page.other-example'),
  });
  readonly textField3 = new QuiTextFieldModel({
    label: sampleText('playground.page.workers'),
    placeholder: sampleText('playground.page.other-example'),
  });

  constructor() {
    super();
    this.init();
  }
}

/** A long form whose sum stays in sight. */
@Component({
  selector: 'app-page-02d-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextFieldModule,
    QuiTextModule,
    QuiTextViewerFieldModule,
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
          page="page02d"
          look="qui-header--sticky"
          [left]="back"
          [center]="title()"
          [right]="{ text: 'playground.page.cancel' }"
        />
      </ng-template>
      <div appStickyHeader="page02d" [beforeSticky]="beforeSticky" [stickyElement]="stickyElement">
        <qui-form>
          <div #beforeSticky>
            <qui-text color="secondary">{{ 'playground.page.flow-step' | translate }}</qui-text>
            @if (title(); as title) {
              <h2>{{ title | translate }}</h2>
            }
            <h4>
              {{ 'playground.page.monthly' | translate }}
              <qui-text type="link" color="quinary">{{ 'playground.page.learn-more' | translate }}</qui-text>
            </h4>
            <qui-separator type="empty" />
          </div>
          <div #stickyElement class="qui-sticky-element">
            <qui-text-viewer-field
              labelType="row"
              value="25,000.00 SAR"
              [label]="'playground.page.total-expense' | translate"
            />
          </div>
          <qui-separator type="empty" />
          <qui-form-layout layoutStyle="noPadding">
            @for (field of fields; track $index) {
              <qui-text-field [model]="field">
                <ng-template #afterInside><qui-icon icon="questionmark-circle" /></ng-template>
              </qui-text-field>
            }
          </qui-form-layout>
        </qui-form>
      </div>
    </qui-shell-container>
  `,
})
export class Page02dExampleComponent {
  /** The text key of the page's title. */
  readonly title = input('');
  readonly isPrivate = input(false);
  protected readonly myForm = new Page02dForm();
  protected readonly back = backItem;
  protected readonly fields = [1, 2, 3, 4].flatMap(() => [
    this.myForm.textField1,
    this.myForm.textField2,
    this.myForm.textField3,
  ]);
}
