import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, type OnInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY, type Observable, startWith, switchMap, timer } from 'rxjs';

import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { NewPasswordFieldsComponent } from '#shared/forms/new-password-fields.component';

import type { NewUserFormModel } from './new-user-form.model';

/** So long the customer has stopped typing before the bank is asked. */
const PAUSE_MS = 300;

/**
 * Asks for a user name that nobody else has, a password and an e-mail address. What is placed inside stands below the
 * password.
 */
@Component({
  selector: 'app-new-user-fields',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewPasswordFieldsComponent, QuiIconsModule, QuiTextFieldModule],
  host: { style: 'display: contents' },
  template: `
    @let username = form().username;
    <qui-text-field class="qui-form-field--ltr" autocomplete="username" autocapitalize="none" [model]="username">
      @if (username.getValid() && !username.hasCustomErrors()) {
        <ng-template #afterInside><qui-icon class="free" icon="check" /></ng-template>
      }
    </qui-text-field>
    <app-new-password-fields [password]="form().password" [confirmation]="form().confirmPassword">
      <ng-content />
    </app-new-password-fields>
    <qui-text-field
      class="qui-form-field--ltr"
      autocomplete="email"
      autocapitalize="none"
      inputMode="email"
      [model]="form().email"
    />
  `,
  styles: '.free { color: var(--good-700); }',
})
export class NewUserFieldsComponent implements OnInit {
  private readonly destroyRef = inject(DestroyRef);
  private readonly translate = inject(TranslateService);

  readonly form = input.required<NewUserFormModel>();
  /** Asks the bank whether a user name is free. It gets no name that the rules refuse. */
  readonly isFree = input.required<(username: string) => Observable<boolean>>();

  /** Without an answer the bank says so in the end. */
  ngOnInit(): void {
    const { username } = this.form();
    const ask = (name: string) => timer(PAUSE_MS).pipe(switchMap(() => this.isFree()(name)));
    username.valueChange$
      .pipe(
        startWith(username.value),
        switchMap((name) => {
          username.customErrors = undefined;
          return username.getValid() ? ask(name).pipe(catchError(() => EMPTY)) : EMPTY;
        }),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((isFree) => {
        if (isFree === false) username.customErrors = this.translate.instant('public.signup.signUp.usernameTaken');
      });
  }
}
