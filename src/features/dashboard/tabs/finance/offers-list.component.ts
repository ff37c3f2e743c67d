/*
 * Lists the offers as radio boxes and hands the chosen one to the parent only when the apply
 * button is pressed. Tapping a box merely stores its offer in `chosen`, which decides both which
 * box is marked and whether the button is enabled. The links in the boxes all open the same
 * explanation.
 */
import { ChangeDetectionStrategy, Component, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { LoanOfferLmp } from '#api/records/personal-finance/offers';
import { PfRadioBoxedComponent } from '#features/personal-finance/personal-finance.tab';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { Wording } from '#shared/wording/wording';

/** The bank's offers, one of which the calculator starts from. */
@Component({
  selector: 'app-offers-list-hub-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ExplanationComponent, PfRadioBoxedComponent, QuiButtonModule, QuiTextModule, TranslatePipe],
  template: `
    <p>{{ 'private.personalFinance.offers_subtitle' | translate }}</p>
    @for (offer of loanOffers(); track offer.id) {
      <app-pf-radio-boxed-component
        name="offer"
        [attr.data-test]="'offer-' + offer.id"
        [heading]="nameOf(offer)"
        [description]="offer.description"
        [isChosen]="offer === chosen()"
        (boxedChange)="chosen.set(offer)"
      >
        <qui-text
          type="link"
          (click)="
            explanation.open(
              'private.personalFinance.offers_learn_more_title',
              'private.personalFinance.offers_learn_more_text'
            )
          "
          >{{ 'private.personalFinance.actions.learn_more' | translate }}</qui-text
        >
      </app-pf-radio-boxed-component>
    }
    <div class="qui-page--layout-action">
      <qui-button
        type="full"
        typeStyle="primary"
        data-test="offer-apply"
        [text]="'private.personalFinance.apply_button' | translate"
        [disabled]="!chosen()"
        (execute)="applyPF.emit(chosen()!)"
      />
    </div>
    <app-explanation #explanation />
  `,
  styleUrl: '../tab.scss',
})
export class OffersListHubComponent {
  private readonly wording = inject(Wording);

  readonly loanOffers = input.required<readonly LoanOfferLmp[]>();
  /**
   * Emitted by the apply button alone; a change of choice is not reported.
   */
  readonly applyPF = output<LoanOfferLmp>();

  /**
   * Holds the offer object itself, and the template compares by identity, so a box is marked only
   * while the list contains that very object. It starts undefined, which keeps the button disabled
   * and is what lets the template write `chosen()!`.
   */
  protected readonly chosen = signal<LoanOfferLmp | undefined>(undefined);

  protected nameOf({ amount, title }: LoanOfferLmp): string {
    // Empty parts are dropped before joining, so the separator appears only between two texts:
    // "Cash" and "5,000" give "Cash • 5,000", while an offer without a title shows its amount
    // alone.
    return [title, this.wording.money(amount)].filter(Boolean).join(' • ');
  }
}
