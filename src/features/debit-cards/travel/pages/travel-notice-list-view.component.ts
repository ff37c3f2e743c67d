/*
 * Shows the travel notices of the selected card and starts adding, editing or deleting one. The
 * facade loads the list, and small helpers turn each notice into a title and detail rows. Adding
 * and editing both leave through the same event, told apart by whether a notice goes with it.
 * Deleting runs here on the page, and the flow is then told to show the deletion result.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { TravelNotice } from '#api/records/credit-cards/travel-notices';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { cardRow } from '#shared/cards/card-row';
import type { MenuRow } from '#shared/menu/menu-list.component';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { travelNoticeManagement } from '../../debit-cards.flow-names';
import { countryNames } from '../country-names';
import { TravelNoticeFacade } from '../travel-notice.facade';

/**
 * The ids tell the two rows apart when one is picked, so whatever handles the choice must use the
 * same words.
 */
const options: readonly MenuRow[] = [
  { id: 'edit', text: 'private.travelNotice.edit', icon: 'pencil' },
  { id: 'delete', text: 'private.travelNotice.delete', icon: 'trash', isDestructive: true },
];

/** The trips that the bank knows of for one card. */
@Component({
  selector: 'app-travel-notice-list-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    PageComponent,
    QuestionComponent,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './travel-notice-list-view.component.html',
  styles: `
    section {
      padding: var(--space-4) var(--space-4) var(--space-1);
      border-radius: var(--radius-l);
      background: var(--sand-0);
      box-shadow: var(--shadow-1);
    }
    header {
      display: flex;
      justify-content: space-between;
      gap: var(--space-3);
    }
    h2 {
      font-size: var(--text-l);
    }
  `,
})
export class TravelNoticeListViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TravelNoticeFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * Read once, when the page is created: a card must have been selected by then.
   */
  private readonly card = this.facade.selectedCard;

  protected readonly options = options;
  /**
   * Runs for each new instance of the page, so a list opened again after a change is loaded again.
   */
  protected readonly notices = pageLoad(() => this.facade.loadTravelNotices());
  /**
   * The deletion names its flow and its own next event, since the plain next of this step opens
   * the form.
   */
  protected readonly deletion = pageAction((notice: TravelNotice) => this.facade.doDeleteTravelNotice(notice), {
    flow: travelNoticeManagement,
    next: 'deleteSuccess',
  });
  /** The one whose options were opened last. */
  protected chosen?: TravelNotice;

  protected titleOf({ destinations }: TravelNotice): string {
    return countryNames(destinations, this.translate);
  }

  /**
   * Two dates are joined by a dash. A date that comes out as empty text is dropped first, so a
   * lone start stands without a dash, and a notice with no start shows no dates at all.
   */
  protected rowsOf({ startDate, endDate }: TravelNotice): DetailRow[] {
    const days = startDate ? [startDate, endDate].map((day) => this.wording.date(day)) : [];
    return [{ label: 'private.travelNotice.dateRange', value: days.filter(Boolean).join(' – ') }, cardRow(this.card)];
  }

  /**
   * Without a notice the data holds undefined under that key, and the form starts empty. The flow
   * passes the data on unchanged, and the form reads it by the same key, notice.
   */
  protected edit(notice?: TravelNotice): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next, data: { notice } });
  }
}
