/*
 * Walks the customer down from an area to a sub-area to a service inside one sheet. Two signals
 * hold the path chosen so far; the options, the title and the header buttons all derive from them,
 * so going up or down only means setting a signal. A tap goes one level deeper or, when nothing
 * lies below, closes the sheet and emits the path. The parent shows the sheet by calling open().
 */
import { ChangeDetectionStrategy, Component, computed, input, output, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ComplaintsArea, ComplaintsSubArea } from '#api/records/incidents/forms';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';

import { iconOfArea } from '../../area-icons';
import type { ComplaintSubject } from '../../incidents-and-complaints.facade';

type Level = Pick<ComplaintsSubArea, 'description'> & { code?: unknown };

/** Leads from the area to the service. Only the tap on the last level is reported. */
@Component({
  selector: 'app-subject-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, MenuListComponent, TranslatePipe],
  template: `
    <app-generic-hub-container
      [showHeader]="true"
      [isValid]="true"
      [top]="44"
      [headerTitle]="(selectedSubarea() ?? selectedArea())?.description ?? 'private.addIncident.new.subject'"
      [headerContentLeft]="(selectedArea() ? 'common.buttons.back' : 'common.buttons.cancel') | translate"
      [headerContentRight]="selectedArea() ? 'common.buttons.cancel' : undefined"
      (back)="goUp()"
      (next)="hub().closeHubWithAnimation()"
    >
      <app-menu-list testPrefix="subject-" [options]="options()" (chosen)="choose($event)" />
    </app-generic-hub-container>
  `,
})
export class SubjectSheetComponent {
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly areas = input.required<readonly ComplaintsArea[]>();
  readonly chosen = output<ComplaintSubject>();

  protected readonly selectedArea = signal<ComplaintsArea | undefined>(undefined);
  protected readonly selectedSubarea = signal<ComplaintsSubArea | undefined>(undefined);
  protected readonly options = computed(() => {
    // The deepest choice wins. choose() sets a signal only when the entry has something below it,
    // so a selected level has entries to show.
    const entries: readonly Level[] = this.selectedSubarea()?.services ?? this.selectedArea()?.subAreas ?? this.areas();
    return entries.map(({ code, description = String(code) }) => ({
      id: String(code),
      text: description,
      icon: iconOfArea(this.selectedArea()?.code ?? String(code)),
    }));
  });

  open(): void {
    // Clears the path of an earlier visit, so the sheet starts again at the areas.
    this.selectedArea.set(undefined);
    this.selectedSubarea.set(undefined);
    this.hub().openHub();
  }

  protected goUp(): void {
    // The sub-area has to be checked first, because the area stays set while a sub-area is open.
    if (this.selectedSubarea()) this.selectedSubarea.set(undefined);
    else if (this.selectedArea()) this.selectedArea.set(undefined);
    else this.hub().closeHubWithAnimation();
  }

  protected choose(id: string): void {
    // Options carry the code as text, so a code of 12 has to be compared as "12".
    const isTapped = ({ code }: Level) => String(code) === id;
    const [area, subArea] = [this.selectedArea(), this.selectedSubarea()];
    if (area && subArea) return this.finish({ area, subArea, service: subArea.services?.find(isTapped) });
    if (area) {
      const tapped = area.subAreas?.find(isTapped);
      // A sub-area without services ends the path here and is reported together with its area.
      return tapped?.services?.length ? this.selectedSubarea.set(tapped) : this.finish({ area, subArea: tapped });
    }
    const tapped = this.areas().find(isTapped);
    if (tapped?.subAreas?.length) this.selectedArea.set(tapped);
    else if (tapped) this.finish({ area: tapped });
  }

  private finish(subject: ComplaintSubject): void {
    this.hub().closeHub();
    this.chosen.emit(subject);
  }
}
