/*
 * Checks that the bank's twelve-hour times become 24-hour ones, in English and Arabic, and that
 * incomplete hours give nothing.
 */
import { MarketReminderTimeResponse } from '#api/records/investments/ipos';

import { openingHours } from './opening-hours';

const opening = { openHour: '10', openMin: '00', openMeridiem: 'AM' };

// Noon is the trap: 12 % 12 + 12 stays 12. In the fourth row a missing closing half drops the
// opening time too.
it.each([
  [
    { ...opening, closeHour: '03', closeMin: '00', closeMeridiem: 'PM' },
    { from: '10:00', to: '15:00' },
  ],
  [
    { ...opening, closeHour: '12', closeMin: '30', closeMeridiem: 'pm' },
    { from: '10:00', to: '12:30' },
  ],
  [
    { ...opening, openMeridiem: 'ص', closeHour: '3', closeMin: '00', closeMeridiem: 'م' },
    { from: '10:00', to: '15:00' },
  ],
  [{ ...opening, closeHour: '03', closeMin: '00' }, undefined],
  [{}, undefined],
])('the market hours %j are %j', (response, hours) => {
  expect(openingHours(new MarketReminderTimeResponse(response))).toEqual(hours);
});
