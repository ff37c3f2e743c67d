/*
 * Gives each step of buying and selling gold its own component, while both directions share the
 * same three screens. A wrapper only provides the trade side and renders the shared screen, which
 * takes its texts, facade, events and total from that side.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { buying, selling, TRADE_SIDE } from '../trade-sides';
import { GoldReviewComponent } from './gold-review.component';
import { GoldTradedComponent } from './gold-traded.component';
import { GoldWeightComponent } from './gold-weight.component';

/**
 * Provided on the wrapper, so the screen inside finds it through the element injector. The token
 * has no default value: a shared screen needs such a provider above it, or its injection fails. A
 * new step has to list the provider of its own direction.
 */
const buys = { provide: TRADE_SIDE, useValue: buying };
const sells = { provide: TRADE_SIDE, useValue: selling };

@Component({
  selector: 'app-buy-gold-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GoldWeightComponent],
  providers: [buys],
  template: '<app-gold-weight />',
})
export class BuyGoldMainViewComponent {}

@Component({
  selector: 'app-buy-gold-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GoldReviewComponent],
  providers: [buys],
  template: '<app-gold-review />',
})
export class BuyGoldReviewComponent {}

@Component({
  selector: 'app-buy-gold-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GoldTradedComponent],
  providers: [buys],
  template: '<app-gold-traded />',
})
export class BuyGoldSuccessComponent {}

@Component({
  selector: 'app-sell-gold-amount-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GoldWeightComponent],
  providers: [sells],
  template: '<app-gold-weight />',
})
export class SellGoldAmountViewComponent {}

@Component({
  selector: 'app-sell-gold-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GoldReviewComponent],
  providers: [sells],
  template: '<app-gold-review />',
})
export class SellGoldReviewViewComponent {}

@Component({
  selector: 'app-sell-gold-receipt-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GoldTradedComponent],
  providers: [sells],
  template: '<app-gold-traded />',
})
export class SellGoldReceiptViewComponent {}
