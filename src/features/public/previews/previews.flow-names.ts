export const publicPreviews = {
  moduleName: 'public/previews',
  flowName: 'previews',
  steps: { list: 'list', welcome: 'welcome', userError: 'userError' },
  closedToLinks: true,
} as const;
