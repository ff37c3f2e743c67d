/*
 * Shows fixed sample periods under two tabs, without any request. The chips write the chosen tab
 * into a signal, and the template uses that signal as the key into the samples, drawing one menu
 * list for each group.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';

import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';

/**
 * Builds one group per year: quartersOf('2020', 1, 2, 3) gives the heading 2020 and three rows
 * with the ids '1', '2' and '3'.
 */
const quartersOf = (year: string, ...numbers: number[]) => ({
  heading: year,
  rows: numbers.map((number) => ({
    id: String(number),
    text: `Quarter ${number}`,
    description: 'January, February, March',
  })),
});

/**
 * Each key is also the id of a tab. The types of activeTab and tabs are taken from these keys, so
 * renaming one here makes the compiler point at the tabs.
 */
const samples = {
  quarterly: [quartersOf('2020', 1, 2, 3), quartersOf('2016', 4, 5, 6), quartersOf('2012', 7, 8, 9, 10)],
  annually: [
    {
      heading: '',
      rows: ['2021', '2020', '2019', '2018', '2017', '2016', '2015'].map((year) => ({ id: year, text: year })),
    },
  ],
};

/** Samples: the bank has no takaful statements yet, and nothing leads here. */
@Component({
  selector: 'app-takaful-statements',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChipsComponent, MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.veltra_takaful.statements.title">
      <app-chips [chips]="tabs" [(selected)]="activeTab" />
      @for (group of samples[activeTab()]; track group) {
        <app-menu-list [heading]="group.heading" [options]="group.rows" />
      }
    </app-page>
  `,
})
export class TakafulStatementsComponent {
  /**
   * Repeated as a member because a template can read members of its class but not constants of the
   * module.
   */
  protected readonly samples = samples;
  protected readonly activeTab = signal<keyof typeof samples>('quarterly');
  protected readonly tabs: Chip<keyof typeof samples>[] = [
    { id: 'quarterly', text: 'private.veltra_takaful.statements.tabs.quarterly' },
    { id: 'annually', text: 'private.veltra_takaful.statements.tabs.annually' },
  ];
}
