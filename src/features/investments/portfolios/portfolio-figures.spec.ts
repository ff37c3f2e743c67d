/*
 * Pins down the arithmetic of gains and portfolio sums, above all the cases of loss, zero result
 * and zero cost.
 */
import { Account, PortfolioCashAccount } from '#api/records/accounts/account';
import { NewPortfolioDetailRest } from '#api/records/investments/funds';
import { amountOf } from '#shared/money/money';

import { gainOf, portfolioSums, totalGainOf } from './portfolio-figures';

/**
 * The cost price matters only for its currency, which totalGainOf takes from the first share.
 */
const share = (profit: number, cost: number) =>
  new NewPortfolioDetailRest({ unrealizedProfit: amountOf(profit), costValue: amountOf(cost), costPrice: amountOf(1) });

describe('the figures of portfolios', () => {
  // 600 / 4000 is 15.00%, and -700 / 4500 is -0.1555…, rounded to -15.56%. A zero cost gives no
  // percentage instead of a division by zero.
  it.each([
    [600, 4000, { isLoss: false, percentage: '15.00%' }],
    [-700, 4500, { isLoss: true, percentage: '-15.56%' }],
    [0, 100, { isLoss: false, percentage: '0.00%' }],
    [460, 0, { isLoss: false, percentage: undefined }],
  ])('tells a result of %d on a cost of %d', (profit, cost, gain) => {
    expect(gainOf(share(profit, cost))).toMatchObject(gain);
  });

  it('works the total gain out from the sums, not from the percentages', () => {
    // 100 gained on a cost of 300 is 33.33%; averaging the single results of 100% and 0% would
    // give 50%.
    expect(totalGainOf([share(100, 100), share(0, 200)])).toMatchObject({
      amount: { value: 100, currency: 'SAR' },
      percentage: '33.33%',
    });
  });

  it('adds the shares and the cash of all portfolios', () => {
    const portfolio = (shares: number, cash: number) =>
      new Account({
        balance: amountOf(0),
        balanceShares: amountOf(shares),
        cashAccounts: [new PortfolioCashAccount({ balance: amountOf(cash) })],
      });
    // Shares add up to 1,500.30 and cash to 5.00, hence 1505.3 together.
    expect(portfolioSums([portfolio(1000.1, 2), portfolio(500.2, 3)])).toMatchObject({
      invested: { display: '1,500.30' },
      cash: { display: '5.00' },
      value: { value: 1505.3 },
    });
  });
});
