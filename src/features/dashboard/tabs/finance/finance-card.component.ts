import { booleanAttribute, ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AmountComponent } from '#shared/money/amount.component';

/** A contract that opens at a tap or, with `icon`, the offer of a product. Buttons marked `action` stand in a row below. */
@Component({
  selector: 'app-finance-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, LabelPipe, QuiIconsModule],
  template: `
    @if (icon(); as icon) {
      <div class="offer">
        <qui-icon [icon]="icon" />
        <p>{{ heading() | label }}</p>
      </div>
    } @else {
      <button type="button" class="open" [disabled]="isClosed()" (click)="opened.emit()">
        <span class="heading">
          @if (sum()?.display) {
            <app-amount [amount]="sum()" />
          } @else {
            {{ heading() | label }}
          }
        </span>
        <span class="line" [class.overdue]="isOverdue()"
          ><bdi>{{ line() }}</bdi></span
        >
      </button>
    }
    <ng-content />
    <div class="actions"><ng-content select="[action]" /></div>
  `,
  styleUrl: './finance-card.component.scss',
})
export class FinanceCardComponent {
  readonly heading = input<string>();
  /** The sum borrowed, which tells contracts of one kind apart. It takes the heading's place. */
  readonly sum = input<Amount>();
  readonly line = input<string>();
  readonly icon = input<string>();
  readonly isOverdue = input(false);
  /** There is nothing behind it. */
  readonly isClosed = input(false, { transform: booleanAttribute });
  readonly opened = output();
}
