/*
 * Runs the component through the states of a move and checks which sheet is open after each, then
 * clicks through both sheets to the output.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';

import { MoveFinishedComponent } from './move-finished.component';

it('congratulates only whom it saw on the way, once, and then leads to the bills', async () => {
  const providers = [provideConnection(), provideHttpClientTesting(), provideTestTexts()];
  TestBed.configureTestingModule({ providers });
  const fixture = TestBed.createComponent(MoveFinishedComponent);
  const toBills = vi.fn();
  fixture.componentInstance.toSadadPayments.subscribe(toBills);
  // Sets the input, waits for the effect and the drawing, and returns the open sheet or null. A
  // sheet that is still leaving does not count.
  const show = async (progress?: 'underWay' | 'finished') => {
    fixture.componentRef.setInput('progress', progress);
    await fixture.whenStable();
    return document.querySelector('.qui-hub:not(.qui-leaving *)');
  };
  expect(await show('finished')).toBeNull();
  expect(await show('underWay')).toBeNull();
  expect((await show('finished'))?.textContent).toContain('private.dashboard.success.title');

  const goOn = () => document.querySelector<HTMLElement>('.qui-hub:not(.qui-leaving *) .qui-button--primary')?.click();
  goOn();
  await fixture.whenStable();
  // The first click only changes sheets; the second one, on the bills sheet, emits.
  expect(toBills).not.toHaveBeenCalled();
  goOn();
  expect(toBills).toHaveBeenCalledOnce();
  // The mark was used up above, so 'finished' opens nothing more.
  expect(await show('finished')).toBeNull();
});
