/*
 * Places the form in a small screen that records each `submit` it hears, then sends it keyboard
 * events and a native submit event.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiFormComponent } from './form.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFormComponent],
  template: `<qui-form (submit)="sent.push('sent')"><input /><textarea></textarea><button>Go</button></qui-form>`,
})
class ScreenComponent {
  readonly sent: string[] = [];
}

describe('qui-form', () => {
  it('tells of each press of Enter once, and never loads the page anew', () => {
    const fixture = TestBed.createComponent(ScreenComponent);
    fixture.detectChanges();
    const host: HTMLElement = fixture.nativeElement;
    const press = (selector: string, init: KeyboardEventInit) =>
      host.querySelector(selector)?.dispatchEvent(new KeyboardEvent('keydown', { bubbles: true, ...init }));
    press('input', { key: 'Enter' });
    press('input', { key: 'Enter', repeat: true });
    press('textarea', { key: 'Enter' });
    press('input', { key: 'a' });
    press('button', { key: 'Enter' }); // the browser turns it into a click, and the screen would go on twice
    // It bubbles, so a native event that got past the form would add a third entry; it is
    // cancelable, since otherwise `defaultPrevented` would stay false whatever the handler did.
    const submit = new Event('submit', { bubbles: true, cancelable: true });
    host.querySelector('form')?.dispatchEvent(submit);
    // The two entries come from the first press in the input and the one in the textarea. The
    // repeat, the letter and the press on the button add none.
    expect(fixture.componentInstance.sent).toEqual(['sent', 'sent']);
    expect(submit.defaultPrevented).toBe(true);
  });
});
