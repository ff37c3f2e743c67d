/*
 * Keeps each customer's finance applications and moves them along by the clock. An application is
 * filed at the end of the owner's list, and the last one counts as the current one. No timer
 * drives the stages as such: whoever asks goes through currentApplication, which catches up on the
 * stages whose time has run out. During activation, watch asks once a second by itself. The step
 * into APPROVED pays out, which changes the owner's account and finances.
 */
import { notFound, refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { setting } from '#stand-in/bank/settings';
import { rememberedFor } from '#stand-in/bank/state';
import { accountsOf } from '#stand-in/data/accounts';
import { book } from '#stand-in/data/bookings';
import type { Person } from '#stand-in/data/people';

import { financeOf, financesOf, newFinance } from './finances.ts';
import { draftsOf, price, type Pricing, type PricingInput } from './pricing.ts';

export type Status = 'SUBMITTED' | 'PRE_APPROVED' | 'ACTIVATION' | 'APPROVAL' | 'APPROVED' | 'DECLINED';

export interface Application {
  /** As it was submitted, without the uploads. */
  record: Record<string, unknown>;
  input: PricingInput;
  pricing: Pricing;
  status: Status;
  /** When it moves on by itself. */
  until: number;
  /** The customer has asked for the first call. */
  isCallAsked?: boolean;
  /** The positions of the documents that are signed. */
  signed: Set<number>;
}

/**
 * A status that is missing here has no time limit and waits for an explicit moveTo, as
 * PRE_APPROVED does. From ACTIVATION to APPROVED it takes 300 + 60 = 360 seconds.
 */
const stages: Partial<Record<Status, { seconds: number; next: Status }>> = {
  SUBMITTED: { seconds: 30, next: 'PRE_APPROVED' },
  ACTIVATION: { seconds: 300, next: 'APPROVAL' },
  APPROVAL: { seconds: 60, next: 'APPROVED' },
};

const orderedStatus = setting<Record<string, Status | undefined>>('financeStatus', {});

/** Oldest first. */
export const applicationsOf = rememberedFor<Person, Application[]>(() => []);

export function fileApplication(
  owner: Person,
  parts: Pick<Application, 'record' | 'input' | 'pricing'>,
  status: Status,
): Application {
  // Starts as SUBMITTED without a deadline, whatever status is wanted. The moveTo below then sees
  // a real change, so that an application filed directly as APPROVED is paid out too.
  const application: Application = { ...parts, status: 'SUBMITTED', until: Infinity, signed: new Set() };
  applicationsOf(owner).push(application);
  draftsOf(owner).delete(parts.pricing.applicationNumber);
  moveTo(owner, application, status);
  return application;
}

/**
 * The time in since is when the new stage began, which may lie in the past when stages are caught
 * up late.
 */
export function moveTo(owner: Person, application: Application, status: Status, since = Date.now()): void {
  // Has to come before the status is overwritten: the comparison with the old one keeps a repeated
  // APPROVED from paying twice.
  if (status === 'APPROVED' && application.status !== status) payOut(owner, application);
  application.status = status;
  // Without a stage the deadline is Infinity, which no clock reaches.
  application.until = since + (stages[status]?.seconds ?? Infinity) * 1000;
  // The money arrives also while nobody asks about the application.
  if (status === 'ACTIVATION') watch(owner, application);
}

function watch(owner: Person, application: Application): void {
  // Each round plans the next one, and unref lets the process end although a round is still
  // waiting.
  setTimeout(() => {
    // A newer application has taken over, and currentApplication would no longer move this one.
    if (applicationsOf(owner).at(-1) !== application) return;
    // Called for its effect: it moves the application on if its time is up.
    currentApplication(owner);
    if (isOpen(application)) watch(owner, application);
  }, 1000).unref();
}

/** The newest application, as far as it has come by now. */
export function currentApplication(owner: Person): Application | undefined {
  // An ordered status is taken out as it is read, so it applies once and later calls go by the
  // clock again. If the owner has no application yet, a sample one is filed to carry it.
  const ordered = orderedStatus()[owner.sample];
  delete orderedStatus()[owner.sample];
  const application = applicationsOf(owner).at(-1) ?? (ordered && sampleApplication(owner));
  if (!application) return undefined;
  if (ordered) moveTo(owner, application, ordered);
  // Passes several stages in one call. If nobody asks for 400 seconds after ACTIVATION, the first
  // round moves to APPROVAL as of second 300, the second to APPROVED as of second 360. Handing on
  // the old deadline instead of the present time keeps the delay from adding up.
  for (let stage; (stage = stages[application.status]) && application.until <= Date.now();) {
    moveTo(owner, application, stage.next, application.until);
  }
  return application;
}

export function applicationOf(owner: Person, number: unknown): Application {
  // Brings the newest application up to date before the search, which covers the older ones as
  // well.
  currentApplication(owner);
  return applicationsOf(owner).find(({ pricing }) => pricing.applicationNumber === number) ?? notFound();
}

/**
 * PRE_APPROVED counts as open, so an application that waits for the customer still blocks a new
 * one.
 */
export const isOpen = ({ status }: Application): boolean => status !== 'APPROVED' && status !== 'DECLINED';

export function refuseWhilePending(owner: Person): void {
  // Goes through currentApplication so that an application whose last stage has just run out no
  // longer blocks.
  const application = currentApplication(owner);
  if (application && isOpen(application))
    refuse('PENDING_APPLICATION', ['You already have an application in progress.', 'لديك طلب قيد المعالجة.']);
}

function sampleApplication(owner: Person): Application {
  // Somebody who has finances gets a top-up that settles two of them, anybody else a first
  // finance.
  const kind = financesOf(owner).length
    ? { applicationType: 'PF_TOPUP', loanAccountIndex: 0, settlements: [{ id: 0 }, { id: 2 }] }
    : { applicationType: 'NEW_PF' };
  const input = { ...kind, amount: money(50_000), tenor: 48 };
  const pricing = price(owner, input);
  const choices = {
    commodityType: '1',
    loanPurpose: '01',
    gracePeriod: 0,
    numberOfDependents: 2,
    typeOfResidency: '02',
  };
  // Pricing is spread last, so its values win over input fields of the same name. It is filed as
  // SUBMITTED, and currentApplication then moves it to the ordered status.
  return fileApplication(owner, { input, pricing, record: { ...input, ...choices, ...pricing } }, 'SUBMITTED');
}

/**
 * The net amount goes to the account, while the total loan amount is what the customer owes
 * afterwards.
 */
function payOut(owner: Person, { input, pricing }: Application): void {
  // Without a primary account the booking is left out, but the finances below still change.
  const account = accountsOf(owner).find(({ primary }) => primary);
  if (account)
    book(account, { value: pricing.netAmount.value, text: ['Personal finance', 'تمويل شخصي'], type: 'TRANSFER' });
  const amount = pricing.totalLoanAmount.value;
  for (const { id } of pricing.settlements) {
    const settled = financeOf(owner, id);
    // Paying off means raising paid to the full amount. The old finance stays in the list with
    // nothing left to pay.
    Object.assign(settled, { paid: settled.amount, daysPastDue: 0 });
  }
  // A top-up that settles nothing raises the amount of the chosen finance. In the other cases a
  // new finance starts with nothing paid, and its tenor is turned into a number.
  if (input.applicationType === 'PF_TOPUP' && !pricing.settlements.length)
    financeOf(owner, input.loanAccountIndex).amount += amount;
  else financesOf(owner).push(newFinance({ amount, paid: 0, tenor: Number(input.tenor) }));
}
