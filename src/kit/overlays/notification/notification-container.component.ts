import { ChangeDetectionStrategy, Component, input, output, ViewEncapsulation } from '@angular/core';

import { QuiNotificationComponent } from './notification.component';
import { QuiNotificationConfig, QuiNotificationData } from './notification.types';

/** The place of the notices above the page. */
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
  },
  template: `
    @for (notification of notifications(); track notification.id) {
      <qui-notification
        animate.leave="qui-notification--leaving"
        [notification]="notification"
        (closed)="closed.emit(notification)"
      />
    }
  `,
  styleUrl: './notification-container.component.scss',
})
export class QuiNotificationContainerComponent {
  readonly notifications = input.required<readonly QuiNotificationData[]>();
  readonly config = input.required<QuiNotificationConfig>();
  readonly closed = output<QuiNotificationData>();

  protected placeClasses(): string {
    const { position, behavior } = this.config();
    return [position.horizontal, position.vertical, behavior]
      .map((value) => `qui-notification-container--${value.toLowerCase()}`)
      .join(' ');
  }
}
