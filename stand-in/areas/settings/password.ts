/*
 * Changes the password of a fully logged-in customer, once the current one is confirmed and the
 * new one fits the rules.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { fullyLoggedIn } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';

export const passwordRoutes = Router();

twoPhase(passwordRoutes, '/private/v1/users/change_passwords', {
  create: (_owner, _record, request) => void fullyLoggedIn(request),
  check({ password }, { currentPassword, newPassword }) {
    if (currentPassword !== password)
      refuse('WRONG_PASSWORD', [
        "Your current password isn't right. Check it and enter it again.",
        'كلمة المرور الحالية غير صحيحة. تحقق منها وأدخلها من جديد.',
      ]);
    // The look-aheads demand a digit and a letter in either case: abc123 passes, abcdef and
    // abc-123 don't.
    if (newPassword === password || !/^(?=.*\d)(?=.*[a-z])[a-z\d]{6,8}$/i.test(String(newPassword))) {
      refuse('PASSWORD_RULES', [
        'Choose a new password of 6 to 8 letters and numbers.',
        'اختر كلمة مرور جديدة من 6 إلى 8 أحرف وأرقام.',
      ]);
    }
  },
  ready: ({ skipMfa }) => skipMfa,
  // Written to the person itself, so the next change is checked against the new password.
  commit: (owner, { newPassword }) => void (owner.password = String(newPassword)),
});
