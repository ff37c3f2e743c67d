/*
 * Lists the icons of the kit and lets the reader search them by name. The names are split once,
 * when the module loads. Typing stores a tidied search text in a signal, and the computed list
 * follows from it, so no other step is needed to refresh the view.
 */
import { ChangeDetectionStrategy, Component, computed, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { ICON_NAMES } from '#kit/shell/icon/icon-names';

/**
 * The trim matters: white space at either end of the text would otherwise give an empty name. The
 * names must be unique, as the template tracks the items by them.
 */
const names = ICON_NAMES.trim().split(/\s+/);
/** Each picture is a file of its own: not before somebody looks for it. */
const FIRST = 24;

/** Every icon of the kit with its name. */
@Component({
  selector: 'app-assets-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-text color="secondary" fontSize="xxs">
      {{ 'playground.assets.count' | translate: { count: all.length } }}
    </qui-text>
    <label class="qui-search">
      <qui-icon class="qui-search__icon" icon="search" />
      <input
        class="qui-search__input"
        type="search"
        [attr.aria-label]="'playground.assets.search' | translate"
        [placeholder]="'playground.assets.search' | translate"
        (input)="find($event)"
      />
    </label>
    <ul class="icons" dir="ltr">
      @for (name of found(); track name) {
        <li><qui-icon [icon]="name" />{{ name }}</li>
      }
    </ul>
  `,
  styles: `
    input {
      border: 0;
      outline: 0;
      background: none;
    }

    .icons {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(6.5rem, 1fr));
      gap: var(--space-4) var(--space-2);
      padding-block-start: var(--space-4);
    }

    li {
      display: grid;
      justify-items: center;
      gap: var(--space-1);
      min-inline-size: 0;
      color: var(--ink-600);
      font-size: var(--text-xs);
      text-align: center;
      overflow-wrap: anywhere;
    }
  `,
})
export class AssetsExampleComponent {
  /**
   * The count above the search field uses this full list, so it stays the same while the reader
   * searches.
   */
  protected readonly all = names;
  private readonly searched = signal('');
  /**
   * An empty search gives the first 24 names. Any other text gives every name that contains it,
   * with no limit on the number.
   */
  protected readonly found = computed(() =>
    this.searched() ? names.filter((name) => name.includes(this.searched())) : names.slice(0, FIRST),
  );

  protected find({ target }: Event): void {
    // Typing ' Lock ' stores 'lock', which a name such as 'lock-fill' contains. Typing only spaces
    // stores an empty text and brings back the first 24.
    this.searched.set((target as HTMLInputElement).value.trim().toLowerCase());
  }
}
