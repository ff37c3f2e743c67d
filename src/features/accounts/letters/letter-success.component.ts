import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { LetterFacade } from './letter.facade';

/** The last page of every letter. The bank writes the letter when the customer downloads it, not before. */
@Component({
  selector: 'app-letter-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      iconType="checkmark"
      [title]="texts + '.title'"
      [desc]="texts + '.subtitle'"
      (done)="done()"
    >
      <qui-button
        class="download"
        type="compact"
        icon="download-alt"
        withLoader
        [text]="texts + '.buttons.downloadPdf' | translate"
        (execute)="download()"
      />
    </app-generic-result-page>
  `,
  styles: `
    .download {
      margin-block-start: var(--space-4);
    }
  `,
})
export class LetterSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(LetterFacade);
  private readonly loader = inject(QuiLoaderService);

  protected readonly texts = `private.${this.facade.name}.successView`;

  /** Nothing else can be tapped meanwhile: each tap orders a letter. */
  protected download(): void {
    this.loader.waitFor(this.facade.download().pipe(takeUntilDestroyed(this.destroyRef)).subscribe());
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
