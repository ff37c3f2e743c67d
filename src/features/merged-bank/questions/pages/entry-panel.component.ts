import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModel } from '#kit/forms/models/form.model';

import { EntryList } from './entry-list';

/** One of several entries: open with Remove, or closed with Edit. A single one is only its fields. */
@Component({
  selector: 'app-entry-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextModule, TranslatePipe],
  host: { '[attr.data-test]': '"panel-" + (index() + 1)', '(focusout)': 'form().showErrorsOfEntries()' },
  template: `
    @if (list().forms().length > 1) {
      <header>
        <h2>{{ heading() | translate: { number: offset() + index() + 1 } }}</h2>
        @if (isOpen()) {
          <qui-text type="link" (click)="list().remove(index())">{{
            'private.activateAccount.taxResidencyView.remove' | translate
          }}</qui-text>
        } @else {
          <qui-text type="link" (click)="list().opened.set(index())">{{
            'private.activateAccount.taxResidencyView.edit' | translate
          }}</qui-text>
        }
      </header>
    }
    @if (isOpen()) {
      <ng-content />
    } @else if (!isLeftOut() && !form().getValid()) {
      <p>{{ 'private.activateAccount.common.incomplete' | translate }}</p>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }
    header {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
    }
    h2 {
      font-size: var(--text-m);
    }
    qui-text {
      flex: none;
    }
    p {
      margin-block-start: calc(-1 * var(--space-3));
      color: var(--bad-700);
      font-size: var(--text-s);
    }
  `,
})
export class EntryPanelComponent<Entry extends object, Form extends QuiFormModel> {
  readonly list = input.required<EntryList<Entry, Form>>();
  readonly index = input.required<number>();
  /** A key whose text takes the position as `number`. */
  readonly heading = input.required<string>();
  /** How many were counted on an earlier page. */
  readonly offset = input(0);
  /** The entry won't be sent, so nothing is missing from it. */
  readonly isLeftOut = input(false);

  protected readonly form = computed(() => this.list().forms()[this.index()]);
  protected readonly isOpen = computed(() => this.list().opened() === this.index());
}
