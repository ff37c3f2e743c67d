/*
 * Works out which bank an account number, IBAN or SWIFT code belongs to, and answers the app's
 * questions about banks, their logos and countries. bankIdOf is the core: holderOf uses it to pass
 * over accounts elsewhere, and the look-up routes use it to name a bank. The bank information for
 * an IBAN and for a scanned code comes from the same function, with a different message for
 * failures.
 */
import { type Request, type Response, Router } from 'express';

import { ibanOf } from '#stand-in/areas/accounts/accounts';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { accountsOf, type BankAccount } from '#stand-in/data/accounts';
import { people, type Person } from '#stand-in/data/people';
import { countries } from '#stand-in/data/reference-lists';

import { banks, KHALID, OWN_BANK } from './samples.ts';

/** The bank of a Saudi IBAN, of a foreign one, or of a SWIFT code. */
export function bankIdOf(code: string): string | undefined {
  // Only the first eight characters count, so a SWIFT code of eleven, with a branch at its end,
  // finds the same bank.
  const byBic = Object.keys(banks).find((id) => banks[id]?.bicCode === code.slice(0, 8));
  // The bank code of a Saudi IBAN is the two digits after SA and the check digits. Any other code
  // that starts like an IBAN is looked up by its country letters, and the rest counts as a SWIFT
  // code.
  const id = /^SA\d{22}$/.test(code) ? code.slice(4, 6) : /^[A-Z]{2}\d\d/.test(code) ? code.slice(0, 2) : byBic;
  // A code that reads well but has no entry gives undefined too, so an id returned from here can
  // be looked up in banks.
  return id && banks[id] ? id : undefined;
}

export const bankName = (request: Request, id = ''): string | undefined =>
  banks[id] && inLanguageOf(request, banks[id].name);

/** The account at this bank with that number or IBAN, and whose it is. */
export function holderOf(number: string): { person: Person; account: BankAccount } | undefined {
  // A plain account number is turned into its IBAN first, so that both ways of writing it find the
  // same account.
  const iban = /^\d+$/.test(number) ? ibanOf(number) : number;
  if (bankIdOf(iban) !== OWN_BANK) return undefined;
  // Searches the accounts of all people, the one who is asking included.
  const all = people().flatMap((person) => accountsOf(person).map((account) => ({ person, account })));
  return all.find(({ account }) => ibanOf(account.number) === iban);
}

/** A coloured tile with the first letter of the name. */
export function sendLogo(response: Response, owner?: { name: Wording; colour?: string }): void {
  // Covers an unknown bank as well as one that has no colour.
  if (!owner?.colour) return notFound();
  // Takes the first letter of the first wording, so the tile is the same in either language.
  const letter = `<text x="20" y="27" text-anchor="middle" font-family="sans-serif" font-size="20" font-weight="bold" fill="#fff">${owner.name[0][0]}</text>`;
  const tile = `<rect width="40" height="40" fill="${owner.colour}"/>`;
  response
    .type('image/svg+xml')
    .send(Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">${tile}${letter}</svg>`));
}

function bankInfo(request: Request, iban: string, unknown: Wording) {
  // Only codes that start with SA are looked up here; a foreign IBAN gets the message.
  const id = iban.startsWith('SA') ? bankIdOf(iban) : undefined;
  // A failure is an ordinary answer with a message and no bank fields, not an error.
  if (!id) return { message: inLanguageOf(request, unknown) };
  return {
    accountNumber: iban.slice(-14),
    addOrlaBeneficiary: id === OWN_BANK,
    bankName: bankName(request, id),
    localBankCode: id,
    iban,
  };
}

/** What the scanner of a browser always reads. Every other code holds an IBAN. */
const SAMPLE_QR_CODE = 'Hello World!';
const resource = '/private/v1/beneficiaries';

export const bankRoutes = Router()
  .get([`${resource}/ips_banks`, `${resource}/local_banks`], (request, response) => {
    // Banks with a SWIFT code are left out, and so is the customer's own bank.
    const local = Object.keys(banks).filter((id) => !banks[id]?.bicCode && id !== OWN_BANK);
    response.json(local.map((key) => ({ key, description: bankName(request, key) })));
  })
  .get(`${resource}/banks/:id/logo`, (request, response) => sendLogo(response, banks[request.params.id]))
  .get(`${resource}/matching_banks`, (request, response) => {
    const id = bankIdOf(String(request.query['accountNumber']));
    // The empty object keeps the destructuring from throwing when no bank matches. A bank without
    // a SWIFT code ends in the same empty list.
    const { bicCode, city } = banks[id ?? ''] ?? {};
    response.json(bicCode ? [{ bicCode, city, institutionName: bankName(request, id) }] : []);
  })
  .get(`${resource}/countries`, (request, response) => {
    const abroad = countries.filter(([code]) => code !== 'SA');
    // What follows the code in each entry is collected as the wording of its name.
    response.json(abroad.map(([countryCode, ...name]) => ({ countryCode, countryName: inLanguageOf(request, name) })));
  })
  .get(`${resource}/remitter_data`, (request, response) => {
    const { fullName, mobile } = customer(request);
    response.json({
      RemitterName1: fullName,
      remitterAddress1: '12 Olaya Street',
      RemitterCity: 'Riyadh',
      remitterCountry: 'SA',
      remitterHomePhone: mobile,
      remitterNationality: 'SA',
    });
  })
  .post('/private/v1/accounts/bankInfo', (request, response) => {
    const unknown: Wording = [
      "This IBAN doesn't belong to a bank we know. Check it and try again.",
      'رقم الآيبان هذا لا يتبع بنكاً معروفاً. تحقق منه وحاول مرة أخرى.',
    ];
    // A missing IBAN becomes the text "undefined", which doesn't start with SA and so gets the
    // message.
    response.json(bankInfo(request, String(request.body?.iban), unknown));
  })
  .post(`${resource}/bank_name/qr_code`, (request, response) => {
    // The fixed sample text is replaced by KHALID before the look-up; any other code is taken as
    // it is.
    const code = String(request.body?.qrCode);
    response.json(
      bankInfo(request, code === SAMPLE_QR_CODE ? KHALID : code, [
        "This code doesn't contain account details.",
        'هذا الرمز لا يحتوي على بيانات حساب.',
      ]),
    );
  });
