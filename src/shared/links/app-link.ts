/** The flow in which the private area begins: everything that opens from outside lies above it. */
export const HOME_FLOW = 'dashboard';

/** Where in a feature a link wants to go. */
export interface AppLinkData {
  readonly step?: string;
  readonly type?: string;
  readonly accountId?: string;
  readonly cardId?: string;
}

/** What a link or a voice shortcut hands to the app. */
export interface AppLinkPayload {
  /** The name of the flow to open. */
  readonly appLink: string;
  readonly appLinkData: AppLinkData;
}
