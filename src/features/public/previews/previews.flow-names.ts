/**
 * Names the previews flow and the three steps its class and pages share.
 */
export const publicPreviews = {
  moduleName: 'playground/previews',
  flowName: 'previews',
  steps: { list: 'list', welcome: 'welcome', userError: 'userError' },
  closedToLinks: true,
} as const;
