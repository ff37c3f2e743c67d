import { booleanAttribute, ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { breakable } from '../wording/breakable';

/** One row of a menu. Every `MenuOption` is one. Texts are keys or finished texts. */
export interface MenuRow<Id extends string = string> {
  readonly id: Id;
  readonly text: string;
  readonly icon?: string;
  /** A second, smaller line. */
  readonly description?: string;
  /** What holds now, at the end of the row: "English", "On". */
  readonly value?: string;
  /** Deletes or stops something. */
  readonly isDestructive?: boolean;
  /** Greyed, but it still reports a tap, so that the screen can say why. */
  readonly isDisabled?: boolean;
  /** The row is informational and has no chevron. */
  readonly isFact?: boolean;
}

/** Rows that each lead somewhere: a card on a page, plain rows in a sheet. */
@Component({
  selector: 'app-menu-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, QuiIconsModule],
  host: { '[class.plain]': 'plain()', '[hidden]': '!options().length' },
  templateUrl: './menu-list.component.html',
  styleUrl: './menu-list.component.scss',
})
export class MenuListComponent<Id extends string = string> {
  readonly options = input.required<readonly MenuRow<Id>[]>();
  /** Stands above the rows, and goes with the last of them. */
  readonly heading = input<string>();
  /** A row's `data-test` is this and its id. */
  readonly testPrefix = input('option-');
  /** Leaves the card away, for rows on a card that holds more. */
  readonly plain = input(false, { transform: booleanAttribute });

  readonly chosen = output<Id>();

  protected readonly breakable = breakable;
}
