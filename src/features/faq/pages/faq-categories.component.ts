/*
 * Lists the FAQ categories as a menu, or a notice when there are none. A choice is stored in the
 * facade first, then Next opens the questions page, which reads it from there.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { FaqFacade } from '../faq.facade';

@Component({
  selector: 'app-faq-categories',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, MissingContentComponent, PageComponent],
  template: `
    <app-page heading="private.faq.title" lead="private.faq.subtitle">
      <app-menu-list testPrefix="faq-category-" [options]="options()" (chosen)="open(+$event)" />
      @if (!options().length) {
        <app-missing-content icon="question-circle" heading="private.faq.none" />
      }
    </app-page>
  `,
})
export class FaqCategoriesComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(FaqFacade);

  /**
   * The position serves as id, so 'open' can find the category again: the third entry gets '2',
   * and the template's plus sign turns that back into 2.
   */
  protected readonly options = computed(() =>
    this.facade.categories().map(({ name, icon }, index) => ({ id: String(index), text: name, icon })),
  );

  protected open(index: number): void {
    // Must come before the event, since the questions page reads the selection while it is being
    // created.
    this.facade.selectCategory(this.facade.categories()[index]);
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
