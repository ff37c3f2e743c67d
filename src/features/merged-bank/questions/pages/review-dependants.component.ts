/*
 * Lists the dependants already stored in the answers, each under a numbered title, and lets the
 * customer go on. Nothing is loaded or edited here: the rows are built once when the view is made,
 * so the lookup must have filled `foundDependants` before this page opens.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { QuestionPage } from './question-page';

/** The dependants that the bank has found. */
@Component({
  selector: 'app-activate-account-review-dependants-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      heading="private.activateAccount.reviewDependants.title"
      [lead]="getSubtitle()"
      nextText="common.buttons.next"
      (next)="proceed.run()"
    >
      @for (rows of dependants; track $index) {
        <h2>{{ getTitleDependant($index + 1) }}</h2>
        <app-detail-rows [rows]="rows" />
      }
    </app-page>
  `,
})
export class ActivateAccountReviewDependantsViewComponent extends QuestionPage {
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  /**
   * A plain array and not a signal: dependants stored later wouldn't appear until the view is made
   * again. The labels are translation keys.
   */
  protected readonly dependants = this.answers.foundDependants.map((dependant): DetailRow[] => [
    { label: 'private.activateAccount.reviewDependants.relationShip', value: dependant.realationShip },
    { label: 'private.activateAccount.reviewDependants.dependentName', value: dependant.dependentName },
    { label: 'private.activateAccount.reviewDependants.dependentIdType', value: dependant.dependentIdTypeDescription },
    { label: 'private.activateAccount.reviewDependants.dependentIdNumber', value: dependant.dependentIdNumber },
  ]);

  // The bank's labels mark the place of these two numbers in a way of their own.
  protected getSubtitle(): string {
    // The count picks the wording first and is then put into it. For two dependants, `counted`
    // gets 2 and `{COUNT}` becomes "2".
    const count = this.dependants.length;
    return this.wording
      .counted('private.activateAccount.reviewDependants.subtitle', count)
      .replace('{COUNT}', String(count));
  }

  /**
   * Expects a position that starts at 1, which is why the template passes `$index + 1`. Only the
   * first `{INDEX}` in the title is replaced.
   */
  protected getTitleDependant(position: number): string {
    const title: string = this.translate.instant('private.activateAccount.reviewDependants.titleDependant');
    return title.replace('{INDEX}', String(position));
  }
}
