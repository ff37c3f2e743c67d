/*
 * Shows the answer to the question selected in the facade and lets the customer move on to related
 * ones. A related question replaces the selection on the same page, without a flow event. Next
 * leads to the callback page, and Confirm ends the flow.
 */
import { ChangeDetectionStrategy, Component, computed, ElementRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { GetInTouchComponent } from '#shared/contact/get-in-touch.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';

import { FaqFacade } from '../../faq.facade';
import type { FaqQuestion } from '../../faq.types';
import { blocksOf } from '../../faq-tree';

/** An answer, related questions, and a person to turn to if it didn't help. */
@Component({
  selector: 'app-faq-detail',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GetInTouchComponent, MenuListComponent, PageComponent, QuiButtonModule, QuiTextModule, TranslatePipe],
  templateUrl: './faq-detail.component.html',
  styleUrl: './faq-detail.component.scss',
})
export class FaqDetailComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(FaqFacade);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  protected readonly question = computed(() => this.facade.selectedQuestion);
  protected readonly blocks = computed(() => {
    const question = this.question();
    return question ? blocksOf(question) : [];
  });
  /**
   * Names that match no question are dropped here, so that goToRelatedFaq can count on finding its
   * question.
   */
  protected readonly related = computed(() =>
    (this.question()?.relatedFAQs ?? []).filter((name) => this.find(name)).map((name) => ({ id: name, text: name })),
  );
  /**
   * Undefined stands for no verdict yet, which differs from false.
   */
  protected readonly issueSolved = signal<boolean | undefined>(undefined);

  protected goToRelatedFaq(name: string): void {
    this.facade.selectQuestion(this.find(name)!);
    // The verdict belonged to the previous answer, so the next one starts without it.
    this.issueSolved.set(undefined);
    const heading = this.host.querySelector('h1');
    // The page stays in place when the question changes, so scrolling and focus are moved by hand.
    // Without a heading both calls are skipped.
    heading?.scrollIntoView({ block: 'end' });
    heading?.focus();
  }

  protected goToCallback(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }

  /**
   * Compares exact names; where two questions share a name, the first one wins.
   */
  private find(name: string): FaqQuestion | undefined {
    return this.facade.questions().find((question) => question.name === name);
  }
}
