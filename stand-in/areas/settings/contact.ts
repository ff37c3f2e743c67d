/*
 * Answers the contact forms of the app and opens chats in two steps. The first step hands out a
 * random token and remembers it, the second trades it for the address of the chat. Call-back
 * requests and feedback are only checked, not stored.
 */
import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { remembered } from '#stand-in/bank/state';

const chatTokens = remembered(() => new Set<unknown>());

/** Chat, call-backs and feedback. */
export const contactRoutes = Router()
  .post('/private/eGain/generate', (request, response) => {
    const token = randomUUID();
    chatTokens().add(token);
    response.json({ subject: request.body?.subject, token });
  })
  .get('/private/v1/eGain/url', (request, response) => {
    const { token } = request.query;
    // delete() is true only if the token was there, so this tests it and uses it up at once; a
    // second try is refused.
    if (!chatTokens().delete(token)) refuse('CHAT_TOKEN', ['This chat has ended.', 'انتهت هذه المحادثة.']);
    response.json({ url: `https://chat.orla.example/${token}` });
  })
  .post('/private/v1/users/contact_ticket', (request, response) => {
    if (!request.body?.moduleName || request.body.type !== 'CALLBACK')
      refuse('TICKET', 'The request names no subject.');
    response.json({});
  })
  .post('/private/v1/commons/sendFeedback', (request, response) => {
    const { rating, description } = request.body;
    // Zero is a valid score, hence the test for a whole number rather than for a truthy one.
    if (!Number.isInteger(rating) || rating < 0 || rating > 10 || !description?.trim()) {
      refuse('FEEDBACK', ['Give a score and a reason.', 'اختر تقييماً واكتب سببه.']);
    }
    response.json({});
  });
