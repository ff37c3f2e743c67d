import type { Locator, Page } from '@playwright/test';

let isPatient = false;

/**
 * What has just come into sight takes no taps for a moment. From now on every `click` of this worker waits for that, as
 * a person would. Assertions go on meanwhile, and `page.mouse` and `page.touchscreen` are as hasty as some customers.
 */
export function clickLikeAPerson(page: Page): void {
  if (isPatient) return;
  isPatient = true;
  const locators = Object.getPrototypeOf(page.locator('html')) as Locator;
  for (const name of ['check', 'click', 'dblclick'] as const) {
    const click = locators[name];
    locators[name] = async function (this: Locator, options) {
      const arriving = this.page().locator('html[data-arriving]');
      await this.page().addLocatorHandler(arriving, async () => undefined);
      try {
        await click.call(this, options);
      } finally {
        await this.page().removeLocatorHandler(arriving);
      }
    };
  }
}
