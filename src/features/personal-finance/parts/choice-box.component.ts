import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

/** One option on a card: a radio button of the group `name` or, without a name, a check box. */
@Component({
  selector: 'app-pf-radio-boxed-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, LabelPipe],
  template: `
    <app-choice-panel
      [group]="name()"
      [heading]="heading()"
      [isChosen]="isChosen()"
      [isDisabled]="isFixed()"
      (chosen)="boxedChange.emit(!!name() || !isChosen())"
    >
      @if (description()) {
        <p>{{ description() | label }}</p>
      }
      <ng-content />
    </app-choice-panel>
  `,
  styles: ':host { display: block; }',
})
export class PfRadioBoxedComponent {
  readonly name = input('');
  readonly heading = input.required<string>();
  readonly description = input<string>();
  readonly isChosen = input(false);
  readonly isFixed = input(false);
  readonly boxedChange = output<boolean>();
}
