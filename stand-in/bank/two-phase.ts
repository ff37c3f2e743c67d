import { randomUUID } from 'node:crypto';

import type { Request, Router } from 'express';

import type { Person } from '../data/people.ts';
import { BankError, notFound } from './errors.ts';
import { type Debit, pay, payingAccount } from './money.ts';
import { type PdfContent, sendPdf } from './pdf.ts';
import { plainReceipt } from './receipt.ts';
import { customer } from './session.ts';
import { setting } from './settings.ts';
import { remembered } from './state.ts';

export type TransactionRecord = Record<string, unknown> & { id: string; state: string };

export interface Transaction {
  id: string;
  owner: Person;
  resource: string;
  record: TransactionRecord;
  /** What `commit` has added. Only this may hold a PIN in an answer. */
  outcome?: Record<string, unknown>;
  /** Whether the second factor was given, or is not asked for. */
  confirmed: boolean;
}

export interface TwoPhaseResource {
  /** Checks the request and may add what the bank works out, such as fees. Refuses by throwing a `BankError`. */
  create?(owner: Person, record: Record<string, unknown>, request: Request): Record<string, unknown> | void;
  /** Refuses what must hold at the POST and again at the PATCH, such as a limit. */
  check?(owner: Person, record: Record<string, unknown>): void;
  /** What it costs, if anything. Checked at the POST and at the PATCH, and booked once, after `commit`. */
  debit?(owner: Person, record: Record<string, unknown>): Debit | undefined;
  /**
   * Does what the transaction says, once, however often the confirmation is sent. `body` is that of the PATCH. It may
   * refuse, which leaves the record open, or end it with `{ state: 'FAILED' }`; neither is debited.
   */
  commit?(
    owner: Person,
    record: TransactionRecord,
    body: Record<string, unknown>,
    request: Request,
  ): Record<string, unknown> | void;
  /** Where the GET by id and the receipt lie, if under another version. */
  readPath?: string;
  /** False for a resource without a GET by id. */
  canRead?: boolean;
  /** True when the bank asks for no second factor. */
  ready?(owner: Person, record: Record<string, unknown>): boolean;
  /** Title and lines of the receipt. */
  receipt?(record: TransactionRecord): PdfContent;
}

export const transactions = remembered(() => [] as Transaction[]);

/** The transaction that the second factor of this request confirms. */
export function pendingTransaction(request: Request): Transaction | undefined {
  const token = String(request.headers['x-mfa-token'] ?? '');
  const owner = customer(request);
  const own = transactions().filter((one) => one.owner === owner && one.record.state !== 'CANCELLED');
  // After a lost confirmation the same record gets a second code.
  return own.find((one) => one.id === token) ?? own.filter((one) => !one.confirmed).at(-1);
}

/** Whether a second confirmation of one record is refused. Otherwise it gets the first one's answer. */
const refusesRepeats = setting('refusesRepeats', false);

const isOpen = ({ record }: Transaction) => record.state === 'MFA' || record.state === 'READY';

const SECRET = /^(pin|pinCard|password|passwordOlp)$|(Pin|PIN|Password|PasswordOlp)$/;

/** The record as the bank answers it: without the PINs and passwords that were sent. */
function answerOf({ outcome, record }: Transaction): Record<string, unknown> {
  const hide = (name: string, value: unknown) => (SECRET.test(name) && typeof value === 'string' ? null : value);
  return { ...JSON.parse(JSON.stringify(record, hide)), ...outcome, state: record.state };
}

/** Answers the debit that the record can pay. */
function checked(resource: TwoPhaseResource, owner: Person, record: Record<string, unknown>): Debit | undefined {
  resource.check?.(owner, record);
  const debit = resource.debit?.(owner, record);
  if (debit) payingAccount(owner, debit);
  return debit;
}

function carryOut(resource: TwoPhaseResource, transaction: Transaction, request: Request): void {
  const { confirmed, owner, record } = transaction;
  if (!confirmed) throw new BankError(403, 'MFA_REQUIRED', 'The second factor is missing.');
  const debit = checked(resource, owner, record);
  transaction.outcome = resource.commit?.(owner, record, request.body, request) ?? {};
  const isDone = transaction.outcome['state'] !== 'FAILED';
  if (debit && isDone) pay(owner, debit);
  Object.assign(record, transaction.outcome, { state: isDone ? 'SUCCESS' : 'FAILED', alreadyExecuted: isDone });
}

/**
 * A resource of two phases: POST creates the record, PATCH by id in the state SUCCESS carries it out once the second
 * factor was given, and in the state CANCELLED drops it for good. GET by id, the open ones and the receipt complete it.
 */
export function twoPhase(router: Router, path: string, resource: TwoPhaseResource): void {
  const { readPath = path, canRead = true } = resource;
  const find = (request: Request): Transaction => {
    const found = transactions().find(
      (one) => one.id === request.params['id'] && one.resource === path && one.owner === customer(request),
    );
    return found ?? notFound();
  };

  router.get(`${path}/alive`, (request, response) => {
    const open = transactions().filter(
      (one) => one.resource === path && one.owner === customer(request) && isOpen(one),
    );
    response.json(open.map(answerOf));
  });

  router.post(path, (request, response, next) => {
    // A search that needs a body comes as POST too.
    if (request.headers['x-http-method-override'] === 'GET') return next();
    const owner = customer(request);
    const asked = request.body as Record<string, unknown>;
    const added = resource.create?.(owner, asked, request) ?? {};
    checked(resource, owner, { ...asked, ...added });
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
    const transaction = { id, owner, resource: path, record, confirmed };
    transactions().push(transaction);
    response.setHeader('x-mfa-token', id);
    response.json(answerOf(transaction));
  });

  router.get(`${readPath}/:id/pdf`, (request, response) => {
    const { record } = find(request);
    sendPdf(response, resource.receipt?.(record) ?? plainReceipt(record));
  });

  router.get(`${readPath}/:id`, (request, response, next) => {
    const known = transactions().some((one) => one.id === request.params['id'] && one.resource === path);
    if (!known || !canRead) return next();
    const transaction = find(request);
    if (isOpen(transaction)) response.setHeader('x-mfa-token', transaction.id);
    response.json(answerOf(transaction));
  });

  router.patch(`${path}/:id`, (request, response, next) => {
    const known = transactions().some((one) => one.id === request.params['id'] && one.resource === path);
    if (!known) return next();
    const transaction = find(request);
    const asked: unknown = request.body?.state;
    if (asked !== 'SUCCESS' && asked !== 'CANCELLED') {
      throw new BankError(400, 'STATE', 'Only SUCCESS and CANCELLED can be asked for.');
    }
    if (isOpen(transaction)) {
      if (asked === 'SUCCESS') carryOut(resource, transaction, request);
      else transaction.record.state = asked;
    } else if (transaction.record.state !== asked || refusesRepeats()) {
      throw new BankError(400, 'STATE', [
        'This request is already closed. Please start again.',
        'هذا الطلب مغلق بالفعل. ابدأ من جديد.',
      ]);
    }
    response.json(answerOf(transaction));
  });
}
