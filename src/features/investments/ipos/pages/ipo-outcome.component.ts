/*
 * Draws the closing page for a subscription or a sale and shares its receipt as a PDF. The page
 * around it supplies texts, rows and a facade; the receipt is not requested until the customer
 * asks to share it.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import type { Observable } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** The shares are subscribed or sold. */
@Component({
  selector: 'app-ipo-outcome',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [title]="heading()"
      [desc]="company() && text()"
      [params]="{ value: company() ?? '' }"
      [rows]="rows()"
      actionText="components.receipt.share"
      actionTest="view-receipt"
      [isActionBusy]="pdf.isSharing()"
      (action)="pdf.share()"
      (done)="done()"
    />
  `,
  styles: ':host { display: contents; }',
})
export class IpoOutcomeComponent {
  private readonly activeFlow = inject(ActiveFlow);

  readonly heading = input.required<string>();
  readonly text = input.required<string>();
  /**
   * May be missing; the description is then left out, instead of showing a sentence without its
   * company.
   */
  readonly company = input<string>();
  readonly rows = input.required<DetailRow[]>();
  /**
   * Any object with `getReceipt` fits, which lets both facades be passed.
   */
  readonly facade = input.required<{ getReceipt(): Observable<Blob> }>();

  /**
   * The input is read inside the function, because a required input has no value yet while fields
   * are initialized.
   */
  protected readonly pdf = sharedFile(() => this.facade().getReceipt(), 'document.pdf');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
