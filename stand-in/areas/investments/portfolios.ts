/*
 * Shows the customer's share portfolios, as a list with totals and one at a time with their
 * shares. Both routes read investmentsOf and value shares at quantity times price. A sale in
 * ipos.ts raises a portfolio's cash and compares its number through portfolioNumberOf, so list and
 * sale depend on the same formula.
 */
import { Router } from 'express';

import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';

import { investmentsOf, type Portfolio } from './samples.ts';

export const portfolioNumberOf = (id: number): number => 9_000_100 + id;

const cashJson = ({ cash, id }: Portfolio) => [{ id, number: `8100${portfolioNumberOf(id)}`, balance: money(cash) }];

export const portfolioRoutes = Router()
  .get('/private/v1/portifolios', (request, response) => {
    response.json(
      investmentsOf(customer(request)).portfolios.map((portfolio) => {
        // Portfolio 32 has shares worth 4,600, 460 and 3,800, together 8,860. With 815.25 in cash
        // its balance is 9,675.25.
        const worth = portfolio.shares.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
        return {
          id: portfolio.id,
          nickName: inLanguageOf(request, portfolio.nickName),
          number: String(portfolioNumberOf(portfolio.id)),
          balance: money(worth + portfolio.cash),
          balanceShares: money(worth),
          cashAccounts: cashJson(portfolio),
        };
      }),
    );
  })
  .get('/private/v2/portifolios/:position', (request, response) => {
    // The position counts from 0 in the list and isn't the id: in the amal_01 sample, 0 gives
    // portfolio 31. Text that isn't a number becomes NaN and ends in notFound.
    const portfolio = investmentsOf(customer(request)).portfolios[Number(request.params.position)] ?? notFound();
    // The profit can be negative: 250 shares bought at 18 and now at 15.20 show -700.
    response.json({
      portfolioNumber: String(portfolioNumberOf(portfolio.id)),
      cashAccounts: cashJson(portfolio),
      details: portfolio.shares.map(({ code, cost, name: [english, arabic], price, quantity }) => ({
        arabic,
        english,
        quantity,
        shareCode: code,
        costPrice: money(cost),
        costValue: money(cost * quantity),
        lastTradePrice: money(price),
        value: money(price * quantity),
        unrealizedProfit: money((price - cost) * quantity),
      })),
    });
  });
