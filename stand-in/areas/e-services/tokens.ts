/*
 * Plays the life of a security token, from order to activation, replacement and removal. A new
 * token is inactive; activate_token merely marks it as registered, and the simulated phone call
 * then makes it active. The token is kept in heldBy, while owner.softToken repeats whether it is
 * active, so code that changes one must keep the other in step.
 */
import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { setting } from '#stand-in/bank/settings';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { Person } from '#stand-in/data/people';

interface Token {
  serialNumber: string;
  isActive: boolean;
  /** Its registration code was given, so the bank's call may activate it. */
  isRegistered?: boolean;
}

const FEE = 20;
const VAT = 3;
const REGISTRATION_CODE = '24681357';
/** How long the customer is on the phone. */
const callMs = setting('tokenCallMs', 8000);

/**
 * A person with softToken starts with an active token. The sample amal_01 has one in any case,
 * inactive unless softToken is set.
 */
const heldBy = rememberedFor(({ sample, softToken }: Person): { token?: Token; issued: number } => ({
  token: softToken || sample === 'amal_01' ? { serialNumber: '12-3456-789', isActive: softToken } : undefined,
  issued: 0,
}));

function issue(owner: Person): void {
  const held = heldBy(owner);
  // The counter rises before it is used, so the first token issued ends in 101 and the next in
  // 102. A new object is made each time, which is how a pending call notices that its token was
  // replaced.
  held.token = { serialNumber: `12-3457-${100 + ++held.issued}`, isActive: false };
  owner.softToken = false;
}

function tokenWith(owner: Person, serialNumber: unknown): Token {
  const { token } = heldBy(owner);
  // Dashes don't count, so 123456789 finds the token 12-3456-789.
  const digitsOf = (text: unknown) => String(text).replaceAll('-', '');
  return token && digitsOf(token.serialNumber) === digitsOf(serialNumber)
    ? token
    : refuse('UNKNOWN_TOKEN', ["We don't recognise this token.", 'رمز الأمان غير معروف.']);
}

const resource = '/private/v1/users';

export const tokenRoutes = Router()
  .get(`${resource}/tokens`, (request, response) => {
    const { token } = heldBy(customer(request));
    const tokensList = (token ? [token] : []).map(({ serialNumber, isActive }) => ({
      serialNumber,
      activationCode: '4821-7730-1956',
      activationState: isActive ? 'ACTIVE' : 'ISSUED',
      activationStateDescription: inLanguageOf(request, isActive ? ['Active', 'مفعّل'] : ['Not active', 'غير مفعّل']),
      lastUsed: isActive ? dayOf(new Date()) : null,
    }));
    // The strict comparison gives null both for an active token and for no token at all.
    const registrationCode = token?.isActive === false ? REGISTRATION_CODE : null;
    response.json({ hasActiveToken: !!token?.isActive, tokensList, registrationCode, fee: FEE, vat: VAT });
  })
  .get(`${resource}/information`, (request, response) => {
    const { email, id, mobile } = customer(request);
    response.json({
      myInformation: { idNumber: id },
      contactSettings: { personalContactInformation: { email, mobileNo: mobile } },
    });
  })
  .post('/private/v1/commons/activation_callback', (request, response) => {
    const owner = customer(request);
    const token = tokenWith(owner, request.body?.serialNumber);
    // The answer goes out at once and the conditions are tested when the timer fires, so the
    // customer can still register during the call. A token that was changed or deactivated
    // meanwhile is no longer the held object and stays inactive. The timer doesn't keep the
    // process running.
    setTimeout(() => {
      if (token.isRegistered && heldBy(owner).token === token) owner.softToken = token.isActive = true;
    }, callMs()).unref();
    response.json({ mobileNumber: owner.mobile, reloadCallTime: 30 });
  });

const ready = (owner: Person) => owner.skipMfa;
const check = (owner: Person, { serialNumber }: Record<string, unknown>) => void tokenWith(owner, serialNumber);

twoPhase(tokenRoutes, `${resource}/create_token`, {
  ready,
  check(owner) {
    if (heldBy(owner).token) refuse('HAS_TOKEN', ['You already have a token.', 'لديك رمز أمان من قبل.']);
  },
  // Fee and VAT are taken as one amount, 20 + 3 = 23.
  debit: (_owner, { account }) => ({ account, value: FEE + VAT, text: ['Security token', 'رمز الأمان'], type: 'FEE' }),
  commit: issue,
});

twoPhase(tokenRoutes, `${resource}/activate_token`, {
  ready,
  check(owner, record) {
    // This calls the shared check above, not the method itself, because a method's name isn't a
    // variable inside its body.
    check(owner, record);
    if (record['registrationCode'] !== REGISTRATION_CODE)
      refuse('REGISTRATION_CODE', [
        "The registration code isn't right. Check it and try again.",
        'رمز التسجيل غير صحيح. تحقق منه وحاول مرة أخرى.',
      ]);
  },
  commit: (owner, { serialNumber }) => void (tokenWith(owner, serialNumber).isRegistered = true),
});

// A replacement must name the token now held, and has no debit. It starts inactive, like a first
// one.
twoPhase(tokenRoutes, `${resource}/change_token`, { ready, check, commit: issue });

twoPhase(tokenRoutes, `${resource}/deactivate_token`, {
  ready,
  check,
  commit(owner) {
    heldBy(owner).token = undefined;
    owner.softToken = false;
  },
});
