/*
 * Collects the files that the transfer needs, one PDF input for each name in the draft's
 * `neededDocuments`. Each change is written to the draft's `files` under the document's name, and
 * Next opens up once each needed name has a file. Where a payment receipt is among them, a line
 * above its input tells the customer what to pay and under which number. That amount comes from
 * the same load as the page.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { IncompleteAnswer } from '#core/http/response';
import { FileModel } from '#core/ui/file-model';
import { AutoLeaseFacade } from '#features/leases/leases.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { DocumentInputComponent } from '../../parts/document-input.component';
import { type OwnershipDocument, OwnershipRequestFacade } from '../ownership-request.facade';
import { transferTotal } from './transfer-rows';

/** The papers that the transfer needs, all of them. */
@Component({
  selector: 'app-auto-lease-ownership-transfer-documents-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DocumentInputComponent, MoneyPipe, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.autoLeaseOwnershipTransfer.documents.title"
      lead="private.autoLeaseOwnershipTransfer.documents.subtitle"
      nextText="common.buttons.next"
      [failedText]="isFeeUnknown() ? 'private.vehicles.feeFailed' : undefined"
      [load]="needs"
      [canGoOn]="isComplete()"
      (next)="goDelivery()"
    >
      @for (name of draft.neededDocuments(); track name) {
        @if (name === 'paymentReceipt') {
          <p data-test="pay-first">
            {{
              'private.autoLeaseOwnershipTransfer.documents.payFirst'
                | translate: { amount: fee() | money, number: leaseNumber }
            }}
          </p>
        }
        <app-vehicle-document
          kind="pdf"
          [internalId]="name"
          [label]="labels[name]"
          [file]="draft.files()[name]"
          (fileChange)="onFileUpload(name, $event)"
        />
      }
    </app-page>
  `,
})
export class AutoLeaseOwnershipTransferDocumentsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OwnershipRequestFacade);

  protected readonly draft = this.facade.draft;
  protected readonly needs = pageLoad(() => this.facade.loadNeededDocuments());
  /**
   * An `IncompleteAnswer` gets the text about the fee; for other failures `failedText` stays
   * undefined.
   */
  protected readonly isFeeUnknown = computed(() => this.needs.failure() instanceof IncompleteAnswer);
  protected readonly fee = computed(() => transferTotal(this.needs.value()));
  /** It reads from left to right in an Arabic sentence, too. */
  protected readonly leaseNumber = `\u2066${inject(AutoLeaseFacade).selectedLeaseAccount?.number ?? ''}\u2069`;
  /**
   * Only needed names count, so a leftover file under another name changes nothing. With three
   * names and two files this is false. Removing a file sets its entry to undefined, which makes it
   * false again. An empty list counts as complete, because `every` is true for it.
   */
  protected readonly isComplete = computed(() =>
    this.draft.neededDocuments().every((name) => this.draft.files()[name]),
  );
  /**
   * The `Record` type demands a label for each `OwnershipDocument`, so a new kind of document
   * won't compile without one. The keys must match the text files to the letter, and some are
   * spelt differently from the document names.
   */
  protected readonly labels: Record<OwnershipDocument, string> = {
    frontsideLabel: 'private.autoLeaseOwnershipTransfer.documents.frontsideLabel',
    insuranceCertificate: 'private.autoLeaseOwnershipTransfer.documents.insurrance_certificate',
    periodicCheck: 'private.autoLeaseOwnershipTransfer.documents.periodic_check',
    paymentReceipt: 'private.autoLeaseOwnershipTransfer.documents.payment_receipt',
  };

  protected onFileUpload(name: OwnershipDocument, file: FileModel | undefined): void {
    // Builds a new object, because a signal compares by identity by default and would not notice a
    // change made inside the old one.
    this.draft.files.update((files) => ({ ...files, [name]: file }));
  }

  protected goDelivery(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
