import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { InAppBrowserService, InAppBrowserTarget } from '#native/browsers/in-app-browser.service';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { settings } from '#shared/settings';

const lines = [
  { id: 'customerService', text: 'private.callUs.customerService' },
  { id: 'marketingAndSales', text: 'private.callUs.marketingAndSales' },
] as const;

/** The bank's telephone numbers. A tap dials one. */
@Component({
  selector: 'app-call-us',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.callUs.title" lead="private.callUs.subtitle">
      <app-menu-list testPrefix="call-" [options]="options" (chosen)="dial($event)" />
    </app-page>
  `,
})
export class CallUsComponent {
  private readonly browser = inject(InAppBrowserService);

  /** The marks keep the groups of a number in their order in Arabic. */
  protected readonly options = lines.map((line) => ({
    ...line,
    icon: 'phone',
    description: `\u2066${settings.phoneLines[line.id].display}\u2069`,
  }));

  protected dial(line: (typeof lines)[number]['id']): void {
    // Where nothing can dial, the number stays in sight.
    this.browser
      .open(`tel:${settings.phoneLines[line].call}`, InAppBrowserTarget.SYSTEM)
      .subscribe({ error: () => undefined });
  }
}
