/*
 * Tries the credential rules on real form controls, with values right at their limits. What the
 * rules for new credentials accept is also put to the login's rules, so the two can't drift apart
 * unnoticed.
 */
import { FormControl } from '@angular/forms';

import { type QuiValidator, toValidatorEntries, toValidatorFns } from '#kit/forms/models/validation';

import { emailRules } from './app-validators';
import {
  creditDebitCard,
  nationalIdRules,
  newPasswordRules,
  newUsernameRules,
  passwordRules,
  usernameRules,
} from './credential-rules';

const passes = (rules: readonly QuiValidator[], value: string) =>
  new FormControl(value, toValidatorFns(toValidatorEntries(rules))).valid;

describe('credential rules', () => {
  it.each(['amal_01', 'abc_12', 'a'.repeat(20)])('takes the new username %s, and so does the login', (name) => {
    expect(passes(newUsernameRules, name)).toBe(true);
    expect(passes(usernameRules, name)).toBe(true);
  });
  // Five characters and twenty-one lie just outside the limits of 6 and 20.
  it.each(['', 'ab_12', 'amal-01', 'amal 01', 'أمل_0001', 'a'.repeat(21)])('refuses the new user name "%s"', (name) =>
    expect(passes(newUsernameRules, name)).toBe(false),
  );

  it.each(['abc123', 'abcdefg1', 'A1b2C3d4'])('takes the new password %s, and so does the login', (password) => {
    expect(passes(newPasswordRules, password)).toBe(true);
    expect(passes(passwordRules, password)).toBe(true);
  });
  // The login's rules ask for no letter, so "12345678" is refused only as a new password.
  it.each(['', 'ab123', 'abcdefgh', '12345678', 'abcdefg12', 'abc_123', 'abc 123', 'سر123456'])(
    'refuses the new password "%s"',
    (password) => expect(passes(newPasswordRules, password)).toBe(false),
  );

  it.each([
    ['a.b_c1@mail.com', true],
    ['1@mail.com', false],
    ['a..b@mail.com', false],
    ['amal@mail', false],
    ['amal@mail.c0', false],
  ])('e-mail address %s: %s', (address, isRight) => expect(passes(emailRules, address)).toBe(isRight));

  // From the right, every second digit is doubled, less 9 if above 9, and the sum must end in 0.
  // The first card gives 5 + 2 + 5 + 8 = 20; with its last two digits swapped it gives 15. The id
  // beginning with 3 has a right sum, 2 + 2 + 6 = 10, and fails on its first digit alone.
  it.each([
    [creditDebitCard, '4500000000000015', true],
    [creditDebitCard, '4500 0000 0000 0015', true],
    [creditDebitCard, '4500000000000051', false],
    [creditDebitCard, '450000000000001', false],
    [nationalIdRules, '1000000016', true],
    [nationalIdRules, '2000000022', true],
    [nationalIdRules, '1000000061', false],
    [nationalIdRules, '3000000012', false],
  ])('finds a mistyped digit (%#)', (rules, digits, isRight) => expect(passes(rules, digits)).toBe(isRight));
});
