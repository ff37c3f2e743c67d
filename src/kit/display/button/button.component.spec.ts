/*
 * Creates real buttons in the DOM and clicks them to see which presses reach `execute`. A helper
 * sets the inputs, collects the emitted presses and hands back the inner button. The last test
 * also needs test texts and the loader service, since it waits for the loader that is imported
 * later.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';

import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiButtonComponent, QuiButtonExecute } from './button.component';

describe('qui-button', () => {
  function create(inputs: Record<string, unknown> = {}) {
    const fixture = TestBed.createComponent(QuiButtonComponent);
    // Goes through `setInput`, so that the OnPush view is marked for refresh before it is checked.
    const set = (changes: Record<string, unknown>) => {
      for (const [name, value] of Object.entries(changes)) fixture.componentRef.setInput(name, value);
      fixture.detectChanges();
    };
    set(inputs);
    const pressed: QuiButtonExecute[] = [];
    fixture.componentInstance.execute.subscribe((event) => pressed.push(event));
    const button = (fixture.nativeElement as HTMLElement).querySelector('button') as HTMLButtonElement;
    return { button, pressed, set };
  }

  it('holds `execute` back while it is disabled, but lets the click through', () => {
    const { button, pressed, set } = create({ disabled: true });
    const onClick = vi.fn();
    // A click on a natively disabled button would never get to its parent.
    button.parentElement?.addEventListener('click', onClick);
    button.click();
    expect([pressed.length, onClick.mock.calls.length]).toEqual([0, 1]);
    set({ disabled: false });
    button.click();
    // One entry proves that the press held back earlier is not sent later.
    expect(pressed).toEqual([{ id: button.id, event: expect.any(Event) }]);
  });

  it.each([
    ['refuses', () => false, 0],
    ['agrees', () => true, 1],
    ['is not a function', 'no', 1],
  ])('asks `validate` before a press counts: it %s', (_case, validate, presses) => {
    const { button, pressed } = create({ validate });
    button.click();
    expect(pressed).toHaveLength(presses);
  });

  it('never submits the form around it and has an id of its own', () => {
    const [first, second] = [create().button, create().button];
    expect(first.type).toBe('button');
    expect(first.id).toMatch(/^quiButton_.+/);
    expect(second.id).not.toBe(first.id);
  });

  it('shows the loader in the place of its icon while work is in progress', async () => {
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    const { button, set } = create({ icon: 'bell', withLoader: true });
    const icons = () =>
      [...button.querySelectorAll('qui-icon')].map((icon) => icon.className.match(/qui-icon-\w+/)?.[0]);
    // The loader comes by dynamic import, so its container appears some time after the first
    // render.
    await vi.waitFor(() => expect(button.querySelector('qui-loader-container')).not.toBeNull());
    expect(icons()).toEqual(['qui-icon-bell']);
    // The subject never emits or completes, so this work lasts until it is unsubscribed.
    const work = new Subject<void>().subscribe();
    TestBed.inject(QuiLoaderService).waitFor(work);
    // Changes no input and just refreshes the view.
    set({});
    expect(icons()).toEqual(['qui-icon-spinner']);
    work.unsubscribe();
  });
});
