import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputBase, QuiLabelType } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiFileFieldModel } from '../models/file-field.model';

/** One file of the phone. The browser's own file input lies over the box, so a tap anywhere opens the chooser. */
@Component({
  selector: 'qui-file-upload-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiIconComponent],
  host: { class: 'qui-form-field--file-upload' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #previousInput>
        <input
          #chooser
          type="file"
          class="qui-form-field__file-upload"
          [quiFieldControl]="this"
          [accept]="model().accept"
          [disabled]="isDisabled()"
          (click)="chooser.value = ''"
          (change)="inputChange(chooser.files)"
          (blur)="inputBlur()"
        />
      </ng-template>
      <ng-template #input>
        <div class="qui-form-field__data" [class.isPlaceholder]="isEmpty()">{{ resolveText() }}</div>
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #upload>
      <span class="qui-form-field__item qui-form-field__link">
        <qui-icon class="qui-form-field__icon" icon="upload" />
      </span>
    </ng-template>
  `,
  styleUrl: './file-upload-field.component.scss',
})
export class QuiFileUploadFieldComponent extends QuiFormFieldInputBase<QuiFileFieldModel> {
  override readonly labelType = input<QuiLabelType>('default');

  private readonly upload = viewChild('upload', { read: TemplateRef });

  /** The file's name, or what the model asks for. A label that stands in the empty box is left alone there. */
  protected readonly resolveText = computed(() => {
    const { value, placeholder } = this.model();
    return value?.name ?? (this.isFloating() && !this.isFloatingAnimated() ? '' : placeholder);
  });

  override focus(): void {
    this.host.querySelector('input')?.focus();
  }

  /** Several files count as none: the field holds one. */
  protected inputChange(files: FileList | null): void {
    this.model().value = files?.length === 1 ? files[0] : null;
  }

  protected inputBlur(): void {
    this.model().showErrorsInView();
  }

  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.labelType() === 'default' ? this.upload() : undefined;
  }
  protected override getDefaultAfter(): TemplateRef<unknown> | undefined {
    return this.labelType() === 'encompassed' ? this.upload() : undefined;
  }
}

/** What a screen imports to let customers choose a file. */
export const QuiFileUploadFieldModule = [QuiFileUploadFieldComponent] as const;
