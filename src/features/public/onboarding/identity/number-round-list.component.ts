import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Numbered steps, whose keys end in their numbers. */
@Component({
  selector: 'app-number-round-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  host: { style: 'display: block' },
  template: `
    <ol class="number-list">
      @for (number of numberList(); track number) {
        <li class="number-list__item">
          <span class="number-list__number" aria-hidden="true">{{ number }}</span>
          {{ text() + number | translate }}
        </li>
      }
    </ol>
  `,
})
export class NumberRoundListComponent {
  readonly numberList = input<readonly number[]>([1, 2, 3, 4, 5]);
  /** What the keys begin with. */
  readonly text = input.required<string>();
}
