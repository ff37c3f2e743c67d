import { ChangeDetectionStrategy, Component, inject, input, type OnInit } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { AppStoreService } from '#shared/storage/app-store.service';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Shows customers the user name that they have from now on, and leads to the login. */
@Component({
  selector: 'app-user-created-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, QuiPanelModule, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    <app-generic-result-page [title]="title()" desc="public.onboarding.userCreated.subtitle" (done)="confirm()">
      <ng-template #iconTemplate><img class="img--s" src="assets/images/OrlaLogo.svg" alt="" /></ng-template>
      <qui-panel class="user-name" [header]="false">
        <qui-text-viewer-field
          class="qui-form-field--text-viewer--ltr"
          labelType="row"
          [label]="'public.onboarding.userCreated.username' | translate"
          [value]="username()"
        />
      </qui-panel>
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'public.onboarding.userCreated.goToLogin' | translate"
          (execute)="confirm()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
  styles: '.user-name { inline-size: 100%; margin-block-start: var(--space-5); }',
})
export class UserCreatedPageComponent implements OnInit {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly store = inject(AppStoreService);

  readonly title = input('public.onboarding.userCreated.title');
  readonly username = input.required<string>();

  ngOnInit(): void {
    this.store.setItem('onboarding-complete-true', this.username()); // the login page fills it in
  }

  protected confirm(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
