/*
 * Shows one line of text that opens a hub holding a small form. A click on it calls openHub() on
 * the hub container through the template reference pepHub, so the class needs no method or open
 * flag of its own. The container's own header is switched off, and a two-column row with done,
 * share and bookmark is drawn inside it instead. Below come the notes field from the form model, a
 * panel of personal details fed by rows, and the next button. The 70/150 at the notes label is
 * fixed text and does not follow what is typed.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiPressDirective } from '#kit/display/press/press.directive';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiTextareaFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { sampleText } from '../parts/sample-text';
import { ViewerRow, ViewerRowsComponent } from '../parts/viewer-rows.component';

class Page09Form extends QuiFormModel {
  readonly textField = new QuiTextFieldModel({ label: sampleText('playground.page.username') });
  readonly numberField = new QuiNumberFieldModel({
    label: sampleText('playground.page.mobile'),
    placeholder: '+966',
  });
  /**
   * The model behind the textarea in the hub. Its label uses the same text key as the last entry
   * of rows, so a change to that text shows in both places.
   */
  readonly baseField = new QuiTextareaFieldModel({ label: sampleText('playground.page.notes') });

  constructor() {
    super();
    // Called after super() because the field initialisers above run only once the base constructor
    // has returned; an init() inside the base constructor would find no fields yet.
    this.init();
  }
}

/** A sheet with a form. */
@Component({
  selector: 'app-page-09-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    GenericSkeletonContainerComponent,
    QuiActionLayoutModule,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiPanelModule,
    QuiPressDirective,
    QuiSeparatorModule,
    QuiTextModule,
    QuiTextareaFieldModule,
    TranslatePipe,
    ViewerRowsComponent,
  ],
  template: `
    <p>
      <strong quiPress tabindex="0" (click)="pepHub.openHub()">{{ 'playground.page.open-hub' | translate }}</strong>
    </p>
    <app-generic-hub-container #pepHub top="5" [showHeader]="false">
      <div class="qui-hub-generic-header">
        <qui-form-layout verticalAlign="center" [columns]="2">
          <qui-text align="left" fontSize="l" fontType="primary-regular" color="quinary">
            {{ 'playground.page.done' | translate }}
          </qui-text>
          <qui-text align="right">
            <qui-icon icon="share-icon" [label]="'playground.page.share' | translate" />
            <qui-icon icon="bookmark-fill" [label]="'playground.page.bookmark' | translate" />
          </qui-text>
        </qui-form-layout>
      </div>
      <app-generic-skeleton-container>
        <div class="qui-hub--layout-info">
          <qui-form-layout>
            <h2>{{ 'playground.page.edit-name' | translate }}</h2>
            <h4>{{ 'playground.page.lorem' | translate }}</h4>
            <qui-separator type="empty" />
            <qui-textarea-field class="qui-form__textarea-field" [model]="myForm.baseField">
              <ng-template #afterLabel>
                <h6><bdi dir="ltr">70/150</bdi></h6>
              </ng-template>
            </qui-textarea-field>
            <qui-panel [header]="false" [title]="'playground.page.personal' | translate">
              <app-viewer-rows [rows]="rows" />
            </qui-panel>
          </qui-form-layout>
        </div>
        <div class="qui-hub--layout-action">
          <qui-action-layout layoutStyle="noPadding">
            <ng-template #fullActionTemplate>
              <qui-button type="full" typeStyle="primary" [text]="'playground.page.next' | translate" />
            </ng-template>
          </qui-action-layout>
        </div>
      </app-generic-skeleton-container>
    </app-generic-hub-container>
  `,
})
export class Page09ExampleComponent {
  /**
   * One form per page instance, built with the page rather than when the hub opens, so closing and
   * reopening the hub does not replace this object.
   */
  protected readonly myForm = new Page09Form();
  /**
   * Labels and values are both text keys, passed on as they are and in this order. The annotation
   * makes the compiler check the entries against ViewerRow here instead of at the template
   * binding. Only the notes entry sets custom, so the other four rely on that property being
   * optional.
   */
  protected readonly rows: ViewerRow[] = [
    { label: 'playground.page.first-name', value: 'playground.page.noura' },
    { label: 'playground.page.family-name', value: 'playground.page.al-salem' },
    { label: 'playground.page.gender', value: 'playground.page.male' },
    { label: 'playground.page.birth', value: 'playground.page.birth-value' },
    { label: 'playground.page.notes', value: 'playground.page.add-details', custom: 'text' },
  ];
}
