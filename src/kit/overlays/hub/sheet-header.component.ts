import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';

/** The first row of every sheet: the way out (marked `sheetStart`), the title and, at the end, what else is placed. */
@Component({
  selector: 'qui-sheet-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'qui-sheet-header' },
  template: `
    <div class="qui-sheet-header__row">
      <div class="qui-sheet-header__start"><ng-content select="[sheetStart]" /></div>
      @if (heading(); as text) {
        <h2 class="qui-sheet-header__title">{{ text }}</h2>
      }
      <div class="qui-sheet-header__end"><ng-content /></div>
    </div>
  `,
  styleUrl: './sheet-header.component.scss',
})
export class QuiSheetHeaderComponent {
  readonly heading = input<string>();
}
