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
      [headerTitle]="(subArea() ?? area())?.description ?? 'private.addIncident.new.subject'"
      [headerContentLeft]="(area() ? 'common.buttons.back' : 'common.buttons.cancel') | translate"
      [headerContentRight]="area() ? 'common.buttons.cancel' : undefined"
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

  protected readonly area = signal<ComplaintsArea | undefined>(undefined);
  protected readonly subArea = signal<ComplaintsSubArea | undefined>(undefined);
  protected readonly options = computed(() => {
    const entries: readonly Level[] = this.subArea()?.services ?? this.area()?.subAreas ?? this.areas();
    return entries.map(({ code, description = '' }) => ({
      id: String(code),
      text: description,
      icon: iconOfArea(this.area()?.code ?? String(code)),
    }));
  });

  open(): void {
    this.area.set(undefined);
    this.subArea.set(undefined);
    this.hub().openHub();
  }

  protected goUp(): void {
    if (this.subArea()) this.subArea.set(undefined);
    else if (this.area()) this.area.set(undefined);
    else this.hub().closeHubWithAnimation();
  }

  protected choose(id: string): void {
    const isTapped = ({ code }: Level) => String(code) === id;
    const [area, subArea] = [this.area(), this.subArea()];
    if (area && subArea) return this.finish({ area, subArea, service: subArea.services?.find(isTapped) });
    if (area) {
      const tapped = area.subAreas?.find(isTapped);
      return tapped?.services?.length ? this.subArea.set(tapped) : this.finish({ area, subArea: tapped });
    }
    const tapped = this.areas().find(isTapped);
    if (tapped?.subAreas?.length) this.area.set(tapped);
    else if (tapped) this.finish({ area: tapped });
  }

  private finish(subject: ComplaintSubject): void {
    this.hub().closeHub();
    this.chosen.emit(subject);
  }
}
