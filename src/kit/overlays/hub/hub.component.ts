import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';

import { QuiScrollRegionDirective } from '../../layout/scroll-region.directive';
import { PointerGesture, recognisePointerGesture } from '../../services/pointer-gesture';
import { QuiDialogDirective } from '../dialog.directive';
import { QuiHubConfig, QuiHubDirection } from './hub.types';

/** The part of its height, or the speed in pixels per millisecond, at which a pulled hub closes. */
const pulledAway = 0.3;
const flick = 0.5;

/** The sheet itself. It follows the finger and closes when it is pulled back to where it came from. */
@Component({
  selector: 'qui-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiDialogDirective, QuiScrollRegionDirective],
  host: { class: 'qui-component' },
  template: `
    <div
      #sheet
      quiDialog
      [class]="['qui-hub', fromTop() ? 'qui-hub--from-top' : '', config().customHubClass ?? ''].join(' ')"
      [style.--hub-top]="toLength(config().top, 'px')"
      [style.block-size]="toLength(config().height, '%')"
    >
      @if (!config().disableClose) {
        <div class="qui-hub__grip"></div>
      }
      @if (config().headerTemplate; as header) {
        <div class="qui-hub__header"><ng-container [ngTemplateOutlet]="header" /></div>
      }
      <div class="qui-hub__content" quiScrollRegion><ng-container [ngTemplateOutlet]="template()" /></div>
    </div>
  `,
  styleUrl: './hub.component.scss',
})
export class QuiHubComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly sheet = viewChild.required<ElementRef<HTMLElement>>('sheet');

  readonly template = input.required<TemplateRef<unknown>>();
  readonly config = input.required<QuiHubConfig>();
  /** The customer has pulled the hub away. */
  readonly dismissed = output<void>();

  protected readonly fromTop = computed(() => this.config().direction === QuiHubDirection.topToBottom);

  constructor() {
    afterNextRender(() => {
      if (!this.config().disableClose) this.followFinger(this.sheet().nativeElement);
    });
  }

  /** A length for a style: numbers, also written as text, get the unit. */
  protected toLength(value: number | string | undefined, unit: string): string | null {
    if (value === undefined || value === 'auto') return null;
    return Number.isNaN(Number(value)) ? `${value}` : `${value}${unit}`;
  }

  private followFinger(sheet: HTMLElement): void {
    const wayOut = this.fromTop() ? -1 : 1;
    const distance = ({ deltaY }: PointerGesture) => Math.max(0, deltaY * wayOut);
    const stop = recognisePointerGesture(sheet, {
      axis: 'y',
      touchAction: 'auto',
      canStart: (gesture) => distance(gesture) > 0 && !canScroll(gesture.event.target as Element, sheet, -wayOut),
      start: () => (sheet.style.transition = 'none'),
      move: (gesture) => (sheet.style.translate = `0 ${distance(gesture) * wayOut}px`),
      end: (gesture) => {
        const isFar = distance(gesture) > sheet.offsetHeight * pulledAway;
        if (!gesture.cancelled && (isFar || gesture.velocityY * wayOut > flick)) return this.dismissed.emit();
        sheet.style.transition = '';
        sheet.style.translate = '';
      },
    });
    this.destroyRef.onDestroy(stop);
  }
}

/** Whether something under the finger can still scroll that way; only then does the finger scroll. */
function canScroll(target: Element, sheet: Element, direction: number): boolean {
  for (let element: Element | null = target; element && element !== sheet; element = element.parentElement) {
    const below = element.scrollHeight - element.clientHeight - element.scrollTop;
    if ((direction < 0 ? element.scrollTop : below) > 1) return true;
  }
  return false;
}
