/*
 * Checks which of picture and initials the avatar renders when both inputs are set.
 */
import { TestBed } from '@angular/core/testing';

import { QuiAvatarComponent } from './avatar.component';

it('shows the initials only while there is no picture', () => {
  const fixture = TestBed.createComponent(QuiAvatarComponent);
  const element: HTMLElement = fixture.nativeElement;
  const show = (base64Image?: string) => {
    fixture.componentRef.setInput('initials', 'NM');
    fixture.componentRef.setInput('base64Image', base64Image);
    fixture.detectChanges();
    return [element.querySelector('img')?.getAttribute('src'), element.textContent?.trim()];
  };
  expect(show('R0lG')).toEqual(['data:image/*;base64,R0lG', '']);
  // An empty string is falsy, so the template takes its other branch: no `img` is found and the
  // initials appear.
  expect(show('')).toEqual([undefined, 'NM']);
});
