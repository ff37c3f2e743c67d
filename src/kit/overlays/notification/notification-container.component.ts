/*
 * Renders the notices it is given and keeps its own element in the right spot of the page through
 * NoticePlace. The list is never changed here: a notice that ends is sent out with its data, the
 * owner drops it, and the shorter list comes back as input.
 */
import {
  afterEveryRender,
  ChangeDetectionStrategy,
  Component,
  DOCUMENT,
  ElementRef,
  inject,
  input,
  output,
  ViewEncapsulation,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { fromEvent } from 'rxjs';

import { NoticePlace } from './notice-place';
import { QuiNotificationComponent } from './notification.component';
import { QuiNotificationConfig, QuiNotificationData } from './notification.types';

/** The stack of notices, which stands in the page that is open. */
@Component({
  selector: 'qui-notification-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiNotificationComponent],
  host: {
    class: 'qui-component qui-notification-container',
    '[class]': 'placeClasses()',
    '[style.--min-width]': 'config().overlaySettings.minWidth',
    '[style.--fade-in.ms]': 'config().animations.fadeIn',
    '[style.--fade-out.ms]': 'config().animations.fadeOut',
    '(window:resize)': 'place.update()',
  },
  template: `
    @for (notification of notifications(); track notification.id) {
      <qui-notification
        animate.enter="qui-notification--entering"
        animate.leave="qui-notification--leaving"
        [notification]="notification"
        (closed)="closed.emit(notification)"
      />
    }
  `,
  styleUrl: './notification-container.component.scss',
})
export class QuiNotificationContainerComponent {
  /**
   * One instance for the whole life of the stack, because it remembers the last neighbour and the
   * time of the newest notice between calls.
   */
  protected readonly place = new NoticePlace(inject<ElementRef<HTMLElement>>(ElementRef).nativeElement);

  readonly notifications = input.required<readonly QuiNotificationData[]>();
  readonly config = input.required<QuiNotificationConfig>();
  readonly closed = output<QuiNotificationData>();

  constructor() {
    // Pages and sheets can change while the inputs stay the same, so the place is looked up after
    // every render. The last notice is the newest; an empty list passes undefined, which counts as
    // time 0 and so as no news.
    afterEveryRender({ mixedReadWrite: () => this.place.update(this.notifications().at(-1)?.shownAt) });
    // Scroll events of inner elements don't bubble up to the document, so they are caught on the
    // way down.
    const scrolling = fromEvent(inject(DOCUMENT), 'scroll', { capture: true, passive: true });
    scrolling.pipe(takeUntilDestroyed()).subscribe((event) => this.place.keepRoom(event));
  }

  /**
   * With the kit's defaults this gives the endings "center", "top" and "list".
   */
  protected placeClasses(): string {
    const { position, behavior } = this.config();
    return [position.horizontal, position.vertical, behavior]
      .map((value) => `qui-notification-container--${value.toLowerCase()}`)
      .join(' ');
  }
}
