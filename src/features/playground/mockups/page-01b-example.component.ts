/*
 * Lays out a login page with a background class on the shell and a logo above the welcome title. A
 * single form model feeds the user name and password fields, as the header and the action area
 * take bare text keys. The login button stands inside the form layout, right after the
 * forgotten-password text, which leaves only the register button in the action area. No events are
 * bound, so the buttons trigger nothing in this component.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiPublicPasswordFieldModule } from '#kit/forms/public-fields/public-password-field.component';
import { QuiPublicTextFieldModule } from '#kit/forms/public-fields/public-text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { LoginFormModel } from '../parts/login-form.model';
import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** A login page over a picture. */
@Component({
  selector: 'app-page-01b-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiPublicPasswordFieldModule,
    QuiPublicTextFieldModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container
      class="qui-shell-container--public qui-shell-container--login qui-shell-container--public--background"
    >
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page01b" [type]="1" [right]="{ text: 'playground.page.help' }" />
      </ng-template>
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <div class="headline">
            <figure class="headline__image headline__image--xl">
              <img src="assets/images/KNQlogo.svg" [alt]="'playground.page.merged-logo' | translate" />
            </figure>
            <h1 class="headline__title">{{ 'playground.page.welcome' | translate }}</h1>
            <qui-separator type="empty" />
          </div>
          <qui-form>
            <qui-form-layout layoutStyle="noPadding">
              <qui-public-text-field id="userName" [model]="myForm.textField" />
              <qui-public-password-field id="password" [model]="myForm.passwordField" [showPasswordToggle]="true" />
              <qui-text class="qui-text--color--octonary" align="right" fontSize="l">
                {{ 'playground.page.forgot-question' | translate }}
              </qui-text>
              <qui-separator type="empty" />
              <qui-button
                class="qui-button__login--primary"
                type="full"
                typeStyle="primary"
                [text]="'playground.page.login' | translate"
              />
            </qui-form-layout>
          </qui-form>
        </div>
        <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.register']" /></div>
      </div>
    </qui-shell-container>
  `,
})
export class Page01bExampleComponent {
  /**
   * Both inputs must be bound to members of this same instance, so that the two entries stay
   * together in one form. The instance belongs to this component, and what is typed here is not
   * carried to another page that creates its own model. The surrounding qui-form receives no model
   * in the template; the link between inputs and data runs only through the [model] bindings on
   * the two fields.
   */
  protected readonly myForm = new LoginFormModel();
}
