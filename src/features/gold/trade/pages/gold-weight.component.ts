/*
 * Takes a weight in grams, estimates its price from the current rate and asks the bank for a
 * quote. Loading starts with the gold account; then come the rate, the daily limit and the trading
 * hours. The estimate, the limit check and the criteria for going on are computed from those
 * results, the field and the timer. Closed trading hours, found at loading or when the quote is
 * requested, lock the screen.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  effect,
  inject,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { filter, forkJoin, map, type Observable, switchMap, tap } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { amountOf, covers, knownPrice } from '#shared/money/money';
import { QuoteTimer } from '#shared/money/quote-timer';
import { QuoteValidityComponent } from '#shared/money/quote-validity.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { DailyLimitComponent } from '../../daily-limit.component';
import { sellGold } from '../../gold.flow-names';
import { GoldAccountFacade } from '../../gold-account.facade';
import { openedGold } from '../../opened-gold';
import { RATE_SECONDS } from '../gold-trade.facade';
import { injectRateRow } from '../trade-rows';
import { TRADE_SIDE } from '../trade-sides';
import { GoldWeightFormModel } from './gold-weight-form.model';

/** How many grams, and about what they come to. The bank names the exact price on the review. */
@Component({
  selector: 'app-gold-weight',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DailyLimitComponent,
    DetailRowsComponent,
    GenericInfoModalComponent,
    InfoSheetComponent,
    LoadingComponent,
    MissingContentComponent,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiNumberFieldModule,
    QuoteValidityComponent,
    TranslatePipe,
  ],
  templateUrl: './gold-weight.component.html',
  styles: ':host { display: contents; }',
})
export class GoldWeightComponent {
  private readonly side = inject(TRADE_SIDE);
  private readonly facade = inject(this.side.facade);
  private readonly notifications = inject(QuiNotificationService);
  private readonly openGold = openedGold();
  private readonly translate = inject(TranslateService);
  private readonly rateRow = injectRateRow();
  private readonly closedModal = viewChild.required(GenericInfoModalComponent);
  protected readonly gold = inject(GoldAccountFacade);

  protected readonly texts = this.side.texts;
  protected readonly form = new GoldWeightFormModel();
  protected readonly timer = new QuoteTimer();
  protected readonly isTradingHours = signal(true);

  /**
   * Lazy, because the rate is wanted only once the gold account is open: limit starts it through
   * retry(). Each rate that passes knownPrice() restarts the timer; if that call throws, the
   * stream fails and the timer is not started.
   */
  protected readonly rate = pageLoad(
    () =>
      this.facade.getRate().pipe(
        tap((rate) => {
          knownPrice(rate);
          this.timer.start(RATE_SECONDS);
        }),
      ),
    { isLazy: true },
  );
  /**
   * The account must be opened first, since linkedAccount decides whether a rate is fetched at
   * all. Limit and hours are then requested side by side. forkJoin waits for both, so a failure of
   * either fails the whole load. Only the limit is kept, as checkHours() has already acted on a
   * closed market.
   */
  protected readonly limit = pageLoad(() =>
    this.openGold().pipe(
      tap(() => this.gold.linkedAccount && this.rate.retry()),
      switchMap(() => forkJoin([this.gold.getLimit(), this.checkHours()])),
      map(([limit]) => limit),
    ),
  );
  /**
   * Hours are checked again because trading may have closed since the screen was loaded. A false
   * answer is stopped by the filter, so no quote is requested; checkHours() has by then shown why.
   */
  protected readonly quote = pageAction(
    () =>
      this.checkHours().pipe(
        filter(Boolean),
        switchMap(() => this.facade.postOwnTransfers(this.form.weight.value)),
      ),
    { flow: sellGold, next: this.side.events.quoted },
  );

  /**
   * Undefined means that no rate is known, which differs from a price of zero. An empty or
   * negative weight counts as 0: at a rate of 250, a weight of 20 gives 5000 and a weight of -20
   * gives 0.
   */
  private readonly price = computed(() => {
    const { value, currency } = this.rate.value() ?? {};
    return value === undefined ? undefined : amountOf(value * Math.max(0, this.form.weight.value ?? 0), currency);
  });
  /**
   * Compares only amounts in the same currency. With no price, or with a limit in another
   * currency, the answer is false and the limit does not hold the customer back here.
   */
  private readonly isAmountExceeded = computed(() => {
    const available = this.limit.value()?.availableLimit;
    return !!this.price() && available?.currency === this.price()?.currency && !covers(available, this.price());
  });
  /**
   * Covers hours, price, limit and timer, but not the field's own validators. A weight they reject
   * can still pass here.
   */
  protected readonly passesCriteria = computed(
    () => this.isTradingHours() && !!this.price() && !this.isAmountExceeded() && !this.timer.isOver(),
  );
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.sellGold.sellGoldAmount.held', value: this.gold.selectedGoldAccount?.balance },
    this.rateRow(this.rate.value()),
    { id: 'price', label: 'private.sellGold.sellGoldAmount.value', value: this.price(), isTotal: true },
  ]);

  constructor() {
    // A single digit may still become a weight. The effect must not read the field that it changes.
    const hasTwoDigits = computed(() => Math.abs(this.form.weight.value ?? 0) > 9);
    // Both values read here are booleans from computed signals, so the effect runs again only when
    // one of them flips. Typing 20 and then 30 changes neither as long as the limit still covers
    // the price.
    effect(() => {
      const error = this.isAmountExceeded()
        ? this.translate.instant('private.sellGold.sellGoldAmount.dailyLimitExceeded')
        : '';
      // Read outside untracked(), or the effect would not run again when the second digit is
      // typed.
      const isTyped = hasTwoDigits();
      // The error is set before errors are shown, so the limit message is among them. A weight of
      // 5 stores it without showing it yet.
      untracked(() => {
        this.form.weight.customErrors = error;
        if (isTyped) this.form.weight.showErrorsInView();
      });
    });
    // The closing notice cannot be dismissed by the customer, so it is taken away with the screen.
    // While trading is open this is skipped, because the call would hide the notifications of
    // others too.
    inject(DestroyRef).onDestroy(() => this.isTradingHours() || this.notifications.hideAllNotifications());
  }

  /**
   * Passes the answer on unchanged and locks the screen when it is false, so callers need not
   * handle the closed case themselves.
   */
  private checkHours(): Observable<boolean> {
    return this.facade.checkHours().pipe(tap((isOpen) => isOpen || this.closeTrading()));
  }

  /**
   * Nothing in this class opens trading again, so the lock lasts as long as the component. The
   * required view child throws when read before the view exists, so this must not be called during
   * construction.
   */
  private closeTrading(): void {
    this.isTradingHours.set(false);
    this.form.weight.disabled = true;
    this.closedModal().open();
    this.notifications.disclaimer({
      title: this.translate.instant('private.sellGold.dailyTradeLimitation.tradingHoursTitle'),
      description: this.translate.instant('private.sellGold.dailyTradeLimitation.tradingHoursSubtitle'),
      isClosable: false,
      isAlwaysOpen: true,
      level: QuiNotificationLevel.Important,
    });
  }
}
