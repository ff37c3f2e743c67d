/*
 * Lists the telephone numbers as menu rows and hands the tapped one to the system as a tel:
 * address. The rows are built once from the numbers, and a row's id is the key by which dial()
 * finds the number again. The display form is for reading, the call form for dialling.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';

import { InAppBrowserService, InAppBrowserTarget } from '#native/browsers/in-app-browser.service';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';

import { ContactNumbersFacade } from './contact-numbers.facade';

const texts = {
  customerService: 'private.callUs.customerService',
  marketingAndSales: 'private.callUs.marketingAndSales',
};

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
  /**
   * requireSync throws unless a value is there at once, which of() in the facade provides. The
   * options below read this signal while the class is being built, so it must stay above them.
   */
  private readonly numbers = toSignal(inject(ContactNumbersFacade).getListedNumbers(), { requireSync: true });

  /** The marks keep the groups of a number in their order in Arabic. */
  protected readonly options = this.numbers().map(({ key, phoneNumber }) => ({
    id: key,
    icon: 'phone',
    text: texts[key],
    description: `\u2066${phoneNumber.display}\u2069`,
  }));

  protected dial(line: string): void {
    const number = this.numbers().find(({ key }) => key === line)?.phoneNumber.call;
    // Where nothing can dial, the number stays in sight.
    this.browser.open(`tel:${number}`, InAppBrowserTarget.SYSTEM).subscribe({ error: () => undefined });
  }
}
