import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  DestroyRef,
  inject,
  input,
  type OnInit,
  output,
  signal,
  TemplateRef,
  viewChild,
} from '@angular/core';

import { QuiCarouselComponent, QuiCarouselModule } from '#kit/display/carousel/carousel.component';

/** So many slides lie ready on each side. More would take a slow phone a second to make. */
const REACH = 15;
/** After that the last swipe has come to rest. */
const REST_MS = 600;

/** One item of a list, drawn from the template inside (`let-item`); its neighbours are a swipe away. */
@Component({
  selector: 'app-slides',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgTemplateOutlet, QuiCarouselModule],
  template: `
    <qui-carousel
      gestureMode="swipe"
      [sensitivity]="15"
      [animationTiming]="250"
      [debounceTiming]="500"
      [startAt]="startAt()"
      (pointerdown)="move()"
      (pointerup)="comeToRest()"
      (pointercancel)="comeToRest()"
      (selectedSlideEvent)="choose($event)"
    >
      @for (item of near(); track item) {
        <ng-template quiCarouselItem>
          @if (item === selected() || isMoving()) {
            <div [class.neighbour]="item !== selected()">
              <ng-container [ngTemplateOutlet]="slide()" [ngTemplateOutletContext]="{ $implicit: item }" />
            </div>
          }
        </ng-template>
      }
    </qui-carousel>
  `,
  // The sheet is as high as the slide that is shown.
  styles: '.neighbour { block-size: 0; }',
})
export class SlidesComponent<T> implements OnInit {
  readonly items = input.required<readonly T[]>();
  readonly selected = input.required<T>();
  readonly selectedChange = output<T>();

  protected readonly slide = contentChild.required<TemplateRef<{ $implicit: T }>>(TemplateRef);
  private readonly carousel = viewChild.required(QuiCarouselComponent);
  private readonly first = signal(0);
  protected readonly near = computed(() => this.items().slice(this.first(), this.first() + 2 * REACH + 1));
  protected readonly startAt = signal(0);
  protected readonly isMoving = signal(false);
  private rest?: ReturnType<typeof setTimeout>;

  constructor() {
    inject(DestroyRef).onDestroy(() => clearTimeout(this.rest));
  }

  ngOnInit(): void {
    this.startAt.set(this.gatherNeighbours());
  }

  protected move(): void {
    clearTimeout(this.rest);
    this.isMoving.set(true);
  }

  protected choose(index: number): void {
    const item = this.near()[index];
    if (item === this.selected()) return;
    this.move();
    this.comeToRest();
    this.selectedChange.emit(item);
  }

  protected comeToRest(): void {
    clearTimeout(this.rest);
    this.rest = setTimeout(() => {
      this.isMoving.set(false);
      this.carousel().goToSlide(this.gatherNeighbours(), true);
    }, REST_MS);
  }

  /** Returns the position of the selected item among its neighbours. */
  private gatherNeighbours(): number {
    const index = this.items().indexOf(this.selected());
    this.first.set(Math.max(0, index - REACH));
    return index - this.first();
  }
}
