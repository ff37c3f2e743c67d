/*
 * Renders the three layouts in one host component and compares their whole class lists, so that a
 * class left over from an earlier value fails the test as much as a missing one. The host's
 * signals change the columns and the span between the checks.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiActionLayoutModule } from './action-layout.component';
import { QuiFormLayoutComponent, QuiFormLayoutModule } from './form-layout.component';
import { QuiGridModule } from './grid';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiActionLayoutModule, QuiFormLayoutModule, QuiGridModule],
  template: `
    <qui-form-layout [columns]="columns()" />
    <qui-row [hasGutters]="false"><div quiCol="custom" [quiColXs]="span()"></div></qui-row>
    <qui-action-layout><ng-template #fullActionTemplate>Pay</ng-template></qui-action-layout>
  `,
})
class LayoutsComponent {
  /**
   * The type comes from the input itself, so a value that the layout doesn't take fails to
   * compile.
   */
  readonly columns = signal<ReturnType<QuiFormLayoutComponent['columns']>>('3-2_1');
  readonly span = signal<number | string>(6);
}

describe('layouts', () => {
  it('carry exactly the classes of their current values', async () => {
    const fixture = TestBed.createComponent(LayoutsComponent);
    // Waits until the last signal change is rendered. Sorting makes the order of the classes
    // irrelevant.
    const classesOf = async (selector: string) => {
      await fixture.whenStable();
      return (fixture.nativeElement as HTMLElement).querySelector(selector)!.className.split(' ').sort().join(' ');
    };
    expect(await classesOf('qui-form-layout')).toBe(
      'qui-form-layout qui-form-layout--3-2_1columns qui-form-layout--3-columns',
    );
    // The text "2" finds the same entry as the number 2 would, since object keys are strings.
    fixture.componentInstance.columns.set('2');
    expect(await classesOf('qui-form-layout')).toBe('qui-form-layout qui-form-layout--2-columns');

    expect(await classesOf('qui-row')).toBe('qui-row qui-row--no-gutters');
    // "custom" adds no width class of its own; both classes here come from the span of 6.
    expect(await classesOf('[quiCol]')).toBe('col-6 qui-col-xs');
    // Only the leading number counts, so "4px" gives 4; "abc" has none and leaves no class at all.
    fixture.componentInstance.span.set('4px');
    expect(await classesOf('[quiCol]')).toBe('col-4 qui-col-xs');
    fixture.componentInstance.span.set('abc');
    expect(await classesOf('[quiCol]')).toBe('');

    expect(await classesOf('qui-action-layout > div')).toBe(
      'qui-action-layout__container qui-action-layout__container--full',
    );
  });
});
