/*
 * Gathers the journeys of the vehicle services in one array, so that a new journey has to be added
 * here to belong to the area.
 */
import { driveAbroadJourney } from './abroad/drive-abroad.journey';
import { driverJourney } from './drivers/driver.journey';
import { ownershipTransferJourney } from './ownership/ownership-transfer.journey';
import { editDeliveryAddressJourney } from './registration/address/edit-delivery-address.journey';
import { carRegistrationJourney } from './registration/car-registration.journey';

export const vehiclesArea = [
  carRegistrationJourney,
  driveAbroadJourney,
  driverJourney,
  editDeliveryAddressJourney,
  ownershipTransferJourney,
];
