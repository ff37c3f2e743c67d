/*
 * Confirms that the driver was added or the authorisation renewed, and gives access to the
 * documents. The draft's isAddDriver flag picks the texts and decides whether the receipt button
 * appears; the letter can be opened in both cases. The receipt sheet shows rows built from the
 * draft and from the result stored in addedDriver. Leaving the page sends the flow's Success
 * event.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { DriverWording } from '../../parts/driver-wording';
import { AutoLeaseDriverFacade } from '../driver.facade';
import { AuthLetterComponent } from './auth-letter.component';
import { priceRows } from './price-rows';

/**
 * Both entries have the same shape, so the page can pick one and read title and subtitle without
 * asking again which service it was.
 */
const TEXTS = {
  added: {
    title: 'private.autoLeaseDriver.success.title_add_driver',
    subtitle: 'private.autoLeaseDriver.success.subtitle_add_driver',
  },
  renewed: {
    title: 'private.autoLeaseDriver.success.title_local_auth_renewal',
    subtitle: 'private.autoLeaseDriver.success.subtitle_local_auth_renewal',
  },
};

/** The driver is authorised. The bank has a letter for both services, and a receipt for a new driver. */
@Component({
  selector: 'app-auto-lease-driver-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AuthLetterComponent, GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.autoLeaseDriver.success.title"
      [desc]="texts.subtitle"
      [params]="params"
      actionText="private.autoLeaseDriver.success.authorization_letter"
      actionTest="letter"
      (action)="letter.open()"
      (done)="onDone()"
    >
      <ng-template #actionTemplate>
        @if (draft.isAddDriver) {
          <qui-button
            type="full"
            typeStyle="tertiary"
            data-test="view-receipt"
            [text]="'components.receipt.view' | translate"
            (execute)="receipt.open()"
          />
        }
      </ng-template>
    </app-generic-result-page>
    <app-auth-letter #letter />
    <app-receipt-sheet #receipt [rows]="rows" [file]="pdf" />
  `,
})
export class AutoLeaseDriverSuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AutoLeaseDriverFacade);
  private readonly wording = inject(DriverWording);

  protected readonly draft = this.facade.draft;
  /**
   * Has to stay above params, which translates its title during initialisation.
   */
  protected readonly texts = this.draft.isAddDriver ? TEXTS.added : TEXTS.renewed;
  /**
   * The title goes into the subtitle as a parameter, so it must be translated here. instant()
   * returns the bare key if the texts are not loaded yet, and the result does not follow a later
   * change of language.
   */
  protected readonly params = {
    user: this.draft.autoLeaseDriverInfo.driverName ?? '',
    outcome: inject(TranslateService).instant(this.texts.title),
    from: this.wording.day(this.draft.period?.from),
    to: this.wording.day(this.draft.period?.to),
  };
  /**
   * Seven rows in all: the driver, the five from priceRows, and the reference. The amounts come
   * from the quote kept with the added driver, not from a new request. Without an addedDriver, the
   * VAT, the total and the reference are undefined.
   */
  protected readonly rows: DetailRow[] = [
    { id: 'driver', label: 'private.autoLeaseDriver.common.drivers_name', value: this.params.user },
    ...priceRows(this.draft, this.draft.addedDriver?.fetchFeeRest, this.wording),
    { id: 'reference', label: 'private.vehicles.reference', value: this.draft.addedDriver?.journalId },
  ];
  /**
   * Unlike the letter's PDF, this one is requested without an id, so the facade has to know which
   * receipt is meant.
   */
  protected readonly pdf = sharedFile(() => this.facade.getReceiptPDF(), 'receipt.pdf', { folder: DOCUMENT_FOLDER });

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
