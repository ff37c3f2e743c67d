import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { LetterFacade } from './letter.facade';

/** The last page of every letter, and its file. */
@Component({
  selector: 'app-letter-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [title]="texts + '.title'"
      [desc]="texts + '.subtitle'"
      actionHelps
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

  protected readonly letter = sharedFile(() => of(this.facade.letter as Blob), this.facade.fileName);
  protected readonly texts = `private.${this.facade.name}.successView`;

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
