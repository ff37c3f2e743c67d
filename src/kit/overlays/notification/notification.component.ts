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
  output,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PointerGesture, recognisePointerGesture } from '../../services/pointer-gesture';
import { QuiIconComponent } from '../../shell/icon/icon.component';
import { QuiNotificationData, QuiNotificationType } from './notification.types';

const stateClasses: Record<QuiNotificationType, string> = {
  [QuiNotificationType.Info]: 'hasInfo',
  [QuiNotificationType.Success]: 'hasSuccess',
  [QuiNotificationType.Warning]: 'hasWarning',
  [QuiNotificationType.Disclaimer]: 'hasDisclaimer',
  [QuiNotificationType.Danger]: 'hasError',
};
/** Pixels and pixels per millisecond beyond which a notice is let go. */
const farAway = 120;
const flick = 0.4;
/** Screen readers know a place for news only after a moment, and read out what comes into it then. An alert can't wait. */
const READ_OUT_MS = 100;

/** One notice. It goes by itself after its time, and waits while a finger, the mouse or the focus rests on it. */
@Component({
  selector: 'qui-notification',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent, TranslatePipe],
  host: {
    class: 'qui-component qui-notification',
    '[class]': 'stateClass()',
    '[attr.role]': "isUrgent() ? 'alert' : 'status'",
    '(pointerenter)': 'stopTimer()',
    '(pointerleave)': 'startTimer()',
    '(focusin)': 'stopTimer()',
    '(focusout)': 'startTimer()',
  },
  templateUrl: './notification.component.html',
  styleUrl: './notification.component.scss',
})
export class QuiNotificationComponent {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  private readonly destroyRef = inject(DestroyRef);
  private timer?: ReturnType<typeof setTimeout>;

  readonly notification = input.required<QuiNotificationData>();
  readonly closed = output<void>();

  protected readonly isReadOut = signal(false);
  protected readonly isUrgent = computed(() =>
    [QuiNotificationType.Danger, QuiNotificationType.Warning].includes(this.notification().type),
  );
  protected readonly stateClass = computed(() => {
    const { type, description, fadeDuration } = this.notification();
    // More than a short word is there to be read, and closed.
    const isNote = type === QuiNotificationType.Info && (!!description || !fadeDuration);
    return isNote ? 'hasNote' : stateClasses[type];
  });

  constructor() {
    // Also when the same text comes again: its time starts anew.
    afterRenderEffect(() => this.startTimer());
    afterNextRender(() => {
      if (this.notification().isClosable) this.followFinger();
      // On a small phone the newest may lie below the end of a full stack.
      this.host.parentElement!.scrollTop = this.host.offsetTop;
    });
    const readOut = setTimeout(() => this.isReadOut.set(true), READ_OUT_MS);
    this.destroyRef.onDestroy(() => {
      this.stopTimer();
      clearTimeout(readOut);
    });
  }

  protected startTimer(): void {
    const { isAlwaysOpen, fadeDuration } = this.notification();
    this.stopTimer();
    if (!isAlwaysOpen && fadeDuration) this.timer = setTimeout(() => this.closed.emit(), fadeDuration);
  }

  protected stopTimer(): void {
    clearTimeout(this.timer);
  }

  private followFinger(): void {
    const { swipeToClose, panToClose } = this.notification();
    const isLetGo = ({ deltaX, velocityX, cancelled }: PointerGesture) =>
      !cancelled && ((swipeToClose && Math.abs(velocityX) > flick) || (panToClose && Math.abs(deltaX) > farAway));
    const stop = recognisePointerGesture(this.host, {
      axis: 'x',
      canStart: () => swipeToClose || panToClose,
      move: ({ deltaX }) => (this.host.style.translate = `${deltaX}px`),
      end: (gesture) => {
        if (isLetGo(gesture)) this.closed.emit();
        else this.host.style.translate = '';
      },
    });
    this.destroyRef.onDestroy(stop);
  }
}
