/*
 * Turns the finished draft, with its quote and perhaps a schedule, into the record that is sent to
 * the bank. One-off transfers, transfers between own accounts and standing orders each have their
 * own function, all built on the same account and amount. The draft is read and never changed
 * here.
 */
import { Beneficiary } from '#api/records/transfers/beneficiary';
import {
  IntlStandingOrder,
  LocalStandingOrder,
  OwnStandingOrder,
  StandingOrder,
} from '#api/records/transfers/standing-orders';
import { OwnTransfer, Transfer, TransferEnums } from '#api/records/transfers/transfer';
import { RecordBase } from '#core/records/record-base';
import { State } from '#core/records/state';
import { type Schedule, scheduleFields } from '#shared/schedule/schedule';

import { TransferDraft } from './transfer-draft';
import { type Quote } from './transfer-fees';

/** From this amount on, in any currency, the app itself asks for the second factor. */
const SECOND_FACTOR_FROM = 50_000;

const common = ({ paymentAmount, payer }: TransferDraft) => ({
  alreadyExecuted: false,
  accountFrom: payer.account(),
  amount: paymentAmount(),
});

/**
 * Notes of nothing but spaces count as none and become undefined.
 */
const notesOf = ({ choices }: TransferDraft) => choices.additionalNotes?.trim() || undefined;

/**
 * The relationship is undefined unless it was asked for after the beneficiary was chosen, since
 * choosing clears it.
 */
const purposeOf = ({ choices: { purpose }, relationship }: TransferDraft) => ({
  purposeReason: purpose?.code?.toString(), // the bank also lists numbers
  purposeDescription: purpose?.description,
  amlRelationShip: relationship,
});

/** A one-off transfer to somebody else. */
export function getTransferBody(draft: TransferDraft, { feeLine, isInstant }: Quote): Transfer {
  const chosen = draft.selectedBeneficiary();
  // An instant transfer goes out with a copy of type `IPS`, so the draft keeps the original type.
  // The fields below look at the copy: a `LOCAL` beneficiary then gets `MT_IPS`.
  const beneficiary = isInstant ? new Beneficiary({ ...chosen?.json(), type: 'IPS' }) : chosen;
  // The second factor applies from the threshold itself: 50,000 sets the state, 49,999.99 doesn't,
  // and a missing amount counts as 0.
  return new Transfer({
    ...common(draft),
    ...purposeOf(draft),
    beneficiary,
    fee: feeLine?.type,
    feeAmount: feeLine?.fee,
    feeWithoutVAT: feeLine?.feeWithoutVAT,
    vatAmount: feeLine?.vat,
    feeChargeTo: beneficiary?.type === 'INTERNATIONAL' ? TransferEnums.FeeChargeTo.SENDER : undefined,
    instruction1: notesOf(draft),
    state: (draft.paymentAmount()?.value ?? 0) >= SECOND_FACTOR_FROM ? State.MFA : undefined,
    type: beneficiary?.type === 'IPS' ? 'MT_IPS' : undefined,
  });
}

export function getOwnTransferBody(draft: TransferDraft): OwnTransfer {
  // For an own transfer the draft's beneficiary is made up around the target account, so the
  // account is taken out again.
  const accountTo = draft.selectedBeneficiary()?.account;
  return new OwnTransfer({ ...common(draft), accountTo, narration: notesOf(draft) });
}

/** The resource that takes a standing order to this recipient. */
export function standingOrderFamily({ isOwnTransfer, selectedBeneficiary }: TransferDraft) {
  // Comes first because the made-up beneficiary of an own transfer is created without a type to
  // look up.
  if (isOwnTransfer) return 'own';
  const families = { BANK: 'bank', FLEET: 'bank', LOCAL: 'local', INTERNATIONAL: 'intl' } as const;
  return families[selectedBeneficiary()?.type as keyof typeof families];
}

export function getScheduleTransferBody(
  draft: TransferDraft,
  schedule: Schedule,
  { standingOrder }: Quote,
): RecordBase {
  const beneficiary = draft.selectedBeneficiary();
  // Later spreads win: fields from the quote override those of the schedule and the common ones.
  const order = { ...common(draft), ...scheduleFields(schedule), ...standingOrder };
  const toOthers = { ...order, ...purposeOf(draft), beneficiary };
  switch (standingOrderFamily(draft)) {
    case 'own':
      return new OwnStandingOrder({ ...order, accountTo: beneficiary?.account, type: 'STANDING_CREATE_BETWEEN' });
    case 'bank':
      // Carries no narration, in line with the draft's `takesNotes`, which refuses notes for
      // standing orders within the bank.
      return new StandingOrder(toOthers);
    case 'local':
      return new LocalStandingOrder({ ...toOthers, narration: notesOf(draft) });
    case 'intl':
      return new IntlStandingOrder({ ...toOthers, narration: notesOf(draft) });
  }
}
