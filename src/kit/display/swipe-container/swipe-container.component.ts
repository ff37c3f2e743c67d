/*
 * Shows a row as a scrolling strip of left, main and right content, where a position is nothing
 * but a scroll offset. Drags, keyboard focus and the position input all end in moveTo, which
 * scrolls, remembers the position and emits it. A resize only scrolls again, because the position
 * itself has not changed. Offsets depend on measured widths, so placing happens after rendering.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  contentChild,
  DestroyRef,
  ElementRef,
  inject,
  input,
  linkedSignal,
  output,
  TemplateRef,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { QuiLanguage, QuiLanguageService } from '#kit/services/language.service';
import { PointerGesture, recognisePointerGesture } from '#kit/services/pointer-gesture';

import { watchSize } from '../size/watch-size';
import { findNextPosition, isInSwipeArea, QuiSwipeDirection, QuiSwipePosition } from './swipe-rules';

/** A row that is swiped aside to reveal what can be done with it. */
@Component({
  selector: 'qui-swipe-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet],
  host: { class: 'qui-component qui-swipe-container' },
  template: `
    <div #left class="qui-swipe-container__left-content" (focusin)="moveTo('swipedRight')">
      <ng-container [ngTemplateOutlet]="leftContent() ?? null" />
    </div>
    <div class="qui-swipe-container__main-content" (focusin)="current() === 'closed' || moveTo('closed')">
      <ng-container [ngTemplateOutlet]="mainContent() ?? null" />
    </div>
    <div #right class="qui-swipe-container__right-content" (focusin)="moveTo('swipedLeft')">
      <ng-container [ngTemplateOutlet]="rightContent() ?? null" />
    </div>
  `,
  styleUrl: './swipe-container.component.scss',
})
export class QuiSwipeContainerComponent {
  private readonly language = inject(QuiLanguageService);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  /** The swipes that open the row. */
  readonly direction = input<QuiSwipeDirection>('left');
  /** How much of the row's width, from the side that the swipe comes from, an opening swipe may start in. */
  readonly percentageAreaToSwipe = input(100);
  readonly position = input<QuiSwipePosition>('closed');
  readonly positionChange = output<QuiSwipePosition>();

  protected readonly mainContent = contentChild('mainContent', { read: TemplateRef });
  protected readonly leftContent = contentChild('leftContent', { read: TemplateRef });
  protected readonly rightContent = contentChild('rightContent', { read: TemplateRef });
  private readonly left = viewChild.required<ElementRef<HTMLElement>>('left');
  private readonly right = viewChild.required<ElementRef<HTMLElement>>('right');
  /**
   * Follows the input, but a swipe or focus may override it until the input changes again.
   */
  protected readonly current = linkedSignal(this.position);
  private dragStart = 0;

  constructor() {
    const destroyRef = inject(DestroyRef);
    let placedFor: QuiLanguage | undefined;
    afterRenderEffect(() => {
      // Only the input and the language are tracked here. The move runs untracked, since otherwise
      // each swipe that sets the current position would run this effect again and pull the row
      // back to the input.
      const position = this.position();
      const language = this.language.currentLanguage;
      // At first and after a change of language the row stands where it belongs at once.
      untracked(() => this.moveTo(language === placedFor ? position : this.current(), language !== placedFor));
      placedFor = language;
    });
    afterNextRender(() => {
      const stop = recognisePointerGesture(this.host, {
        axis: 'x',
        // An open row may be dragged from anywhere; the area limits opening only.
        canStart: (gesture) => this.current() !== 'closed' || this.startsInArea(gesture),
        start: () => (this.dragStart = this.host.scrollLeft),
        // A finger that goes left has a negative deltaX and so raises scrollLeft: from 0, a deltaX
        // of -60 gives 60. The jump is immediate so that the row keeps up with the finger.
        move: ({ deltaX }) => this.scrollTo(this.dragStart - deltaX, true),
        end: (gesture) => this.finishDrag(gesture),
      });
      destroyRef.onDestroy(stop);
      // A row that was drawn while its page was hidden, or a phone that is turned, changes all widths.
      const stopWatching = watchSize(this.host, () => this.place(this.current(), true));
      destroyRef.onDestroy(stopWatching);
    });
  }

  protected moveTo(position: QuiSwipePosition, isImmediate = false): void {
    this.place(position, isImmediate);
    this.current.set(position);
    this.positionChange.emit(position);
  }

  private place(position: QuiSwipePosition, isImmediate: boolean): void {
    const [left, right] = [this.left().nativeElement.offsetWidth, this.right().nativeElement.offsetWidth];
    // With 60 on the left and 80 on the right, closed is 60, swipedLeft 140 and swipedRight 0.
    // Right to left, scrollLeft runs from 0 downwards, hence the minus sign.
    const offset = { closed: left, swipedLeft: left + right, swipedRight: 0 }[position];
    this.scrollTo(this.isRtl ? -offset : offset, isImmediate);
  }

  private get isRtl(): boolean {
    return this.language.currentLanguage.isRtl;
  }

  private scrollTo(scrollLeft: number, isImmediate: boolean): void {
    // An empty value removes the inline style, so the stylesheet decides again how the row
    // scrolls.
    this.host.style.scrollBehavior = isImmediate ? 'auto' : '';
    this.host.scrollLeft = scrollLeft;
  }

  private startsInArea({ event, deltaX }: PointerGesture): boolean {
    const { left, width } = this.host.getBoundingClientRect();
    // The gesture has already travelled when this is asked, so its way is taken off again: a
    // pointer at 240 with a deltaX of -10 was pressed at 250.
    const start = event.clientX - deltaX - left;
    return isInSwipeArea(this.direction(), this.isRtl, start, width, this.percentageAreaToSwipe());
  }

  private finishDrag({ cancelled, deltaX, velocityX }: PointerGesture): void {
    // The velocity at release decides, and the distance only when the velocity is 0. Right to left
    // the answer is turned round, so a finger going right there counts as leftwards and can reach
    // swipedLeft.
    const isLeftwards = (velocityX || deltaX) < 0 !== this.isRtl;
    // A cancelled drag still has to move, because the row stands wherever the finger left it.
    this.moveTo(cancelled ? this.current() : findNextPosition(this.direction(), this.current(), isLeftwards));
  }
}

export const QuiSwipeContainerModule = [QuiSwipeContainerComponent] as const;
