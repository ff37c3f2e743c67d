/*
 * Checks the filter and the search as plain functions on four small places, then the bank's own
 * list of places, and last the component through its sheets in the document. The component tests
 * share `open`, which draws the component, opens the list and collects the ids it emits. Buttons
 * are found by their translation keys, so the tests depend on `provideTestTexts` and not on real
 * wording.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { filterBranches, searchBranches } from './branch-filters';
import type { BranchLocation } from './branch-location';
import { BranchLocationsData } from './branch-locations.data';
import { SelectBranchComponent } from './select-branch.component';

/**
 * Fills in what the tests don't care about. The offers are spread last, so they can also replace a
 * default.
 */
const place = (branchID: string, englishName: string, offers: Partial<BranchLocation>): BranchLocation => ({
  branchID,
  englishName,
  lat: 24,
  lng: 46,
  branchTimings: [{ day: 'Friday', timings: '08:00 AM — 04:00 PM' }],
  ...offers,
});
/**
 * The ids follow the order of the list, and the expected strings below rely on that.
 */
const places = [
  place('1', 'Riyadh Main Branch', { branches: ['Male', 'Female'] }),
  place('2', 'Jeddah', { branches: ['Male'], atms: ['USD'] }),
  place('3', 'Riyadh Airport', { atms: ['USD'] }),
  place('4', 'Abha', { kiosks: ['Self Service Kiosk'] }),
];
/**
 * Joins the ids into one string, so a single comparison checks both which places were found and
 * their order: places 1 and 3 give '13'.
 */
const idsOf = (found: readonly BranchLocation[]) => found.map(({ branchID }) => branchID).join('');

// Ticks are joined by "or", and no ticks keep everything. With 11 and 41 ticked, places 1 and 2
// serve men and places 2 and 3 have US dollars, so the result is '123', with place 2 in it once.
it.each([
  ['nothing', [], '1234'],
  ['men or US dollars', [11, 41], '123'],
  ['US dollars', [41], '23'],
  ['women or kiosks', [12, 21], '14'],
])('the filter for %s keeps each place that has one of them', (_case, ticked, found) =>
  expect(idsOf(filterBranches(places, new Set(ticked)))).toBe(found),
);

// Capitals don't matter, but a space at the front does. ' air' is found inside "Riyadh Airport",
// while ' riyadh' finds nothing because no name has a space before that word. Blanks alone count
// as no search.
it.each([
  ['riyadh', '13'],
  ['   ', '1234'],
  [' air', '3'],
  [' riyadh', ''],
])('the search for "%s" looks at the name as it is typed', (text, found) =>
  expect(idsOf(searchBranches(places, text))).toBe(found),
);

it('every place of the bank can be found by what it offers', () => {
  // With all these codes ticked, a place drops out only if none of its offers belongs to a code.
  // Equal lengths therefore show that no place is out of the filter's reach; a new kind of offer
  // needs its code here as well.
  const everything = new Set([11, 12, 13, 14, 15, 21, 31, 32, 33, 34, 41, 42]);
  expect(filterBranches(BranchLocationsData, everything)).toHaveLength(BranchLocationsData.length);
  // A set drops duplicates, so a smaller size would mean that two places share an id.
  expect(new Set(BranchLocationsData.map(({ branchID }) => branchID)).size).toBe(BranchLocationsData.length);
});

describe('app-select-branch', () => {
  // Both inputs are set before the first wait, so the component is first drawn with its places.
  // The listener is added before anything is pressed, so `chosen` misses no choice.
  async function open(selectableBranch: boolean) {
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    const fixture = TestBed.createComponent(SelectBranchComponent);
    fixture.componentRef.setInput('branches', places);
    fixture.componentRef.setInput('selectableBranch', selectableBranch);
    const chosen: string[] = [];
    fixture.componentInstance.close.subscribe(({ selectedBranch }) => chosen.push(selectedBranch.branchID));
    await fixture.whenStable();
    fixture.componentInstance.openHub();
    // A function, because sheets come and go and each call has to look again. Sheets inside a
    // leaving element are skipped, so one that is still fading out counts as closed.
    const sheets = () => [...document.querySelectorAll<HTMLElement>('.qui-hub:not(.qui-leaving *)')];
    // Looks only in the last sheet of the document, the one opened on top. A missing button throws
    // at the `!` and fails the test.
    const press = async (text: string) => {
      const found = [...sheets().at(-1)!.querySelectorAll<HTMLElement>('[role=button], button')];
      found.find((element) => element.textContent?.includes(text))!.click();
      await fixture.whenStable();
    };
    await fixture.whenStable();
    return { chosen, press, sheets };
  }

  it('tells a choice, and nothing when it is closed without one', async () => {
    const { chosen, press, sheets } = await open(true);
    await press('common.buttons.close');
    expect([sheets(), chosen]).toEqual([[], []]);
  });

  // The first press picks the row in the list and opens the details; the second presses the button
  // there. Jeddah has the id '2'.
  it('gives the chosen place back and closes every sheet', async () => {
    const { chosen, press, sheets } = await open(true);
    await press('Jeddah');
    await press('private.branch.hubs.actions.selectBranch');
    expect([sheets(), chosen]).toEqual([[], ['2']]);
  });

  // The details still open for a place that can't be chosen; only the button differs.
  it('offers only the way where nothing is to be chosen', async () => {
    const { press, sheets } = await open(false);
    await press('Jeddah');
    expect(sheets().at(-1)!.textContent).toContain('private.branch.hubs.actions.getDirections');
    expect(sheets().at(-1)!.textContent).not.toContain('private.branch.hubs.actions.selectBranch');
  });
});
