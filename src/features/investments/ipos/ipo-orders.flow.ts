/*
 * Moves the subscribing and selling flows through their steps. Both share one walk, which finds
 * the current step's place in the list and goes one place up or down, so the order of the steps is
 * the order of the screens. The facade's skipFirstStep moves the starting point, and with it the
 * place where Back leaves the flow. The concrete flows add only their facade and the handlers for
 * their own steps.
 */
import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateIpoSell, privateIpoSubscribe } from '../ipos.flow-names';
import { IpoSellFacade } from './ipo-sell.facade';
import { IpoSubscribeFacade } from './ipo-subscribe.facade';

/** Subscribing and selling each walk through their steps in order, from the details or from the step after them. */
abstract class IpoOrderFlow extends FlowBase {
  /**
   * Left to the subclasses, since each order keeps its own state; the walk needs no more than this
   * flag from it.
   */
  protected abstract readonly facade: { readonly skipFirstStep: boolean };

  override start(): Promise<FlowAnswer> {
    return Promise.resolve({ name: this.steps[this.firstPlace].name, transition: Transition.Forward });
  }

  ipoDetailsProcess = (event: FlowEvent) => this.walk(event);
  reviewDetailsProcess = (event: FlowEvent) => this.walk(event);

  /**
   * There is no way back into an order that has gone through, so Back ends the flow just as
   * Success does.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }

  protected walk({ name }: FlowEvent): void {
    const place = this.steps.findIndex((step) => step.name === this.step);
    // Relies on a step after the current one. That holds because the last step, success, has its
    // own handler and never comes through here.
    if (name === FlowEvents.Next) this.goForward(this.steps[place + 1].name);
    if (name === FlowEvents.Cancel) this.endFlow();
    if (name !== FlowEvents.Back) return;
    // When the details were skipped, the first place is 1, and Back from there ends the flow
    // instead of opening a screen the customer never saw. From place 2 it goes to place 1 as
    // usual.
    if (place === this.firstPlace) this.endFlow();
    else this.goBack(this.steps[place - 1].name);
  }

  /**
   * Read from the facade at each use, so the choice of an offering or holding has to be made
   * before the flow starts.
   */
  private get firstPlace(): number {
    return this.facade.skipFirstStep ? 1 : 0;
  }
}

@FlowOf(privateIpoSubscribe)
export class PrivateIpoSubscribeFlow extends IpoOrderFlow {
  protected readonly facade = inject(IpoSubscribeFacade);

  /**
   * The handlers are named after their steps with Process behind, so a renamed step needs its
   * handler renamed too.
   */
  dependentsProcess = (event: FlowEvent) => this.walk(event);
  paymentDetailsProcess = (event: FlowEvent) => this.walk(event);
}

@FlowOf(privateIpoSell)
export class PrivateIpoSellFlow extends IpoOrderFlow {
  protected readonly facade = inject(IpoSellFacade);

  accountDetailsProcess = (event: FlowEvent) => this.walk(event);
}
