/*
 * Moves the customer between the FAQ steps by the name of the event that the current page sends.
 * Next leads from categories through questions and detail to the callback page, and Back retraces
 * the path up to the detail step. On the callback page both events end the flow.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { privateGoldAccount } from '#features/gold/gold.flow-names';

import { privateFaq } from './faq.flow-names';

const { steps } = privateFaq;
/**
 * Typed as plain strings, so that includes() accepts whatever name an event carries.
 */
const products: string[] = [privateAccounts.flowName, privateGoldAccount.flowName, privateCreditCards.flowName];

@FlowOf(privateFaq)
export class PrivateFaqFlow extends FlowBase {
  faqCategoriesProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.faqQuestions);
    // An event named after the detail step skips the list of questions.
    if (name === steps.faqDetail) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
    if (products.includes(name)) this.openFlow({ flowName: name });
  }

  faqQuestionsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.faqDetail);
    if (name === FlowEvents.Back) this.goBack(steps.faqCategories);
  }

  faqDetailProcess({ name }: FlowEvent): void {
    if (name === steps.faqCategories) this.goBack(name);
    if (name === FlowEvents.Back) this.goBack(steps.faqQuestions);
    if (name === FlowEvents.Next) this.goForward(steps.faqCallback);
    if (name === FlowEvents.Confirm) this.endFlow();
  }

  faqCallbackProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.endFlow();
  }
}
