/*
 * Swipes a carousel of three slides with synthetic pointer events and reads which slide is marked
 * active. The host screen collects the emitted slide numbers, so each drag is checked both by what
 * is shown and by what is reported. The language is set before the screen is created, because it
 * decides which way a swipe turns.
 */
import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiLanguageService } from '#kit/services/language.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiCarouselComponent, QuiCarouselModule } from './carousel.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCarouselModule],
  template: `
    <qui-carousel [sensitivity]="50" (selectedSlideEvent)="selected.push($event)">
      @for (name of names(); track name) {
        <ng-template quiCarouselItem>{{ name }}</ng-template>
      }
    </qui-carousel>
  `,
})
class ScreenComponent {
  readonly names = signal(['A', 'B', 'C']);
  readonly carousel = viewChild.required(QuiCarouselComponent);
  readonly selected: number[] = [];
}

describe('qui-carousel', () => {
  async function create(language = 'en') {
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    TestBed.inject(QuiLanguageService).currentLanguageCode = language;
    const fixture = TestBed.createComponent(ScreenComponent);
    await fixture.whenStable();
    const page: HTMLElement = fixture.nativeElement;
    const wrapper = page.querySelector('.qui-carousel-wrapper') as HTMLElement;
    const point = (type: string, clientX: number) =>
      wrapper.dispatchEvent(new PointerEvent(type, { clientX, isPrimary: true, pointerId: 1, bubbles: true }));
    return {
      screen: fixture.componentInstance,
      settle: () => fixture.whenStable(),
      // The first move repeats the starting point; the distance counts from there to the last x.
      drag: async (...xs: number[]) => {
        point('pointerdown', xs[0]);
        for (const x of xs) point('pointermove', x);
        // Held still before it is let go: no flick.
        await new Promise((resolve) => setTimeout(resolve, 120));
        // A move at the same place after the pause brings the speed down, so the distance alone
        // decides.
        point('pointermove', xs.at(-1) ?? 0);
        point('pointerup', xs.at(-1) ?? 0);
        await fixture.whenStable();
      },
      shown: () => page.querySelector('.qui-carousel-slide--active')?.textContent?.trim(),
    };
  }

  afterEach(() => localStorage.clear());

  // With a sensitivity of 50, the way from 200 to 120 is -80 and turns to slide 1, while -30 is
  // too short. A drag of +100 asks for slide -1, which is held at 0 and emits nothing. In Arabic
  // the direction is reversed, so +80 leads to slide 1.
  it.each([
    ['en', [200, 120], 'B'],
    ['en', [200, 170], 'A'],
    ['en', [200, 300], 'A'],
    ['ar', [200, 280], 'B'],
  ])('%s: a drag along %j shows slide %s', async (language, way, slide) => {
    const { drag, shown, screen } = await create(language);
    await drag(...way);
    expect(shown()).toBe(slide);
    expect(screen.selected).toEqual(slide === 'A' ? [] : [1]);
  });

  it('keeps the slide that was asked for before its data arrived', async () => {
    const { screen, settle, shown } = await create();
    screen.names.set([]);
    await settle();
    // With no slides the selection is held at 0, but the wish for 20 is kept and takes effect once
    // there are 50.
    screen.carousel().goToSlide(20, true);
    screen.names.set(Array.from({ length: 50 }, (_, index) => `Slide ${index}`));
    await settle();
    expect(shown()).toBe('Slide 20');
  });
});
