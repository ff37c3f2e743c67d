/*
 * Sells the customer a token, or leads on to activation if one is already listed. Two loads feed
 * the page: the tokens, which also bring the price, and the account that pays. After an order the
 * tokens are loaded again, and take moves the flow on as soon as the new token is listed. The
 * registration code found on the way is left in the facade's draft for the activation step.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { SoftTokenInfo, SoftTokensResponse } from '#api/records/settings/soft-tokens';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { priceOf, type TokenPrice, VeltraTokenFacade } from '../veltra-token.facade';

/** Orders a token for its fee, or leads on to activate the one that is waiting. */
@Component({
  selector: 'app-eservice-veltra-register-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      [isBinding]="!token()"
      [heading]="token() ? 'private.e_service_veltra.status.title' : 'private.e_service_veltra.register.title'"
      [lead]="token() ? 'private.e_service_veltra.register.issued' : 'private.e_service_veltra.register.description'"
      [load]="[tokens, account]"
      [failedText]="hasOrdered ? undefined : 'private.e_service_veltra.register.failed'"
      [nextText]="
        token()
          ? 'private.e_service_veltra.register.connect'
          : ('private.e_service_veltra.register.order' | translate: { amount: price()?.fee | money })
      "
      [canGoOn]="!!token() || !!account.value()"
      (next)="goOn()"
    >
      <app-review-facts [rows]="rows()" />
      @if (!token() && !account.value()) {
        <p role="status">{{ 'private.e_service_veltra.register.no_account' | translate }}</p>
      }
    </app-page>
  `,
})
export class EServiceVeltraRegisterView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(VeltraTokenFacade);
  /**
   * Remembers that the fee has been charged. From then on goOn reloads instead of ordering, and
   * the page drops its own failure text.
   */
  protected hasOrdered = false;

  /**
   * Each load, retries included, passes through take, so the draft and the step forward are
   * handled there and not in the template.
   */
  protected readonly tokens = pageLoad(() => this.facade.loadTokens().pipe(map((tokens) => this.take(tokens))));
  protected readonly account = pageLoad(() => this.facade.loadAccount());
  /**
   * Undefined both before the tokens are loaded and when the customer has none.
   */
  protected readonly token = computed(() => this.tokens.value()?.token);
  protected readonly price = computed(() => this.tokens.value()?.price);

  private readonly order = pageAction(
    (account: Account, price: TokenPrice) => this.facade.doCreateToken(account, price),
    {
      next: () => {
        // Must be set before the retry, because take reads it to tell a load that follows an order
        // from the first one.
        this.hasOrdered = true;
        this.tokens.retry();
      },
    },
  );

  protected readonly rows = computed((): DetailRow[] => {
    // With a token there is nothing left to pay, so the serial number replaces the price rows.
    if (this.token()) return [{ label: 'private.e_service_veltra.serial_number', value: this.token()?.serialNumber }];

    const account = this.account.value();
    // A nickname takes the main place and the number becomes its note. With the nickname "Savings"
    // the value is "Savings" and the note is the number; without one the number is the value and
    // the note stays empty.
    const [name, number] = [account?.nickName, accountNumber(account?.number)];
    return [
      { label: 'private.e_service_veltra.register.account', value: name || number, note: name && number },
      { label: 'private.e_service_veltra.register.fee', value: this.price()?.feeWithoutVAT },
      { label: 'private.e_service_veltra.register.vat', value: this.price()?.vat },
      { label: 'private.e_service_veltra.register.total', value: this.price()?.fee, isTotal: true },
    ];
  });

  /** A token that is paid for and not listed yet is never ordered again. */
  protected goOn(): void {
    // The order of the checks matters: a listed token goes on, a paid order only reloads, and a
    // new order is made last. It needs both account and price, so nothing happens while either is
    // missing.
    const [account, price] = [this.account.value(), this.price()];
    if (this.token()) this.next();
    else if (this.hasOrdered) this.tokens.retry();
    else if (account && price) this.order.run(account, price);
  }

  private next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  /** Only who has no token yet needs to know the price. */
  private take(tokens: SoftTokensResponse): { token?: SoftTokenInfo; price?: TokenPrice } {
    const token = tokens.tokensList?.[0];
    // Keeps the first code that was found: a later load fills the draft only while it is still
    // empty. Both the activation and the callback request send this value.
    this.facade.draft.registrationCode ||= tokens.registrationCode ?? '';
    // After an order the customer needn't press the button again. On a first visit hasOrdered is
    // false, so an existing token is shown and waits for the button.
    if (this.hasOrdered && token) this.next();
    return { token, price: token ? undefined : priceOf(tokens) };
  }
}
