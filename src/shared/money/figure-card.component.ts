import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { AmountComponent } from './amount.component';

/** A card that leads with one or more sums and opens what they stand for. Content marked `cardAction` is tapped apart. */
@Component({
  selector: 'app-figure-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, LabelPipe, QuiIconsModule],
  template: `
    <button type="button" class="open" [disabled]="disabled()" [attr.data-test]="testId()" (click)="open.emit()">
      <span class="head">
        @if (icon(); as icon) {
          <qui-icon class="qui-squared-icon" [icon]="icon" />
        }
        <span class="name">
          <bdi>{{ heading() }}</bdi>
          @if (subheading(); as text) {
            <small
              ><bdi>{{ text }}</bdi></small
            >
          }
        </span>
        @if (!disabled()) {
          <qui-icon class="chevron" icon="chevronRight" />
        }
      </span>
      @for (amount of amounts(); track $index) {
        @if (amount) {
          <app-amount class="figure" [amount]="amount" />
        }
      }
      @if (figure(); as text) {
        <span class="figure">{{ text }}</span>
      }
      <small>{{ caption() | label }}</small>
      <ng-content />
    </button>
    <div class="actions"><ng-content select="[cardAction]" /></div>
  `,
  styleUrl: './figure-card.component.scss',
})
export class FigureCardComponent {
  /** Finished texts. */
  readonly heading = input<string>();
  readonly subheading = input<string>();
  readonly icon = input<string>();
  readonly amounts = input<readonly (Pick<Amount, 'display' | 'currency'> | undefined)[]>([]);
  /** In place of sums: a count, or a word. */
  readonly figure = input<string | number>();
  /** What the figures are: a key or a finished text. */
  readonly caption = input<string>();
  readonly disabled = input(false);
  readonly testId = input<string>();

  readonly open = output();
}
