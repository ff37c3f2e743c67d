/*
 * Lets the customer pick which running finances a bundle settles beside the one being topped up.
 * Loans that are not fully paid are loaded into the list, and the ticks live in a local signal
 * until the customer goes on. Only then is the choice written to the shared top-up state, from
 * which the ticks are also filled when the page is created, so an earlier choice shows again.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { AccountNumberPipe } from '#shared/wording/account-number';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { pageCounter } from '../../application/inject-application';
import { ApplicationPage } from '../../application/pages/application-page';
import { ModalCancelPfComponent } from '../../application/pages/modal-cancel.component';
import { PfRadioBoxedComponent } from '../../parts/choice-box.component';
import { TopUpFacade } from '../top-up.facade';

/** Which of the open finances the top-up settles. Its own is always among them. */
@Component({
  selector: 'app-apply-bundle',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, ModalCancelPfComponent, MoneyPipe, PageComponent, PfRadioBoxedComponent, TranslatePipe],
  template: `
    <app-page
      heading="private.personalFinance.top_up.apply_bundle.title"
      lead="private.personalFinance.top_up.apply_bundle.subtitle"
      [barTitle]="counter"
      [nextText]="words.next"
      [load]="open"
      (next)="next()"
    >
      <app-modal-cancel-pf headerAction />
      @for (finance of open.value(); track finance.loanAccountIndex) {
        @let id = finance.loanAccountIndex;
        <app-pf-radio-boxed-component
          [attr.data-test]="'settle-' + id"
          [heading]="
            'private.personalFinance.top_up.apply_bundle.left'
              | translate: { amount: finance.account.amountLeft | money }
          "
          [description]="finance.account.number | accountNumber"
          [isFixed]="id === ownId"
          [isChosen]="id === ownId || ticked().includes(id)"
          (boxedChange)="tick(id, $event)"
        />
      }
    </app-page>
  `,
})
export class ApplyBundleComponent extends ApplicationPage {
  private readonly topUpFacade = inject(TopUpFacade);
  private readonly topUp = this.topUpFacade.application;

  protected readonly counter = pageCounter('bundle');
  /**
   * The template shows this finance as fixed and chosen by comparing ids, so it needs no place in
   * the ticked ids. The facade adds it to the settlements by itself, ahead of the others.
   */
  protected readonly ownId = this.topUp.finance?.loanAccountIndex;
  protected readonly ticked = signal(this.topUp.others.map(({ loanAccountIndex }) => loanAccountIndex));
  protected readonly open = pageLoad(() =>
    this.finances.loadLoansAccounts().pipe(map((all) => all.filter(({ isFullyPaid }) => !isFullyPaid))),
  );

  protected tick(id: number, isTicked: boolean): void {
    // A new array is built because a signal does not notify when it gets the same reference back.
    // From [2, 3], unticking 2 gives [3], and ticking 5 then gives [3, 5].
    this.ticked.update((ids) => (isTicked ? [...ids, id] : ids.filter((other) => other !== id)));
  }

  protected next(): void {
    // Ids are turned back into finances through the loaded list, so a ticked finance that is no
    // longer open drops out. With 1, 2 and 3 open and [2, 7] ticked, only 2 is kept.
    this.topUp.others = (this.open.value() ?? []).filter(({ loanAccountIndex }) =>
      this.ticked().includes(loanAccountIndex),
    );
    // The choice is stored before this event, so the following steps find it in place. The flow
    // compares the name with the same getter, so the two agree.
    this.send(this.topUpFacade.firstStepAboutYou);
  }
}
