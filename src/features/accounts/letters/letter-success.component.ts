import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { pageAction } from '#shared/page/page-action';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { LetterFacade } from './letter.facade';

/** The last page of every letter. Each tap on the download orders one; whoever leaves before has ordered nothing. */
@Component({
  selector: 'app-letter-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [title]="texts + '.title'"
      [desc]="texts + '.subtitle'"
      iconType="info"
      [actionText]="texts + '.buttons.downloadPdf'"
      [isActionBusy]="order.isRunning() || file.isSharing()"
      (action)="order.run()"
      (done)="done()"
    />
  `,
})
export class LetterSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(LetterFacade);

  protected readonly file = sharedFile((letterId: string) => this.facade.getFile(letterId), this.facade.fileName);
  /** Nobody leaves meanwhile: the letter would be ordered, and the customer would not know. */
  protected readonly order = pageAction(() => this.facade.orderLetter(), {
    next: (letterId) => this.file.share(letterId),
  });
  protected readonly texts = `private.${this.facade.name}.successView`;

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
