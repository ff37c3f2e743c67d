/*
 * Renders one component for a spec and returns its fixture, its elements and a way to change its
 * inputs later.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

/** Draws a field on its own, with the kit's English texts. */
export function createField<C>(component: Type<C>, inputs: Record<string, unknown>) {
  // Must run before the component is created. A second call within one test would throw, as the
  // test module is in use by then.
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  const fixture = TestBed.createComponent(component);
  // Sets all the inputs before drawing, so required ones are there at the first render.
  const set = (changes: Record<string, unknown>) => {
    Object.entries(changes).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    fixture.detectChanges();
  };
  set(inputs);
  const host: HTMLElement = fixture.nativeElement;
  const find = <E extends HTMLElement>(selector: string) => host.querySelector(selector) as E;
  return {
    fixture,
    field: fixture.componentInstance,
    host,
    find,
    input: find<HTMLInputElement>('input, textarea'),
    set,
  };
}
