/*
 * Asks whether the customer applies with a salary certificate, and writes the answer to the
 * application. The picked box lives in the chosen signal until the button is pressed; next() then
 * copies it to the application and sends salaryChosen. Until that moment the application keeps its
 * earlier answer.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { PageComponent } from '#shared/page/page.component';

import { PfRadioBoxedComponent } from '../../parts/choice-box.component';
import { attributionTokens } from '../../personal-finance.options';
import { pageCounter } from '../inject-application';
import { ApplicationPage } from './application-page';
import { ModalCancelPfComponent } from './modal-cancel.component';

/**
 * The order counts: the template builds its data-test from the index, so salary-0 is with a
 * certificate and salary-1 without. withSalary is also the value that chosen takes when the box is
 * picked.
 */
const choices = [
  {
    withSalary: true,
    heading: 'private.personalFinance.top_up.about_you_panel.labels.with_salary',
    description: 'private.personalFinance.top_up.about_you_panel.with_salary_certificate',
    title: 'private.personalFinance.top_up.about_you_panel.with_salary.learn_more_title',
    explanation: 'private.personalFinance.top_up.about_you_panel.with_salary.learn_more_text',
  },
  {
    withSalary: false,
    heading: 'private.personalFinance.top_up.about_you_panel.labels.without_salary',
    description: 'private.personalFinance.top_up.about_you_panel.without_salary_certificate',
    title: 'private.personalFinance.top_up.about_you_panel.without_salary.learn_more_title',
    explanation: 'private.personalFinance.top_up.about_you_panel.without_salary.learn_more_text',
  },
];

/** With a salary certificate, or without. */
@Component({
  selector: 'app-about-you-panel-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ExplanationComponent,
    ModalCancelPfComponent,
    PageComponent,
    PfRadioBoxedComponent,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      [heading]="words.aboutYouTitle"
      [lead]="words.aboutYouLead"
      [barTitle]="counter"
      [nextText]="words.next"
      [canGoOn]="chosen() !== undefined"
      (next)="next()"
    >
      <app-modal-cancel-pf headerAction />
      @for (choice of choices; track $index) {
        <app-pf-radio-boxed-component
          name="salary"
          [attr.data-test]="'salary-' + $index"
          [heading]="choice.heading"
          [description]="choice.description"
          [isChosen]="chosen() === choice.withSalary"
          (boxedChange)="chosen.set(choice.withSalary)"
        >
          <qui-text type="link" (click)="explanation.open(choice.title, choice.explanation)">{{
            words.learnMore | translate
          }}</qui-text>
        </app-pf-radio-boxed-component>
      }
    </app-page>
    <app-explanation #explanation />
  `,
})
export class AboutYouPanelViewComponent extends ApplicationPage {
  protected readonly choices = choices;
  protected readonly counter = pageCounter('salary');
  /**
   * Starts from the earlier answer, so a customer who returns finds the box still picked.
   * undefined means no answer yet and keeps canGoOn false; false is a real answer, which is why
   * the template compares with undefined instead of testing for truth.
   */
  protected readonly chosen = signal(this.application.salaryChoice);

  protected next(): void {
    this.application.salaryChoice = this.chosen();
    // salaryChoice can also be undefined, for a question not yet answered, while withSalary is a
    // plain yes or no: undefined and false both become false here.
    this.application.withSalary = !!this.chosen();
    if (this.facade.isTopUp) this.attribution.track(attributionTokens.PF_TOPUP.salaryChosen);
    this.send(this.events.salaryChosen);
  }
}
