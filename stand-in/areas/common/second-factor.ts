/*
 * Lets a client see and answer the code challenge of one pending transaction, which both handlers
 * look up from the request and without which they refuse with 400. GET describes the challenge.
 * PATCH either sends a code, when the state is SENT, or checks the submitted value and then marks
 * the transaction as confirmed.
 */
import { Router } from 'express';

import { type CodeType, sendCode, takeCode } from '#stand-in/bank/codes';
import { BankError } from '#stand-in/bank/errors';
import { pendingTransaction } from '#stand-in/bank/two-phase';
import { masked } from '#stand-in/data/people';

/** The second factor of the transaction that the header `x-mfa-token` names. */
export const secondFactorRoutes = Router()
  .get('/auth/v1/mfa', (request, response) => {
    const pending = pendingTransaction(request);
    if (!pending) throw new BankError(400, 'NOTHING_PENDING', 'Nothing waits for a code.');
    response.json({
      additionalValue: null,
      // A token cannot vouch for its own change.
      allowedTypes: pending.owner.softToken && !pending.resource.endsWith('_token') ? ['OTP', 'TOKEN'] : ['OTP'],
      id: pending.id,
      lastOTPSent: null,
      mobileSelected: masked(pending.owner.mobile),
      parameters: null,
      state: 'PENDING',
      transactionIds: [pending.id],
      type: 'OTP',
      value: null,
    });
  })
  .patch('/auth/v1/mfa', (request, response) => {
    const pending = pendingTransaction(request);
    if (!pending) throw new BankError(400, 'NOTHING_PENDING', 'Nothing waits for a code.');
    // The key joins customer and transaction, and sendCode and takeCode must get the same string
    // for a sent code to be found again.
    const owner = `${pending.owner.id}:${pending.id}`;
    if (request.body?.state === 'SENT') {
      sendCode(owner);
      return void response.json({});
    }
    try {
      // Whatever takeCode throws is thrown on below, so confirmed is set only after it returns
      // normally.
      takeCode(owner, request.body?.value, request.body?.type as CodeType);
    } catch (error) {
      // After too many wrong codes the bank ends the session.
      if (error instanceof BankError && error.code === '641')
        error.details.push({ code: '401', message: error.message });
      throw error;
    }
    pending.confirmed = true;
    response.setHeader('x-mfa-token', pending.id);
    response.json({});
  });
