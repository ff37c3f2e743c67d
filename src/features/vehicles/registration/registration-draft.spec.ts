/*
 * Checks which parts of the address on file still go with a delivery address after the customer
 * has changed something.
 */
import { NationalAddressODS } from '#api/records/personal-info/addresses';

import { RegistrationDraft } from './registration-draft';

const onFile = {
  basicNumber: '7421',
  city: 'Riyadh',
  district: 'Olaya',
  postCode: '12244',
  region: 'Riyadh Region',
  street: 'King Fahd Road',
};
const rest = { buildingNumber: '7421', neighborhood: 'Olaya', postalCode: '12244' };

// The last column holds what must remain beside city and street. The region is not compared, and
// spaces at the ends are trimmed, so neither change drops the other parts.
it.each([
  ['nothing', {}, rest],
  ['the region', { region: 'Central' }, rest],
  ['no more than a space', { street: 'King Fahd Road ' }, rest],
  ['the street', { street: 'Tahlia Street' }, undefined],
  ['the city', { city: 'Jeddah' }, undefined],
])('a card is delivered to one address after a change of %s', (_what, change, kept) => {
  const draft = new RegistrationDraft();
  draft.addressOnFile = new NationalAddressODS(onFile);
  draft.deliverTo(new NationalAddressODS({ ...onFile, ...change }));
  // City and street are taken out first, because they are passed on exactly as entered, even with
  // the extra space.
  const { city, streetName, ...others } = { ...draft.deliveryAddress };
  expect([city, streetName]).toEqual([{ ...onFile, ...change }.city, { ...onFile, ...change }.street]);
  expect(others).toEqual(kept ?? {});
});
