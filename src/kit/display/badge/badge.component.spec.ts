/*
 * Feeds one badge a run of colours and checks its classes and the logged warnings.
 */
import { TestBed } from '@angular/core/testing';

import { QuiBadgeComponent } from './badge.component';

it('keeps its colour when it gets one that does not exist, and says so', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const fixture = TestBed.createComponent(QuiBadgeComponent);
  const classesFor = (color: string) => {
    fixture.componentRef.setInput('color', color);
    fixture.detectChanges();
    return (fixture.nativeElement as HTMLElement).querySelector('span')?.className;
  };
  // No valid colour came before this one, so there is no colour class to keep.
  expect(classesFor('warning')).toBe('qui-badge');
  expect(classesFor('warnning')).toBe('qui-badge qui-badge-warnning');
  // The refused colour leaves the class from the step before.
  expect(classesFor('purple')).toBe('qui-badge qui-badge-warnning');
  expect(warn.mock.calls).toEqual([
    ['QuiBadgeComponent: Invalid Color value'],
    ['QuiBadgeComponent: Invalid Color value'],
  ]);
});
