/*
 * Renders the progress component for several pairs of amounts and reads the percentage from the
 * bar's ARIA attribute.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';

import { TakafulAccount } from '#api/records/takaful/policies';

import { TakafulProgressComponent } from './takaful-progress.component';

it.each([
  [{ alreadyPaidAmount: { value: 1 }, remainingAmount: { value: 3 } }, '25'],
  [{ alreadyPaidAmount: { value: 0 }, remainingAmount: { value: 0 } }, '0'],
  [{ alreadyPaidAmount: { value: 1 } }, undefined],
  [{ remainingAmount: { value: 3 } }, undefined],
])('of %j the bar shows %s per cent', (amounts, percent) => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const fixture = TestBed.createComponent(TakafulProgressComponent);
  // The contract is a required input, so it must be set before the first change detection reads
  // it.
  fixture.componentRef.setInput('contract', new TakafulAccount(amounts));
  fixture.detectChanges();
  const bar = (fixture.nativeElement as HTMLElement).querySelector('[role=progressbar]');
  // Attributes are text, hence '25' and not 25. An absent attribute would give null, so undefined
  // proves that the bar itself is not drawn.
  expect(bar?.getAttribute('aria-valuenow')).toBe(percent);
});
