/*
 * Wraps the shared file input for one document, limiting its type and size, and passes the outcome
 * to the parent. It stores no file itself: the parent hands the current one in through `file` and
 * hears of a new or removed one through `fileChange`.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FileModel } from '#core/ui/file-model';
import { FileInputAsyncComponent } from '#shared/files/file-input-async.component';

/**
 * `accept` is what the file picker offers and `extensions` is the list of allowed endings, so a
 * new type belongs in both.
 */
const KINDS = {
  pdf: { accept: '.pdf', extensions: ['pdf'] },
  pdfOrPicture: { accept: 'image/png, image/jpg, image/jpeg, .pdf', extensions: ['png', 'jpg', 'jpeg', 'pdf'] },
};

/** One document for the bank, of 2 MB at most. */
@Component({
  selector: 'app-vehicle-document',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FileInputAsyncComponent, TranslatePipe],
  template: `
    <app-lattice-file-input-async
      [attr.data-test]="'file-' + internalId()"
      [internalId]="internalId()"
      [label]="label() | translate"
      [placeholder]="'private.vehicles.addFile' | translate"
      [accept]="kinds[kind()].accept"
      [allowedExtensions]="kinds[kind()].extensions"
      [maxFileSize]="2000000"
      [kept]="file()"
      (change)="keep($event)"
    />
  `,
})
export class DocumentInputComponent {
  protected readonly kinds = KINDS;

  readonly internalId = input.required<string>();
  /** A text key. */
  readonly label = input.required<string>();
  readonly kind = input<keyof typeof KINDS>('pdfOrPicture');
  readonly file = input<FileModel>();

  /** Nothing once the document was removed. */
  readonly fileChange = output<FileModel | undefined>();

  /** The native input's own `change` bubbles up here as well. */
  protected keep(file: FileModel | Event): void {
    // A native event is dropped here. A `FileModel` without content means removal and goes out as
    // undefined.
    if (file instanceof FileModel) this.fileChange.emit(file.fileContent ? file : undefined);
  }
}
