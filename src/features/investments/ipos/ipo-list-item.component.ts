/*
 * Draws an offering or a holding as the same card. The card signal turns either record into one
 * common shape, and the template reads only that shape, so the differences stay in one place. The
 * amount decides whether the card can be used: without it, the unpriced text takes its place and
 * both the card and its button are off. Clicks are only reported, and the parent decides what they
 * lead to.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { type IpoCompanyInfoResponse, IpoCompanyRecordResponse } from '#api/records/investments/ipos';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { FigureCardComponent } from '#shared/money/figure-card.component';
import { Wording } from '#shared/wording/wording';

import { sellTotalValue } from './ipo-sell.facade';

/** An offering or a holding as a card, with the button that subscribes or sells. */
@Component({
  selector: 'app-ipo-list-item',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FigureCardComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-figure-card
      icon="rocket"
      [testId]="'ipo-' + card().index"
      [heading]="card().name"
      [subheading]="kind() ?? card().period"
      [amounts]="[card().amount]"
      [figure]="card().amount ? undefined : (card().unpriced | translate)"
      [caption]="card().caption"
      [disabled]="!card().amount"
      (open)="panelClicked.emit()"
    >
      <qui-button
        cardAction
        type="compact"
        typeStyle="tertiary"
        [attr.data-test]="'ipo-action-' + card().index"
        [text]="card().button | translate"
        [disabled]="disabled() || !card().amount"
        (execute)="buttonClicked.emit()"
      />
    </app-figure-card>
  `,
})
export class IpoListItemComponent {
  private readonly wording = inject(Wording);

  readonly ipo = input.required<IpoCompanyInfoResponse | IpoCompanyRecordResponse>();
  /** Below the name, where the card stands among other products. */
  readonly kind = input<string>();
  /** Switches only the button off. An offering without a price cannot be opened at all. */
  readonly disabled = input(false);

  /**
   * Two separate outputs, for the card itself and for the button on it, because the disabled input
   * stops the second but not the first.
   */
  readonly panelClicked = output();
  readonly buttonClicked = output();

  protected readonly card = computed(() => {
    const ipo = this.ipo();
    // The test is on the class at run time, so a holding has to be a real instance; a plain object
    // of the same shape would be taken for an offering. This is also why this class is imported as
    // a value and the other one only as a type.
    if (ipo instanceof IpoCompanyRecordResponse) {
      // A holding has no period, so its subheading is the kind or nothing. Its amount is price
      // times quantity and is undefined when either is missing, which switches the card off.
      return {
        index: ipo.index,
        name: ipo.symbolDescription,
        amount: sellTotalValue(ipo),
        caption: 'private.ipoDashboard.ipo.market_value',
        unpriced: 'private.ipoDashboard.ipo.no_market_value',
        button: 'private.ipoDashboard.ipo.sell',
      };
    }
    // The period copes with open ends. Two dates are joined by a dash, a single one stands alone
    // without a dash, and none gives an empty text.
    return {
      index: ipo.index,
      name: ipo.name,
      period: [ipo.startDate, ipo.endDate]
        .filter(Boolean)
        .map((day) => this.wording.date(day))
        .join(' – '),
      amount: ipo.amountShare,
      caption: 'private.ipoDashboard.ipo.share_price',
      unpriced: 'private.ipoDashboard.ipo.tbd',
      button: 'private.ipoDashboard.ipo.subscribe',
    };
  });
}
