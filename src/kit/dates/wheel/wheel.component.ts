import {
  afterNextRender,
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  linkedSignal,
  model,
  signal,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { PointerGesture, recognisePointerGesture } from '#kit/services/pointer-gesture';

import { fling, turnSeconds, wheelSpeed } from './wheel-motion';
import { WheelTurning } from './wheel-turning';

/** One option of a wheel. Pickers may add fields of their own. */
export interface QuiWheelItem<T = unknown> {
  value: T;
  description: string;
}

const itemAngle = 24;
const leastEntries = 8;
/** Entries farther than this from the middle have turned their back to the customer. */
const visibleEntries = 90 / itemAngle;
const wrapCopies = 4;

let wheelCount = 0;

/**
 * An endless drum of options that is turned by hand and comes to rest on one of them.
 * For the keyboard and for screen readers it is a list box.
 */
@Component({
  selector: 'qui-ios-selector',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'qui-component qui-ios-selector' },
  templateUrl: './wheel.component.html',
  styleUrl: './wheel.component.scss',
})
export class QuiIosSelectorComponent<T = unknown> {
  /** The options, in the order in which they are turned up. An empty list leaves the wheel as it is. */
  readonly items = input<readonly QuiWheelItem<T>[]>([]);
  /** The value in the middle. A value that is not on the wheel becomes the first one that is. */
  readonly selectedValue = model<T | null>();
  /** What the wheel chooses, for screen readers. */
  readonly label = input<string>();

  private readonly wheel = viewChild.required<ElementRef<HTMLElement>>('wheel');
  private readonly drum = viewChild.required<ElementRef<HTMLElement>>('drum');
  private readonly highlight = viewChild.required<ElementRef<HTMLElement>>('highlight');

  /** The options, repeated until they reach round the drum. */
  private readonly source = linkedSignal<readonly QuiWheelItem<T>[], readonly QuiWheelItem<T>[]>({
    source: this.items,
    computation: (items, previous) => (items.length ? repeat(items) : (previous?.value ?? [])),
  });
  protected readonly entries = computed(() => {
    const source = this.source();
    const length = source.length ? source.length + 2 * wrapCopies : 0;
    return Array.from({ length }, (_, place) => this.entryAt(place - wrapCopies));
  });
  /** The band in the middle shows one more entry at each end, too. */
  protected readonly highlighted = computed(() => this.entries().slice(wrapCopies - 1, 1 - wrapCopies));
  protected readonly itemHeight = signal(0);
  protected readonly radius = computed(() => this.itemHeight() / Math.tan((itemAngle * Math.PI) / 180));
  protected readonly selectedIndex = signal(0);
  protected readonly id = `qui-ios-selector-${++wheelCount}`;

  private readonly turning = new WheelTurning(
    () => this.source().length,
    (position) => this.draw(position),
  );
  private drawnSource: readonly QuiWheelItem<T>[] = [];
  private drawnValue?: T | null;
  private isDragged = false;
  private isStoppedByPress = false;

  constructor() {
    afterRenderEffect(() => {
      // Whole pixels: over a hundred years, the parts that the browser rounds off would add up.
      this.itemHeight.set(Math.round(this.wheel().nativeElement.clientHeight / 5));
      const source = this.source();
      const value = this.selectedValue();
      untracked(() => this.follow(source, value));
    });
    const destroyed = inject(DestroyRef);
    afterNextRender(() => {
      let start = 0;
      const stopListening = recognisePointerGesture(this.wheel().nativeElement, {
        axis: 'y',
        threshold: 3,
        touchAction: 'none',
        press: () => this.press(),
        start: () => {
          this.isDragged = true;
          start = this.turning.position;
        },
        move: ({ deltaY }) => this.turning.turn(start - deltaY / this.itemHeight()),
        end: (gesture) => this.letGo(gesture),
      });
      destroyed.onDestroy(stopListening);
    });
    destroyed.onDestroy(() => this.turning.stop());
  }

