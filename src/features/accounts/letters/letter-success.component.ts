import { ChangeDetectionStrategy, Component, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { LetterFacade } from './letter.facade';

/** The last page of every letter. The bank writes the letter when the customer downloads it, not before. */
@Component({
  selector: 'app-letter-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, QuiLoaderFullComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      iconType="checkmark"
      [title]="texts + '.title'"
      [desc]="texts + '.subtitle'"
      (done)="done()"
    >
      <div class="download">
        <qui-button
          type="compact"
          icon="download-alt"
          [disabled]="isDownloading()"
          [text]="texts + '.buttons.downloadPdf' | translate"
          (execute)="download()"
        />
        <qui-loader-full [isLoading]="isDownloading()" />
      </div>
    </app-generic-result-page>
  `,
  styles: `
    .download {
      position: relative;
      margin-block-start: var(--space-4);
    }
  `,
})
export class LetterSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(LetterFacade);

  protected readonly isDownloading = signal(false);
  protected readonly texts = `private.${this.facade.name}.successView`;

  /** Each tap orders a letter, so there is no second one meanwhile. */
  protected download(): void {
    this.isDownloading.set(true);
    this.facade
      .download()
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.isDownloading.set(false)),
      )
      .subscribe();
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
