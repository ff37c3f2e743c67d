/*
 * Puts a step and a language into the root services, then draws the stepper and reads its ring and
 * text from the page. The step is set before the component exists, which works because the service
 * replays its latest value to a late subscriber. Angles are compared as rounded numbers, since a
 * third is not exact.
 */
import { TestBed } from '@angular/core/testing';

import { QuiLanguageService } from '#kit/services/language.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiStepperComponent } from './stepper.component';
import { QuiStepperService, QuiStepperStep } from './stepper.service';

describe('qui-stepper', () => {
  async function show(step: QuiStepperStep | undefined, language: string) {
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    TestBed.inject(QuiLanguageService).currentLanguageCode = language;
    TestBed.inject(QuiStepperService).nextStep(step);
    const fixture = TestBed.createComponent(QuiStepperComponent);
    await fixture.whenStable();
    return fixture.nativeElement as HTMLElement;
  }

  afterEach(() => localStorage.clear());

  // Two of three is 66.7 %, so 240 degrees of turn: -135 + 240 = 105, or 45 - 240 = -195 in
  // Arabic. A length of 0 counts as 0 %.
  it.each([
    ['en', 2, 3, 105, 'progress-2'],
    ['ar', 2, 3, -195, 'progress-2--rtl'],
    ['en', 1, 2, 45, 'offset'],
    ['en', 1, 0, -135, 'offset'],
  ])(
    'turns the ring in reading direction: %s, step %d of %d',
    async (language, stepNumber, stepLength, angle, half) => {
      const element = await show({ stepNumber, stepLength }, language);
      const ring = element.querySelector<HTMLElement>('.qui-stepper__circle-progress');
      expect(parseFloat(ring?.style.transform.slice('rotateZ('.length) ?? '')).toBeCloseTo(angle);
      expect(ring?.nextElementSibling?.className).toBe(`qui-stepper__circle-${half}`);
      expect(element.textContent).toContain('of');
    },
  );

  it('shows nothing without a step', async () => {
    expect((await show(undefined, 'en')).textContent).toBe('');
  });
});
