import { includesText } from '#kit/forms/models/search-text';

import type { BranchCategory, BranchLocation } from './branch-location';

export interface BranchFilterOption {
  readonly id: number;
  /** As it stands in the lists of the locations. */
  readonly type: string;
  readonly label: string;
}
export interface BranchFilterGroup {
  readonly category: BranchCategory;
  readonly title: string;
  readonly options: readonly BranchFilterOption[];
}

/** What customers can look for, in the order in which it is shown. */
export const branchFilterGroups: readonly BranchFilterGroup[] = [
  {
    category: 'branches',
    title: 'private.branch.filters.branches.sectionTitle',
    options: [
      { id: 11, type: 'Male', label: 'private.branch.filters.branches.male' },
      { id: 12, type: 'Female', label: 'private.branch.filters.branches.female' },
      { id: 13, type: 'Corvel', label: 'private.branch.filters.branches.corvel' },
      { id: 14, type: 'Private Banking', label: 'private.branch.filters.branches.privateBanking' },
      { id: 15, type: 'SME Hubs', label: 'private.branch.filters.branches.smeHubs' },
    ],
  },
  {
    category: 'kiosks',
    title: 'private.branch.filters.kiosks.sectionTitle',
    options: [{ id: 21, type: 'Self Service Kiosk', label: 'private.branch.filters.kiosks.selfServiceKiosks' }],
  },
  {
    category: 'customerCare',
    title: 'private.branch.filters.customerCareCenter.sectionTitle',
    options: [
      {
        id: 31,
        type: 'After Sales Service Center',
        label: 'private.branch.filters.customerCareCenter.afterSalesServiceCenter',
      },
      {
        id: 32,
        type: 'Sales After Sales Service Center',
        label: 'private.branch.filters.customerCareCenter.salesAfterSalesServiceCenter',
      },
      { id: 33, type: 'Fleet Pay Centers', label: 'private.branch.filters.customerCareCenter.fleetPayCenters' },
      {
        id: 34,
        type: 'Corporate Service Centers',
        label: 'private.branch.filters.customerCareCenter.corporateServiceCenters',
      },
    ],
  },
  {
    category: 'atms',
    title: 'private.branch.filters.atms.sectionTitle',
    options: [
      { id: 41, type: 'USD', label: 'private.branch.filters.atms.usd' },
      { id: 42, type: 'Multi-currency ATMs', label: 'private.branch.filters.atms.usdeurgbpaed' },
    ],
  },
];

/** The options that a location fits, by what it offers. */
export const offersOf = (location: BranchLocation, category?: BranchCategory): BranchFilterOption[] =>
  branchFilterGroups
    .filter((group) => !category || group.category === category)
    .flatMap((group) => group.options.filter(({ type }) => location[group.category]?.includes(type)));

/** The locations that fit at least one of the ticked options; all of them when none is ticked. */
export function filterBranches(
  locations: readonly BranchLocation[],
  ticked: ReadonlySet<number>,
): readonly BranchLocation[] {
  if (ticked.size === 0) return locations;
  return locations.filter((location) => offersOf(location).some(({ id }) => ticked.has(id)));
}

/** Finds a part of a name in either language. Blanks alone look for nothing; a blank beside a word counts. */
export function searchBranches(locations: readonly BranchLocation[], text: string): readonly BranchLocation[] {
  if (!text.trim()) return locations;
  return locations.filter((location) =>
    [location.englishName, location.arabicName].some((it) => includesText(it, text)),
  );
}
