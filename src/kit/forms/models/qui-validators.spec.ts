/*
 * Runs the kit's validators on real form controls. A table gives each one values that must pass
 * and values that must fail, and a second test pins down the error objects, whose keys and details
 * the messages depend on.
 */
import { FormControl } from '@angular/forms';

import { QuiValidators } from './qui-validators';
import { QuiValidatorFunction } from './validation';

const { required, requiredTrue, iban, amount, phoneNumber, onlyNumbers, noEmojis } = QuiValidators;
const { pattern, minLength, maxLength, minNumber, maxNumber, greaterThan, includeDigits } = QuiValidators;

describe('QuiValidators', () => {
  // "AB" stands twice in the `pattern` row because an expression with the flag "g" remembers where
  // it stopped, and a second check must not start from there. The failing IBAN of full length only
  // has its last two digits swapped, so the checksum has to catch it.
  it.each<[QuiValidatorFunction, unknown[], unknown[]]>([
    [required, ['a', 0, '0', true, ' a', '👍'], ['', null, undefined, false, [], '  ', '\u00a0\u200f', '\u3164', '\n']],
    [requiredTrue, [true], [false, 'true', null]],
    [onlyNumbers, ['', '0123'], ['12a', '1 2', '٣']],
    [noEmojis, ['Rent #1 ©'], ['👍', 'a❤️']],
    [phoneNumber, ['', '0501234567', '+966501234567'], ['12345', '05012x4567', '966+501234567']],
    [iban, ['', 'SA4420000001234567891234', 'DE89370400440532013000'], ['SA4420000001234567891243', 'SA44', '1234']],
    [amount, ['', '0', '12.50', '007', '1.'], ['-1', '1,000', '.5', 'abc', '1234567890123456', '1e5']],
    [pattern(/^[A-Z]+$/g), ['', 'AB', 'AB'], ['ab']],
    [minLength(3), ['', 'abc'], ['ab']],
    [maxLength(3), ['abc'], ['abcd']],
    [minNumber(5), ['', '5', 7], ['4.99', 0]],
    [maxNumber(5), ['5'], ['5.01', '10']],
    [greaterThan(0), ['0.01'], ['0', '0.00', 0]],
    [includeDigits(2), ['a1b2'], ['a1b']],
  ])('$0.name passes and fails what it should', (validator, passing, failing) => {
    // A validator returns null when the value is fine, hence the negation.
    const passes = (value: unknown) => !validator.validatorFn(new FormControl(value));
    // Comparing the filtered list with an empty one makes a failing test name the offending
    // values.
    expect(passing.filter((value) => !passes(value))).toEqual([]);
    expect(failing.filter(passes)).toEqual([]);
  });

  it('reports a failure under the name by which its message is found', () => {
    // The key is `maxlength` in lower case, unlike the name of the function that makes the check.
    expect(maxLength(2).validatorFn(new FormControl('abc'))).toEqual({
      maxlength: { requiredLength: 2, actualLength: 3 },
    });
    expect(maxNumber(50000).validatorFn(new FormControl('50001'))).toEqual({
      maxNumber: { limit: 50000, shownLimit: '50,000', actual: 50001 },
    });
  });
});
