/*
 * Derives a biller picker from two signals, the open group and the search text. The structure
 * input is flattened into one list of distinct billers, which goes to the field model and is also
 * what gets searched while no group is open. Logos are loaded separately once the structure is
 * there, so the list doesn't wait for them.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, input, signal, untracked } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { EMPTY, switchMap } from 'rxjs';

import { BillerBasic } from '#api/records/sadad/billers';
import { QuiListModule } from '#kit/display/list/list.component';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { matchesSearch } from '#shared/payments/payable';
import { InitialsIconComponent } from '#shared/pickers/initials.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { FoundTextDirective } from '#shared/transactions/found-text.directive';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

import { type BillerGroupEntry } from '../add-biller/add-biller.facade';
import { BillerLogosFacade } from './biller-logos.facade';

/** The field for a biller. Its sheet lists the groups, and searches all billers or those of the open group. */
@Component({
  selector: 'app-select-by-group',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FoundTextDirective,
    GenericHubContainerComponent,
    InitialsIconComponent,
    MissingContentComponent,
    QuiAutocompleteSelectFieldModule,
    QuiIconsModule,
    QuiListModule,
    TransactionSearchComponent,
  ],
  templateUrl: './select-by-group.component.html',
  styleUrl: './select-by-group.component.scss',
})
export class SelectByGroupComponent {
  private readonly logosFacade = inject(BillerLogosFacade);

  readonly model = input.required<QuiAutocompleteFieldModel<BillerBasic, BillerBasic>>();
  readonly billerStructure = input<readonly BillerGroupEntry[]>();

  protected readonly group = signal<BillerGroupEntry | undefined>(undefined);
  protected readonly search = signal('');
  /** A biller may stand in several groups. */
  private readonly billers = computed(() => [
    ...new Map(
      this.billerStructure()
        ?.flatMap(({ billers }) => billers)
        .map((biller) => [biller.id, biller]),
    ).values(),
  ]);
  /**
   * Only a missing group falls back to all billers; an open group with no billers gives an empty
   * result.
   */
  protected readonly found = computed(() =>
    (this.group()?.billers ?? this.billers()).filter(({ description }) =>
      matchesSearch(this.search(), [description], { keepsBlanks: true }),
    ),
  );
  /**
   * Nothing is requested while the structure is undefined. A new structure drops the running load
   * and starts another, and the empty initial record allows lookups by id before a logo has
   * arrived.
   */
  protected readonly logos = toSignal(
    toObservable(this.billerStructure).pipe(
      switchMap((groups) => (groups ? this.logosFacade.getBillerLogos() : EMPTY)),
    ),
    { initialValue: {} as Record<string, string> },
  );

  constructor() {
    // The model gets each biller once: one with id 7 in two groups keeps its first position but
    // the record from the later group. Before the structure arrives the list is empty.
    effect(() => {
      const billers = this.billers();
      // Untracked, so that signals read through the model or inside setData don't become
      // dependencies; only a change of the billers runs this again.
      untracked(() => this.model().setData(billers));
    });
  }

  /**
   * Passing undefined closes the group. The search is emptied each time, or text typed for one
   * list would go on filtering the next.
   */
  protected openGroup(group: BillerGroupEntry | undefined): void {
    this.group.set(group);
    this.search.set('');
  }
}
