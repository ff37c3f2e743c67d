import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

import { initialsOf } from './initials';

/** Stands where a biller or supplier has no logo. */
@Component({
  selector: 'app-initials-icon, app-first-initials-characters',
  changeDetection: ChangeDetectionStrategy.OnPush,
  host: { class: 'qui-letter-icon', 'aria-hidden': 'true' },
  template: '{{ initials() }}',
})
export class InitialsIconComponent {
  readonly fullName = input<string | null>();
  /**
   * May be a string, because a plain attribute in a template arrives as one; it is converted
   * before use.
   */
  readonly numberOfInitials = input<number | string>(2);

  /**
   * `initialsOf` keeps the case of the letters, so "Mobile" gives "Mo" and appears as "MO".
   */
  protected readonly initials = computed(() =>
    initialsOf(this.fullName(), Number(this.numberOfInitials())).toUpperCase(),
  );
}

export { InitialsIconComponent as FirstInitialsCharactersComponent };
export const InitialsIconModule = [InitialsIconComponent] as const;
