/*
 * Turns papers into menu rows that each carry their own file, and shares the file of the row that
 * is tapped. The rows are rebuilt when the input changes, which also makes new file objects. A tap
 * brings back only an id, so the ids within a list have to differ.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  Injector,
  input,
  runInInjectionContext,
} from '@angular/core';

import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { type LoanPaper } from '../home-finance.facade';

/** Papers of the bank, each shared at a tap. One that is slow to come doesn't hold up the others. */
@Component({
  selector: 'app-paper-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, MissingContentComponent],
  template: `
    <app-menu-list testPrefix="" [options]="rows()" (chosen)="share($event)" />
    @if (!papers().length) {
      <app-missing-content
        icon="file-text"
        heading="private.residentialFinance.documents.none"
        text="private.residentialFinance.documents.noneText"
      />
    }
  `,
})
export class PaperListComponent {
  /**
   * Kept because the computed below runs outside an injection context, and sharedFile is given one
   * through it.
   */
  private readonly injector = inject(Injector);

  readonly papers = input.required<readonly LoanPaper[]>();

  /**
   * A title 'Deed' of kind 'Contract' shows both and is saved as Deed.pdf. Without the title the
   * kind moves up to the text, the description stays off so as not to repeat it, and the id names
   * the file.
   */
  protected readonly rows = computed(() =>
    this.papers().map(({ id, title, kind, getPdf }) => ({
      id,
      icon: 'file-pdf',
      text: title || kind || 'private.residentialFinance.documents.untitled',
      description: title && kind,
      file: runInInjectionContext(this.injector, () =>
        sharedFile(getPdf, `${title || id}.pdf`, { folder: DOCUMENT_FOLDER }),
      ),
    })),
  );

  /**
   * The first row with the id is used, and an unknown id does nothing.
   */
  protected share(id: string): void {
    this.rows()
      .find((row) => row.id === id)
      ?.file.share();
  }
}
