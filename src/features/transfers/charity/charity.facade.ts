/*
 * Keeps the draft of one donation and sends it either as a single donation or as a standing order.
 * `startDonation` has to come first: it resets the state and fills the draft from the transfer
 * below. The pages then change the draft's choices and schedule, `donate` turns it into a request
 * body, and the answer lands in the store that `record` and the receipt read. Whether a schedule
 * is set decides both the endpoint and the kind of body.
 */
import { inject, Injectable, type Signal, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { DonationBeneficiary, DonationPurpose, DonationsTransfer } from '#api/records/transfers/donations';
import { DonationStandingOrder } from '#api/records/transfers/standing-orders';
import { RecordBase } from '#core/records/record-base';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionRecord, type TransactionResult, type TwoPhaseResource } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { type Schedule, scheduleFields } from '#shared/schedule/schedule';
import { CustomerFacade } from '#shared/session/customer-facade';

import { DonationBeneficiariesPrivateApi } from '../api/donation-beneficiaries-private.api';
import { DonationsPrivateApi } from '../api/donations-private.api';
import { StandingOrdersPrivateApi } from '../api/standing-orders-private.api';
import type { TransferDraft } from '../transfer-draft';

/** A donation of either kind, as the bank has it. */
type DonationRecord = TransactionRecord & Partial<Pick<DonationsTransfer, 'journalId' | 'timestamp'>>;

/** The donation that is being prepared. */
export class DonationDraft {
  /** The transfer below it, which has chosen the amount and the charity. */
  transfer?: TransferDraft;
  selectedAmount?: Amount;
  selectedDonationBeneficiary?: DonationBeneficiary;
  readonly payer = new PayingAccount();
  /**
   * The object itself stays the same for the life of the draft, so `startDonation` copies earlier
   * answers into it instead of replacing it.
   */
  readonly choices: { purpose?: DonationPurpose; additionalNotes?: string } = {};
  /** With it the donation is repeated. */
  readonly schedule = signal<Schedule | undefined>(undefined);
}

class CharityState {
  readonly draft = new DonationDraft();
  readonly donation = new FacadeStore<DonationRecord>();
  /**
   * The error of the last failed attempt. A new attempt leaves it in place, so the failure page
   * still has its reason while the customer tries again.
   */
  readonly failure = signal<unknown>(undefined);
}

/** The charities, and one donation from its details to its receipt. */
@Injectable({ providedIn: 'root' })
export class CharityFacade extends CustomerFacade<CharityState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly charitiesApi = inject(DonationBeneficiariesPrivateApi);
  private readonly donationsApi = inject(DonationsPrivateApi);
  private readonly standingOrdersApi = inject(StandingOrdersPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CharityState());
  }

  /**
   * Read from the state each time, because a reset puts another draft there. Whoever holds on to
   * the returned object keeps the old one.
   */
  get draft(): DonationDraft {
    return this.state.draft;
  }
  get record(): DonationRecord | undefined {
    return this.state.donation.value;
  }
  get failure(): Signal<unknown> {
    return this.state.failure;
  }
  /**
   * Looks at the schedule at the moment of the call. The receipt takes the same way as the
   * donation, so the schedule must not change between the two.
   */
  private get resource(): TwoPhaseResource<DonationRecord> {
    return this.draft.schedule() ? this.standingOrdersApi.donations : this.donationsApi.donations;
  }

  loadDonationBeneficiaryList(): Observable<DonationBeneficiary[]> {
    return this.charitiesApi.getDonationBeneficiariesPrivate();
  }

  getDonationBeneficiaryLogoUrl(id: string): Observable<Blob> {
    return this.charitiesApi.getLogoById({ params: { id } });
  }

  /** Nothing of an earlier donation is left, unless the customer returns to the same charity after a step back. */
  startDonation(charity: DonationBeneficiary, transfer: TransferDraft): void {
    // Has to be taken before the reset, after which `this.draft` is the new, empty one.
    const before = this.draft;
    this.reset();
    const { draft } = this;
    draft.transfer = transfer;
    // A copy of the signal's present value; if the transfer's amount changes later, the draft
    // doesn't follow.
    draft.selectedAmount = transfer.paymentAmount();
    draft.selectedDonationBeneficiary = charity;
    // Matched by description and taken from the offered list, so the choice is one of the
    // dropdown's own entries. A preset 'Zakat' selects the entry 'Zakat', listed or added.
    draft.choices.purpose = purposesOf(charity).find(({ description }) => description === charity.purpose?.description);
    draft.payer.offer(this.accountsFacade.accountsFound ?? []);
    draft.payer.choose(transfer.payer.account());
    // The transfer must be the very same object and the charity must have the same id. Then the
    // earlier purpose, notes and schedule come back and override the preset. With another charity
    // only the preset remains. The payer is not restored; it comes from the transfer either way.
    if (before.transfer !== transfer || before.selectedDonationBeneficiary?.id !== charity.id) return;
    Object.assign(draft.choices, before.choices);
    draft.schedule.set(before.schedule());
  }

  /** After a lost answer, calling it again settles the same record. */
  donate(): Observable<TransactionResult<DonationRecord>> {
    // Store and failure are taken from the state once, so a late error goes to the donation it
    // belongs to, even after a reset.
    const { donation: store, draft, failure } = this.state;
    // Otherwise `record` would still show an earlier answer while this attempt is running.
    store.clear();
    return this.transactions
      .run({ ...this.resource, body: donationBody(draft), store })
      .pipe(tap({ error: (error: unknown) => failure.set(error) }));
  }

  getDonationPdfReceipt(): Observable<Blob> {
    return this.resource.receipt(this.record?.id);
  }
}

/** What a donation can be for. The bank's list may lack the purpose that it presets. */
export function purposesOf({ purpose, purposes = [] }: DonationBeneficiary): DonationPurpose[] {
  // Compared by description, not by code. With the preset 'Zakat' and the list ['Sponsor an
  // orphan'], the result is 'Zakat' followed by 'Sponsor an orphan'. If the list has 'Zakat'
  // already, it is returned as it is, in its own order. A preset without a description is not
  // added.
  const isListed = purposes.some(({ description }) => description === purpose?.description);
  return purpose?.description && !isListed ? [purpose, ...purposes] : purposes;
}

function donationBody(draft: DonationDraft): RecordBase {
  const { purpose, additionalNotes } = draft.choices;
  // The code 101 goes out as '101'; a missing one stays undefined.
  const code = purpose?.code?.toString(); // the bank also lists numbers
  const schedule = draft.schedule();
  const donation = {
    alreadyExecuted: false,
    accountFrom: draft.payer.account(),
    amount: draft.selectedAmount,
    donationBeneficiary: draft.selectedDonationBeneficiary,
    purposeDescription: purpose?.description,
  };
  // The two records name the purpose code differently. Notes go out only with a single donation,
  // trimmed, and notes of nothing but spaces are left out.
  return schedule
    ? new DonationStandingOrder({
        ...donation,
        ...scheduleFields(schedule),
        frequencyTransferDescription: schedule.frequencyText,
        purposeReason: code,
      })
    : new DonationsTransfer({ ...donation, purpose: code, narration: additionalNotes?.trim() || undefined });
}
