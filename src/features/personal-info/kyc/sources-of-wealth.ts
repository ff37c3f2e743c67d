import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';

import { setFlags } from './kyc-record.types';

/** The flags of the record with their texts. */
export const SOURCES_OF_WEALTH: Readonly<Record<string, string>> = {
  additionalWealthNone: 'private.personalInfoEKYC.source_wealth_details.additionalWealthNone',
  additionalWealthTrade: 'private.personalInfoEKYC.source_wealth_details.additionalWealthTrade',
  additionalWealthInheritance: 'private.personalInfoEKYC.source_wealth_details.additionalWealthInheritance',
  additionalWealthRealEstate: 'private.personalInfoEKYC.source_wealth_details.additionalWealthRealEstate',
  additionalWealthInvestment: 'private.personalInfoEKYC.source_wealth_details.additionalWealthInvestment',
  additionalWealthOthers: 'private.personalInfoEKYC.source_wealth_details.additionalWealthOthers',
};

/** The first of them on file, in the record's own order, which is that of the alphabet. */
export const sourceOfWealthOf = ({ financialDetails }: CustomerKYCInformationDto): string | undefined =>
  setFlags(financialDetails?.sourceOfWealthDetails, Object.keys(SOURCES_OF_WEALTH).sort()).at(0);
