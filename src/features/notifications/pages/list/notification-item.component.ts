/*
 * Draws a notice as one button that reports taps and decides nothing itself. The parent passes in
 * the mode and both states, so a tap shows its effect once the parent has changed them.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { CustomerNotificationHistory } from '#api/records/notifications/alerts';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { BankDatePipe } from '#shared/wording/wording.pipes';

/** One notice. The list keeps what is selected and unfolded, since it drops the rows that are out of sight. */
@Component({
  selector: 'app-notification-item',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [BankDatePipe, QuiIconsModule, TranslatePipe],
  template: `
    @let notice = notification();
    <button
      type="button"
      [class.unread]="!notice.read"
      [attr.data-test]="'notice-' + notice.messageId"
      [attr.aria-pressed]="changeSelectionMode() ? isChecked() : null"
      [attr.aria-expanded]="changeSelectionMode() ? null : isUnfolded()"
      (click)="tapped.emit()"
    >
      @if (changeSelectionMode()) {
        <span class="check" [class.checked]="isChecked()"><qui-icon icon="check" /></span>
      }
      <span class="text">
        <span class="title">
          <bdi>{{ notice.title || notice.subject }}</bdi>
          @if (!notice.read) {
            <span class="dot" role="img" [attr.aria-label]="'private.notifications.unread' | translate"></span>
          }
        </span>
        <bdi class="content" [class.folded]="!isUnfolded()">{{ notice.content }}</bdi>
        <small>{{ notice.sentDate | bankDate: 'withTime' }}</small>
      </span>
    </button>
  `,
  styleUrl: './notification-item.component.scss',
})
export class NotificationItemComponent {
  /**
   * A missing title is replaced by the subject. A notice without a `read` value shows as unread.
   */
  readonly notification = input.required<CustomerNotificationHistory>();
  /**
   * Switches what the button tells assistive technology: pressed or not while selecting, expanded
   * or not otherwise. The attribute that doesn't apply is null and so is removed.
   */
  readonly changeSelectionMode = input(false);
  /**
   * Has no effect outside selection mode.
   */
  readonly isChecked = input(false);
  /**
   * Still applies in selection mode, so an unfolded notice stays open while others are being
   * selected.
   */
  readonly isUnfolded = input(false);
  /**
   * Carries no value. The parent has to know which notice the row belongs to.
   */
  readonly tapped = output();
}
