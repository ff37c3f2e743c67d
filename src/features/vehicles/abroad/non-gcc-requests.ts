/*
 * Turns the draft into the three request bodies for a country outside the GCC: the authorisation,
 * the insurance certificate and the salary certificate. The functions only read the draft and take
 * its values at the moment of the call, so they have to run after the pages have filled it.
 * Optional chaining lets missing parts through as undefined instead of throwing.
 */
import { SalaryCertificateRequest } from '#api/records/accounts/letters';
import { AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import { InsuranceCertificateUploadRequest } from '#api/records/vehicles/insurance';

import { AbroadDraft } from './abroad-draft';

/** The account fields name the account that pays, and `alAssetDetails` the lease. */
export function authorisationRequest(draft: AbroadDraft): AuthDriveRest {
  const { driver, payer, quote } = draft;
  // `fee` is the bank's own price response, which `postFee` keeps in the quote only for countries
  // outside the GCC.
  return new AuthDriveRest({
    accountIndex: payer.account()?.id,
    accountNumber: payer.account()?.number,
    alAssetDetails: draft.selectedAutoLeaseAccount,
    alreadyExecuted: false,
    authorizationStartDate: draft.startDate,
    authorizationEndDate: draft.endDate,
    driver,
    driverId: driver.driverId,
    fee: quote?.fee,
    gregorianStartAndEndDate: true,
    period: quote?.period,
  });
}

/**
 * `feesPaid` is true or undefined, never false: a fee that is 'unpaid' or 'unknown' makes the
 * comparison false, and `||` turns that into undefined. Without a payer account the fee step is
 * skipped, so 'unpaid' can still occur here.
 */
export function insuranceRequest(draft: AbroadDraft): InsuranceCertificateUploadRequest {
  // Here the account number is that of the lease, whereas `authorisationRequest` puts the paying
  // account in the field of that name.
  const { driver, insuranceCertificate, selectedAutoLeaseAccount: lease } = draft;
  return new InsuranceCertificateUploadRequest({
    accountNumber: lease?.accountNumber,
    carPlateNumber: lease?.vehicles?.[0]?.plateNumber,
    country: draft.trip.country?.code,
    driverIdNumber: driver.driverId,
    driverMobileNumber: driver.driverMobileNumber,
    driverName: driver.driverName,
    feesPaid: draft.submission.fee() === 'paid' || undefined,
    file: insuranceCertificate()?.fileContent,
    istemaraSrNumber: lease?.vehicles?.[0]?.istemaraNumber,
    pathName: insuranceCertificate()?.fileName,
    period: draft.quote?.period,
  });
}

/**
 * Used only for drivers who aren't citizens, which is why it carries the sponsor's ID. It sends
 * two files, the request form and the certificate, each with its own name.
 */
export function salaryRequest(draft: AbroadDraft): SalaryCertificateRequest {
  const { requestForm, salaryCertificate } = draft;
  return new SalaryCertificateRequest({
    accountNumber: draft.selectedAutoLeaseAccount?.accountNumber,
    driverIdNumber: draft.driver.driverId,
    requestFormFile: requestForm()?.fileContent,
    requestFormName: requestForm()?.fileName,
    salaryCertificateFile: salaryCertificate()?.fileContent,
    salaryCertificatePathName: salaryCertificate()?.fileName,
    sponsorId: draft.sponsor.sponsorsID,
  });
}
