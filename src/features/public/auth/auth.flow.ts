import { Flow, FlowBase } from '#core/flows/flow-base';

import { publicAuth } from './auth.flow-names';

const { flowName, steps } = publicAuth;

/** The bottom of every run: the customer logs in here and comes back here. */
@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class PublicAuthFlow extends FlowBase {}
