import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';
import { ValidationErrors } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextComponent } from '#kit/display/text/text.component';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiValidatorEntry } from '../models/validation';

interface ErrorMessage {
  /** A translation key, or a text of the screen's own, which stays as it is. */
  text: string;
  isOwn?: boolean;
  value?: unknown;
  label?: string;
}

/** The messages of the checks that a field fails, then the screen's own. */
@Component({
  selector: 'qui-error, qui-form-field-error',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent, QuiTextComponent, TranslatePipe],
  host: { class: 'qui-component qui-error qui-form-field-error qui-form-field__error' },
  template: `
    @for (message of errorMessages(); track message.text) {
      <qui-text class="qui-error__message" type="line">
        @if (showIcon()) {
          <qui-icon icon="exclamation-circle-fill" />
        }
        {{ message.isOwn ? message.text : (message.text | translate: message) }}
      </qui-text>
    }
  `,
  styleUrl: './messages.scss',
})
export class QuiErrorComponent {
  readonly validationErrors = input<ValidationErrors | null>();
  /** The entries in which a failed check finds its message. */
  readonly validationList = input<readonly QuiValidatorEntry[]>([]);
  /** Names the field when it is empty. */
  readonly label = input('');
  /** Texts that are shown as they are. */
  readonly customErrors = input<string | readonly string[]>();
  readonly showIcon = input(false);

  protected readonly errorMessages = computed((): ErrorMessage[] => [
    ...Object.entries(this.validationErrors() ?? {}).flatMap(([name, value]) => this.toMessage(name, value)),
    ...[this.customErrors() ?? []]
      .flat()
      .filter((text) => text)
      .map((text) => ({ text, isOwn: true })),
  ]);

  private toMessage(name: string, value: unknown): ErrorMessage[] {
    const entry = this.validationList().find((candidate) => candidate.function.name === name);
    const resourceKey =
      entry?.function.resourceKey ?? (value === null || value === undefined || value === false ? '' : name);
    const label = this.label();
    const messageName = resourceKey === 'required' && label ? 'required-named' : resourceKey;
    const text = entry?.customResourceKey ?? (messageName && `qui-component.form.error-${messageName}`);
    return text ? [{ text, value, label }] : [];
  }
}
