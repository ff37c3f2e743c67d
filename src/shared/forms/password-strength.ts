import type { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';

const levels = {
  weak: { text: 'common.passwordStrength.weak', level: 'weak' },
  okayish: { text: 'common.passwordStrength.okayish', level: 'okayish' },
  strong: { text: 'common.passwordStrength.strong', level: 'strong' },
} as const;

/** How many of the rules for a new password the field meets, as a word. */
export function passwordStrength(password: QuiPasswordFieldModel) {
  const points = 5 - Object.keys(password.getItemErrors() ?? {}).length;
  if (points < 3) return levels.weak;
  return points < 5 ? levels.okayish : levels.strong;
}
