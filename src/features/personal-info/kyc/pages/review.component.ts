/*
 * Puts the customer's KYC record on one page, in sections of rows, for two moments of the flow
 * that are told apart by the flow data 'review'. A single load gathers the record, the lists
 * needed to word it and the answer on whether it may be edited. The lead text, the right to edit
 * and the sections are all computed from that one result. Confirming posts the record through the
 * facade, whereas editing only sends the name of a section's step to the flow.
 */
import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, forkJoin, of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { CommonFacade } from '#shared/reference/common.facade';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { privatePersonalInfoEkyc } from '../../personal-info.flow-names';
import { EKYCInfoDataFacade } from '../ekyc-info-data.facade';
import { financialRows, fixedRows, homeRows, personalRows } from './review-rows';

const { steps } = privatePersonalInfoEkyc;

/** The whole record: to be edited and confirmed at first, and to be confirmed after an edit. */
@Component({
  selector: 'app-personal-info-ekyc-main',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, QuiTextModule, TranslatePipe],
  templateUrl: './review.component.html',
  styles: `
    h2 {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
    }
    qui-text {
      flex: none;
    }
  `,
})
export class PersonalInfoEkycMainComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(EKYCInfoDataFacade);
  private readonly wording = inject(Wording);

  /**
   * Read once, when the page is created, so data set later does not change the wording. Absent
   * data counts as the first visit, because only a strict true passes.
   */
  protected readonly isOnReview = this.activeFlow.getData<boolean>('review') === true;
  /**
   * forkJoin answers once all its requests have completed and fails as soon as one of them fails,
   * so the page needs the record, the incomes and the countries together.
   */
  protected readonly review = pageLoad(() =>
    forkJoin({
      record: this.facade.getRecord(),
      incomes: this.commonFacade.getAdditionalIncome(),
      countries: this.facade.isSaudi ? of([]) : this.commonFacade.getHomeCountries(),
      isEditable: this.facade.getValidateEKYCInformationData().pipe(
        catchError((failure: unknown) => {
          // The check on editing may fail without stopping the page: the failure is reported and
          // the record is then treated as read-only.
          this.errorHandler.handleError(failure);
          return of(false);
        }),
      ),
    }),
  );
  protected readonly confirm = pageAction(() => this.facade.postEKYCInformationData(), { next: FlowEvents.Confirm });
  /**
   * False until the load is done, whereas the lead turns to the read-only text only on an explicit
   * false, so a page still loading is not described as read-only.
   */
  protected readonly isEditable = computed(() => this.review.value()?.isEditable === true);
  protected readonly lead = computed(() => {
    if (this.review.value()?.isEditable === false) return 'private.personalInfoEKYC.main.read_only';
    return this.isOnReview
      ? 'private.personalInfoEKYC.review_details.description'
      : 'private.personalInfoEKYC.main.description';
  });
  /**
   * A Saudi customer gets two sections, any other customer a third one for the home address. Each
   * step is a name that edit can send as an event.
   */
  protected readonly sections = computed(() => {
    const review = this.review.value();
    if (!review) return [];
    const { record, incomes, countries } = review;
    const { isSaudi } = this.facade;
    const home = {
      step: steps.homeAdress,
      title: 'private.personalInfoEKYC.home_address.title',
      rows: homeRows(record, countries),
    };
    return [
      {
        step: steps.personalInfo,
        title: 'private.personalInfoEKYC.personal_information.title',
        rows: [...personalRows(record), ...fixedRows(record, isSaudi, this.wording)],
      },
      {
        step: steps.financialDetails,
        title: 'private.personalInfoEKYC.financial_details.title',
        rows: financialRows(record, incomes),
      },
      ...(isSaudi ? [] : [home]),
    ];
  });

  protected edit(name: string): void {
    this.activeFlow.sendEvent({ name });
  }
}
