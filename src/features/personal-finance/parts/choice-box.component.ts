import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';

/** One option on a card: a radio button of the group `name` or, without a name, a check box. */
@Component({
  selector: 'app-pf-radio-boxed-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe],
  host: { '[class.chosen]': 'isChosen()' },
  template: `
    <label>
      <input
        #box
        [type]="name() ? 'radio' : 'checkbox'"
        [attr.name]="name()"
        [checked]="isChosen()"
        [disabled]="isFixed()"
        (change)="boxedChange.emit(box.checked)"
      />
      <span>
        <strong>{{ heading() | label }}</strong>
        <small>{{ description() | label }}</small>
      </span>
    </label>
    <div class="more"><ng-content /></div>
  `,
  styleUrl: './choice-box.component.scss',
})
export class PfRadioBoxedComponent {
  readonly name = input<string>();
  readonly heading = input.required<string>();
  readonly description = input<string>();
  readonly isChosen = input(false);
  readonly isFixed = input(false);
  readonly boxedChange = output<boolean>();
}
