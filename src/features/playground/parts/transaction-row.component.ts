/*
 * Turns one sample transaction into a list item. The status is settled first, with a default for
 * rows that have none, and from it follow the row's classes, the colour of the icon, the extra
 * "pending" line and, if the row names no icon, the icon itself. Title and time pass through
 * translation, but the amount does not.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/**
 * Only title and amount are required. A row without a time shows the text of
 * "playground.page.minutes-ago".
 */
export interface SampleTransaction {
  /** A text key. */
  title: string;
  /**
   * Ready to show, with its sign and, where wanted, its currency. The template isolates it and
   * sets it left to right, so a value such as "+1,200.00" keeps its order in an Arabic line too.
   */
  amount: string;
  status?: 'default' | 'income' | 'pending';
  bookmarked?: boolean;
  /** When it was, as a text key. */
  time?: string;
  /** The picture, if it does not follow from the status. */
  icon?: string;
}

/** One transaction of a sample list. */
@Component({
  selector: 'app-transaction-row',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiListItemModule, TranslatePipe],
  template: `
    <qui-list-item
      class="qui-list-item--secondary"
      [class.qui-list-item--secondary--bookmarked]="row().bookmarked"
      [class.qui-list-item--secondary--income]="status() === 'income'"
      [class.qui-list-item--secondary--pending]="status() === 'pending'"
    >
      <qui-list-item-left-icon class="qui-list-item--secondary__left-icon">
        <qui-icon
          class="qui-squared-icon"
          [class.qui-squared-icon--orange]="status() === 'default'"
          [class.qui-squared-icon--green]="status() === 'income'"
          [icon]="icon()"
        />
      </qui-list-item-left-icon>
      <qui-list-item-left-content>
        <div class="qui-list-item--secondary__title-row">
          @if (row().bookmarked) {
            <qui-icon icon="bookmark-fill" />
          }
          <h4 class="qui-list-item--secondary__title">{{ row().title | translate }}</h4>
        </div>
        <div class="qui-list-item--secondary__last-update">
          {{ row().time ?? 'playground.page.minutes-ago' | translate }}
        </div>
      </qui-list-item-left-content>
      <qui-list-item-right-content>
        <bdi class="qui-list-item--secondary__amount" dir="ltr">{{ row().amount }}</bdi>
        @if (status() === 'pending') {
          <div class="qui-list-item--secondary__status">{{ 'playground.page.pending' | translate }}</div>
        }
      </qui-list-item-right-content>
    </qui-list-item>
  `,
})
export class TransactionRowComponent {
  readonly row = input.required<SampleTransaction>();
  /**
   * Gives the template one value to compare with, so a row without a status gets the orange icon
   * just like one marked "default".
   */
  protected readonly status = computed(() => this.row().status ?? 'default');
  /**
   * An icon set on the row wins over the status. Without one, only "income" is set apart; pending
   * and default rows share the other picture.
   */
  protected readonly icon = computed(
    () => this.row().icon ?? (this.status() === 'income' ? 'tray-arrow-up' : 'tray-arrow-down'),
  );
}
