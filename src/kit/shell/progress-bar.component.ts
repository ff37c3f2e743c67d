import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';

/** How far something has come, in per cent. */
@Component({
  selector: 'qui-progress-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'qui-component qui-progress-bar',
    role: 'progressbar',
    'aria-valuemin': '0',
    'aria-valuemax': '100',
    '[attr.aria-valuenow]': 'percent()',
    '[attr.aria-label]': "label() || percent() + '%'",
  },
  template: `<div class="qui-progress-bar__progress" [style.width.%]="percent()"></div>`,
  styleUrl: './progress-bar.component.scss',
})
export class QuiProgressBarComponent {
  /** From 0 to 100; anything that is not a number counts as 0. */
  readonly progress = input<number>();
  /** What the bar measures, for screen readers. */
  readonly label = input<string>();
  protected readonly percent = computed(() => Math.min(100, Math.max(0, Number(this.progress()) || 0)));
}

export const QuiProgressBarModule = [QuiProgressBarComponent] as const;
