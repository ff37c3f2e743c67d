/*
 * Gathers the PDF files and the electronic consent that a settlement needs, then moves the flow
 * on. Files and consent both live on the facade's draft, not in this component, so the page writes
 * into state that other steps can read. An upload puts a file into the draft's signal,
 * completeness is derived from that signal and the consent, and a stored file can be handed out
 * again under a readable name.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import type { FileModel } from '#core/ui/file-model';
import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { FileInputAsyncComponent } from '#shared/files/file-input-async.component';
import { sharedFile } from '#shared/files/shared-file';
import { PageComponent } from '#shared/page/page.component';

import { ConsentBoxComponent } from '../../parts/consent-box.component';
import { EarlySettlementFacade } from '../early-settlement.facade';
import type { SettlementDocument } from '../settlement-draft';

/** The papers that the transfer of the car needs, and the consent to sign electronically. */
@Component({
  selector: 'app-early-settlement-documents-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ConsentBoxComponent,
    FileInputAsyncComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './documents.component.html',
  styles: 'app-lattice-file-input-async + qui-text { margin-block: calc(-1 * var(--space-2)) var(--space-2); }',
})
export class EarlySettlementDocumentsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly draft = inject(EarlySettlementFacade).draft;
  /**
   * The getter is read once, when the page is created, so the car check must be on the draft by
   * then. With `hasPeriodicCheckValidation` set the list has three names, otherwise two; it is
   * never empty.
   */
  protected readonly documents = this.draft.neededDocuments;
  /**
   * The English subtitle of this step tells the customer 2 MB, so limit and text have to change
   * together.
   */
  protected readonly maxFileSize = 2_000_000;
  /**
   * The Record type demands a label for each kind of document: a new kind in `SettlementDocument`
   * won't compile until it has a key here.
   */
  protected readonly labels: Record<SettlementDocument, string> = {
    nationalId: 'private.earlySettlement.fields.national_id',
    insuranceCertificate: 'private.earlySettlement.fields.insurance_certificate',
    checkValidation: 'private.earlySettlement.fields.periodic_check_validation',
  };
  /**
   * Needs the consent and, for each needed document, a file with content; an entry without
   * `fileContent` doesn't count. While the consent is missing, `&&` stops before `files()` is
   * read, so the result can only refresh if `signature.value` itself reads a signal.
   */
  protected readonly isComplete = computed(
    () => !!this.draft.signature.value && this.documents.every((name) => this.draft.files()[name]?.fileContent),
  );

  /**
   * Wraps the file already held in the draft in an observable, so nothing is fetched. The cast
   * hides that the entry may be undefined: ask only for a document that has been uploaded.
   * `nationalId` is handed out as `nationalId.pdf`.
   */
  protected readonly uploaded = sharedFile(
    (name: SettlementDocument) => of(this.draft.files()[name]?.file as Blob),
    (name) => `${name}.pdf`,
  );

  /** The native input's own `change` bubbles up here as well. */
  protected onFileUpload(name: SettlementDocument, file: FileModel | Event): void {
    // Without this check the DOM event would be stored in place of the file model that was just
    // uploaded.
    if (file instanceof Event) return;
    // A new object is needed because a signal compares by identity, and changing the old one in
    // place would leave `isComplete` stale. A second upload under the same name replaces the first
    // and leaves the other documents alone.
    this.draft.files.update((files) => ({ ...files, [name]: file }));
  }

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
