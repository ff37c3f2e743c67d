import { privateVeltraTakaful } from '#features/takaful/takaful.flow-names';

import { byFlowName } from '../../destination';

/** Where an event about takaful leads. */
export const takafulDestinations = byFlowName(privateVeltraTakaful);
