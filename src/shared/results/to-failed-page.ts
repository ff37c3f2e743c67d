import type { FlowEvent } from '#core/flows/flow-events';
import { errorBody } from '#core/http/response';

/** For `failed` or `refused` of a page's action: on to the page that tells the failure, `message` being the bank's words. */
export const toFailedPage =
  <Name extends string>(name: Name) =>
  (failure: unknown): FlowEvent<Name> => ({ name, data: { message: errorBody(failure).message ?? '' } });
