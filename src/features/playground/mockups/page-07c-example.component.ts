/*
 * Draws a static list of eight bills, each a checkbox field with a list item after it, followed by
 * a bar that shows a total with the pay and delete buttons. The component builds one form model,
 * and the template hands that form's fields to the search bar and to the checkboxes. Row 2 is the
 * chosen one: its number alone gives it its own model, the isSelected class and the view label.
 * The other seven rows bind one shared model and show the approved label. Amounts and the total
 * are literals in the template, so ticking a box does not change them.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { AccountHeaderComponent } from '../parts/account-header.component';
import { sampleText } from '../parts/sample-text';
import { SearchBarComponent } from '../parts/search-bar.component';

/**
 * Holds the models that the template binds by field name, so a field renamed here must be renamed
 * there too. The fields are made per instance, so two pages do not share ticks or search text.
 */
class Page07cForm extends QuiFormModel {
  readonly search = new QuiTextFieldModel({ placeholder: sampleText('playground.search') });
  /**
   * Bound by seven rows at once (1 and 3 to 8), so they share one value; rows that must be ticked
   * apart need a model each.
   */
  readonly senaryCheckbox1 = new QuiCheckboxFieldModel({ defaultValue: false });
  /**
   * Bound by row 2 alone and ticked from the start, which agrees with the isSelected class that
   * the template fixes on that row.
   */
  readonly senaryCheckbox3 = new QuiCheckboxFieldModel({ defaultValue: true });

  constructor() {
    super();
    // Must run here: subclass field initialisers run after super() returns, so the three models
    // exist by now, while code in the base constructor would still find them undefined.
    this.init();
  }
}

/** Several bills to choose and pay together. */
@Component({
  selector: 'app-page-07c-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountHeaderComponent,
    GenericSkeletonContainerComponent,
    QuiActionLayoutModule,
    QuiButtonModule,
    QuiCheckboxFieldModule,
    QuiListItemModule,
    QuiShellModule,
    QuiTextModule,
    SearchBarComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private--new">
      <app-generic-skeleton-container>
        <ng-template #quiShellHeaderTemplate><app-account-header page="page07c" /></ng-template>
        <div class="qui-search__holder"><app-search-bar [model]="myForm.search" /></div>
        <div class="qui-tabs__scroll-content">
          @for (row of rows; track row) {
            <qui-checkbox-field
              class="qui-list-item--senary--checkbox qui-checkbox--rounded"
              [class.isSelected]="row === 2"
              [model]="row === 2 ? myForm.senaryCheckbox3 : myForm.senaryCheckbox1"
            >
              <ng-template #after>
                <qui-list-item class="qui-list-item--senary">
                  <qui-list-item-left-icon>
                    <img class="qui-squared-img" src="assets/images/OrlaLogo.svg" alt="" />
                  </qui-list-item-left-icon>
                  <qui-list-item-left-content>
                    <qui-text type="line" fontType="primary-medium">
                      {{ 'playground.page.merchant-3' | translate }}
                    </qui-text>
                    <qui-text type="line" color="secondary" fontSize="xxs">549</qui-text>
                  </qui-list-item-left-content>
                  <qui-list-item-right-content>
                    <qui-text type="line"><bdi dir="ltr">4,600.00 SAR</bdi></qui-text>
                    @if (row === 2) {
                      <qui-text type="line" color="quinary" fontSize="xxs" fontType="primary-medium">
                        {{ 'playground.page.view' | translate }}
                      </qui-text>
                    } @else {
                      <qui-text type="line" color="secondary" fontSize="xxs">
                        {{ 'playground.page.approved' | translate }}
                      </qui-text>
                    }
                  </qui-list-item-right-content>
                </qui-list-item>
              </ng-template>
            </qui-checkbox-field>
          }
        </div>
        <div class="qui-subfooter qui-subfooter--primary">
          <div class="qui-subfooter__info">
            <div class="qui-subfooter__info1"><bdi dir="ltr">250,00 SAR</bdi></div>
            <div class="qui-subfooter__info2">{{ 'playground.page.selected' | translate }}</div>
          </div>
          <div class="qui-sufooter__action">
            <qui-action-layout layoutStyle="noPadding">
              <ng-template #leftActionTemplate>
                <qui-button type="compact" typeStyle="primary" [text]="'playground.page.pay' | translate" />
              </ng-template>
              <ng-template #rightActionTemplate>
                <qui-button class="qui-button--error" type="compact" [text]="'playground.page.delete' | translate" />
              </ng-template>
            </qui-action-layout>
          </div>
        </div>
      </app-generic-skeleton-container>
    </qui-shell-container>
  `,
})
export class Page07cExampleComponent {
  protected readonly myForm = new Page07cForm();
  /**
   * The values serve as track keys, so they must stay unique, and the template compares them with
   * 2 to pick the selected row; without a 2 in the list, senaryCheckbox3 would be bound nowhere.
   */
  protected readonly rows = [1, 2, 3, 4, 5, 6, 7, 8];
}
