/*
 * Draws nothing itself: the inputs only switch classes on the host, and the stylesheet does the
 * rest. Type and colour meet in `rule`, from which the colour classes are taken.
 */
import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';

/** A rule between two blocks, or with the type "empty" the space between them. */
@Component({
  selector: 'qui-separator',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'qui-component qui-separator',
    '[class.qui-separator__line]': "type() === 'line'",
    '[class.qui-separator__empty]': "type() === 'empty'",
    '[class.qui-separator--primary]': "rule() === 'primary' || rule() === 'dark'",
    '[class.qui-separator--secondary]': "rule() === 'secondary' || rule() === 'light'",
    '[class.qui-separator--size-100]': "size() === '100'",
    '[class.qui-separator--size-200]': "size() === '200'",
    '[class.qui-separator--size-300]': "size() === '300'",
  },
  template: '',
  styleUrl: './separator.component.scss',
})
export class QuiSeparatorComponent {
  readonly type = input<string>('line');
  readonly color = input<string>('primary');
  /**
   * A value other than "100", "200" or "300", such as this default, sets no size class.
   */
  readonly size = input<string>('default');

  /**
   * Undefined matches neither colour, so an empty separator gets no colour class even though
   * `color` defaults to "primary".
   */
  protected readonly rule = computed(() => (this.type() === 'empty' ? undefined : this.color()));
}

export const QuiSeparatorModule = [QuiSeparatorComponent] as const;
