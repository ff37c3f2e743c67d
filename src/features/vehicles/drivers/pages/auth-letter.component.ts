/*
 * Has the bank issue an authorisation letter and lets the customer share it as a PDF. A parent
 * page calls open(), which starts the issue; the id that comes back is kept in a signal and
 * unlocks the share button, which fetches the PDF by that id. With no id and no request running,
 * the sheet offers a retry instead.
 */
import { ChangeDetectionStrategy, Component, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { pageAction } from '#shared/page/page-action';

import { AutoLeaseDriverFacade } from '../driver.facade';

/** The authorisation letter in a sheet. Each opening has the bank write a new one. */
@Component({
  selector: 'app-auth-letter',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-hub-container top="44px" isReadOnly heading="private.autoLeaseDriver.driveLocally.authorizationLetter">
      <div class="content">
        <p>{{ 'private.autoLeaseDriver.driveLocally.authorization_letter_hub.paragraph_1' | translate }}</p>
        <p>{{ 'private.autoLeaseDriver.driveLocally.authorization_letter_hub.paragraph_2' | translate }}</p>
        <p>{{ 'private.autoLeaseDriver.driveLocally.authorization_letter_hub.paragraph_3' | translate }}</p>
        <qui-button
          type="full"
          typeStyle="primary"
          leftIcon="share"
          data-test="letter-share"
          [disabled]="!letterId() || pdf.isSharing()"
          [text]="'private.autoLeaseDriver.driveLocally.authorization_letter_hub.share' | translate"
          (execute)="pdf.share(letterId()!)"
        />
        @if (!letterId() && !issue.isRunning()) {
          <qui-button
            type="full"
            typeStyle="secondary"
            data-test="retry"
            [text]="'common.retry' | translate"
            (execute)="issue.run()"
          />
        }
      </div>
    </app-generic-hub-container>
  `,
  styleUrl: '../../../../shared/payments/sheet-content.scss',
})
export class AuthLetterComponent {
  private readonly facade = inject(AutoLeaseDriverFacade);
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  /**
   * Undefined means there is no letter to share yet. The share button is disabled in that state,
   * which is what the template's non-null assertion on the id relies on.
   */
  protected readonly letterId = signal<string | undefined>(undefined);
  /**
   * Run by open() and by the retry button alike, so both end in the same place: the new record's
   * id in letterId.
   */
  protected readonly issue = pageAction(() => this.facade.executeAuthLetter(), {
    next: ({ record }) => this.letterId.set(record.id),
  });
  protected readonly pdf = sharedFile((id: string) => this.facade.getAuthLetterPDF(id), 'receipt.pdf', {
    folder: DOCUMENT_FOLDER,
  });

  /**
   * The old id goes first. Otherwise, on a second opening, the share button would still send the
   * previous letter while the new one is being issued, and a failed issue would leave no retry
   * button.
   */
  open(): void {
    this.letterId.set(undefined);
    this.sheet().openHub();
    this.issue.run();
  }
}
