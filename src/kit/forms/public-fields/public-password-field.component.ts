/*
 * Holds what the password input's template reads: the inputs a screen sets, one piece of local
 * state, `showPassword`, and values computed from them. The model, focus handling and the
 * `clickLink` output come from `QuiPublicFieldBase`, so only what concerns a password is added
 * here. Typed text goes through `format`, which turns digits of other scripts into Latin ones.
 */
import { ChangeDetectionStrategy, Component, computed, input, signal, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiErrorComponent } from '../messages/error.component';
import { toLatinDigits } from '../models/characters';
import { QuiPasswordFieldModel } from '../models/text-field.model';
import { cleanedBy, QuiTextFormat } from '../typing/text-format';
import { QuiTypedTextDirective } from '../typing/typed-text.directive';
import { QuiPublicFieldBase } from './public-field-base';

/** The password of the login pages. */
@Component({
  selector: 'qui-public-password-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    QuiErrorComponent,
    QuiFieldControlDirective,
    QuiIconsModule,
    QuiTypedTextDirective,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  host: { class: 'qui-public-password-field' },
  templateUrl: './public-password-field.component.html',
  styleUrls: ['../field/form-field.scss', './public-field.scss'],
})
export class QuiPublicPasswordFieldComponent extends QuiPublicFieldBase<QuiPasswordFieldModel> {
  readonly linkText = input<string>();
  /**
   * Wins over `linkText` when both are set. The choice in `link` is made with `||`, so an empty
   * string here falls back to `linkText` just as `undefined` does.
   */
  readonly auxPasswordText = input<string>();
  readonly showPasswordToggle = input(true);
  readonly autocomplete = input('new-password');
  readonly inputMode = input<string>();

  protected readonly showPassword = signal(false);
  /**
   * Both must hold. A screen that sets `showPasswordToggle` to false makes this false at once,
   * although `showPassword` keeps its value and counts again if the toggle comes back.
   */
  protected readonly isReadable = computed(() => this.showPassword() && this.showPasswordToggle());
  /** A link inside the field. */
  protected readonly link = computed(() => this.auxPasswordText() || this.linkText());
  /** The same password, whichever keyboard it is typed on. */
  protected readonly format: QuiTextFormat = { read: cleanedBy(toLatinDigits) };
}

/** What a screen imports to place them. */
export const QuiPublicPasswordFieldModule = [QuiPublicPasswordFieldComponent] as const;
