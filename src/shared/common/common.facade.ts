// Moved to `reference`; gone as soon as nobody asks for it here.
export { CommonFacade } from '../reference/common.facade';
