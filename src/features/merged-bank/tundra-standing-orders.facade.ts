/*
 * Takes one standing order from its selection through fee and review to activation, with
 * everything about it in one state object. Setting the order clears the rest; the screens then
 * fill in the draft's payer, schedule and purpose, from which `request` builds what is sent. The
 * fee needs a payer and a frequency first. Activation goes through SingleRequests together with a
 * search of the bank's lists, and the resulting order is stored for `activated` and the PDF.
 */
import { inject, Injectable, signal } from '@angular/core';
import { EMPTY, filter, forkJoin, map, Observable, tap } from 'rxjs';

import { Purpose, PurposesResponse } from '#api/records/transfers/purposes';
import { StandingOrderFee, StandingOrders } from '#api/records/transfers/standing-orders';
import { SingleRequests } from '#core/records/single-requests';
import { copyOf } from '#core/records/transaction-state';
import { AccountsV2PrivateApi } from '#features/transfers/api/accounts-v2-private.api';
import { AccountsV3PrivateApi } from '#features/transfers/api/accounts-v3-private.api';
import { PurposesPrivateApi } from '#features/transfers/api/purposes-private.api';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { PayingAccount, primaryOrFirst } from '#shared/accounts/paying-account';
import { completeFee, RIYAL } from '#shared/money/money';
import { type Schedule } from '#shared/schedule/schedule';
import { CustomerFacade } from '#shared/session/customer-facade';
import { writeGregorianDay } from '#shared/wording/bank-day';

class TundraStandingOrdersState {
  order?: StandingOrders;
  readonly payer = new PayingAccount({
    // Reads `this.order` when it is called, not when the state is built, because the order is
    // assigned afterwards. If no offered account matches the order's own, the primary or first one
    // is taken.
    preset: (offered) => offered.find((one) => isSameAccount(one, this.order?.fromAccount)) ?? primaryOrFirst(offered),
  });
  readonly schedule = signal<Partial<Schedule>>({});
  readonly choices: { purpose?: Purpose } = {};
  fee?: StandingOrderFee;
  /**
   * The order as answered by the bank or found in its lists. Undefined until an activation
   * succeeds.
   */
  intlStandingOrder?: StandingOrders;
  isStandingOrderTab = false;
}

