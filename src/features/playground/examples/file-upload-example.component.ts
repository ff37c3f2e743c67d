/*
 * Shows file selection in two ways. An async file input takes its limits and validators from
 * template inputs and reports through its change event, while two upload fields are driven by
 * models from one form. Those two fields differ in label, icon and styling; the success class of
 * the second is fixed in the template and does not depend on what the field holds.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { FileModel } from '#core/ui/file-model';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFileUploadFieldModule } from '#kit/forms/file-upload-field/file-upload-field.component';
import { QuiFileFieldModel } from '#kit/forms/models/file-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { FileInputAsyncComponent } from '#shared/files/file-input-async.component';

import { sampleText } from '../parts/sample-text';

class FilesForm extends QuiFormModel {
  /**
   * accept lists file extensions here, whereas the async input in the template mixes MIME types
   * with one extension. A new format has to be added in each place that should offer it.
   */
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
    // Both file models are assigned right after super() returns, so this is the first point at
    // which init can find them on the instance.
    this.init();
  }
}

@Component({
  selector: 'app-file-upload-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FileInputAsyncComponent,
    QuiFileUploadFieldModule,
    QuiIconsModule,
    QuiSeparatorModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.file.example' | translate }}</p>
    <app-lattice-file-input-async
      accept="image/png, image/jpg, image/jpeg, .pdf"
      internalId="avatar"
      [label]="'playground.file.choose' | translate"
      [maxFileSize]="2000000"
      [validators]="validators"
      (change)="onFileUpload($event)"
    />
    <qui-separator type="empty" />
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
  /**
   * One array kept on the instance, so the input binding gets the same reference at each change
   * detection; an array built in a getter would count as a new input every time.
   */
  protected readonly validators = [QuiValidators.required];

  /**
   * Wired to the change event of the async input alone; the two upload fields are bound to myForm
   * and do not report here.
   */
  protected onFileUpload(document: FileModel): void {
    console.log('fileParsed:', document);
  }
}