  /** A finger on a turning wheel stops it. */
  private press(): void {
    this.isStoppedByPress = this.turning.isMoving;
    this.turning.stop();
  }

  private letGo({ velocityY }: PointerGesture): void {
    this.isDragged = false;
    const { target, seconds } = fling(this.turning.position, wheelSpeed(velocityY, this.itemHeight()));
    this.turning.animateTo(target, seconds, () => this.choose(target));
  }

  /** Without a drag, a wheel that was stopped between two entries goes to the nearer one. */
  protected release(): void {
    if (!this.isDragged && this.isStoppedByPress) this.turnTo(Math.round(this.turning.position));
  }

  protected pressOption(event: Event): void {
    const option = (event.target as Element).closest<HTMLElement>('[data-index]');
    if (option && !this.isStoppedByPress) this.turnTo(this.turning.nearest(Number(option.dataset['index'])));
  }

  protected pressKey(event: KeyboardEvent): void {
    const targets: Partial<Record<string, number>> = {
      ArrowDown: this.selectedIndex() + 1,
      ArrowUp: this.selectedIndex() - 1,
      Home: 0,
      End: this.items().length - 1,
    };
    const target = targets[event.key];
    if (target === undefined || !this.source().length) return;
    event.preventDefault();
    this.turnTo(this.turning.nearest(target));
  }

  /** Takes over new options and a value that was set from outside. */
  private follow(source: readonly QuiWheelItem<T>[], value: T | null | undefined): void {
    const isFirst = !this.drawnSource.length;
    const hasNewItems = source !== this.drawnSource;
    const hasNewValue = value !== this.drawnValue;
    this.drawnSource = source;
    this.drawnValue = value;
    if (!source.length) return;
    const place = source.findIndex((item) => item.value === value);
    const current = source[this.selectedIndex()]?.value;
    // New elements have no place yet.
    if (hasNewItems) this.turning.turn(Math.min(this.turning.position, source.length - 1));
    if (isFirst || (hasNewValue && (hasNewItems || value !== current))) {
      this.turnTo(Math.max(0, place), isFirst);
    } else if (hasNewItems && !this.turning.isMoving && !this.isDragged) {
      this.turnTo(place < 0 ? Math.floor(this.turning.position) : place, true);
    }
  }

  /** Chooses an entry at once and turns the wheel to it. */
  private turnTo(target: number, atOnce = false): void {
    this.choose(target);
    this.turning.animateTo(target, atOnce ? 0 : turnSeconds(target - this.turning.position));
  }

  private choose(target: number): void {
    const index = this.turning.wrap(target);
    const { value } = this.source()[index];
    this.selectedIndex.set(index);
    this.drawnValue = value;
    this.selectedValue.set(value);
  }

  /** Only two transforms and the visibility of the options change while the wheel turns. */
  private draw(turned: number): void {
    // A single option stands still, without its repetitions around it.
    const isSingle = this.source()[0] === this.source()[1];
    const position = isSingle ? Math.round(turned) : turned;
    const drum = this.drum().nativeElement;
    drum.style.transform = `translate3d(0, 0, ${-this.radius()}px) rotateX(${itemAngle * position}deg)`;
    this.highlight().nativeElement.style.transform = `translate3d(0, ${-position * this.itemHeight()}px, 0)`;
    for (const [place, option] of [...drum.children].entries()) {
      const isHidden = Math.abs(place - wrapCopies - position) > (isSingle ? 0 : visibleEntries);
      (option as HTMLElement).style.visibility = isHidden ? 'hidden' : 'visible';
    }
  }

  private entryAt(index: number) {
    const source = this.source();
    return { index, text: source[this.turning.wrap(index)].description, isCopy: index < 0 || index >= source.length };
  }
}

function repeat<T>(items: readonly T[]): readonly T[] {
  const times = Math.ceil(leastEntries / items.length);
  return times > 1 ? Array.from({ length: times }, () => items).flat() : items;
}
