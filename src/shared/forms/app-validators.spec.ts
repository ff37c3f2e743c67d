/*
 * Runs single field rules against values they must take and values they must refuse. The list rule
 * minds capitals but not a blank at the end. An empty weight passes, since `Number('')` is 0 and 0
 * % 10 is 0.
 */
import { FormControl } from '@angular/forms';

import { toValidatorEntries } from '#kit/forms/models/validation';

import { divisibleByTenGoldValidator, emailRules, nicknameValidator, notInListValidator } from './app-validators';

it.each([
  ['a name in use', notInListValidator(['Home'], ''), ['home', 'Homes'], ['Home', 'Home ']],
  ['a nickname', nicknameValidator, ["Noura's rent (2)", 'إيجار ١'], ['<b>rent', '🏠']],
  ['an email address', emailRules[0], ['noura@example.com', 'noura@example.com '], ['noura @example.com']],
  ['a weight of gold', divisibleByTenGoldValidator, ['20', ''], ['25', '10.5']],
])('minds %s', (_case, validator, good, bad) => {
  const [entry] = toValidatorEntries([validator]);
  const passes = (value: string) => entry.function.validatorFn(new FormControl(value)) === null;
  // Comparing whole arrays shows by position which value was judged wrongly.
  expect([good.map(passes), bad.map(passes)]).toEqual([good.map(() => true), bad.map(() => false)]);
});
