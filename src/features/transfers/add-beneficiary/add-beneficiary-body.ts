/*
 * Turns what a page has collected about a new beneficiary into the command that the bank receives.
 * The kind field tells the three shapes apart, and each shape takes its own branch with its own
 * account and bank fields. The two kinds at other banks also carry the sender's details, while the
 * first kind returns before those are built.
 */
import {
  AccountBankInfo,
  BeneficiaryAddCmd,
  BeneficiaryBankDetails,
  CustomerAddressType,
} from '#api/records/transfers/beneficiaries';

interface Names {
  readonly name?: string;
  /**
   * Required for each kind, because the facade looks for the saved beneficiary by nickname and
   * number.
   */
  readonly nickName: string;
}

/** Somebody at this bank. */
interface InBank extends Names {
  readonly kind: 'ORLA';
  readonly number?: string;
}

interface Local extends Names {
  readonly kind: 'LOCAL';
  readonly iban?: string;
  readonly bank: Pick<AccountBankInfo, 'bankName' | 'localBankCode'>;
}

/** Named by an IBAN, or by a SWIFT code and an account number: never both. */
interface Abroad extends Names {
  readonly kind: 'INTL';
  readonly iban?: string;
  readonly number?: string;
  readonly bank: BeneficiaryBankDetails;
  readonly country?: string;
  readonly currency?: string;
  readonly address?: string;
  readonly beneficiaryCity?: string;
  readonly remitterAddress?: string;
}

/** All that one page has collected. Nothing of an earlier attempt can get into it. */
export type NewBeneficiary = InBank | Local | Abroad;

export function getAddBeneficiaryRequestBody(
  wanted: NewBeneficiary,
  remitter?: CustomerAddressType,
): BeneficiaryAddCmd {
  const { kind, name, nickName } = wanted;
  const command = { alreadyExecuted: false, beneficiaryType: kind };
  if (kind === 'ORLA') {
    // The type differs from the kind, here BANK for ORLA. The facade uses it afterwards to fetch
    // the list of beneficiaries and to set the transfer's tab, so keep those in step.
    const newBeneficiary = { name, nickName, type: 'BANK', account: { number: wanted.number } };
    return new BeneficiaryAddCmd({ ...command, newBeneficiary, newBeneficiaryDetails: {} });
  }

  // The remitter is optional, and without one each of these fields is undefined.
  const sender = {
    remitterName: remitter?.RemitterName1,
    remitterAddress: remitter?.remitterAddress1,
    remitterCity: remitter?.RemitterCity,
    remitterCountry: remitter?.remitterCountry,
    remitterPhone: remitter?.remitterHomePhone,
    remitterNationality: remitter?.remitterNationality,
  };
  if (kind === 'LOCAL') {
    const { bankName, localBankCode: localBank } = wanted.bank;
    // A local beneficiary has no separate number, so the IBAN takes the place of the account
    // number.
    const newBeneficiary = { name, nickName, type: 'LOCAL', bankName, localBank, account: { number: wanted.iban } };
    return new BeneficiaryAddCmd({
      ...command,
      newBeneficiary,
      newBeneficiaryDetails: sender,
      popupateBankDataType: 'IBAN',
    });
  }

  const { address, beneficiaryCity, country, iban, number, remitterAddress } = wanted;
  const { bicCode, city, institutionName } = wanted.bank;
  // An object and not a bare code: 'EUR' is sent as { currency: 'EUR' }, both for the bank and
  // inside the account.
  const currency = { currency: wanted.currency };
  // Spread into both halves of the command below, so a change here reaches both.
  const bank = { bankCity: city, bankCountry: country, bankName: institutionName, swiftbic: bicCode, currency };
  // Order matters in the details: remitterAddress comes after the spread of sender, so an address
  // given on the page replaces the stored one, and an empty one falls back to it. The last field
  // follows the IBAN: with one it is IBAN, with an empty or missing one SWIFT.
  return new BeneficiaryAddCmd({
    ...command,
    newBeneficiary: { ...bank, name, nickName, type: 'INTERNATIONAL', iban, account: { currency, number } },
    newBeneficiaryDetails: {
      ...bank,
      ...sender,
      // The bank needs an address and a city, and takes the name of the beneficiary's bank for a missing one.
      beneficiaryAddress: address ?? institutionName,
      beneficiaryCity: beneficiaryCity || institutionName,
      beneficiaryCountry: country,
      remitterAddress: remitterAddress || sender.remitterAddress,
    },
    popupateBankDataType: iban ? 'IBAN' : 'SWIFT',
  });
}
