/*
 * Offers one button for each kind of notification, so that their looks can be compared. The
 * template loops over a table that pairs a caption with a function; a click runs the function,
 * which translates its texts and calls the matching method of the notification service.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';

@Component({
  selector: 'app-notification-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  template: `
    @for (notice of notices; track notice.caption) {
      <qui-text color="secondary" fontSize="xxs">{{ 'playground.notice.' + notice.caption | translate }}</qui-text>
      <qui-button type="full" typeStyle="secondary" (execute)="notice.show()">
        {{ 'playground.notice.show' | translate }}
      </qui-button>
      <qui-separator type="empty" />
    }
  `,
})
export class NotificationExampleComponent {
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);

  /**
   * The caption is both the end of the translation key and the tracking key of the loop, so it has
   * to be unique. The arrow functions keep this bound to the component when the template calls
   * show().
   */
  protected readonly notices = [
    { caption: 'note', show: () => this.showNote() },
    { caption: 'note-danger', show: () => this.showNoteDanger() },
    { caption: 'disclaimer', show: () => this.showNotification() },
    { caption: 'danger', show: () => this.showNotificationDanger() },
    { caption: 'success', show: () => this.showNotificationSuccess() },
  ];

  private showNote(): void {
    // A note is an info notification at the Trivial level; the louder samples below use Important.
    this.notifications.info({ title: this.text('saved-all'), level: QuiNotificationLevel.Trivial });
  }

  private showNoteDanger(): void {
    // Passes its text as HTML in the description so that the span can carry the alert class. The
    // translation is inserted into that string as it is, so characters such as < in it would count
    // as markup.
    this.notifications.info({
      title: '',
      level: QuiNotificationLevel.Trivial,
      isHTML: true,
      description: `<span class="qui-notification__title alert">${this.text('emergency')}</span>`,
    });
  }

  private showNotification(): void {
    // The one sample that sets isAlwaysOpen, combined with isClosable false.
    this.notifications.disclaimer({
      title: this.text('hours'),
      description: this.text('hours-text'),
      isClosable: false,
      isAlwaysOpen: true,
      level: QuiNotificationLevel.Important,
    });
  }

  private showNotificationDanger(): void {
    this.notifications.danger({
      title: this.text('expired'),
      description: this.text('expired-text'),
      isClosable: true,
      level: QuiNotificationLevel.Important,
    });
  }

  private showNotificationSuccess(): void {
    this.notifications.success({
      title: this.text('saved'),
      isClosable: false,
      level: QuiNotificationLevel.Important,
    });
  }

  private text(name: string): string {
    // Looks the text up at the moment of the click, so a notification uses the language active
    // then and does not change if the language is switched later. For 'saved' the key is
    // 'playground.notice.saved'; instant returns the key itself when there is no translation.
    return this.translate.instant(`playground.notice.${name}`);
  }
}
