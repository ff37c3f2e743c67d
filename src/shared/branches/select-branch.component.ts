/*
 * Narrows the given places in two steps, first by the applied filter and then by the typed text,
 * and hands the chosen one to the parent. Ticks live in the filter model until `applyFilter`
 * copies them to `appliedFilter`, the signal that the computed lists read. The map's markers are
 * made from all of `branches`, whatever the filter or the text. The parent calls `openHub`; a
 * press on a place leads to `showDetails`, and `select` closes the sheets and emits `close`.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  input,
  output,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { MissingContentComponent } from '../results/missing-content.component';
import { BranchDetailsComponent } from './branch-details.component';
import { BranchFilterModel } from './branch-filter.model';
import { filterBranches, searchBranches } from './branch-filters';
import type { BranchLocation } from './branch-location';
import { BranchMapModule } from './branch-locator-map.component';
import { BranchSearchFormModel } from './branch-search-form.model';
import { BranchTexts } from './branch-texts';

/**
 * Finds a branch, a kiosk or a cash machine on a map or in a list. The screen opens it with `openHub`; the map lies
 * above the list, so that both stay as they were.
 */
@Component({
  selector: 'app-select-branch',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    BranchDetailsComponent,
    BranchMapModule,
    GenericHubContainerComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiCheckboxFieldModule,
    QuiIconsModule,
    QuiListItemModule,
    QuiPanelModule,
    QuiTextFieldModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './select-branch.component.html',
  styleUrl: './select-branch.component.scss',
})
export class SelectBranchComponent {
  private readonly translate = inject(TranslateService);
  protected readonly texts = inject(BranchTexts);

  readonly branches = input<readonly BranchLocation[]>([]);
  /** False: customers only look, and are shown the way. */
  readonly selectableBranch = input(true);
  /** `minTop` is the least distance of the sheets from the top of the screen. */
  readonly branchHubSizes = input({ minTop: '5' });
  /** The choice is called "Done". */
  readonly onResidentialFinance = input(false);

  readonly open = output();
  /** Only a choice is emitted; closing the sheets without one changes nothing. */
  // eslint-disable-next-line @angular-eslint/no-output-native -- callers know it by this name
  readonly close = output<{ selectedBranch: BranchLocation }>();

  /**
   * A required query throws when it is read before the view exists, so the hubs are read inside
   * methods and not in the constructor or a field.
   */
  private readonly mapHub = viewChild.required<GenericHubContainerComponent>('mapHub');
  private readonly listHub = viewChild.required<GenericHubContainerComponent>('listHub');
  private readonly detailsHub = viewChild.required<GenericHubContainerComponent>('detailsHub');
  private readonly filterHub = viewChild.required<GenericHubContainerComponent>('filterHub');

  /**
   * Fields are set from top to bottom, so `translate` has to stay above the two models that take
   * it.
   */
  protected readonly form = new BranchSearchFormModel(this.translate);
  protected readonly filter = new BranchFilterModel(this.translate);
  /**
   * The ticks that count for the list. It starts with those the model has at first, and changes in
   * `applyFilter` alone.
   */
  private readonly appliedFilter = signal(this.filter.ticked);
  protected readonly detailsBranch = signal<BranchLocation | undefined>(undefined);

  /**
   * Each marker carries its whole location as `branch`, so the place need not be looked up again
   * by its coordinates.
   */
  protected readonly markers = computed(() =>
    this.branches().map((branch) => ({ lat: branch.lat, lng: branch.lng, name: this.texts.nameOf(branch), branch })),
  );
  protected readonly isFiltered = computed(() => this.appliedFilter().size > 0);
  /**
   * Kept apart from the text search: when only the text changes, this result stays cached and just
   * the search runs again.
   */
  private readonly filteredBranches = computed(() => filterBranches(this.branches(), this.appliedFilter()));
  /**
   * A box without a value counts as empty text, which keeps the filtered places as they are.
   */
  protected readonly selectedBranches = computed(() =>
    searchBranches(this.filteredBranches(), this.form.searchBox.value ?? ''),
  );

  /**
   * `inject` works here because a constructor runs in the injection context. Both models are made
   * by this component, so it also has to dispose of them.
   */
  constructor() {
    inject(DestroyRef).onDestroy(() => {
      this.form.dispose();
      this.filter.dispose();
    });
  }

  /**
   * Opens the list sheet alone; `open` is emitted after the sheet was asked to open.
   */
  openHub(): void {
    this.listHub().openHub();
    this.open.emit();
  }

  /**
   * The branch is set before the sheet opens, so that the sheet starts with this place and not
   * with the one looked at before.
   */
  protected showDetails(branch: BranchLocation): void {
    this.detailsBranch.set(branch);
    this.detailsHub().openHub({ customOverlayClass: 'background-none' });
  }

  /** What was ticked without being applied is forgotten. */
  protected openFilter(): void {
    this.filter.ticked = this.appliedFilter();
    this.filterHub().openHub();
  }

  /**
   * Makes the ticks count and empties the search box, so that an old text doesn't hide places the
   * new filter has just let in. Someone who typed "riyadh" and then applies a filter for kiosks
   * sees the kiosks of every town.
   */
  protected applyFilter(): void {
    this.appliedFilter.set(this.filter.ticked);
    this.form.searchBox.value = '';
    this.filterHub().closeHubWithAnimation();
  }

  /**
   * Unticks everything in the sheet, but the list keeps its filter until `applyFilter` runs. A new
   * set is given instead of emptying the old one, so that the set in `appliedFilter` can't change
   * along with it.
   */
  protected clearFilter(): void {
    this.filter.ticked = new Set();
  }

  /**
   * The sheets are told to close before the parent hears of the choice.
   */
  protected select(selectedBranch: BranchLocation): void {
    this.closeHubs();
    this.close.emit({ selectedBranch });
  }

  /**
   * Closes from the details down to the map, without asking which of them are open. The filter
   * sheet isn't among them; `applyFilter` closes that one.
   */
  protected closeHubs(): void {
    for (const hub of [this.detailsHub(), this.listHub(), this.mapHub()]) hub.closeHubWithAnimation();
  }
}
