/*
 * Answers the configuration request and the two searchable histories of government services, paid
 * fees and refund claims. Both histories take the same path: the customer's ledger entries get
 * their biller's name, are narrowed by the criteria in the body, are turned into the fields of the
 * answer and go to `sendPage`. The ledger is only read here; payments and refunds add to it,
 * newest first, and the filters keep that order. Names are translated last, for the language of
 * the request.
 */
import { type Request, Router } from 'express';

import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { fitsCriterion, isInPeriod } from '#stand-in/bank/search';
import { customer } from '#stand-in/bank/session';

import { billersJson, serviceOf } from './catalogue.ts';
import { customTypesJson } from './code-lists.ts';
import { claimsOf, type LedgerEntry, paidFeesOf } from './ledger.ts';

/**
 * The keys are the status ids that the configuration offers as filters. The refund search compares
 * against the same 1 and 2, so change them together.
 */
const refundStates: Record<string, Wording> = { '1': ['Refunded', 'مستردة'], '2': ['In progress', 'قيد المعالجة'] };
/**
 * Used both as the code of the single bank in the configuration and as the value that
 * `ownerBankId` is compared with; sharing it keeps the two in step.
 */
const BANK = 'ORLASARI';

/**
 * Payments and refunds get this same answer under two paths.
 */
const config = (request: Request) => ({
  billers: billersJson(request),
  customTypes: customTypesJson(request),
  banks: [{ bankBICCode: BANK, name: inLanguageOf(request, ['Orla bank', 'بنك أورلا']) }],
  filters: Object.entries(refundStates).map(([key, text]) => ({ key, description: inLanguageOf(request, text) })),
});

/**
 * Copies each entry, so the remembered ledger isn't touched. `serviceOf` refuses unknown pairs, so
 * one entry with a code outside the catalogue would fail the whole history instead of being
 * skipped.
 */
const named = (entries: readonly LedgerEntry[]) =>
  entries.map((entry) => ({ ...entry, name: serviceOf(entry.billerId, entry.serviceCode).biller.name }));

const resource = '/private/v1/moi';

export const historyRoutes = Router()
  .get(
    [`${resource}/paymentConfig`, `${resource}/refund/refundConfig`],
    (request, response) => void response.json(config(request)),
  )
  .post(`${resource}/payment/history`, (request, response) => {
    // A request without a body is treated as one without criteria instead of failing on the first
    // property read.
    const asked = request.body ?? {};
    // Ledger entries carry no channel, which is why that criterion is compared with the constant 5
    // for each row alike.
    const rows = named(paidFeesOf(customer(request)))
      .filter(
        ({ billerId, serviceCode }) =>
          fitsCriterion(asked.biller, billerId) && fitsCriterion(asked.serviceCode, serviceCode),
      )
      .filter(
        ({ reference, time }) =>
          fitsCriterion(asked.sadadReferenceNumber, reference) &&
          fitsCriterion(asked.channel, 5) &&
          isInPeriod(time, asked),
      )
      .map(({ billerId, name, reference, serviceCode, time, value }) => ({
        billerId,
        billerDescription: inLanguageOf(request, name),
        amount: money(value),
        sadadRefNumber: reference,
        serviceCode: Number(serviceCode),
        tranDate: time,
      }));
    sendPage(request, response, rows);
  })
  .post(`${resource}/refund/history`, (request, response) => {
    const asked = request.body ?? {};
    // The refund id isn't stored: it is "R" plus the reference, both in the filter and in the
    // answer, so reference 550001 is found as "R550001". New claims have no `isRefunded`, which
    // counts as in progress: they match status 2, their amount is null and `refundStatus` is
    // empty, while `displayStatus` has a text either way.
    const rows = named(claimsOf(customer(request)))
      .filter(
        ({ billerId, serviceCode }) =>
          fitsCriterion(asked.biller, billerId) && fitsCriterion(asked.service, serviceCode),
      )
      .filter(({ reference, time }) => fitsCriterion(asked.refundId, `R${reference}`) && isInPeriod(time, asked))
      .filter(
        ({ isRefunded }) => fitsCriterion(asked.statusId, isRefunded ? 1 : 2) && fitsCriterion(asked.ownerBankId, BANK),
      )
      .map(({ billerId, isRefunded, name, reference, time, value }) => ({
        billerID: billerId,
        refundType: inLanguageOf(request, name),
        refundId: `R${reference}`,
        refundAmount: isRefunded ? money(value) : null,
        refundStatus: isRefunded ? inLanguageOf(request, refundStates['1']) : '',
        displayStatus: { value: inLanguageOf(request, refundStates[isRefunded ? '1' : '2']) },
        refundProcessDate: time,
        refundRequestDate: time,
      }));
    sendPage(request, response, rows);
  });
