/*
 * Lets the customer tick countries in a searchable sheet and hands the ticked codes back through
 * the two-way `selected` model. Data runs in a ring: the countries become sorted checkbox models,
 * the models' values give the ticked ones, and an effect writes their codes to `selected` and
 * locks or frees the other boxes. `selected` is read only as starting state when the boxes are
 * built, so later outside changes to it don't move the ticks. The search narrows what is shown,
 * never what is ticked.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  input,
  model,
  signal,
  untracked,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { includesText } from '#kit/forms/models/search-text';
import { QuiLanguageService } from '#kit/services/language.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { type KeyDescription } from '#shared/reference/reference-lists';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

import { QUESTION_TEXTS } from '../question-texts';

/**
 * Once this many boxes are ticked, the effect below disables the rest.
 */
const MOST = 3;

/** Up to three countries, ticked in a sheet that can be searched. */
@Component({
  selector: 'app-countries-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    MenuListComponent,
    QuiButtonModule,
    QuiCheckboxFieldModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  template: `
    <app-menu-list testPrefix="" [options]="[row()]" (chosen)="sheet.openHub()" />
    <app-generic-hub-container #sheet isReadOnly [heading]="texts.selectThree">
      @if (sheet.isOpen()) {
        <div class="list">
          <app-transaction-search
            [placeholder]="'private.activateAccount.common.search'"
            [canFilter]="false"
            [(text)]="search"
          />
          @for (box of shown(); track box.id) {
            <qui-checkbox-field [model]="box" />
          } @empty {
            <p>{{ 'private.activateAccount.common.no_country' | translate }}</p>
          }
        </div>
      }
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="countries-done"
          [text]="'common.buttons.done' | translate"
          (execute)="sheet.closeHub()"
        />
      </div>
    </app-generic-hub-container>
  `,
  styles: `
    .list {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-2);
      align-content: start;
      min-block-size: 60vh;
    }
  `,
})
export class CountriesFieldComponent {
  /**
   * Made once with the language at creation, so names sort by that language's own rules and not by
   * character code.
   */
  private readonly collator = new Intl.Collator(inject(QuiLanguageService).currentLanguageCode);

  readonly countries = input.required<readonly KeyDescription[]>();
  /** Their codes, in the order of the alphabet. */
  readonly selected = model.required<readonly string[]>();

  /**
   * New boxes are made only when the countries change. Each rebuild replaces the models, so
   * anything that triggers it also discards their current state.
   */
  private readonly boxes = computed(() => {
    const sorted = [...this.countries()].sort((one, other) =>
      this.collator.compare(one.description ?? '', other.description ?? ''),
    );
    // Reading `selected` untracked breaks the ring: the effect sets it after each tick, and a
    // tracked read would then rebuild every box in the middle of the customer's choice.
    return untracked(() =>
      sorted.map(
        ({ key = '', description }) =>
          new QuiCheckboxFieldModel({ id: key, label: description, defaultValue: this.selected().includes(key) }),
      ),
    );
  });
  /**
   * Filtering keeps the sorted order, which is how `selected` comes to be alphabetical whatever
   * the order of ticking.
   */
  private readonly ticked = computed(() => this.boxes().filter(({ value }) => value));

  protected readonly texts = inject(QUESTION_TEXTS);
  protected readonly search = signal('');
  /**
   * A ticked box that the search hides still counts towards the limit, because `ticked` looks at
   * all boxes and not at these.
   */
  protected readonly shown = computed(() =>
    this.boxes().filter(({ label }) => includesText(label, this.search().trim())),
  );
  /**
   * Shows the ticked names, as in "Austria; Belgium". With none ticked the join gives an empty
   * text, and the prompt takes its place.
   */
  protected readonly row = computed((): MenuRow => ({
    id: 'countries',
    text: this.texts.countries,
    description:
      this.ticked()
        .map(({ label }) => label)
        .join('; ') || this.texts.selectThree,
  }));

  constructor() {
    effect(() => {
      // The one tracked read of the effect. The reads and writes of boxes below stay untracked, so
      // disabling a box can't start the effect again.
      const ticked = this.ticked();
      untracked(() => {
        // Without this return, an empty list would overwrite the codes kept from an earlier visit
        // with nothing.
        if (!this.boxes().length) return; // the list is still on its way
        this.selected.set(ticked.map(({ id }) => id));
        for (const box of this.boxes()) {
          // Ticked boxes stay enabled so that one can be given up. With three ticked the others
          // lock; after unticking one, 2 >= 3 is false and they open again.
          const isOff = ticked.length >= MOST && !box.value;
          if (box.disabled !== isOff) box.disabled = isOff;
        }
      });
    });
  }
}
