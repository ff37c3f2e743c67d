/** Which rows of a long list are drawn, and how much room those that are not take above and below them. */
export interface ListWindow {
  start: number;
  end: number;
  spaceBefore: number;
  spaceAfter: number;
}

/** What is drawn before anything could be measured; most lists are not longer than that. */
export const FIRST_WINDOW: ListWindow = { start: 0, end: 40, spaceBefore: 0, spaceAfter: 0 };

/** Rows come and go in groups, so that not every pixel of scrolling changes the page. */
const GROUP = 5;

const sum = (heights: readonly number[]): number => heights.reduce((total, height) => total + height, 0);

/**
 * Finds the rows that lie on the screen or one screen away from it.
 * `heights` holds every row from the first to the last that was ever drawn. A row is left out only once its height
 * is known, so that nothing jumps while the customer scrolls.
 */
export function findListWindow(
  count: number,
  heights: readonly number[],
  listTop: number,
  screenHeight: number,
): ListWindow {
  const known = Math.min(count, heights.length);
  let start = 0;
  let end = 0;
  for (let bottom = listTop; end < known && bottom < 2 * screenHeight; end++) {
    bottom += heights[end];
    if (bottom < -screenHeight) start = end + 1;
  }
  const isCovered = end < known;
  start = Math.min(Math.floor(start / GROUP), Math.floor((count - 1) / GROUP)) * GROUP;
  end = Math.min(count, (Math.ceil(end / GROUP) + (isCovered ? 0 : 1)) * GROUP);
  return { start, end, spaceBefore: sum(heights.slice(0, start)), spaceAfter: sum(heights.slice(end, count)) };
}
