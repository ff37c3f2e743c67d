import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFileUploadFieldModule } from '#kit/forms/file-upload-field/file-upload-field.component';
import { QuiFileFieldModel } from '#kit/forms/models/file-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { sampleText } from '../parts/sample-text';

class FilesForm extends QuiFormModel {
  readonly fileField = new QuiFileFieldModel({
    label: sampleText('playground.file.receipt'),
    placeholder: sampleText('playground.file.choose'),
    accept: '.pdf, .jpeg, .png',
  });
  readonly fileField2 = new QuiFileFieldModel({
    label: sampleText('playground.file.salary'),
    placeholder: sampleText('playground.file.choose'),
    accept: '.pdf, .jpeg, .png',
  });

  constructor() {
    super();
    this.init();
  }
}

@Component({
  selector: 'app-file-upload-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFileUploadFieldModule, QuiIconsModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-file-upload-field [model]="myForm.fileField">
      <ng-template #afterInside>
        <qui-text type="line"><qui-icon icon="arrow-up-circle-fill" /></qui-text>
      </ng-template>
    </qui-file-upload-field>
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.file.hint' | translate }}</qui-text>
    <qui-separator type="empty" />
    <qui-file-upload-field class="qui-form-field--file-upload--success" [model]="myForm.fileField2">
      <ng-template #afterInside>
        <qui-text type="line" color="quinary"><qui-icon icon="check" /></qui-text>
      </ng-template>
    </qui-file-upload-field>
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.file.hint' | translate }}</qui-text>
  `,
})
export class FileUploadExampleComponent {
  protected readonly myForm = new FilesForm();
}
