/*
 * Checks the two rules of the swipe container as plain functions, without drawing a row.
 */
import { findNextPosition, isInSwipeArea, QuiSwipeDirection, QuiSwipePosition } from './swipe-rules';

// 30 % of 300 is 90, so the left area ends at 90 and the right one begins above 210; 150 lies in
// neither.
it.each<[QuiSwipeDirection, boolean, number, boolean]>([
  ['left', false, 250, true],
  ['left', false, 150, false],
  ['left', true, 50, true],
  ['right', false, 50, true],
  ['right', true, 50, false],
  ['both', false, 150, false],
  ['both', true, 250, true],
])('opens a row 300 wide by a swipe from its edges only: %s, rtl %s, from %d', (direction, isRtl, x, isValid) => {
  expect(isInSwipeArea(direction, isRtl, x, 300, 30)).toBe(isValid);
});

// With both directions, an open row swiped the other way closes first; it takes a second swipe to
// open the other side.
it.each<[QuiSwipeDirection, QuiSwipePosition, 'left' | 'right', QuiSwipePosition]>([
  ['left', 'closed', 'left', 'swipedLeft'],
  ['left', 'swipedLeft', 'left', 'swipedLeft'],
  ['left', 'swipedLeft', 'right', 'closed'],
  ['right', 'closed', 'right', 'swipedRight'],
  ['right', 'swipedRight', 'left', 'closed'],
  ['both', 'closed', 'left', 'swipedLeft'],
  ['both', 'closed', 'right', 'swipedRight'],
  ['both', 'swipedLeft', 'left', 'swipedLeft'],
  ['both', 'swipedLeft', 'right', 'closed'],
  ['both', 'swipedRight', 'left', 'closed'],
])('direction %s: a row that is %s, swiped %s, becomes %s', (direction, current, way, next) => {
  expect(findNextPosition(direction, current, way === 'left')).toBe(next);
});
