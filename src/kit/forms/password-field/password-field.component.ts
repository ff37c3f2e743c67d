/*
 * Draws an input for a secret, with a switch for reading it and an optional link. One signal,
 * `showPassword`, holds the state of the switch; the input's type, the disc style and the icon are
 * all derived from it, so they can't disagree. Clicks on the link and presses of Enter leave the
 * component as outputs, for the screen to act on.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  output,
  signal,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiSanitizedInputBase } from '../field/sanitized-input-base';
import { QuiPasswordFieldModel } from '../models/text-field.model';
import { QuiTypedTextDirective } from '../typing/typed-text.directive';

/** A secret with a switch that makes it readable. On phones its letters are drawn as discs by style alone. */
@Component({
  selector: 'qui-password-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    QuiFieldControlDirective,
    QuiFormFieldInputWrapperComponent,
    QuiIconsModule,
    QuiTypedTextDirective,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  host: { class: 'qui-form-field--password' },
  templateUrl: './password-field.component.html',
  styles: '.qui-form-field--password--display-none .qui-form-field__navigation { display: none; }',
})
export class QuiPasswordFieldComponent extends QuiSanitizedInputBase<QuiPasswordFieldModel> {
  /** A link beside the switch, such as "Forgot it?". */
  readonly linkText = input<string>();
  readonly platformType = input<'mobile' | 'desktop'>('desktop');
  readonly autocomplete = input('new-password');
  readonly inputMode = input<string>();

  readonly clickLink = output<void>();
  readonly enterKeyPress = output<void>();

  protected readonly showPassword = signal(false);
  /**
   * Has to be read together with `hiddenStyle`. While the secret is hidden, a desktop gets the
   * type "password" and no style, and a phone gets "text" with discs. A change to the conditions
   * of one has to be made in the other, or a phone would show the secret in plain letters.
   */
  protected readonly inputType = computed(() =>
    this.showPassword() || this.platformType() === 'mobile' ? 'text' : 'password',
  );
  protected readonly hiddenStyle = computed(() =>
    !this.showPassword() && this.platformType() === 'mobile' ? 'disc' : null,
  );
  /**
   * The icon tells the present state and not what a tap will do: an open eye while the secret can
   * be read.
   */
  protected readonly iconToggleType = computed(() => (this.showPassword() ? 'eye' : 'eyeSlash'));
  private readonly ownAfterInside = viewChild('ownAfterInside', { read: TemplateRef });

  protected onChangeVisibility(): void {
    this.showPassword.update((isShown) => !isShown);
  }

  protected onClickLink(event: Event): void {
    // Comes before the check, so that the browser's own action is held back on a disabled field
    // too.
    event.preventDefault();
    if (!this.isDisabled()) {
      this.clickLink.emit();
    }
  }

  protected onEnter(event: Event): void {
    // A key that is held down fires again and again with `repeat` set; only the first press
    // counts, so one long press doesn't submit several times.
    if (!(event as KeyboardEvent).repeat) {
      this.enterKeyPress.emit();
    }
  }

  /**
   * Gives the wrapper this component's own template for the place after the input; it is undefined
   * until the view query has found it.
   */
  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.ownAfterInside();
  }
}

/** What a screen imports to place password fields. */
export const QuiPasswordFieldModule = [QuiPasswordFieldComponent] as const;
