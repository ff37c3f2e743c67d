import { ChangeDetectionStrategy, Component, ViewEncapsulation, computed, input } from '@angular/core';

/** How much is done or used, as a bar. */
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
  template: `<div class="qui-progress-bar__value" [style.inline-size.%]="percent()"></div>`,
  styleUrl: './progress-bar.component.scss',
})
export class QuiProgressBarComponent {
  /** In per cent; what is no number counts as 0. */
  readonly progress = input<number | string | null>();
  /** What the bar measures, for screen readers. */
  readonly label = input<string | null>();
  protected readonly percent = computed(() => Math.min(100, Math.max(0, Number(this.progress()) || 0)));
}

export const QuiProgressBarModule = [QuiProgressBarComponent] as const;
