/*
 * Shows two password fields bound to models that the parent owns, and gives hints while they are
 * filled in. The first model's rule errors become a strength word beside its label, and both
 * values together decide on the check mark in the second field. The class itself writes nothing to
 * the models; it derives both hints from them.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { passwordStrength } from './password-strength';

/**
 * Asks for a new password, twice. The form checks both with `newPasswordRules` and `samePasswordRule`. What is placed
 * inside stands between the two.
 */
@Component({
  selector: 'app-new-password-fields',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiPasswordFieldModule, TranslatePipe],
  host: { style: 'display: contents' },
  template: `
    <qui-password-field [class.qui-form-field--password--display-none]="!password().value" [model]="password()">
      <ng-template #afterLabel>
        @if (password().value) {
          <span [class]="strength().level">{{ strength().text | translate }}</span>
        }
      </ng-template>
    </qui-password-field>
    <ng-content />
    <qui-password-field [class.qui-form-field--password--display-none]="!confirmation().value" [model]="confirmation()">
      @if (isRepeated()) {
        <ng-template #afterInside><qui-icon class="repeated" icon="check" /></ng-template>
      }
    </qui-password-field>
  `,
  styles: `
    .weak {
      color: var(--bad-700);
    }
    .okayish {
      color: var(--warn-700);
    }
    .strong,
    .repeated {
      color: var(--good-700);
    }
  `,
})
export class NewPasswordFieldsComponent {
  readonly password = input.required<QuiPasswordFieldModel>();
  readonly confirmation = input.required<QuiPasswordFieldModel>();

  /**
   * One point is taken from five for each failed item rule: no failure is strong, two leave 3
   * points and okayish, three leave 2 and weak. The template reads this only for a non-empty
   * password, so an empty field shows no word.
   */
  protected readonly strength = computed(() => passwordStrength(this.password()));
  /**
   * Equality alone is not enough: the same weak password typed twice matches, yet gets no check
   * mark until the first field is valid.
   */
  protected readonly isRepeated = computed(
    () => this.password().getValid() && this.password().value === this.confirmation().value,
  );
}
