/*
 * Shows a list of paragraphs in a sheet, with a button that closes it. A screen binds the texts
 * and calls `open`; the words are built while the sheet is open and dropped when it closes. The
 * button is the fallback of the content slot, so a screen that places its own content there also
 * has to offer its own way on.
 */
import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

import { GenericHubContainerComponent } from './generic-hub-container.component';

/** A paragraph of an explanation; both are text keys. */
export interface InfoParagraph {
  /**
   * Without it the paragraph follows the one before with no title between them.
   */
  readonly heading?: string;
  readonly text: string;
}

/** A sheet that explains something. Content inside takes the place of the button that closes it. */
@Component({
  selector: 'app-info-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-hub-container top="44px" isReadOnly [heading]="heading()">
      @if (sheet().isOpen()) {
        <div class="words">
          @for (paragraph of paragraphs(); track $index) {
            @if (paragraph.heading; as heading) {
              <h3>{{ heading | translate }}</h3>
            }
            <p>{{ paragraph.text | translate }}</p>
          }
        </div>
        <ng-content>
          <qui-button type="full" typeStyle="primary" [text]="closeText() | translate" (execute)="sheet().closeHub()" />
        </ng-content>
      }
    </app-generic-hub-container>
  `,
  styles: `
    .words {
      display: grid;
      gap: var(--space-3);
      padding-block: var(--space-2) var(--space-6);
    }

    h3 {
      margin-block: var(--space-2) calc(-1 * var(--space-2));
      font-size: var(--text-m);
    }

    p {
      color: var(--ink-600);
    }
  `,
})
export class InfoSheetComponent {
  /**
   * The template uses it too, to ask whether the sheet is open and to close it from the button.
   */
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly heading = input.required<string>();
  /**
   * Paragraphs are tracked by position, so the same text may occur twice in the list.
   */
  readonly paragraphs = input.required<readonly InfoParagraph[]>();
  /**
   * Has a use only as long as the screen places no content of its own.
   */
  readonly closeText = input('components.info_sheet.understood');

  /**
   * To be called once the view exists, since `sheet` is a required query and throws before that.
   */
  open(): void {
    this.sheet().openHub();
  }
}
