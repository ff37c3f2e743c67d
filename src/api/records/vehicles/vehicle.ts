/*
 * Describes a car as flat text, carYear included, so convert the year before calculating;
 * AutoLeaseGccCountryIssueDrivingAuth nests this class as its vehicle.
 */
import { record } from '#core/records/record';

export class VehicleDetails extends /* @__PURE__ */ record({
  carBrand: 'string',
  carChassisNumber: 'string',
  carColor: 'string',
  carModel: 'string',
  carType: 'string',
  carTypeCode: 'string',
  carTypeDescription: 'string',
  carYear: 'string',
  insuranceCompany: 'string',
  insuranceCompanyTelephone: 'string',
  istemaraExpiryDate: 'string',
  istemaraNumber: 'string',
  plateNumber: 'string',
  plateNumberAr: 'string',
}) {}
