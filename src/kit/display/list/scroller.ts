/** The element whose scrolling moves `element`: the one that is named, the nearest that scrolls, or the page itself. */
export function findScroller(element: Element, named?: string | Element | null): Element {
  const found = typeof named === 'string' ? document.querySelector(named) : named;
  if (found) return found;
  for (let parent = element.parentElement; parent; parent = parent.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(parent).overflowY)) return parent;
  }
  return document.scrollingElement ?? document.documentElement;
}

/** Whether at most a tenth of the whole content still lies below. */
export function isNearEnd({ scrollHeight, clientHeight, scrollTop }: Element): boolean {
  return scrollHeight - clientHeight - scrollTop <= scrollHeight / 10;
}
