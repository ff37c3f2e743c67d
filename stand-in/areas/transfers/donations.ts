/*
 * Lists the charities with their purposes and logos, and takes donations as a two-phase resource.
 * The amount is measured in riyals both for the CHARITY limit and for the debit; commit hands over
 * to recordTransfer, which uses up that limit and answers the reference.
 */
import { Router } from 'express';

import { inLanguageOf } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { twoPhase } from '#stand-in/bank/two-phase';

import { sendLogo } from './banks.ts';
import { refuseRecipient } from './beneficiaries.ts';
import { checkLimit } from './limits.ts';
import { amountIn, type Asked, paymentReceipt } from './payments.ts';
import { charities } from './samples.ts';
import { recordTransfer } from './transfers.ts';

/**
 * Object() turns a missing donationBeneficiary into an empty object, so no charity matches and the
 * recipient is refused instead of a TypeError being thrown.
 */
export const charityOf = ({ donationBeneficiary }: Asked) =>
  charities.find(({ id }) => id === Object(donationBeneficiary).id) ?? refuseRecipient();

export const donationRoutes = Router()
  .get('/private/v1/donationBeneficiaries', (request, response) => {
    response.json(
      charities.map(({ id, name, purposes: texts }) => {
        // A code joins the charity's id, a 0 and the position counted from 1: the second purpose
        // of charity 1 gets "102".
        const purposes = texts.map((text, index) => ({
          code: `${id}0${index + 1}`,
          description: inLanguageOf(request, text),
        }));
        return {
          id,
          charityName: inLanguageOf(request, name),
          accountNumber: `09000000000${id}`,
          purpose: purposes[0],
          purposes,
        };
      }),
    );
  })
  .get('/private/v1/donationBeneficiaries/:id/logo', (request, response) => {
    // Route parameters are text, so the numeric id is converted before the comparison.
    sendLogo(
      response,
      charities.find(({ id }) => String(id) === request.params.id),
    );
  });

twoPhase(donationRoutes, '/private/v1/donations', {
  create: (_owner, { amount }) => ({ amount: money(valueOf(amount), Object(amount).currency) }),
  check: (owner, record) => checkLimit(owner, 'CHARITY', amountIn('SAR', record)),
  debit: (_owner, record) => ({
    account: record['accountFrom'],
    value: amountIn('SAR', record),
    text: charityOf(record).name,
    type: 'TRANSFER',
    note: (record['narration'] as string | undefined) ?? null,
  }),
  commit: (owner, record) => recordTransfer(owner, 'CHARITY', record),
  receipt: (record) => paymentReceipt(['Donation', 'تبرع'], record),
});
