/*
 * Serves three addresses per customer: for deliveries, for banks abroad and the national one. The
 * first two are changed at once by a PUT that writes into the remembered object. The national
 * address changes through the two-phase routes added at the end, which count the attempts and
 * refuse at the commit once there were too many.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { Person } from '#stand-in/data/people';

const deliveryAddresses = rememberedFor((_owner: Person) => ({
  buildingNumber: '7421',
  city: ['Riyadh', 'الرياض'],
  latitude: 24.7117,
  longitude: 46.6744,
  neighborhood: ['Al Olaya', 'العليا'],
  postalCode: '12244',
  streetName: ['King Fahd Road', 'طريق الملك فهد'],
}));

/**
 * The commit below accepts just the names listed here, so a field has to be in this object before
 * it can be updated. The number in numMaxAttempts is the limit that create compares with.
 */
const nationalAddresses = rememberedFor((owner: Person) => ({
  additionalNumber: '3310',
  addressType: 'HOME',
  basicNumber: '7421',
  city: ['Riyadh', 'الرياض'],
  cityId: '0101',
  customerConsentFlag: 'Y',
  district: ['Al Olaya', 'العليا'],
  districtId: '010115',
  isFree: true,
  maxAttemps: false,
  nationalAddressFlag: owner.sample === 'basim02' ? '' : 'Y',
  numMaxAttempts: 3,
  poBox: '',
  postCode: '12244',
  region: ['Riyadh', 'الرياض'],
  regionId: '01',
  street: ['King Fahd Road', 'طريق الملك فهد'],
  unitNumber: '12',
}));

/** For banks abroad, so it is in English in every language. */
const internationalAddresses = rememberedFor((_owner: Person) => ({
  buildingNumber: '7421',
  city: 'Riyadh',
  country: 'Saudi Arabia',
  districtName: 'Al Olaya',
  streetName: 'King Fahd Road',
  zipCode: '12244',
}));

/**
 * Counts the updates that were begun. It is kept apart from the address so that it doesn't appear
 * in the answers.
 */
const updates = rememberedFor((_owner: Person) => ({ count: 0 }));

const resource = '/private/v1/users';

/** Where customers live, and where the bank sends cards and papers. */
export const addressRoutes = Router()
  .get(`${resource}/delivery_address`, (request, response) => {
    response.json(deliveryAddresses(customer(request)));
  })
  .put(`${resource}/delivery_address`, (request, response) => {
    // Overwrites the fields that were sent and leaves the others as they were.
    Object.assign(deliveryAddresses(customer(request)), request.body);
    response.json({});
  })
  .get(`${resource}/international_address`, (request, response) => {
    response.json(internationalAddresses(customer(request)));
  })
  .put(`${resource}/international_address`, (request, response) => {
    // Merges in the same way as the delivery address, but answers with the whole merged address.
    response.json(Object.assign(internationalAddresses(customer(request)), request.body));
  })
  .get(`${resource}/national_address/ods`, (request, response) => {
    response.json(nationalAddresses(customer(request)));
  });

twoPhase(addressRoutes, `${resource}/national_address`, {
  // Counts first and compares then: attempts 1 to 3 give false, the fourth gives 4 > 3 and so
  // true. An update that is begun counts even if it is never committed, and nothing here sets the
  // count back.
  create: (owner) => ({ maxAttempts: ++updates(owner).count > nationalAddresses(owner).numMaxAttempts }),
  ready: () => true,
  commit(owner, record) {
    // Too many attempts don't stop the creation. They are marked in the record and refused here,
    // before anything changes.
    if (record['maxAttempts']) refuse('ATTEMPTS', ['You have no attempts left.', 'لم تتبقَّ لديك محاولات.']);
    const address = nationalAddresses(owner);
    // Drops what isn't part of an address, such as maxAttempts, and what is null, so that those
    // fields keep their old value. An empty string passes and does overwrite.
    const known = Object.entries(record).filter(([name, value]) => name in address && value !== null);
    Object.assign(address, Object.fromEntries(known));
  },
});
