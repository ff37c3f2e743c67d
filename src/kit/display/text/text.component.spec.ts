/*
 * Draws a text inside a screen whose signals feed its inputs, then reads the elements and host
 * classes that result. Each test changes signals and detects changes by hand before it looks
 * again. Together they cover the element chosen for a type, the classes of the other properties
 * and the gaps around the text.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiTextComponent } from './text.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextComponent],
  template: `
    <qui-text
      class="from-screen"
      [type]="type()"
      [color]="color()"
      [fontSize]="fontSize()"
      [style]="style()"
      [space]="space()"
      >Hello</qui-text
    >
  `,
})
class ScreenComponent {
  readonly type = signal<string | undefined>('paragraph');
  readonly color = signal<string | undefined>(undefined);
  readonly fontSize = signal<string | undefined>(undefined);
  readonly style = signal<string | undefined>(undefined);
  readonly space = signal<string>('none');
}

describe('qui-text', () => {
  function create() {
    const fixture = TestBed.createComponent(ScreenComponent);
    fixture.detectChanges();
    const host = (fixture.nativeElement as HTMLElement).querySelector('qui-text') as HTMLElement;
    return { fixture, host, screen: fixture.componentInstance };
  }

  // An empty type falls back to line and becomes a SPAN, whereas an unknown one such as h7 gets no
  // element, and its text is not shown at all.
  it.each([
    ['paragraph', 'P', 'Hello'],
    ['h3', 'H3', 'Hello'],
    ['', 'SPAN', 'Hello'],
    ['h7', undefined, ''],
  ])('writes the type "%s" as the element %s', (type, element, text) => {
    const { fixture, host, screen } = create();
    screen.type.set(type);
    fixture.detectChanges();
    const wrapper = host.querySelector(`.qui-text--type--${type || 'line'}--text`);
    expect(wrapper?.tagName).toBe(element);
    expect(host.textContent?.trim()).toBe(text);
  });

  it('gives a class to listed values only and leaves the classes of the screen alone', () => {
    const { fixture, host, screen } = create();
    // Sorted on both sides, because the order of classes carries no meaning. Properties left
    // undefined add none.
    expect(host.className.split(' ').sort()).toEqual(
      ['from-screen', 'qui-component', 'qui-text', 'qui-text--type--paragraph'].sort(),
    );
    // Added past Angular's bindings, to prove that a later change of the bound classes takes away
    // only its own.
    host.classList.add('qui-text--reference-number');
    screen.color.set('terciary');
    screen.fontSize.set('m');
    screen.style.set('italic');
    fixture.detectChanges();
    expect(host.classList).toContain('qui-text--color--terciary');
    // The short name m stands beside a different ending, body, in the list of sizes.
    expect(host.classList).toContain('qui-text--font-size--body');
    expect(host.classList).toContain('qui-text--font-style--italic');
    // The list knows only the spelling "terciary", so this value matches nothing and the earlier
    // colour class must go as well.
    screen.color.set('tertiary');
    fixture.detectChanges();
    expect(host.className).not.toContain('--color--');
    expect(host.classList).toContain('qui-text--reference-number');
    expect(host.classList).toContain('from-screen');
  });

  it('puts one gap on each side of the text', () => {
    const { fixture, host, screen } = create();
    // The value both switches on the gap before and the gap after, which gives three children with
    // the text in the middle.
    screen.space.set('both');
    fixture.detectChanges();
    expect([...host.children].map((child) => child.className)).toEqual([
      'qui-text__space',
      'qui-text--type--paragraph--text',
      'qui-text__space',
    ]);
  });
});
