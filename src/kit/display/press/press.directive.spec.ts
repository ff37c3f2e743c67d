/*
 * Checks which elements become keyboard stops with the role of a button, and that Enter on them
 * ends in their `(click)` listener. The listeners share one counter, so a press that wrongly got
 * through would show in it.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiListItemModule } from '../list/list-item.component';
import { QuiTextModule } from '../text/text.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiListItemModule, QuiTextModule],
  template: `
    <qui-list-item class="tapped" (click)="presses = presses + 1">
      <qui-list-item-left-content>Insurance</qui-list-item-left-content>
    </qui-list-item>
    <qui-list-item class="with-button" (click)="presses = presses + 1"><button>Delete</button></qui-list-item>
    <qui-list-item class="plain">Total</qui-list-item>
    <qui-text class="link" type="link" (click)="presses = presses + 1">Terms</qui-text>
  `,
})
class ScreenComponent {
  presses = 0;
}

it('lets everything that can be tapped be reached and pressed from the keyboard', async () => {
  const fixture = TestBed.createComponent(ScreenComponent);
  await fixture.whenStable();
  const find = (name: string) => (fixture.nativeElement as HTMLElement).querySelector(`.${name}`) as HTMLElement;
  const press = (element: Element) =>
    element.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));

  // The item with a button inside loses its role after the first render but stays a tab stop.
  // "plain" has no `(click)`, so the directive does not match it.
  expect(['tapped', 'with-button', 'plain', 'link'].map((name) => [find(name).tabIndex, find(name).role])).toEqual([
    [0, 'button'],
    [0, null],
    [-1, null],
    [0, 'button'],
  ]);
  press(find('tapped'));
  press(find('link'));
  expect(fixture.componentInstance.presses).toBe(2);
  // The key bubbles up to the list item, which ignores it because the target is the inner button.
  // The count stays at 2.
  press(find('with-button').querySelector('button') as HTMLElement);
  expect(fixture.componentInstance.presses).toBe(2);
});
