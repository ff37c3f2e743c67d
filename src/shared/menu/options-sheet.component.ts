import { ChangeDetectionStrategy, Component, computed, input, output, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from './menu-list.component';

/** What can be done with something, in a sheet. It closes before it reports the choice. */
@Component({
  selector: 'app-options-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, LabelPipe, MenuListComponent],
  template: `
    <app-generic-hub-container [heading]="heading()">
      @if (lead(); as text) {
        <p>{{ text | label }}</p>
      }
      <app-menu-list [options]="options()" [testPrefix]="testPrefix()" (chosen)="choose($event)" />
    </app-generic-hub-container>
  `,
  styles: 'p { margin-block-end: var(--space-4); color: var(--ink-600); }',
})
export class OptionsSheetComponent<Id extends string = string> {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /** A key or a finished text. */
  readonly heading = input.required<string>();
  /** A sentence above the options. */
  readonly lead = input<string>();
  readonly options = input.required<readonly MenuRow<Id>[]>();
  /** A row's `data-test` is this and its id. */
  readonly testPrefix = input('option-');

  readonly chosen = output<Id>();

  readonly isOpen = computed(() => this.hub().isOpen());

  open(): void {
    this.hub().openHub();
  }

  protected choose(id: Id): void {
    this.hub().closeHub();
    this.chosen.emit(id);
  }
}
