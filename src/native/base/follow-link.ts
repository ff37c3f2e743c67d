/** Does in a browser what a click on a link does. */
export function followLink(link: { href: string; download?: string; target?: string; rel?: string }): void {
  Object.assign(document.createElement('a'), link).click();
}
