import type { QuiPosition } from '#kit/display/branch-locator/distance';

/** What the bank offers at a place; a location has only the lists of what is there. */
export type BranchCategory = 'branches' | 'kiosks' | 'customerCare' | 'atms';

/** One line of the opening times. Both texts may be keys of translations. */
export interface BranchTiming {
  day: string;
  /** With an em dash between opening and closing, or what holds instead, such as "Closed". */
  timings: string;
  /** The opening hours are given by telephone. */
  shouldCall?: boolean;
}

export interface BranchLocation extends QuiPosition, Partial<Record<BranchCategory, readonly string[]>> {
  branchID: string;
  englishName: string;
  arabicName?: string;
  branchTimings: readonly BranchTiming[];
}
