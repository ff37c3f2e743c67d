/*
 * Shows the state of the first listed token and a menu of what can be done with it. The menu
 * combines the features available to the customer with what the loaded tokens allow. Activating
 * leaves for the activation flow at once, changing does so after the bank's answer, and deleting
 * first opens a question whose confirmation runs the deactivation. The page reports its results as
 * flow events, which the modification flow turns into steps.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { E_SERVICE_VELTRA_FLOWS } from '../../e-services.flow-names';
import { veltraTokenMenuOptions } from '../../e-services.options';
import { VeltraTokenFacade } from '../veltra-token.facade';
import { EserviceVeltraDeleteComponent } from './veltra-delete.component';

const { Activate, Change, Delete } = MenuOptionIds.Settings.Panel2.E_services.Veltra_token;
/**
 * Keyed by option id, so a new option in the menu needs an entry here or its icon is undefined.
 */
const icons: Readonly<Record<string, string>> = { [Activate]: 'link', [Change]: 'refresh', [Delete]: 'trash' };
/**
 * The event carries the name of the activation flow instead of a FlowEvents value. The status step
 * of the modification flow compares with that same name and opens the flow.
 */
const toActivation = { name: E_SERVICE_VELTRA_FLOWS.activation.flowName };

/** The customer's token, and what the roles allow to do with it. */
@Component({
  selector: 'app-eservice-veltra-status-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, MenuListComponent, PageComponent, EserviceVeltraDeleteComponent],
  template: `
    <app-page heading="private.e_service_veltra.status.title" [load]="tokens">
      <app-detail-rows [rows]="rows()" />
      <app-menu-list testPrefix="token-" [options]="options()" (chosen)="choose($event)" />
    </app-page>
    <app-eservice-veltra-delete (deleteToken)="deactivate.run()" />
  `,
})
export class EServiceVeltraStatusView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(VeltraTokenFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly wording = inject(Wording);
  /**
   * Stands beside the page in the template, not inside it, and is read only when Delete is chosen,
   * by which time the view exists.
   */
  private readonly deletion = viewChild.required(EserviceVeltraDeleteComponent);

  protected readonly tokens = pageLoad(() => this.facade.loadTokens());
  /**
   * Run by the confirmed question, not by the menu. Its Next event takes the modification flow to
   * the success step.
   */
  protected readonly deactivate = pageAction(() => this.facade.doDeactivateToken(), { next: FlowEvents.Next });
  /**
   * A changed token has to be activated too, so success sends the same event name as choosing
   * Activate.
   */
  private readonly change = pageAction(() => this.facade.doChangeToken(), {
    flow: E_SERVICE_VELTRA_FLOWS.activation,
    next: toActivation.name,
  });

  protected readonly rows = computed((): DetailRow[] => {
    // Only the first token is shown, the same one whose numbers the facade sends for a change or a
    // deletion.
    const token = this.tokens.value()?.tokensList?.[0];
    return [
      { label: 'private.e_service_veltra.serial_number', value: token?.serialNumber },
      { label: 'private.e_service_veltra.status.state', value: token?.activationStateDescription },
      { label: 'private.e_service_veltra.status.last_used', value: this.wording.dateTime(token?.lastUsed) },
    ];
  });

  protected readonly options = computed(() => {
    const { hasActiveToken, tokensList } = this.tokens.value() ?? {};
    // Activate is offered while no token is active; the other options need a listed token. A
    // listed but inactive token therefore gets all three, an active one gets Change and Delete,
    // and an empty list leaves Activate alone, each provided that the feature is available.
    return this.menuOptions
      .getAvailableFeatures(veltraTokenMenuOptions)
      .filter(({ id }) => (id === Activate ? !hasActiveToken : !!tokensList?.length))
      .map(({ id, text }) => ({ id, text, icon: icons[id], isDestructive: id === Delete }));
  });

  protected choose(id: string): void {
    if (id === Activate) this.activeFlow.sendEvent(toActivation);
    if (id === Change) this.change.run();
    if (id === Delete) this.deletion().open();
  }
}
