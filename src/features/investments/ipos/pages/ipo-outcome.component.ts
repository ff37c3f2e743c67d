import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Observable } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** The shares are subscribed or sold. */
@Component({
  selector: 'app-ipo-outcome',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      [title]="heading()"
      [desc]="text()"
      [params]="{ value: company() ?? '' }"
      [rows]="rows()"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="receiptText() | translate"
          [disabled]="pdf.isSharing()"
          (execute)="pdf.share()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
  styles: ':host { display: contents; }',
})
export class IpoOutcomeComponent {
  private readonly activeFlow = inject(ActiveFlow);

  readonly heading = input.required<string>();
  readonly text = input.required<string>();
  readonly receiptText = input.required<string>();
  readonly company = input<string>();
  readonly rows = input.required<DetailRow[]>();
  readonly facade = input.required<{ getReceipt(): Observable<Blob> }>();

  protected readonly pdf = sharedFile(() => this.facade().getReceipt(), 'document.pdf');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
