/*
 * Lists the questions of the category chosen on the page before. A choice goes into the facade,
 * and Next then leads to the detail page, which reads it there.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';

import { FaqFacade } from '../faq.facade';

@Component({
  selector: 'app-faq-questions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent],
  template: `
    <app-page [heading]="category?.name">
      <app-menu-list testPrefix="faq-question-" [options]="options" (chosen)="open(+$event)" />
    </app-page>
  `,
})
export class FaqQuestionsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(FaqFacade);

  /**
   * Read once at creation, so a category selected later doesn't change this page. Without a
   * category the heading and the list stay empty.
   */
  protected readonly category = this.facade.selectedCategory;
  private readonly questions = this.category?.questions ?? [];
  protected readonly options = this.questions.map(({ name }, index) => ({ id: String(index), text: name }));

  protected open(index: number): void {
    this.facade.selectQuestion(this.questions[index]);
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
