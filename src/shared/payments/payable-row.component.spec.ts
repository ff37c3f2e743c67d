/*
 * Checks that a payable row shows a name, and names its menu button by it, even when the item has
 * no title.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { PayableRowComponent } from './payable-row.component';

// In the second case the empty title and the undefined detail are dropped, so "3001" moves up to
// be the name and no detail is left.
it.each([
  [{ title: 'North Power', details: ['Home', '3001'] }, 'Details of North Power', 'North Power Home 3001'],
  [{ title: '', details: [undefined, '3001'] }, 'Details of 3001', '3001'],
])('the row of %j is never without a name', async (item, label, text) => {
  TestBed.configureTestingModule({
    providers: [provideTestTexts({ 'components.payments.details': 'Details of {{name}}' })],
  });
  const fixture = TestBed.createComponent(PayableRowComponent);
  fixture.componentRef.setInput('item', { ...item, icon: 'receipt' });
  fixture.componentRef.setInput('hasMenu', true);
  await fixture.whenStable();
  const row = fixture.nativeElement as HTMLElement;
  expect(row.querySelector('.menu')?.outerHTML).toContain(label);
  // Runs of white space from the template are made one blank before the comparison.
  expect(row.querySelector('.words')?.textContent.replace(/\s+/g, ' ').trim()).toBe(text);
});
