/*
 * Takes one file and stores it in the shared answers, where it outlives a visit to this page. The
 * file input is given the kept document when the customer returns, and the page may go on as soon
 * as the stored document has a file. Sending is left to the inherited `proceed`.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FileModel } from '#core/ui/file-model';
import { FileInputAsyncComponent } from '#shared/files/file-input-async.component';
import { PageComponent } from '#shared/page/page.component';

import { QuestionPage } from './question-page';

/** The salary certificate, which goes to the bank with the other answers. */
@Component({
  selector: 'app-activate-account-upload-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FileInputAsyncComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      [heading]="texts.uploadTitle"
      [lead]="texts.uploadLead"
      nextText="public.forgotCredentials.buttons.next"
      [canGoOn]="!!answers.uploadDocument()?.file"
      (next)="proceed.run()"
    >
      <app-lattice-file-input-async
        [internalId]="texts.uploadId"
        [label]="'private.activateAccount.uploadView.label' | translate"
        [allowedExtensions]="allowedExtensions"
        [maxFileSize]="fileMax"
        [kept]="answers.uploadDocument()"
        (change)="onFileUpload($event)"
      />
      <p>{{ 'private.activateAccount.uploadView.allowed_files' | translate }}</p>
    </app-page>
  `,
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class ActivateAccountUploadViewComponent extends QuestionPage {
  /**
   * Handed to the file input together with the size limit; this class makes no check of its own
   * against either.
   */
  protected readonly allowedExtensions = ['png', 'jpg', 'jpeg', 'pdf'];
  protected readonly fileMax = 2_000_000;

  /** The browser's own event of that name bubbles up from the input too. */
  protected onFileUpload(document: unknown): void {
    // A DOM event is no `FileModel`, so it falls through here and leaves the stored document as it
    // was. The type check also narrows the `unknown` argument for `set`.
    if (document instanceof FileModel) this.answers.uploadDocument.set(document);
  }
}
