import { effect, untracked } from '@angular/core';

/**
 * Has these fields count only while they are asked for. Their view hides them otherwise, and what isn't in sight must
 * hold nobody up. They keep what was typed.
 */
export function askWhile(applies: () => boolean, ...fields: { disabled: boolean }[]): void {
  effect(() => {
    const isHidden = !applies();
    untracked(() => fields.forEach((field) => (field.disabled = isHidden)));
  });
}
