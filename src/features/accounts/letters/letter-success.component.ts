import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { LetterFacade } from './letter.facade';

/** The last page of every letter. The bank writes the letter when the customer downloads it, not before. */
@Component({
  selector: 'app-letter-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [title]="texts + '.title'"
      [desc]="texts + '.subtitle'"
      [actionText]="texts + '.buttons.downloadPdf'"
      [isActionBusy]="letter.isSharing()"
      (action)="letter.share()"
      (done)="done()"
    />
  `,
})
export class LetterSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(LetterFacade);

  protected readonly letter = sharedFile(() => this.facade.orderLetter(), this.facade.fileName);
  protected readonly texts = `private.${this.facade.name}.successView`;

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
