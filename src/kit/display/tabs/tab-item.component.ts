import { ChangeDetectionStrategy, Component, input, linkedSignal, output, ViewEncapsulation } from '@angular/core';

let itemCount = 0;

/** One tab: its label stands in the row of the control, its content shows while it is the active one. */
@Component({
  selector: 'qui-tab-item',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  template: `
    @if (active()) {
      <div class="qui-tab-item" role="tabpanel" [attr.aria-labelledby]="labelId"><ng-content /></div>
    }
  `,
})
export class QuiTabItemComponent {
  readonly isActive = input(false);
  readonly label = input<string>('');
  readonly icon = input<string | null>();
  /** The name of the tab for browser tests. */
  readonly testId = input<string>();
  readonly isActiveChange = output<boolean>();

  /** Whether this tab is the active one now: what the screen asked for, until the customer chooses. */
  readonly active = linkedSignal(this.isActive);
  /** The id of the tab's label in the row of the control. */
  readonly labelId = `quiTab_${itemCount++}`;

  activate(): void {
    this.active.set(true);
    this.isActiveChange.emit(true);
  }

  deactivate(): void {
    if (!this.active()) return;
    this.active.set(false);
    this.isActiveChange.emit(false);
  }
}
