/** "swipedLeft" shows what lies to the right of the row; in Arabic both words mean the other side. */
export type QuiSwipePosition = 'closed' | 'swipedLeft' | 'swipedRight';
/** The swipes that open a row. */
export type QuiSwipeDirection = 'left' | 'right' | 'both';

/** Whether an opening swipe may start at `x` on a row of this width: within `percent` of it from the side it leaves. */
export function isInSwipeArea(
  direction: QuiSwipeDirection,
  isRtl: boolean,
  x: number,
  width: number,
  percent: number,
): boolean {
  const area = (width * percent) / 100;
  const isNearLeftEdge = x <= area;
  const isNearRightEdge = x > width - area;
  if (direction === 'both') return isNearLeftEdge || isNearRightEdge;
  return (direction === 'left') === isRtl ? isNearLeftEdge : isNearRightEdge;
}

/** Where a row goes after a swipe. */
export function findNextPosition(
  direction: QuiSwipeDirection,
  current: QuiSwipePosition,
  isLeftwards: boolean,
): QuiSwipePosition {
  if (direction === 'left') return isLeftwards ? 'swipedLeft' : 'closed';
  if (direction === 'right') return isLeftwards ? 'closed' : 'swipedRight';
  if (current === 'closed') return isLeftwards ? 'swipedLeft' : 'swipedRight';
  return (current === 'swipedLeft') === isLeftwards ? current : 'closed';
}
