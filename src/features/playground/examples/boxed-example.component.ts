/*
 * Shows boxed panels of which one is chosen. A click stores the panel's number in a signal, and
 * the panel whose number equals it gets the active class, so choosing one releases the other.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';

@Component({
  selector: 'app-boxed-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPanelModule, QuiTextModule, TranslatePipe],
  template: `
    @for (number of numbers; track number) {
      <qui-panel
        class="qui-panel--boxed-data"
        panelType="secondary"
        [class.qui-panel--active]="number === chosen()"
        [title]="'playground.boxed.account' | translate"
        (click)="chosen.set(number)"
      >
        <qui-text type="line" color="secondary" fontSize="xxs"
          ><bdi dir="ltr">0000 *** *** {{ number }}</bdi></qui-text
        >
      </qui-panel>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class BoxedExampleComponent {
  protected readonly numbers = ['4012', '7733'];
  /**
   * Has to be one of the numbers above, or no panel is active at first. Clicking the chosen panel
   * again leaves it chosen.
   */
  protected readonly chosen = signal('4012');
}
