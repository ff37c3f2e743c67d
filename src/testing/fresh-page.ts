// Test files share one page: the language that one of them chose must not reach the next.
beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  for (const attribute of ['dir', 'lang']) document.documentElement.removeAttribute(attribute);
});
