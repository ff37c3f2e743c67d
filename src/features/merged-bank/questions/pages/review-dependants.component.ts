import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { QuestionPage } from './question-page';

/** The dependants that the bank has found. */
@Component({
  selector: 'app-activate-account-review-dependants-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountedPipe, DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.activateAccount.reviewDependants.title"
      [lead]="'private.activateAccount.reviewDependants.subtitle' | counted: dependants.length"
      [nextText]="nextText"
      (next)="proceed.run()"
    >
      @for (rows of dependants; track $index) {
        <h2>{{ 'private.activateAccount.reviewDependants.titleDependant' | translate: { number: $index + 1 } }}</h2>
        <app-detail-rows [rows]="rows" />
      }
    </app-page>
  `,
})
export class ActivateAccountReviewDependantsViewComponent extends QuestionPage {
  protected readonly dependants = this.answers.foundDependants.map((dependant): DetailRow[] => [
    { label: 'private.activateAccount.reviewDependants.relationShip', value: dependant.realationShip },
    { label: 'private.activateAccount.reviewDependants.dependentName', value: dependant.dependentName },
    { label: 'private.activateAccount.reviewDependants.dependentIdType', value: dependant.dependentIdTypeDescription },
    { label: 'private.activateAccount.reviewDependants.dependentIdNumber', value: dependant.dependentIdNumber },
  ]);
}
