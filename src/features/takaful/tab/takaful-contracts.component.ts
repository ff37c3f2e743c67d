/*
 * Loads the customer's contracts and connects each one to its details and to a menu for renaming.
 * Both ways first store the contract in the facade, because the pages and the rename form take no
 * contract as an input and read the selection from there. The parent can reload the list, ask
 * whether there is anything in it, and listen for a wish to find out more.
 */
import { ChangeDetectionStrategy, Component, computed, inject, output, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { TakafulAccount } from '#api/records/takaful/policies';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { accountName } from '#shared/accounts/account-row';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { TakafulFacade } from '../takaful.facade';
import { privateVeltraTakaful } from '../takaful.flow-names';
import { TakafulProgressComponent } from '../takaful-progress.component';
import { EditTakafulAccountNameComponent } from './edit-takaful-account-name.component';

/** The contracts with their progress. Each opens its details, and can be renamed. */
@Component({
  selector: 'app-takaful-contracts',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    EditTakafulAccountNameComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    QuiIconsModule,
    TakafulProgressComponent,
    TranslatePipe,
  ],
  templateUrl: './takaful-contracts.component.html',
  styleUrl: './takaful-contracts.component.scss',
})
export class TakafulContractsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TakafulFacade);

  /**
   * A required query throws when it is read before the view exists, so read it in handlers and not
   * in the constructor.
   */
  private readonly takafulMenu = viewChild.required(OptionsSheetComponent);

  readonly findOutMore = output();

  protected readonly contracts = pageLoad(() => this.facade.getContracts());
  /**
   * False for an empty list and also while no value has arrived, so false alone does not prove
   * that the customer has no contracts.
   */
  readonly hasContracts = computed(() => !!this.contracts.value()?.length);

  protected readonly accountName = accountName;
  /**
   * Set anew each time the menu opens, since one sheet serves all contracts.
   */
  protected readonly menuHeading = signal('');
  protected readonly menuOptions = [
    { id: 'rename', icon: 'pencil', text: 'private.dashboard.veltra_takaful.labels.editName' },
  ];

  /**
   * Lets the parent repeat the request, for example to pick up a contract's new name.
   */
  refresh(): void {
    this.contracts.refresh();
  }

  /**
   * The selection must come before the event: the details page reads it while it is being created,
   * and its request uses the id of the selected contract.
   */
  protected openTakafulAccount(contract: TakafulAccount): void {
    this.facade.selectedTakafulAccount = contract;
    this.activeFlow.sendEvent({ name: privateVeltraTakaful.flowName });
  }

  /**
   * Selects the contract before the sheet opens, because renaming takes both the present nickname
   * and the id from the selection. The heading names the contract that the menu is about.
   */
  protected openTakafulMenu(contract: TakafulAccount): void {
    this.facade.selectedTakafulAccount = contract;
    this.menuHeading.set(accountName(contract));
    this.takafulMenu().open();
  }
}
