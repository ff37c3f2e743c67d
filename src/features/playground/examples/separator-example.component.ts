/*
 * Lays out separators for the playground: a decorated one, a run of sizes taken from a list, and
 * one in the secondary colour. Apart from the subtitles, which are translated, the content is
 * fixed.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';

@Component({
  selector: 'app-separator-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiSeparatorModule, TranslatePipe],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.separator.decorator' | translate }}</p>
    <qui-separator class="qui-separator--decoration" />
    <p class="c-playground-subtitle">{{ 'playground.separator.rule' | translate }}</p>
    @for (size of sizes; track size) {
      <qui-separator [size]="size" />
    }
    <qui-separator color="secondary" />
  `,
})
export class SeparatorExampleComponent {
  /**
   * Drawn in this order. Each string is also its own track key in the loop, so the entries need to
   * stay distinct.
   */
  protected readonly sizes = ['100', 'default', '200', '300'];
}
