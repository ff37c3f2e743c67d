import { Amount } from '#api/records/common/amount';
import { BillDetail } from '#api/records/sadad/bills';
import { amountOf, covers, sumOf } from '#shared/money/money';
import { type Payable } from '#shared/payments/payable';
import { Wording } from '#shared/wording/wording';

import { billerName } from './billers/biller-name';
import { isOutstanding } from './bills/bill-status';

/** A bill as a row, with the amount that is to be paid of it. */
export const billRow = (bill: BillDetail, wording: Wording): Payable => ({
  title: billerName(bill.billerDescription),
  details: [bill.nickname, bill.subscription],
  amount: bill.amount ?? bill.amountBill,
  dueDate: wording.date(bill.dueDate),
});

/** The same bill or number, whichever list it came from. */
export const billKey = ({ biller, subscription }: BillDetail): string => `${biller}/${subscription}`;

/** The newer bill with the part that the customer has chosen to pay of it, unless less is due by now, or nothing. */
export function withChosenPart(newer: BillDetail, { amount, amountBill }: BillDetail): BillDetail | undefined {
  if (!isOutstanding(newer)) return undefined;
  const isPart = amount && amount.value !== amountBill?.value && covers(newer.amountBill, amount);
  return isPart ? new BillDetail({ ...newer, amount }) : newer;
}

export const isFailure = ({ executionStatus }: BillDetail): boolean => executionStatus === 'FAILURE';

export const totalToPay = (bills: readonly BillDetail[]): Amount =>
  amountOf(sumOf(bills.map(({ amount, amountBill }) => amount ?? amountBill)));
