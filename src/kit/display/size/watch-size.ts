/**
 * Tells when an element is laid out, and each time its size changes; a hidden element has none.
 * Answers the function that ends it.
 */
export function watchSize(element: Element, tell: () => void): () => void {
  // Test browsers lay nothing out.
  if (typeof ResizeObserver === 'undefined') return () => undefined;
  const observer = new ResizeObserver(() => {
    if (element.clientWidth) tell();
  });
  observer.observe(element);
  return () => observer.disconnect();
}
