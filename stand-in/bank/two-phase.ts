import { randomUUID } from 'node:crypto';

import type { Request, Router } from 'express';

import type { Person } from '../data/people.ts';
import { BankError, notFound } from './errors.ts';
import { sendPdf } from './pdf.ts';
import { customer } from './session.ts';
import { remembered } from './state.ts';

export type TransactionRecord = Record<string, unknown> & { id: string; state: string };

export interface Transaction {
  id: string;
  owner: Person;
  resource: string;
  record: TransactionRecord;
  /** Whether the second factor was given, or is not asked for. */
  confirmed: boolean;
}

export interface TwoPhaseResource {
  /** Checks the request and may add what the bank works out, such as fees. Refuses by throwing a `BankError`. */
  create?(owner: Person, record: Record<string, unknown>, request: Request): Record<string, unknown> | void;
  /** Does what the transaction says. Runs once, however often the confirmation is sent. */
  commit(owner: Person, record: TransactionRecord): Record<string, unknown> | void;
  /** True when the bank asks for no second factor. */
  ready?(owner: Person, record: Record<string, unknown>): boolean;
  /** Title and lines of the receipt. */
  receipt?(record: TransactionRecord): { title: string; lines: Record<string, unknown> };
}

export const transactions = remembered(() => [] as Transaction[]);

/** The transaction that the second factor of this request confirms. */
export function pendingTransaction(request: Request): Transaction | undefined {
  const token = String(request.headers['x-mfa-token'] ?? '');
  const owner = customer(request);
  const open = transactions().filter((one) => one.owner === owner && !one.confirmed);
  return open.find((one) => one.id === token) ?? open.at(-1);
}

/**
 * A resource of two phases: POST creates the record, PATCH by id in the state SUCCESS carries it out once the second
 * factor was given. GET by id, the open ones and the receipt complete it.
 */
export function twoPhase(router: Router, path: string, resource: TwoPhaseResource): void {
  const find = (request: Request): Transaction => {
    const found = transactions().find(
      (one) => one.id === request.params['id'] && one.resource === path && one.owner === customer(request),
    );
    return found ?? notFound();
  };

  router.get(`${path}/alive`, (request, response) => {
    const open = transactions().filter(
      (one) => one.resource === path && one.owner === customer(request) && one.record.state !== 'SUCCESS',
    );
    response.json(open.map((one) => one.record));
  });

  router.post(path, (request, response, next) => {
    // A search that needs a body comes as POST too.
    if (request.headers['x-http-method-override'] === 'GET') return next();
    const owner = customer(request);
    const asked = request.body as Record<string, unknown>;
    const added = resource.create?.(owner, asked, request) ?? {};
    const confirmed = resource.ready?.(owner, { ...asked, ...added }) ?? false;
    const id = randomUUID();
    const record: TransactionRecord = {
      ...asked,
      ...added,
      alreadyExecuted: false,
      correlationId: randomUUID(),
      id,
      mfatype: 'OTP',
      owner: owner.username,
      state: confirmed ? 'READY' : 'MFA',
      timestamp: new Date().toISOString(),
    };
    transactions().push({ id, owner, resource: path, record, confirmed });
    response.setHeader('x-mfa-token', id);
    response.json(record);
  });

  router.get(`${path}/:id/pdf`, (request, response) => {
    const { record } = find(request);
    const { title, lines } = resource.receipt?.(record) ?? { title: 'Receipt', lines: { Reference: record.id } };
    sendPdf(response, title, lines);
  });

  router.get(`${path}/:id`, (request, response, next) => {
    const known = transactions().some((one) => one.id === request.params['id'] && one.resource === path);
    if (!known) return next();
    response.json(find(request).record);
  });

  router.patch(`${path}/:id`, (request, response, next) => {
    const known = transactions().some((one) => one.id === request.params['id'] && one.resource === path);
    if (!known) return next();
    const transaction = find(request);
    if (request.body?.state !== 'SUCCESS') throw new BankError(400, 'STATE', 'Only SUCCESS can be asked for.');
    if (!transaction.confirmed) throw new BankError(403, 'MFA_REQUIRED', 'The second factor is missing.');
    if (transaction.record.state !== 'SUCCESS') {
      const added = resource.commit(transaction.owner, transaction.record) ?? {};
      Object.assign(transaction.record, added, { state: 'SUCCESS', alreadyExecuted: true });
    }
    response.json(transaction.record);
  });
}
