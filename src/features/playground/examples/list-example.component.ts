import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiTextModule } from '#kit/display/text/text.component';

@Component({
  selector: 'app-list-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiListItemModule, QuiTextModule, TranslatePipe],
  template: `
    @for (row of rows; track $index) {
      <qui-list-item>
        <qui-list-item-left-icon>
          <img class="qui-squared-img" src="assets/images/lumen/avatar.png" alt="" />
        </qui-list-item-left-icon>
        <qui-list-item-left-content>
          <qui-text type="line" fontType="primary-medium" fontSize="m" align="left">
            {{ 'playground.list.company' | translate }}
          </qui-text>
          <qui-text type="line" color="secondary" fontSize="xxs" align="left">549</qui-text>
        </qui-list-item-left-content>
        <qui-list-item-right-content>
          <qui-text type="line" fontSize="m" align="right"><bdi dir="ltr">40,600.00 SAR</bdi></qui-text>
          <qui-text type="line" fontSize="xxs" align="right" [color]="row.color" [fontType]="row.fontType">
            {{ row.status | translate }}
          </qui-text>
        </qui-list-item-right-content>
      </qui-list-item>
    }
    <qui-list-item>
      <qui-list-item-left-content>
        <qui-text type="line" fontType="primary-medium" fontSize="m">{{ 'playground.list.loan' | translate }}</qui-text>
        <qui-text color="secondary" fontSize="xxs">{{ 'playground.list.loan-text' | translate }}</qui-text>
      </qui-list-item-left-content>
      <qui-list-item-right-content>
        <qui-text type="line" fontType="primary-medium" fontSize="xxs" color="quinary">
          {{ 'playground.list.wednesday' | translate }}
        </qui-text>
      </qui-list-item-right-content>
    </qui-list-item>
  `,
})
export class ListExampleComponent {
  protected readonly rows = [
    { status: 'playground.list.approved', color: 'secondary' },
    { status: 'playground.list.approved', color: 'septenary' },
    { status: 'playground.list.view', color: 'quinary', fontType: 'primary-medium' },
  ];
}
