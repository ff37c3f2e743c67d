/*
 * Defines the dashboard flow, driven by the router, with one step for each value in the steps of
 * its flow names.
 */
import { Flow, FlowBase } from '#core/flows/flow-base';

import { privateDashboard } from './dashboard.flow-names';

const { flowName, steps } = privateDashboard;

/** The home of the private area. */
@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class PrivateDashboardFlow extends FlowBase {}
