import { InjectionToken } from '@angular/core';
import { EMPTY, Observable } from 'rxjs';

import type { FlowData } from '#core/flows/flow-events';

/** A notice as the customer finds it in the inbox later. */
export interface InboxCopy {
  id: number;
  messageId: string;
  title: string;
  subject: string;
  content: string;
  channel: 'PSH';
  status: 'SNT';
}

/** Saves the copy of a notice in the customer's inbox. Without a provider no copy is kept. */
export const SAVE_INBOX_COPY = new InjectionToken<(copy: InboxCopy) => Observable<unknown>>('SAVE_INBOX_COPY', {
  providedIn: 'root',
  factory: () => () => EMPTY,
});

/** The flow that a tapped notice asks for, in the form in which deep links wait for the login. */
export interface NoticeFlow {
  appLink: string;
  appLinkData: FlowData;
}

/**
 * Whether the caller shall start the flow of a tapped notice. Whoever answers no sees to it alone, and may open the flow
 * at once, after the login or after a payment, or not at all. Without a provider every flow starts at once.
 */
export const MAY_START_FLOW = new InjectionToken<(flow: NoticeFlow) => boolean>('MAY_START_FLOW', {
  providedIn: 'root',
  factory: () => () => true,
});
