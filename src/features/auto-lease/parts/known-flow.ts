import { inject } from '@angular/core';

import { FlowManager } from '#core/flows/flow-manager';

/** Whether the app has this flow, so that a page may lead there. Call it in an injection context. */
export const isKnownFlow = ({ flowName }: { flowName: string }): boolean => inject(FlowManager).flowMap.has(flowName);
