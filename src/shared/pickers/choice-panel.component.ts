import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';

/** One of a few ways to go, on a card that a tap chooses. Content inside explains it, and may hold buttons. */
@Component({
  selector: 'app-choice-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe],
  host: { '[class.chosen]': 'isChosen()', '[class.disabled]': 'isDisabled()' },
  template: `
    <label>
      <input
        [type]="group() ? 'radio' : 'checkbox'"
        [name]="group()"
        [checked]="isChosen()"
        [disabled]="isDisabled()"
        (change)="chosen.emit()"
      />
      <bdi>{{ heading() | label }}</bdi>
    </label>
    <div class="more"><ng-content /></div>
  `,
  styleUrl: './choice-panel.component.scss',
})
export class ChoicePanelComponent {
  /** A key or a finished text. */
  readonly heading = input.required<string>();
  readonly isChosen = input.required<boolean>();
  readonly isDisabled = input(false);
  /** The name that its alternatives share. Without any it is a box, which a second tap unticks. */
  readonly group = input('');

  readonly chosen = output();
}
