/*
 * Tells the customer how the request ended and offers the receipt. The draft's isGccCountry drives
 * the icon, the title, the text of the button and the extra paragraph, so these four have to stay
 * in agreement. The parameters of the texts are taken from the draft once, when the page is
 * created, which means that the draft must still hold the trip by then.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { DriverWording } from '../../parts/driver-wording';
import { countryName } from '../abroad-draft';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';

/** A GCC country is authorised at once; for any other the bank still has to decide. */
@Component({
  selector: 'app-auto-lease-drive-abroad-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      desc="private.autoLeaseDriveAbroad.success.subtitle"
      [iconType]="draft.isGccCountry ? 'checkmark' : 'pending'"
      [title]="
        draft.isGccCountry
          ? 'private.autoLeaseDriveAbroad.success.title_authorized'
          : 'private.autoLeaseDriveAbroad.success.title_request_sent'
      "
      [params]="params"
      [actionText]="buttonTitle"
      actionTest="receipt-share"
      [isActionBusy]="receipt.isSharing()"
      (action)="receipt.share()"
      (done)="onDone()"
    >
      @if (!draft.isGccCountry) {
        <p>{{ 'private.autoLeaseDriveAbroad.success.subtitle_pending' | translate }}</p>
      }
    </app-generic-result-page>
  `,
  styles: 'p { margin-block-start: var(--space-4); color: var(--ink-600); text-align: center; }',
})
export class AutoLeaseDriveAbroadSuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AutoLeaseDriveAbroadFacade);
  private readonly wording = inject(DriverWording);

  protected readonly draft = this.facade.draft;
  /**
   * The name is tested with || and not with ??, so an empty name also gives way to the ID number:
   * no name and ID 42 shows 42. With neither of them the text still gets a string and not
   * undefined.
   */
  protected readonly params = {
    nameDriver: this.draft.driver.driverName || (this.draft.driver.driverId ?? ''),
    country: countryName(this.draft.trip.country, inject(TranslateService).getCurrentLang()),
    dateFrom: this.wording.day(this.draft.startDate),
    dateTo: this.wording.day(this.draft.endDate),
  };
  protected readonly buttonTitle = this.draft.isGccCountry
    ? 'private.autoLeaseDriveAbroad.common.buttons.payment_receipt'
    : 'private.autoLeaseDriveAbroad.common.buttons.view_receipt';
  /**
   * One object serves the whole button: share() starts the work and isSharing() marks the button
   * as busy. The receipt is requested through the function, not while the page is being built.
   */
  protected readonly receipt = sharedFile(() => this.facade.getReceipt(), 'receipt.pdf');

  /**
   * Sends the same event as leaving the payment page. Here the request has already gone out, so
   * the event closes the flow and withdraws nothing.
   */
  protected onDone(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
