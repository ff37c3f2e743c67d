/*
 * Shows a link inside a sentence and one standing alone, aligned right. Both call the same method,
 * and the count below them comes from its signal.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';

@Component({
  selector: 'app-contextual-link-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextModule, TranslatePipe],
  template: `
    <qui-text>
      {{ 'playground.links.text' | translate }}
      <qui-text type="link" (click)="press()">{{ 'playground.links.terms' | translate }}</qui-text>
    </qui-text>
    <qui-text type="link" align="right" (click)="press()">{{ 'playground.links.learn-more' | translate }}</qui-text>
    <qui-text color="secondary" fontSize="xxs">
      {{ 'playground.links.pressed' | translate: { count: presses() } }}
    </qui-text>
  `,
})
export class ContextualLinkExampleComponent {
  protected readonly presses = signal(0);

  protected press(): void {
    // Adds to the current value, so presses on either link go into one total.
    this.presses.update((count) => count + 1);
  }
}
