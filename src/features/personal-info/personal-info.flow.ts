/*
 * Runs the pages on which a customer views and changes personal information. The first page
 * depends on the transfer flag in the facade, the requested step and the customer's right to the
 * list. From then on the process methods turn events into a move to another page, another flow or
 * the end of this one. Pages that confirm a change record its kind in the facade before the
 * success page opens. The right to the list is remembered from the start, because Back on the
 * success page depends on it.
 */
import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { somethingWentWrong } from '#features/public/errors/errors.flow-names';
import { appSettingsOptions } from '#features/settings/settings.options';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { type TakesLinks } from '#shared/links/open-from-outside';
import { OfferedFlow } from '#shared/menu/offered-flow';
import { Logout } from '#shared/session/logout';

import { PersonalOverviewFacade } from './overview.facade';
import { PersonalInfoFacade } from './personal-info.facade';
import { privatePersonalInfoEkyc, privatePersonalInfoManage } from './personal-info.flow-names';
import { PersonalInfoSuccessType } from './personal-info.types';

const { steps } = privatePersonalInfoManage;
/**
 * The list and the result are left out, so a link that names one of them never counts as a change
 * page: main is the fallback anyway, and success has its own check in stepForLink.
 */
const changeSteps: readonly string[] = Object.values(steps).filter(
  (step) => step !== steps.main && step !== steps.success,
);

@FlowOf(privatePersonalInfoManage)
export class PrivatePersonalInfoManageFlow extends OfferedFlow implements TakesLinks {
  protected readonly option = [appSettingsOptions, privatePersonalInfoManage.flowName] as const;

  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly facade = inject(PersonalInfoFacade);
  private readonly logout = inject(Logout);
  private readonly overview = inject(PersonalOverviewFacade);
  /**
   * Set once per start and read by successProcess. While it is false, Back on the result ends the
   * flow instead of opening the list.
   */
  private mayShowAll = false;

  /** A transfer that lacks an address and the link in a mail come in without the role and after a login with a card. */
  override async start(data: FlowData): Promise<FlowAnswer> {
    this.deliveryAddressFacade.reset();
    const entry = this.facade.goToInternationalAddressStep ? steps.internationalTransfer : this.stepForLink(data);
    // The base class is asked even when entry is already known, because its answer also decides
    // where Back leads later. A refusal only stops the flow when there is no entry.
    this.mayShowAll = (await super.start(data)) !== FLOW_REFUSED;
    if (!entry && !this.mayShowAll) return FLOW_REFUSED;
    // A requested step counts only if the overview offers it. With step 'user' not offered, change
    // is undefined and the flow opens on main; with 'email' offered, it opens on email.
    const change = changeSteps.find((step) => step === data['step'] && this.overview.offers(step));
    return { name: entry ?? change ?? steps.main, transition: Transition.Forward };
  }

  override finish(): Promise<FlowAnswer> {
    this.deliveryAddressFacade.reset();
    // The flag would otherwise send the next start to the internationalTransfer page again.
    this.facade.goToInternationalAddressStep = false;
    return super.finish();
  }

  /** Only the link in the verification mail leads straight to the result. */
  stepForLink({ step }: FlowData): string | undefined {
    if (step !== steps.success) return undefined;
    // The success page is reached here without leaveChange, so the kind of result has to be set by
    // hand.
    this.facade.successInfoType = PersonalInfoSuccessType.EMAIL_VERIFIED;
    return steps.success;
  }

  mainProcess({ name, data }: FlowEvent): void {
    if (changeSteps.includes(name)) this.goForward(name);
    if (name === privatePersonalInfoEkyc.flowName) this.openFlow(privatePersonalInfoEkyc);
    if (name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, data);
    if (name === somethingWentWrong.flowName) this.fail();
    if (name === FlowEvents.Back) this.endFlow();
  }

  userProcess(event: FlowEvent): void {
    this.leaveChange(event, PersonalInfoSuccessType.USER);
  }

  emailProcess(event: FlowEvent): void {
    this.leaveChange(
      event,
      event.data?.wasAdded ? PersonalInfoSuccessType.EMAIL_ADDED : PersonalInfoSuccessType.EMAIL_UPDATED,
    );
  }

  emailVerifyProcess({ name }: FlowEvent): void {
    if (name === steps.email) this.goForward(name);
    if (name === somethingWentWrong.flowName) this.fail();
    if (name === FlowEvents.Back) this.goBack(steps.main);
  }

  nationalAddressProcess(event: FlowEvent): void {
    this.leaveChange(event, PersonalInfoSuccessType.NATIONAL_ADDRESS);
  }

  internationalTransferProcess(event: FlowEvent): void {
    // Whoever came from a transfer leaves the flow on Back, since the list may be closed to them.
    // Confirm still goes through leaveChange.
    if (event.name === FlowEvents.Back && this.facade.goToInternationalAddressStep) this.endFlow();
    else this.leaveChange(event, PersonalInfoSuccessType.NATIONAL_ADDRESS);
  }

  taxResidencyProcess(event: FlowEvent): void {
    this.leaveChange(event, PersonalInfoSuccessType.TAX_RESIDENCY);
  }

  nationalIdProcess(event: FlowEvent): void {
    this.leaveChange(event, PersonalInfoSuccessType.NATIONAL_ID);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === steps.emailVerify) this.goForward(name);
    if (name === somethingWentWrong.flowName) this.fail();
    if (name !== FlowEvents.Back) return;
    // This check comes before mayShowAll: after a change of the USER kind, Back logs out even
    // where the list is allowed.
    if (this.facade.successInfoType === PersonalInfoSuccessType.USER) void this.logout.logOut();
    else if (this.mayShowAll) this.goBack(steps.main);
    else this.endFlow();
  }

  comingSoonFeatureProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.main);
  }

  private leaveChange({ name }: FlowEvent, success: PersonalInfoSuccessType): void {
    if (name === FlowEvents.Back) this.goBack(steps.main);
    if (name !== FlowEvents.Confirm) return;
    // Set before moving on, so that the success page finds the new kind and not the one of an
    // earlier change.
    this.facade.successInfoType = success;
    this.goForward(steps.success);
  }

  private fail(): void {
    this.openFlow(somethingWentWrong, {}, { finish: true });
  }
}
