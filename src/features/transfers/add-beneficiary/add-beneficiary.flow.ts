/*
 * Decides which page follows which while somebody new is paid or saved. Each step has a method
 * named after it plus Process, which takes the event a page sent and turns it into a move forward,
 * a move back, another flow or the end of this one. Pages that end alike share a method: the IBAN,
 * SWIFT and account pages fall through to one another, and the instant payment pages meet in
 * review. The credential in the facade and the draft in the transfers facade are shared state, and
 * the amount step reads both to pick its target.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { register } from '#features/e-services/p2p/e-service-p2p.flow-names';
import { privatePersonalInfoManage } from '#features/personal-info/personal-info.flow-names';
import { ActionCover } from '#shared/page/action-cover';

import { TransfersFacade } from '../transfers.facade';
import { privateTransfers } from '../transfers.flow-names';
import { AddTransfersBeneficiaryFacade } from './add-beneficiary.facade';
import { privateAddBeneficiary } from './add-beneficiary.flow-names';
import { credentialKindOf, ipsLimitAmount } from './credentials';

const { steps } = privateAddBeneficiary;

const isOneOf = (name: string, ...names: string[]) => names.includes(name);

/** Hands the transfer below whether somebody new was added or paid. */
@FlowOf(privateAddBeneficiary)
export class PrivateAddTransfersBeneficiaryFlow extends FlowBase {
  private readonly cover = inject(ActionCover);
  private readonly facade = inject(AddTransfersBeneficiaryFacade);
  private readonly transfersFacade = inject(TransfersFacade);

  /**
   * The facade is reset before any page of this run is handled, so a credential from an earlier
   * run is not carried into this one.
   */
  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  landingProcess({ name }: FlowEvent): void {
    const { payWithIban, payWithAccount, swiftBic, recipientsBank, payWithMobileP2p, scanningQrCode, qrCode } = steps;
    // Called for whatever event the landing page sends, Back included, and ahead of the moves
    // below, so the next page reads facade.details after this call.
    this.facade.forgetDetails();
    // The step of each credential kind has to be in this list, because a name that matches nothing
    // here is ignored. A mobile number, for example, carries recipientsBank, and payWithMobile is
    // reached from there.
    if (isOneOf(name, payWithIban, payWithAccount, swiftBic, recipientsBank, payWithMobileP2p, scanningQrCode, qrCode))
      this.goForward(name);
    if (name === register.flowName) this.openFlow(register);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Handles the one event that only this page has, paying once, and passes the rest down: first to
   * the SWIFT handler for the personal details flow, then to the account handler for Success and
   * Back.
   */
  payWithIbanProcess(event: FlowEvent): void {
    if (event.name === steps.payWithIbanIps) this.goForward(event.name);
    else this.swiftBicProcess(event);
  }

  swiftBicProcess(event: FlowEvent): void {
    if (event.name === privatePersonalInfoManage.flowName) this.openFlow(privatePersonalInfoManage);
    else this.payWithAccountProcess(event);
  }

  payWithAccountProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(steps.verifyBeneficiary);
    if (name === FlowEvents.Back) this.goBack(steps.landing);
  }

  /** The beneficiary is saved by now, so there is no way back. */
  verifyBeneficiaryProcess({ name }: FlowEvent): void {
    // The draft is emptied before the flow ends, so the flow below does not go on with the
    // recipient that was just cancelled. The answer is then isAdded: false.
    if (name === FlowEvents.Cancel) this.transfersFacade.draft.choose(undefined);
    if (name === FlowEvents.Success || name === FlowEvents.Cancel)
      this.endFlow({ isAdded: name === FlowEvents.Success });
  }

  recipientsBankProcess({ name }: FlowEvent): void {
    const { payWithMobile, payWithMobileP2p, payWithEmail, payWithNationalId, payWithIbanIps, payWithAccount } = steps;
    if (isOneOf(name, payWithMobile, payWithMobileP2p, payWithEmail, payWithNationalId, payWithIbanIps, payWithAccount))
      this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.landing);
  }

  payWithMobileProcess(event: FlowEvent): void {
    if (event.name === register.flowName) this.openFlow(register);
    else this.review(event);
  }
  payWithMobileP2pProcess(event: FlowEvent): void {
    this.review(event);
  }
  payWithEmailProcess(event: FlowEvent): void {
    this.review(event);
  }
  payWithNationalIdProcess(event: FlowEvent): void {
    this.review(event);
  }
  payWithIbanIpsProcess(event: FlowEvent): void {
    this.review(event);
  }

  scanningQrCodeProcess({ name }: FlowEvent): void {
    if (name === steps.qrCode) this.goForward(name);
  }

  qrCodeProcess({ name }: FlowEvent): void {
    // Ends without an answer, so the flow below gets neither isAdded nor isPaid from this path.
    if (name === FlowEvents.Success) this.endFlow();
    if (name === FlowEvents.Back) this.goBack(steps.landing);
  }

  /** Another amount for the payment that was refused. Where it is too much for this kind of recipient, the landing page says so. */
  amountPageProcess({ name }: FlowEvent): void {
    // Picks the review for the new amount. A mobile number with 3000 is over 2500, so it goes to
    // the landing page; with exactly 2500 it returns to payWithMobile. An IBAN has no proxy, so it
    // goes to payWithIbanIps whatever the amount. An amount that is not set counts as 0.
    const proxy = credentialKindOf(this.facade.credential.credentialType)?.proxy;
    const isTooMuch = !!proxy && (this.transfersFacade.draft.paymentAmount()?.value ?? 0) > ipsLimitAmount;
    const review = proxy?.review ?? steps.payWithIbanIps;
    if (name === privateTransfers.steps.beneficiarySelection) this.goForward(isTooMuch ? steps.landing : review);
    if (name === FlowEvents.Back) this.goBack(review);
  }

  /**
   * Shared end of the instant payment pages: paid, another amount, or back.
   */
  private review({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.endFlow({ isPaid: true });
    if (name === steps.amountPage) this.goBack(name);
    if (name === FlowEvents.Back) {
      // The transfer has to be cancelled before the customer picks another recipient, so the move
      // to the landing page waits inside the subscription for the answer of cancelTransfer.
      this.cover.waitFor(this.transfersFacade.cancelTransfer().subscribe(() => this.goBack(steps.landing)));
    }
  }
}
