/*
 * Draws one row as a button and reports a click through action, leaving the decision to the
 * parent. The state picks the look: unknown gives an error text and no mark, registered a check,
 * unregistered an arrow.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** One e-service, and whether the customer is registered for it. */
@Component({
  selector: 'app-service-item',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TranslatePipe],
  template: `
    <button type="button" (click)="action.emit()">
      <qui-icon class="qui-squared-icon" [icon]="icon()" />
      <span>
        {{ service() }}
        @if (registered() === undefined) {
          <small class="unknown">{{ 'private.e_services.common.error' | translate }}</small>
        } @else {
          <small [class.registered]="registered()">{{
            statusText() | translate: { registered: registered() ? 'ed' : '' }
          }}</small>
        }
      </span>
      @if (registered() !== undefined) {
        <qui-icon class="mark" [class.registered]="registered()" [icon]="registered() ? 'check' : 'chevronRight'" />
      }
    </button>
  `,
  styleUrl: './service-item.component.scss',
})
export class ServiceItemComponent {
  /**
   * Tells statusText the language. Outside Arabic the key stays register and the parameter 'ed' or
   * '' completes the word; in Arabic a registered row takes a text of its own.
   */
  private readonly translate = inject(TranslateService);

  readonly service = input.required<string>();
  readonly icon = input.required<string>();
  /**
   * Undefined means unknown. A count works like a boolean, as it is tested for truth: 0 is not
   * registered, 3 is.
   */
  readonly registered = input<boolean | number>();
  readonly action = output();

  /** An ending makes "Registered" of "Register", but no Arabic word. */
  protected readonly statusText = computed(() =>
    this.registered() && this.translate.getCurrentLang() === 'ar'
      ? 'private.e_services.common.registered'
      : 'private.e_services.common.register',
  );
}
