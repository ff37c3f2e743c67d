/*
 * Checks the query for a page of transactions against a fixed day, so that the default dates do
 * not depend on when the tests run.
 */
import { transactionsQuery } from './transactions-query';

/**
 * Date counts months from 0: month 4 is May, so today is 9 May 2024.
 */
const ask = (filters: object, today = new Date(2024, 4, 9)) =>
  transactionsQuery('OUT', filters, { page: 2, size: 25 }, today);

it('asks for the last month without filters', () => {
  expect(ask({})).toEqual({
    dateFrom: '2024-04-09',
    dateTo: '2024-05-09',
    size: 25,
    page: 2,
    amountFrom: 0,
    amountTo: 1000000,
    inOut: 'OUT',
    typeTrans: '',
    beneficiaryType: '',
  });
});

it.each([
  ['an upper limit of 0', { amountTo: 0 }, { amountTo: 1000000 }],
  ['only a first day', { dateFrom: '2024-1-5' }, { dateFrom: '2024-1-5', dateTo: '2024-05-09' }],
  ['a beneficiary', { beneficiaryId: '501' }, { beneficiaryId: '501' }],
])('takes %s', (_case, filters, query) => expect(ask(filters)).toMatchObject(query));

// February 2023 has 28 days, so its 31st runs three days over.
it('begins on 3 March when it is 31 March', () => {
  expect(ask({}, new Date(2023, 2, 31))).toMatchObject({ dateFrom: '2023-03-03' });
});
