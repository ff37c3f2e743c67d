/*
 * Draws an icon that, on a click, hands the bound text to the function from `copier`, which copies
 * it and reports the outcome; the name goes only into the icon's label.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { copier } from './copier';

/** An icon that copies a number. */
@Component({
  selector: 'app-copy-button',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TranslatePipe],
  template: `<qui-icon
    icon="copy-doc"
    [label]="('components.copy' | translate) + ': ' + name()"
    (click)="copy(text())"
  />`,
  styles: `
    :host {
      --icon-size: 1.25rem;

      margin-inline-start: var(--space-2);
      color: var(--sea-700);
    }
  `,
})
export class CopyButtonComponent {
  /**
   * Created in a field initializer because `copier` calls `inject`, which throws outside an
   * injection context, for example in a click handler.
   */
  protected readonly copy = copier();

  readonly text = input.required<string>();
  /** What is copied, for a screen reader. */
  readonly name = input.required<string>();
}
