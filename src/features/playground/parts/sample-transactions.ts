/*
 * Holds the fixed rows that the sample lists draw through TransactionRowComponent. Titles and
 * times are text keys and follow the language, while amounts are finished strings that are shown
 * as written.
 */
import { SampleTransaction } from './transaction-row.component';

/**
 * Builds a text key, not a text: title(4) gives "playground.page.merchant-4", which must exist in
 * the texts of every language.
 */
const title = (number: number): string => `playground.page.merchant-${number}`;

/** What a list shows that has its data. */
export const listItems: readonly SampleTransaction[] = [
  { title: title(1), amount: '1,500.00 SAR', bookmarked: true },
  { title: title(4), amount: '589.00 SAR', status: 'pending', bookmarked: true },
  { title: title(2), amount: '+18.000 SAR', status: 'income' },
  { title: title(3), amount: '1.500 SAR', status: 'pending' },
  { title: title(1), amount: '589.00 SAR' },
  { title: title(4), amount: '1,500.00 SAR' },
  { title: title(3), amount: '1.500 SAR' },
  { title: title(1), amount: '589.00 SAR' },
];

/**
 * Stands alone under the month heading of the transactions page and is also the base of two
 * entries in rowKinds. It has to be declared before rowKinds, which reads it while the module
 * loads.
 */
export const spending: SampleTransaction = { title: title(1), amount: '150.00', icon: 'tray-arrow-up' };

/** One row of each kind. */
export const rowKinds: readonly SampleTransaction[] = [
  spending,
  {
    title: title(3),
    amount: '45.88',
    status: 'pending',
    time: 'playground.page.yesterday',
    icon: 'tray-arrow-up',
  },
  {
    title: title(2),
    amount: '+1,200.00',
    status: 'income',
    time: 'playground.page.yesterday',
    icon: 'tray-arrow-down',
  },
  { ...spending, title: title(4), bookmarked: true, time: 'playground.page.two-days-ago' },
];
