import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { FoundTextDirective } from './found-text.directive';

/** "planned" is money that has not moved yet, "none" a sum that is no movement, such as a balance. */
export type Direction = 'in' | 'out' | 'planned' | 'none';

/** Money that came, went or is to go: what it was, when, and how much. Lists draw hundreds of them while they scroll. */
@Component({
  selector: 'app-transaction-row',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FoundTextDirective, QuiIconsModule, TranslatePipe],
  template: `
    <button type="button" class="row" [attr.data-test]="testId()" (click)="open.emit()">
      <qui-icon
        class="qui-squared-icon"
        [class]="iconLook()"
        [icon]="icon() ?? (isIncome() ? 'tray-arrow-down' : 'tray-arrow-up')"
      />
      <span class="words">
        <span [appFoundText]="title()" [search]="search()"></span>
        @if (isSaved()) {
          <qui-icon class="saved" icon="bookmark-fill" role="img" [label]="'private.accounts.saved' | translate" />
        }
        <span class="small" [appFoundText]="subtitle()" [search]="search()"></span>
      </span>
      <span class="sum" [class.income]="isIncome()">
        <bdi dir="ltr">{{ sign() }}<span [appFoundText]="figures()" [search]="search()"></span></bdi>
        @if (amountNote(); as note) {
          <span class="small">{{ note | translate }}</span>
        }
        <ng-content />
      </span>
    </button>
  `,
  styleUrl: './transaction-row.component.scss',
})
export class TransactionRowComponent {
  /** The name of the row for browser tests. */
  readonly testId = input<string>();
  readonly title = input<string>();
  readonly subtitle = input<string>();
  readonly amount = input<Amount>();
  /** The key of a small line below the amount. */
  readonly amountNote = input<string>();
  /** In place of the arrow. */
  readonly icon = input<string>();
  readonly isSaved = input<boolean>();
  /** By default the sign of the amount says whether money came or went. */
  readonly direction = input<Direction>();
  /** Marked where it stands in the row. */
  readonly search = input('');

  readonly open = output();

  private readonly isPlanned = computed(() => this.direction() === 'planned');
  protected readonly isIncome = computed(() =>
    this.direction() ? this.direction() === 'in' : (this.amount()?.value ?? 0) > 0,
  );
  protected readonly sign = computed(() =>
    !this.figures() || this.isPlanned() || this.direction() === 'none' ? '' : this.isIncome() ? '+' : '−',
  );
  protected readonly figures = computed(() => this.amount()?.display?.replace(/^-/, ''));
  protected readonly iconLook = computed(() =>
    this.isPlanned() ? 'qui-squared-icon--orange' : this.isIncome() ? 'qui-squared-icon--green' : '',
  );
}
