/*
 * Lets the customer choose how the card is paid back. The methods are loaded for the page, wordsOf
 * supplies the title and text of each one, and the pick goes straight into the draft's signal.
 * Next stays closed until a method is chosen, even if the loaded list is empty.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { RepaymentPanelsComponent, type RepaymentWords } from '../../parts/repayment-panels.component';
import { ApplyCreditCardFacade } from '../apply-credit-card.facade';
import { repaymentTitle } from '../repayment-title';

/**
 * Keyed by the method's value. The type admits undefined, so that a code without a description has
 * to be dealt with where it is looked up.
 */
const descriptions: Readonly<Record<string, string | undefined>> = {
  M: 'private.applyCreditCard.paymentMethod.sections.select.deductMinimum.description',
  S: 'private.applyCreditCard.paymentMethod.sections.select.deductStatement.description',
};

@Component({
  selector: 'app-apply-credit-card-payment-method-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, RepaymentPanelsComponent],
  template: `
    <app-page
      canCancel
      heading="private.applyCreditCard.paymentMethod.title"
      lead="private.applyCreditCard.paymentMethod.subtitle"
      nextText="private.applyCreditCard.buttons.next"
      [load]="methods"
      [canGoOn]="!!draft.selectedPaymentMethod()"
      (next)="send('next')"
    >
      <app-repayment-panels
        [methods]="methods.value()"
        [wordsOf]="wordsOf"
        [(chosen)]="draft.selectedPaymentMethod"
        (retry)="methods.retry()"
      />
    </app-page>
  `,
})
export class ApplyCreditCardPaymentMethodViewComponent {
  private readonly facade = inject(ApplyCreditCardFacade);
  private readonly translate = inject(TranslateService);

  protected readonly send = eventSender();
  protected readonly draft = this.facade.draft;
  protected readonly methods = pageLoad(() => this.facade.getPaymentMethods());
  /**
   * An arrow function, so that it keeps its this when the panels call it.
   */
  protected readonly wordsOf: RepaymentWords = (method) => {
    const key = descriptions[method.value ?? ''];
    // The title stays a key, while the text is translated here because it needs the percentage,
    // taken from the method's description. A code other than M or S finds no key, so its text is
    // undefined, though repaymentTitle still gives it a title.
    return { title: repaymentTitle(method), text: key && this.translate.instant(key, { percent: method.description }) };
  };
}
