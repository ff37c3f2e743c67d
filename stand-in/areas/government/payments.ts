/*
 * Calculates government fees and takes their payment. A calculation stores an inquiry, made of the
 * question, the amount and whether it is paid, under a new fee reference for the customer. The
 * payment must bring back that reference with the same question and amount; `inquiryFor` compares
 * them both in the check and again in the commit. The commit closes the inquiry and puts the fee
 * at the head of the customer's paid fees, where the history finds it. So a payment can't succeed
 * without a calculation before it.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { nameOf, type Person, personById } from '#stand-in/data/people';

import { serviceOf } from './catalogue.ts';
import { nextFeeReference, paidFeesOf } from './ledger.ts';

/**
 * What the app sends for a calculation, and again inside the payment record as `feeData`.
 */
interface FeeData {
  beneficiaryId: string;
  billerCode: string;
  serviceCode: string;
  params: { name: string; value: string | null }[] | null;
}

/**
 * The server's own note of a calculated fee, against which the payment is measured.
 */
interface Inquiry {
  question: string;
  value: number;
  isPaid: boolean;
}

/**
 * Keyed by the fee reference with its "F". Keeping one map per person means that a reference
 * calculated for another customer isn't found.
 */
const inquiriesOf = rememberedFor((_owner: Person) => new Map<string, Inquiry>());

const holders: Readonly<Record<string, Wording>> = {
  '2000000014': ['Rashid Karim', 'راشد كريم'],
  '2000000055': ['Maria Santos', 'ماريا سانتوس'],
};
/**
 * Falls back in steps: a known person, then the table above, then one fixed name, so an unfamiliar
 * ID still gets a name.
 */
const holderName = (id: string): Wording => {
  const person = personById(id);
  return person ? nameOf(person) : (holders[id] ?? ['Saad Hamad', 'سعد حمد']);
};

export const refuseUnknownId = (): never =>
  refuse('UNKNOWN_ID', [
    "The government service doesn't recognise this ID. Check the number.",
    'رقم الهوية غير مسجّل لدى الجهة الحكومية. تحقق منه.',
  ]);

/**
 * Serialising makes two questions comparable with `===`. Just the listed properties count, so
 * extra ones on a parameter make no difference, but the order of the parameters does. Null and
 * missing `params` both serialise as null.
 */
const questionOf = ({ beneficiaryId, billerCode, serviceCode, params }: FeeData) =>
  JSON.stringify([beneficiaryId, billerCode, serviceCode, params?.map(({ name, value }) => [name, value])]);

/**
 * The ID ending in 07 is tested first, so it owes nothing whatever the service. Work visas cost
 * 2000 apiece: a `VisaCount` of "3" gives 6000. Of the rest, service "26" costs 100 and the others
 * 200.
 */
function dueFor({ beneficiaryId, serviceCode, params }: FeeData): number {
  if (beneficiaryId.endsWith('07')) return 0;
  if (serviceCode === '39') return 2000 * Number(params?.find(({ name }) => name === 'VisaCount')?.value);
  return serviceCode === '26' ? 100 : 200;
}

/**
 * `Object` turns a missing `feeData` into an empty object, so callers can destructure the result.
 */
const feeDataOf = (record: Record<string, unknown>) => Object(record['feeData']) as FeeData;

/** The inquiry that this payment answers, if it is still open and nothing differs from it. */
function inquiryFor(owner: Person, record: Record<string, unknown>): Inquiry {
  // An unknown reference gives undefined, whose question differs from any string, so it is refused
  // as a changed fee as well.
  const inquiry = inquiriesOf(owner).get(Object(record['fee']).feeReferenceId);
  if (inquiry?.question !== questionOf(feeDataOf(record)) || inquiry.value !== valueOf(record['amount'])) {
    return refuse('FEE_CHANGED', [
      'The fee has changed. Go back to see the new amount.',
      'تغيّرت الرسوم. ارجع للاطلاع على المبلغ الجديد.',
    ]);
  }
  return inquiry.isPaid ? refuse('FEE_PAID', ['This fee is already paid.', 'هذه الرسوم مسددة من قبل.']) : inquiry;
}

export const paymentRoutes = Router().post('/private/v1/moi/calculateFee', (request, response) => {
  const asked = request.body as FeeData;
  const { biller } = serviceOf(asked.billerCode, asked.serviceCode);
  // An empty string or null as a parameter value counts as missing; a service without parameters
  // passes. This must precede the `endsWith` tests, which need an ID.
  if (!asked.beneficiaryId || asked.params?.some(({ value }) => !value)) {
    refuse('PARAMETER', ['Some details of the service are missing.', 'بعض بيانات الخدمة ناقصة.']);
  }
  if (asked.beneficiaryId.endsWith('99')) refuseUnknownId();

  const reference = nextFeeReference();
  const value = dueFor(asked);
  inquiriesOf(customer(request)).set(`F${reference}`, { question: questionOf(asked), value, isPaid: false });
  response.json({
    beneficiaryName: inLanguageOf(request, holderName(asked.beneficiaryId)),
    billerID: biller.billerId,
    dueAmount: money(value),
    feeReferenceId: `F${reference}`,
  });
});

twoPhase(paymentRoutes, '/private/v1/moi', {
  check: (owner, record) => void inquiryFor(owner, record),
  // 100 is included, so the fee of service "26" is ready even for customers without `skipMfa`,
  // while one of 200 is not.
  ready: (owner, { amount }) => owner.skipMfa || valueOf(amount) <= 100,
  debit(_owner, record) {
    const { billerCode, serviceCode } = feeDataOf(record);
    const text = serviceOf(billerCode, serviceCode).service;
    return { account: record['account'], value: valueOf(record['amount']), text, type: 'PAYMENT' };
  },
  commit(owner, record) {
    const { beneficiaryId, billerCode, serviceCode } = feeDataOf(record);
    // Refused before anything changes: the inquiry stays open and the ledger gets no entry.
    if (beneficiaryId.endsWith('15')) {
      refuse('REFUSED', ['The government service refused this payment.', 'رفضت الجهة الحكومية هذه العملية.']);
    }
    // Looked up anew because another payment may have settled the same inquiry since the check.
    const inquiry = inquiryFor(owner, record);
    // A second number from the same counter, so the payment's reference differs from the fee
    // reference it answers.
    const reference = nextFeeReference();
    const time = new Date().toISOString();
    inquiry.isPaid = true;
    paidFeesOf(owner).unshift({ billerId: billerCode, serviceCode, reference, value: inquiry.value, time });
    // The spread keeps what the fee already held, such as its `feeReferenceId`; the receipt reads
    // the added `sadadReferenceId` from the record's `fee`.
    return { timestamp: time, fee: { ...Object(record['fee']), sadadReferenceId: String(reference) } };
  },
  receipt(record) {
    const { beneficiaryId, billerCode, serviceCode } = feeDataOf(record);
    return {
      title: ['Government payment', 'سداد رسوم حكومية'],
      lines: [
        [['Service', 'الخدمة'], serviceOf(billerCode, serviceCode).service],
        [words.beneficiary, beneficiaryId],
        [words.amount, money(valueOf(record['amount']))],
        [words.account, Object(record['account']).number],
        [words.reference, Object(record['fee']).sadadReferenceId],
      ],
    };
  },
});
