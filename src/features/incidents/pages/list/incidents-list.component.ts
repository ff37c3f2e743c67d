/*
 * Lists the customer's complaints by tab or by search term and opens the details of a tapped one.
 * The complaints are loaded once for the page; tab and term are signals, so a change to either
 * filters the loaded list again without a new request. Each row carries its complaint along, which
 * is how a tap on a row id finds what to hand to the sheet. A new complaint is requested through
 * an event to the active flow.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ComplaintDetail } from '#api/records/incidents/complaints';
import { ActiveFlow } from '#core/flows/active-flow';
import { includesText } from '#kit/forms/models/search-text';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { Wording } from '#shared/wording/wording';

import { iconOfArea } from '../../area-icons';
import { nameOfComplaint } from '../../complaint-name';
import { privateAddIncident } from '../../incidents.flow-names';
import { IncidentsAndComplaintsFacade } from '../../incidents-and-complaints.facade';
import { IncidentSheetComponent } from './incident-sheet.component';

type Tab = 'ongoing' | 'closed';

const PREVIEW_LENGTH = 60;
/**
 * A text of 60 characters stays whole, while one of 61 is cut to its first 60 and gets the
 * ellipsis. The trim keeps a space from standing before the ellipsis.
 */
const preview = (text: string) => (text.length > PREVIEW_LENGTH ? `${text.slice(0, PREVIEW_LENGTH).trim()}…` : text);

/** The customer's complaints, open or closed. A search looks at both. */
@Component({
  selector: 'app-incidents-and-complaints-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    IncidentSheetComponent,
    LoadingComponent,
    MenuListComponent,
    MissingContentComponent,
    PageComponent,
    QuiIconsModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './incidents-list.component.html',
})
export class IncidentsAndComplaintsListComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(IncidentsAndComplaintsFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  /**
   * The sheet is part of this page's own view and is reused for each complaint.
   */
  private readonly sheet = viewChild.required(IncidentSheetComponent);

  protected readonly incidents = pageLoad(() => this.facade.loadIncidentList());
  protected readonly tabs: Chip<Tab>[] = [
    { id: 'ongoing', text: 'private.incidentsAndComplaints.list.ongoing' },
    { id: 'closed', text: 'private.incidentsAndComplaints.list.closed' },
  ];
  protected readonly activeTab = signal<Tab>('ongoing');
  protected readonly search = signal('');

  /**
   * Empty until the list has been loaded. The filter comes before the mapping, so the index in a
   * row id is the place among the rows on show, and the id of a complaint can change with the tab
   * or the term.
   */
  protected readonly filteredIncidents = computed(() =>
    (this.incidents.value() ?? [])
      .filter((incident) => this.isShown(incident))
      .map((incident, index) => this.rowOf(incident, index)),
  );

  /**
   * Searches the same computed rows that are on show, because the ids hold for these alone. An
   * unknown id does nothing.
   */
  protected openIncidentDetails(id: string): void {
    const tapped = this.filteredIncidents().find((row) => row.id === id);
    if (tapped) this.sheet().open(tapped.incident);
  }

  protected createNewIncident(): void {
    // The list step of the flow compares the event name with this very flow name and then opens
    // the flow.
    this.activeFlow.sendEvent({ name: privateAddIncident.flowName });
  }

  /**
   * Without a term the closing date decides the tab: a complaint that has one is closed, any other
   * is ongoing. With a term the tab plays no part, and a match in the number, the service or the
   * description is enough. A term of nothing but spaces counts as none.
   */
  private isShown({ closedDate, complaintNumber, complaintService, description }: ComplaintDetail): boolean {
    const term = this.search().trim();
    if (!term) return this.activeTab() === (closedDate ? 'closed' : 'ongoing');
    return [complaintNumber, complaintService, description].some((text) => includesText(text, term));
  }

  private rowOf(incident: ComplaintDetail, index: number): MenuRow & { incident: ComplaintDetail } {
    // Marks a complaint that has an answer and is still open. Once closed, it shows the icon of
    // its area again, even with an answer.
    const isAnswered = !incident.closedDate && !!incident.orlaAnswer;
    // The two invisible characters isolate the direction of the text between them, so a
    // description in Arabic does not reorder the bullet and the words around it in an English
    // list, or the other way round. They go around the finished preview, as cutting afterwards
    // could lose the closing one.
    const words = incident.description && `\u2068${preview(incident.description)}\u2069`; // maybe in the other language
    // The description joins the parts that exist: with both the answered note and a preview there
    // is a bullet between them, with one there is none. The current year is taken out of the date,
    // so in 2026 a date written as 5 Mar 2026 becomes 5 Mar, while one from 2025 keeps its year.
    return {
      incident,
      id: `${incident.complaintNumber}-${index}`, // the number may be missing, or the same twice
      icon: isAnswered ? 'bubble-fill' : iconOfArea(incident.complaintArea),
      text: nameOfComplaint(incident),
      description: [isAnswered && this.translate.instant('private.incidentsAndComplaints.list.answered'), words]
        .filter(Boolean)
        .join(' • '),
      value: this.wording.date(incident.openingDate).replace(` ${new Date().getFullYear()}`, ''),
    };
  }
}
