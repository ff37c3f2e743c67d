import { ChangeDetectionStrategy, Component, input, model, output } from '@angular/core';

import { CardPaymentMethods } from '#api/records/credit-cards/payments';
import { LabelPipe } from '#core/ui/label.pipe';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

/** The code of the method that collects only the minimum due. */
export const MINIMUM_DEDUCT = 'M';

/** What a method is called and what it means: keys or finished texts. */
export type RepaymentWords = (method: CardPaymentMethods) => { title: string; text?: string };

/** The ways to repay a card, of which one is chosen. */
@Component({
  selector: 'app-repayment-panels',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, LabelPipe, MissingContentComponent],
  template: `
    @for (method of methods(); track method.value) {
      @let words = wordsOf()(method);
      <app-choice-panel
        group="repayment"
        [attr.data-test]="'repayment-' + method.value"
        [heading]="words.title"
        [isChosen]="method.value === chosen()?.value"
        (chosen)="chosen.set(method)"
      >
        @if (words.text; as text) {
          <p>{{ text | label }}</p>
        }
      </app-choice-panel>
    } @empty {
      <app-missing-content
        icon="calendar-check"
        heading="private.creditCards.noRepayment"
        actionText="common.retry"
        (action)="retry.emit()"
      />
    }
  `,
  styleUrl: './panels.scss',
})
export class RepaymentPanelsComponent {
  readonly methods = input.required<readonly CardPaymentMethods[] | undefined>();
  readonly wordsOf = input.required<RepaymentWords>();
  readonly chosen = model<CardPaymentMethods>();

  /** The bank has offered none. */
  readonly retry = output();
}
