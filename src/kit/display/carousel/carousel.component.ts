import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChildren,
  DestroyRef,
  ElementRef,
  inject,
  input,
  linkedSignal,
  output,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiLanguageService } from '#kit/services/language.service';
import { PointerGesture, recognisePointerGesture } from '#kit/services/pointer-gesture';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiCarouselItemDirective } from './carousel-item.directive';

/** Up to this many slides are all drawn; of more, only the neighbours of the selected one. */
const ALL_DRAWN = 5;
/** A flick of this speed (pixels per millisecond) turns the slide however short it was. */
const FLICK = 0.4;

/** A row of slides that are swiped through one by one, each a template marked with `quiCarouselItem`. */
@Component({
  selector: 'qui-carousel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiIconComponent, TranslatePipe],
  host: {
    class: 'qui-component',
    '[style.--qui-carousel-time]': "animationTiming() + 'ms'",
    '[style.--qui-carousel-slide]': "slideSizePercent() + '%'",
    '[style.--qui-carousel-gutter]': "gutterSlide() + 'px'",
    '[style.--qui-carousel-index]': 'selected()',
    '[style.--qui-carousel-count]': 'slides().length',
  },
  templateUrl: './carousel.component.html',
  styleUrl: './carousel.component.scss',
})
export class QuiCarouselComponent {
  private readonly language = inject(QuiLanguageService);

  /** How long a slide takes to come in, in milliseconds. */
  readonly animationTiming = input(250);
  /** Shows a dot for each slide. */
  readonly showControls = input(false);
  /** How many pixels a finger moves before the slide changes. */
  readonly sensitivity = input(15);
  /** How long the turns of a mouse wheel or touch pad count as one movement, in milliseconds. */
  readonly debounceTiming = input(500);
  /** Lets the neighbours of the selected slide look in from the sides. */
  readonly preview = input(false);
  /** The width of a slide in per cent of the carousel. */
  readonly slideSizePercent = input(100);
  /** "sideControls" puts an arrow on each side. */
  readonly controlsType = input<string>();
  /** The slide shown first, counted from 0. */
  readonly startAt = input(0);
  /** "swipe" lets the slides follow the finger; "none" leaves them to the dots and arrows. */
  readonly gestureMode = input<string>('swipe');
  /** Lines a slide that is narrower than the carousel up with its start instead of its middle. */
  readonly forceCustomSlideAlign = input<boolean | string>(false);
  /** The pixels between two slides. */
  readonly gutterSlide = input(0);

  /** Another slide came in, whatever brought it. */
  readonly selectedSlideEvent = output<number>();
  readonly clickedSlideEvent = output<number>();
  /** The way a finger swiped, as it looks on the screen. */
  readonly swipePanDirectionEvent = output<'left' | 'right'>();

  protected readonly hasSideControls = computed(() => this.controlsType() === 'sideControls');
  protected readonly slides = contentChildren(QuiCarouselItemDirective);
  private readonly wanted = linkedSignal(this.startAt);
  protected readonly selected = computed(() => Math.max(0, Math.min(this.wanted(), this.slides().length - 1)));
  /** Whether the slides stand still under the finger or jump, instead of gliding. */
  protected readonly isStill = signal(false);
  private readonly wrapper = viewChild.required<ElementRef<HTMLElement>>('wrapper');
  private lastWheel = 0;

  constructor() {
    const destroyRef = inject(DestroyRef);
    afterNextRender(() => {
      const stop = recognisePointerGesture(this.wrapper().nativeElement, {
        axis: 'x',
        canStart: () => this.gestureMode() !== 'none' && this.slides().length > 1,
        start: () => this.isStill.set(true),
        move: ({ deltaX }) => this.drag(deltaX),
        end: (gesture) => this.finishDrag(gesture),
      });
      destroyRef.onDestroy(stop);
    });
  }

  /** Shows a slide, counted from 0; `isImmediate` leaves out the way there. */
  goToSlide(index: number, isImmediate = false): void {
    const before = this.selected();
    this.isStill.set(isImmediate);
    this.wanted.set(index);
    if (this.selected() !== before) this.selectedSlideEvent.emit(this.selected());
  }

  protected isOutOfReach(index: number): boolean {
    const distance = Math.abs(index - this.selected());
    return distance > (this.preview() ? 1 : 0);
  }

  protected isDrawn(index: number): boolean {
    return this.slides().length <= ALL_DRAWN || Math.abs(index - this.selected()) <= 1;
  }

  /** A wheel or touch pad sends many events for one movement. */
  protected turnByWheel(event: WheelEvent): void {
    if (Math.abs(event.deltaX) <= Math.abs(event.deltaY)) return;
    event.preventDefault();
    if (event.timeStamp - this.lastWheel < this.debounceTiming()) return;
    this.lastWheel = event.timeStamp;
    this.goToSlide(this.selected() + Math.sign(event.deltaX) * this.direction);
  }

  private get direction(): 1 | -1 {
    return this.language.currentLanguage.isRtl ? -1 : 1;
  }

  private drag(distance: number): void {
    const isBeyondEnd =
      distance * this.direction > 0 ? this.selected() === 0 : this.selected() === this.slides().length - 1;
    const shown = isBeyondEnd ? distance / 4 : distance;
    this.wrapper().nativeElement.style.setProperty('--qui-carousel-drag', `${shown}px`);
  }

  private finishDrag({ deltaX, velocityX, cancelled }: PointerGesture): void {
    this.wrapper().nativeElement.style.removeProperty('--qui-carousel-drag');
    this.isStill.set(false);
    if (cancelled) return;
    const isFlick = Math.abs(velocityX) > FLICK;
    // The last movement decides: who pulls a slide back wants to keep the old one.
    const way = isFlick ? velocityX : Math.abs(deltaX) >= this.sensitivity() ? deltaX : 0;
    if (!way || way * deltaX < 0) return;
    this.swipePanDirectionEvent.emit(way < 0 ? 'left' : 'right');
    this.goToSlide(this.selected() - Math.sign(way) * this.direction);
  }
}

// The compiler finds the parts of the list only where the list itself stands.
export { QuiCarouselItemDirective };
export const QuiCarouselModule = [QuiCarouselComponent, QuiCarouselItemDirective] as const;
