/*
 * Lets the customer pick one to three cheque books on a slider, once the account to order for is
 * known. The account goes into the facade's draft as soon as it is found, the number only on
 * next(). The flow then opens the summary.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { of, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { neededAccount } from '../../../needed-account';
import { ChequeBookFacade, PAGES_OF_A_BOOK } from '../../cheque-book.facade';
import { privateChequeBook } from '../../cheque-book.flow-names';

/** How many cheque books. */
@Component({
  selector: 'app-cheque-book-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountedPipe, PageComponent, QuiSliderModule, TranslatePipe],
  template: `
    <app-page
      heading="private.chequeBook.detailsView.title"
      lead="private.chequeBook.detailsView.subtitle"
      [load]="account"
      nextText="private.chequeBook.common.buttons.next"
      (next)="next()"
    >
      <h2>{{ 'private.chequeBook.detailsView.chequebookPages' | translate }}</h2>
      <p class="app-page__figure" aria-live="polite">
        {{ 'private.chequeBook.detailsView.chequebooks' | counted: books.value }}
      </p>
      <qui-slider ticks="3" [model]="books">
        <ng-template #valueTemplate
          >{{ books.value * pagesOfABook }} {{ 'private.chequeBook.detailsView.pages' | translate }}</ng-template
        >
      </qui-slider>
    </app-page>
  `,
})
export class ChequeBookDetailsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Has to stay above the fields that follow: initialisers run in order, and books reads the
   * draft's count at once.
   */
  private readonly draft = inject(ChequeBookFacade).draft;
  /**
   * Storing the account matters beyond this page, because order() takes the account's id from the
   * draft.
   */
  private readonly selected$ = neededAccount().pipe(tap((account) => (this.draft.account = account)));

  /**
   * An account already in the draft is used again, so coming back from the summary doesn't look it
   * up a second time.
   */
  protected readonly account = pageLoad(() => (this.draft.account ? of(this.draft.account) : this.selected$));
  /**
   * Starts from the draft's count, so an earlier choice reappears. With 2 books the slider's label
   * shows 2 * 25 = 50 pages.
   */
  protected readonly books = new QuiSliderFieldModel({ min: 1, max: 3, defaultValue: this.draft.count });
  protected readonly pagesOfABook = PAGES_OF_A_BOOK;

  protected next(): void {
    // Written before the event is sent, so that the summary finds the new number.
    this.draft.count = this.books.value;
    this.activeFlow.sendEvent({ name: privateChequeBook.steps.summary });
  }
}
