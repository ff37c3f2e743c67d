/*
 * Checks what the password field in the frame and the one on public pages have in common, by
 * running the same tests on both components. They cover the switch that shows the secret, Arabic
 * digits and the link of a disabled field. The last test concerns the public field alone.
 */
import { Type } from '@angular/core';

import { QuiPasswordFieldModel } from '../models/text-field.model';
import { QuiPublicPasswordFieldComponent } from '../public-fields/public-password-field.component';
import { createField } from '../testing/create-field';
import { typeText } from '../testing/typing';
import { QuiPasswordFieldComponent } from './password-field.component';

type AnyPasswordField = QuiPasswordFieldComponent | QuiPublicPasswordFieldComponent;
const both: [string, Type<AnyPasswordField>][] = [
  ['in the frame', QuiPasswordFieldComponent],
  ['on public pages', QuiPublicPasswordFieldComponent],
];

describe('password fields', () => {
  it.each(both)('can be read while the eye is open, which the keyboard reaches too (%s)', (_place, component) => {
    const { find, input, fixture } = createField(component, { model: new QuiPasswordFieldModel() });
    const isHidden = () => input.type === 'password';
    const states = [isHidden()];
    for (let taps = 0; taps < 2; taps++) {
      // The selector asks for the button role and a tabindex, so the test also fails when the
      // switch can't be reached by keyboard.
      find('qui-icon[role=button][tabindex]').click();
      fixture.detectChanges();
      states.push(isHidden());
    }
    expect(states).toEqual([true, false, true]);
  });

  // The model's `clean` turns the Arabic digits into Latin ones before the value is stored, so
  // "noura١٢٣" gives "noura123".
  it.each(both)('are the same password on an Arabic keyboard (%s)', (_place, component) => {
    const model = new QuiPasswordFieldModel();
    typeText(createField(component, { model }).input, 'noura١٢٣');
    expect(model.value).toBe('noura123');
  });

  it.each(both)('keep their link quiet while they are disabled (%s)', (_place, component) => {
    const model = new QuiPasswordFieldModel({ disabled: true });
    const { field, find } = createField(component, {
      model,
      linkText: 'Forgot?',
    });
    const clicked = vi.fn();
    field.clickLink.subscribe(clicked);
    find('button').click();
    expect(clicked).not.toHaveBeenCalled();
    model.disabled = false;
    // Exactly one call in the end: the click on the disabled field is dropped, not kept for later.
    find('button').click();
    expect(clicked).toHaveBeenCalledTimes(1);
  });

  it('stay hidden on the public pages when the switch is taken away', () => {
    const { find, input, set } = createField(QuiPublicPasswordFieldComponent, { model: new QuiPasswordFieldModel() });
    // The secret is made readable first. Without its switch the customer could not hide it again,
    // so the type has to go back to password by itself.
    find('qui-icon').click();
    set({ showPasswordToggle: false });
    expect([input.type, find('qui-icon')]).toEqual(['password', null]);
  });
});