/** A standing order of the merged bank that the customer takes over. */
@Injectable({ providedIn: 'root' })
export class TundraStandingOrdersFacade extends CustomerFacade<TundraStandingOrdersState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly accountsV2Api = inject(AccountsV2PrivateApi);
  private readonly accountsV3Api = inject(AccountsV3PrivateApi);
  private readonly purposesApi = inject(PurposesPrivateApi);
  private readonly requests = inject(SingleRequests);

  constructor() {
    super(() => new TundraStandingOrdersState());
  }

  /** Set by the screen that starts the journey. Nothing of the order before stays. */
  get selectedStandingOrder(): StandingOrders | undefined {
    return this.state.order;
  }
  set selectedStandingOrder(order: StandingOrders | undefined) {
    // Has to come before the assignment, or it would wipe the order just set.
    this.reset();
    this.state.order = order;
  }

  /** Has the account's page open on its standing orders, once. */
  get isStandingOrderTab(): boolean {
    return this.state.isStandingOrderTab;
  }
  set isStandingOrderTab(isWanted: boolean) {
    this.state.isStandingOrderTab = isWanted;
  }

  /**
   * Gives out the live state, not a copy. The type keeps callers from replacing the parts, but
   * they do change what is inside them: accounts are offered to the payer, the schedule is set, a
   * purpose is chosen.
   */
  get draft(): Readonly<Pick<TundraStandingOrdersState, 'payer' | 'schedule' | 'choices' | 'fee'>> {
    return this.state;
  }

  /** What is reviewed and sent. */
  get request(): StandingOrders {
    const { order, payer, choices } = this.state;
    const { transferDate, lastTransferDate, frequency, frequencyText } = this.state.schedule();
    // The old order is spread first so that the choices below override it. A date that isn't
    // chosen overrides the old one too, with undefined.
    return new StandingOrders({
      ...order,
      fromAccount: payer.account(),
      startDate: transferDate && writeGregorianDay(transferDate),
      endDate: lastTransferDate && writeGregorianDay(lastTransferDate),
      frequencyCode: frequency,
      frequencyDescription: frequencyText,
      paymentPurpose: choices.purpose?.code,
    });
  }

  /** The order as it runs from now on. What the bank's answer leaves out is as it was sent. */
  get activated(): StandingOrders {
    // If 200 was sent to account 77 and the answer holds just an amount of 250, this gives 250 and
    // 77. The request is rebuilt from the draft on every read, so later changes to the draft show
    // in the fields that the answer left out.
    return copyOf(this.request, this.state.intlStandingOrder?.json());
  }

  loadPurposes(): Observable<PurposesResponse[]> {
    return this.purposesApi.getPurposesPrivate();
  }

  loadTundraStandingOrderFee(): Observable<StandingOrderFee> {
    // The state is held on to, so a late answer lands in the state it was asked for.
    const { state } = this;
    const [accIndex, { frequency }] = [state.payer.account()?.id, state.schedule()];
    // Cleared before the check below, so that no fee for another account or frequency remains when
    // nothing is asked or the request fails.
    state.fee = undefined;
    // Compared with undefined because 0 is a valid index. EMPTY completes without a value, so a
    // subscriber's `next` isn't called.
    if (accIndex === undefined || !frequency) return EMPTY;
    return this.accountsV2Api
      .getStandingordersFeeByAccIndex({
        params: { accIndex },
        query: { currency: state.order?.amount?.currency ?? RIYAL, frequency },
      })
      .pipe(
        map(({ feeWithoutVAT, vatAmount }) => {
          // A fee of 0 without VAT passes, but a VAT of 1.5 without a fee ends in an error, and
          // then `state.fee` stays undefined.
          const { fee, vat } = completeFee({ fee: feeWithoutVAT, vat: vatAmount });
          return (state.fee = new StandingOrderFee({ feeWithoutVAT: fee, vatAmount: vat }));
        }),
      );
  }

  postStandingordersSchedule(): Observable<StandingOrders> {
    const { state, request: body } = this;
    const { fromAccount, id, referenceNumber } = state.order ?? {};
    // The subject names the order and not the attempt: it uses the order's own account, so
    // choosing another payer doesn't change it. Order 1 of account 55 without a reference number
    // becomes "55/1".
    return this.requests
      .send({
        kind: 'merged-standing-order',
        subject: referenceNumber || `${fromAccount?.number}/${id}`,
        send: () => this.accountsApi.postStandingordersSchedule({ body }),
        find: () => this.findActivated(state),
      })
      .pipe(tap((order) => (state.intlStandingOrder = order)));
  }

  /**
   * Sends the stored order, so an activation has to come first. Before that the body is undefined.
   */
  getStandingOrderPdf(): Observable<Blob> {
    return this.accountsApi.getStandingordersSchedulePdf({ body: this.state.intlStandingOrder });
  }

  /** On any account: another one may have been chosen since the first try. */
  private findActivated({ order, payer }: TundraStandingOrdersState): Observable<StandingOrders> {
    // Accounts without an id drop out, while an id of 0 stays.
    const accounts = [order?.fromAccount, ...(payer.accounts() ?? [])].flatMap((account) => account?.id ?? []);
    // The Set keeps an account from being asked twice: 3 followed by 3 and 5 gives two requests.
    // They are joined below, so if one list fails the whole search fails, and an order on it isn't
    // taken for inactive.
    const lists = [...new Set(accounts)].map((id) => this.accountsV3Api.getStandingordersById({ params: { id } }));
    return forkJoin(lists).pipe(
      map((found) => ({
        active: found.flatMap(({ active = [] }) => active),
        waiting: found.flatMap(({ tundraInactive = [] }) => tundraInactive),
      })),
      map(({ active, waiting }) => {
        // With a reference number the active lists decide alone. If it isn't there, undefined is
        // filtered out below and the search completes without a value.
        if (order?.referenceNumber) return active.find((one) => one.referenceNumber === order.referenceNumber);
        // An old order may have no reference number. Then it is active once it no longer waits.
        if (waiting.some((one) => one.id === order?.id && isAlike(one, order))) return undefined;
        // Comes after the check of the waiting orders, because a similar order may already be
        // active while this one still waits.
        const activated = active.find((one) => isAlike(one, order));
        // Neither waiting nor active leaves the outcome open: if the order was for 200 and just
        // one for 900 is active, saying "not active" would be a guess.
        if (!activated) throw new Error("Can't tell whether the standing order is active");
        return activated;
      }),
      filter((activated) => !!activated),
    );
  }
}

/**
 * Compares the amount's value and the payee. The paying account is left out, since the customer
 * may have chosen another one.
 */
const isAlike = (one: StandingOrders, other: StandingOrders | undefined): boolean =>
  one.amount?.value === other?.amount?.value && isSameAccount(one.toAccount, other?.toAccount);
