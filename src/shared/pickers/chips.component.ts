import { ChangeDetectionStrategy, Component, input, model, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiTabsModule } from '#kit/display/tabs/tab-control.component';

export interface Chip<Id> {
  readonly id: Id;
  /** A key or a finished text. */
  readonly text: string;
}

/** A row of chips of which one holds: the parts of a page, or a filter. It scrolls up to the edges of the screen. */
@Component({
  selector: 'app-chips',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, QuiTabsModule],
  template: `
    <qui-tab-control
      class="qui-tab-control--bleed"
      [isFixed]="false"
      [content]="false"
      (chosenAgain)="chosenAgain.emit()"
    >
      @for (chip of chips(); track chip.id) {
        <qui-tab-item
          [label]="chip.text | label"
          [testId]="testPrefix() + chip.id"
          [isActive]="chip.id === selected()"
          (isActiveChange)="$event && selected.set(chip.id)"
        />
      }
    </qui-tab-control>
  `,
  styles: ':host { display: block; min-inline-size: 0; }',
})
export class ChipsComponent<Id extends string | number> {
  readonly chips = input.required<readonly Chip<Id>[]>();
  readonly selected = model.required<Id>();
  /** A chip's `data-test` is this and its id. */
  readonly testPrefix = input('chip-');

  /** The customer has tapped the chip that holds already. */
  readonly chosenAgain = output();
}
