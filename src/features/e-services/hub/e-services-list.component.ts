/*
 * Shows the e-services on offer and sends the customer on to the right flow. The rows come from
 * the menu options, joined by id with the icons and flows in eServices, and the states come from
 * one load for the whole page. A tap follows the state at that moment: registered leads to
 * management, unregistered to registration, unknown to a retry.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { eServicesMenuOptions } from '../e-services.options';
import { EServiceFacade } from './e-service.facade';
import { eServices } from './e-services';
import { ServiceItemComponent } from './service-item.component';

/** The e-services that the customer's roles allow, each with its state. */
@Component({
  selector: 'app-e-services-list-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, PageComponent, ServiceItemComponent, TranslatePipe],
  template: `
    <app-page heading="private.e_services.common.title" lead="private.e_services.common.subtitle" [load]="statuses">
      @if (rows.length) {
        <div class="card">
          @for (row of rows; track row.statusKey) {
            <app-service-item
              [attr.data-test]="'eservice-' + row.statusKey"
              [service]="row.text | translate"
              [icon]="row.icon"
              [registered]="statuses.value()?.[row.statusKey]"
              (action)="open(row)"
            />
          }
        </div>
      } @else {
        <app-missing-content
          icon="grid"
          heading="private.e_services.common.none"
          text="private.e_services.common.none_text"
        />
      }
    </app-page>
  `,
  styleUrl: '../rows.scss',
})
export class EServicesListView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EServiceFacade);

  protected readonly statuses = pageLoad(() => this.facade.loadEServices());
  /**
   * Built once with the component. Where eServices has no entry for an id, the spread adds nothing
   * and the row has its text alone.
   */
  protected readonly rows = inject(MenuOptionsFacade)
    .getAvailableFeatures(eServicesMenuOptions)
    .map(({ id, text }) => ({ ...eServices[id], text }));

  protected open({ statusKey, registration, management }: (typeof this.rows)[number]): void {
    const status = this.statuses.value()?.[statusKey];
    // False and 0 are answers, undefined is none. A test for truth would send Pelix with 0 codes
    // into a retry instead of its registration.
    if (status === undefined) this.statuses.retry();
    else this.activeFlow.sendEvent({ name: (status ? management : registration).flowName });
  }
}
