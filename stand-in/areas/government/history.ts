import { type Request, Router } from 'express';

import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { dayFromToday, fitsCriterion, isInPeriod } from '#stand-in/bank/search';
import { customer } from '#stand-in/bank/session';

const sectors: { billerId: string; name: Wording; serviceCode: string; service: Wording }[] = [
  {
    billerId: '093',
    name: ['Traffic violations', 'المخالفات المرورية'],
    serviceCode: '31',
    service: ['Pay a violation', 'سداد مخالفة'],
  },
  {
    billerId: '092',
    name: ['Passports', 'الجوازات'],
    serviceCode: '21',
    service: ['Renew a passport', 'تجديد جواز السفر'],
  },
];
const refundStates: Record<string, Wording> = { '1': ['Refunded', 'مستردة'], '2': ['In progress', 'قيد المعالجة'] };
const BANK = 'ORLASARI';

const config = (request: Request) => ({
  billers: sectors.map(({ billerId, name, serviceCode, service }) => ({
    id: billerId,
    billerId,
    shortName: inLanguageOf(request, name),
    services: [{ service: { name: inLanguageOf(request, service), serviceCode } }],
  })),
  banks: [{ bankBICCode: BANK, name: inLanguageOf(request, ['Orla bank', 'بنك أورلا']) }],
  filters: Object.entries(refundStates).map(([key, text]) => ({ key, description: inLanguageOf(request, text) })),
});

/** One past payment, and one refund, for each sector. */
const pastOf = (request: Request) =>
  (customer(request).sample === 'amal_01' ? sectors : []).map((sector, index) => ({
    ...sector,
    reference: 550_001 + index,
    value: 150 * (index + 1),
    time: `${dayFromToday(-10 - index * 30)}T09:30:00`,
    isRefunded: index === 0,
  }));

const resource = '/private/v1/moi';

export const historyRoutes = Router()
  .get(
    [`${resource}/paymentConfig`, `${resource}/refund/refundConfig`],
    (request, response) => void response.json(config(request)),
  )
  .post(`${resource}/payment/history`, (request, response) => {
    const asked = request.body ?? {};
    const rows = pastOf(request)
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
    const rows = pastOf(request)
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
