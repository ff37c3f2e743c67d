import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { LetterFacade } from './letter.facade';

/** The last page of every letter. The bank writes the letter when the customer downloads it, not before. */
@Component({
  selector: 'app-letter-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page [title]="texts + '.title'" [desc]="texts + '.subtitle'" (done)="done()">
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          icon="download-alt"
          [disabled]="letter.isSharing()"
          [text]="texts + '.buttons.downloadPdf' | translate"
          (execute)="letter.share()"
        />
      </ng-template>
    </app-generic-result-page>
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
