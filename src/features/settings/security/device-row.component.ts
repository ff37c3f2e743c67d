/*
 * Draws a device as a label around a radio button, so a tap anywhere on the row reaches the
 * button. It keeps no selection of its own: the parent passes isSelected in and hears of a change
 * through selected.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** One device of a list. While the list is edited, a tap selects it. */
@Component({
  selector: 'app-device-row',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule],
  template: `
    <label>
      <qui-icon class="qui-squared-icon" [icon]="icon()" />
      <span class="text"
        ><bdi>{{ name() }}</bdi
        ><small>{{ description() }}</small></span
      >
      @if (mark(); as text) {
        <span class="mark">{{ text }}</span>
      }
      <input
        type="radio"
        name="device"
        [hidden]="!isSelectable()"
        [disabled]="!isSelectable()"
        [checked]="isSelected()"
        (change)="selected.emit()"
      />
    </label>
  `,
  styleUrl: './device-row.component.scss',
})
export class DeviceRowComponent {
  readonly icon = input.required<string>();
  readonly name = input.required<string>();
  /**
   * Has to be bound, but may be undefined, which leaves the line empty.
   */
  readonly description = input.required<string | undefined>();
  /**
   * Without a text, or with an empty one, no mark is drawn.
   */
  readonly mark = input<string>();
  /**
   * While false, the radio button is both hidden and disabled; hiding alone would still let a tap
   * on the label select the row.
   */
  readonly isSelectable = input(false);
  readonly isSelected = input(false);
  /**
   * Follows the button's change event, so tapping the row that is already selected emits nothing.
   */
  readonly selected = output();
}
