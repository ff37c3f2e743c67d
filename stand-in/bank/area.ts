import type { Router } from 'express';

/** What one feature area adds to the bank. */
export interface Area {
  routes: readonly Router[];
}
