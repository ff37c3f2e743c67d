/*
 * Steers the previews from a list page to single screens and back. A chosen entry arrives as an
 * event whose name is either a step of this flow or something outside it: steps are opened here,
 * the rest as flows of their own. The two screens inside this flow return to the list, and only
 * Back on the list ends it.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { publicAuth } from '../auth/auth.flow-names';
import { publicInactiveAccount, somethingWentWrong } from '../errors/errors.flow-names';
import { publicOnboarding } from '../onboarding/onboarding.flow-names';
import { publicSignup } from '../signup/signup.flow-names';
import { publicPreviews } from './previews.flow-names';

const { steps } = publicPreviews;

/** Lets the showcase try the screens before the login that no journey of a customer opens. */
@FlowOf(publicPreviews)
export class PublicPreviewsFlow extends FlowBase {
  /**
   * The name 'welcome' moves on to the step of that name, while 'signup' opens the sign-up flow. A
   * name that matches nothing is ignored.
   */
  listProcess({ name }: FlowEvent): void {
    if (name === steps.welcome || name === steps.userError) this.goForward(name);
    if (name === publicSignup.flowName || name === publicInactiveAccount.flowName) this.openFlow({ flowName: name });
    if (name === somethingWentWrong.steps.error) this.openFlow(somethingWentWrong);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * The login event leads back to the list here, so the screen can be left by its own button
   * without a login being opened.
   */
  welcomeProcess({ name }: FlowEvent): void {
    if (name === publicOnboarding.flowName) this.openFlow(publicOnboarding);
    if (name === publicAuth.steps.login || name === FlowEvents.Back) this.goBack(steps.list);
  }

  userErrorProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.goBack(steps.list);
  }
}
