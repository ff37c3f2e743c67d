/*
 * Holds the owner and vehicle fields from which the motor vehicle rows are put together, plus the
 * table that ties body types to registration types. A field names its parameter, its validators
 * and, for lists, the position of its codes; the form model does the rest. Declaration order
 * matters, since renewingOwner reads owner and vehicleBodyType reads newVehicleRegistrationType
 * while the module loads.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

const currentOwnerIdValidation = exactly(10, 'currentOwnerIdValidation', 'validators.errors.currentOwnerID');
const newVehicleRegistrationTypeValidation = present('validators.errors.newVehicleRegistrationTypeValidation');
const vehicleBodyTypeValidation = present('validators.errors.vehicleBodyType');

/**
 * Both ends are included: from(4, 8) has length 5 and gives 4, 5, 6, 7, 8.
 */
const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, step) => first + step);

/** The positions of the body types that each registration type allows. */
const bodyTypes = {
  '01': [3],
  '02': from(4, 8),
  '03': from(5, 8),
  '07': from(9, 28),
  '08': [...from(0, 3), ...from(5, 28)],
  '09': [3, ...from(5, 8)],
  '10': from(0, 2),
  '11': [3, 5],
};

export const owner: BeneficiaryFields = {
  choice: 'currentOwnerIdDropDown',
  typed: {
    name: 'currentOwnerIdNumber',
    label: 'private.governmentForms.motorVehicles.currentOwnerIdNumber',
    validators: [QuiValidators.required, currentOwnerIdValidation],
  },
  registered: { name: 'currentOwnerIdRegistered', label: 'private.governmentForms.motorVehicles.currentOwnerIdNumber' },
};

/**
 * Reuses the owner's name and label for the typed id, but the validators here replace the owner's
 * list, leaving out the required rule.
 */
export const renewingOwner: BeneficiaryFields = {
  choice: 'beneficiaryDropDown',
  typed: { ...owner.typed, validators: [currentOwnerIdValidation] },
  registered: { name: 'registeredBeneficiaries', label: 'private.governmentForms.saudiPassports.citizenId' },
};

export const vehicleSequenceNumber: ServiceField = {
  name: 'vehicleSequenceNumber',
  param: 'VehicleSequenceNumber',
  label: 'private.governmentForms.motorVehicles.vehicleSequenceNumber',
  validators: [exactly(9, 'vehicleSequenceNumberValidation', 'validators.errors.vehicleSequenceNumber')],
};

export const newOwnerId: ServiceField = {
  name: 'newOwnerId',
  param: 'NewOwnerId',
  label: 'private.governmentForms.motorVehicles.newOwnerId',
  validators: [exactly(10, 'newOwnerIdValidation', 'validators.errors.newOwnerIdValidation')],
};

export const vehicleCustomCardNumber: ServiceField = {
  name: 'vehicleCustomCardNumber',
  param: 'VehicleCustomCardNumber',
  label: 'private.governmentForms.motorVehicles.vehicleCustomCardNumber',
  validators: [exactly(10, 'vehicleCustomCardNumberValidation', 'validators.errors.vehicleCustomCardNumber')],
};

/**
 * The chosen code is looked up in bodyTypes, so the codes of list 9 have to match its keys,
 * leading zero included.
 */
export const newVehicleRegistrationType: ServiceField = {
  name: 'newVehicleRegistrationType',
  param: 'NewRegistrationType',
  label: 'private.governmentForms.motorVehicles.newVehicleRegistrationType',
  validators: [newVehicleRegistrationTypeValidation],
  codeList: 9,
};

/**
 * Offers nothing until a registration type is chosen; '10', for one, then gives positions 0 to 2
 * of list 8.
 */
export const vehicleBodyType: ServiceField = {
  name: 'vehicleBodyType',
  param: 'BodyType',
  label: 'private.governmentForms.motorVehicles.vehicleBodyType',
  validators: [vehicleBodyTypeValidation],
  codeList: 8,
  narrowedBy: { field: newVehicleRegistrationType.name, positions: bodyTypes },
};
