/*
 * Turns the two inputs into the class list of a single span around the projected content. Each
 * input passes through a linked signal that checks it against a list, and the computed classes
 * read only the checked values.
 */
import { ChangeDetectionStrategy, Component, computed, input, linkedSignal, ViewEncapsulation } from '@angular/core';

const types = ['default', 'pill'];
// "warnning" is how screens spell it.
const colors = ['primary', 'secondary', 'success', 'danger', 'info', 'warnning', 'light', 'dark'];

/** Keeps the last valid value: a wrong one is logged and changes nothing. */
function lastValid(source: () => string | undefined, valid: string[], first: string | undefined, warning: string) {
  return linkedSignal<string | undefined, string | undefined>({
    source,
    // `previous` holds the last result, not the last input, so a valid value survives several
    // wrong ones in a row: "dark", "purple", "pink" stays "dark". Undefined also keeps it, but
    // without a warning; `first` counts only until a valid value has come.
    computation: (value, previous) => {
      if (value === undefined || valid.includes(value)) return value ?? previous?.value ?? first;
      console.warn(warning);
      return previous?.value ?? first;
    },
  });
}

/** A small coloured label, such as "Active". */
@Component({
  selector: 'qui-badge',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  template: `<span [class]="classes()"><ng-content /></span>`,
  styleUrl: './badge.component.scss',
})
export class QuiBadgeComponent {
  readonly type = input<string>();
  readonly color = input<string>();

  private readonly shownType = lastValid(this.type, types, 'default', 'QuiBadgeComponent: Invalid Type value');
  /**
   * With undefined as the fallback, a badge has no colour class until a valid colour arrives.
   */
  private readonly shownColor = lastValid(this.color, colors, undefined, 'QuiBadgeComponent: Invalid Color value');
  protected readonly classes = computed(() => {
    const color = this.shownColor();
    return `qui-badge${this.shownType() === 'pill' ? ' qui-badge-pill' : ''}${color ? ` qui-badge-${color}` : ''}`;
  });
}

export const QuiBadgeModule = [QuiBadgeComponent] as const;
