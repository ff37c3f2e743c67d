import { ChangeDetectionStrategy, Component, ViewEncapsulation, computed, input } from '@angular/core';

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
  },
  template: `<div class="qui-progress-bar__progress" [style.width.%]="percent()"></div>`,
  styles: `
    .qui-progress-bar {
      display: block;
      block-size: 0.25rem;
      border-radius: var(--radius-full);
      background: var(--sand-200);
      overflow: hidden;
    }

    .qui-progress-bar__progress {
      block-size: 100%;
      border-radius: inherit;
      background: var(--sea-700);
      transition: width var(--calm) var(--ease);
    }
  `,
})
export class QuiProgressBarComponent {
  /** From 0 to 100; anything that is not a number counts as 0. */
  readonly progress = input<number>();
  protected readonly percent = computed(() => Math.min(100, Math.max(0, Number(this.progress()) || 0)));
}

export const QuiProgressBarModule = [QuiProgressBarComponent] as const;
