/*
 * Shows the drafted order, takes the last choices and places the order. The options come through
 * the facade and are offered to the form, whose values are kept in the choices of the draft, so
 * order is called without arguments. A branch can also be chosen by its place on the map, which is
 * matched to a loaded branch by its id.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import type { BranchLocation } from '#shared/branches/branch-location';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { ChequeBookFacade } from '../../cheque-book.facade';
import { orderRows } from '../../order-rows';
import { ChequeBookFormModel } from './cheque-book-form.model';

/** The whole order once more, where the books are to be collected, and the button that orders them. */
@Component({
  selector: 'app-cheque-book-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    PageComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    SelectBranchComponent,
    SelectorHubModule,
    TranslatePipe,
  ],
  templateUrl: './cheque-book-summary.component.html',
})
export class ChequeBookSummaryComponent {
  /**
   * Stands first because the fields below read the draft while the component is being created.
   */
  private readonly facade = inject(ChequeBookFacade);

  protected readonly rows = orderRows(this.facade.draft);
  protected readonly form = new ChequeBookFormModel().keepIn(this.facade.draft.choices);
  /**
   * The form gets the lists in the tap, on every load, so a choice survives a reload as long as
   * its key is still listed.
   */
  protected readonly options = pageLoad(() => this.facade.getOptions().pipe(tap((lists) => this.form.offer(lists))));
  protected readonly order = pageAction(() => this.facade.order(), { next: 'success' });

  /** The branches whose place the app knows, for the map. */
  protected readonly places = computed(() => BranchLocationsData.filter((place) => this.branchAt(place)));

  /**
   * The form takes the option of the bank and not the place, as its value must be one of the
   * offered branches.
   */
  protected chooseBranch(place: BranchLocation): void {
    this.form.branch.value = this.branchAt(place);
  }

  /**
   * Undefined until the options are loaded, so places is empty up to then, and afterwards for a
   * place whose id is no branch key.
   */
  private branchAt({ branchID }: BranchLocation) {
    return this.options.value()?.branches.find(({ key }) => key === branchID);
  }
}
