/*
 * Lays out a login page in a public shell: a header template, a form with user name and password
 * fields, and an action area below. Both fields draw on one form model held by the component.
 * Headings and links are translated here, while the header and the action buttons are handed bare
 * text keys. The template binds no events, so the page shows the layout and takes input but starts
 * no login itself.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiPublicPasswordFieldModule } from '#kit/forms/public-fields/public-password-field.component';
import { QuiPublicTextFieldModule } from '#kit/forms/public-fields/public-text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { LoginFormModel } from '../parts/login-form.model';
import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** A login page. */
@Component({
  selector: 'app-page-01-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiPublicPasswordFieldModule,
    QuiPublicTextFieldModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public qui-shell-container--login">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="publicHeader" [type]="1" [right]="{ text: 'playground.page.help' }" />
      </ng-template>
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <div class="headline">
            <h1 class="headline__title">{{ 'playground.page.main-title' | translate }}</h1>
          </div>
          <qui-form>
            <qui-form-layout>
              <qui-public-text-field id="userName" [model]="myForm.textField" />
              <qui-public-password-field id="password" [model]="myForm.passwordField" [showPasswordToggle]="true" />
              <qui-text align="right" fontSize="xs" color="quinary">{{
                'playground.page.forgot' | translate
              }}</qui-text>
            </qui-form-layout>
          </qui-form>
        </div>
        <div class="qui-page--layout-action">
          <app-page-actions [buttons]="['playground.page.login', 'playground.page.register']">
            <qui-text align="center" fontSize="xs" fontType="primary-medium" color="quinary">
              {{ 'playground.page.join-now' | translate }}
            </qui-text>
          </app-page-actions>
        </div>
      </div>
    </qui-shell-container>
  `,
})
export class Page01ExampleComponent {
  /**
   * Created with the component, before the template first reads it, so each instance of the page
   * has its own entries. The template relies on the member names textField and passwordField, so
   * renaming either in the model means changing the bindings here too.
   */
  protected readonly myForm = new LoginFormModel();
}
