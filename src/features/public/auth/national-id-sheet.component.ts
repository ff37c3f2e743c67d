import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import type { PageAction } from '#shared/page/page-action';

import { BankProblemComponent } from '../bank-problem.component';
import { NationalIdFormModel } from '../national-id-form.model';

/** A sheet that asks for a national ID and has it checked. What is placed inside says what for. */
@Component({
  selector: 'app-national-id-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BankProblemComponent,
    GenericHubContainerComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './national-id-sheet.component.html',
  styles: 'p { margin-block-end: var(--space-6); color: var(--ink-600); }',
})
export class NationalIdSheetComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly heading = input.required<string>();
  readonly check = input.required<PageAction<[nationalId: string]>>();

  protected readonly form = new NationalIdFormModel(inject(TranslateService));

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  get nationalId(): string {
    return this.form.nationalID.value;
  }

  open(): void {
    this.hub().openHub();
  }
  close(): void {
    this.hub().closeHub();
  }

  protected goOn(): void {
    this.form.showErrorsInView();
    if (this.form.getValid()) this.check().run(this.nationalId);
  }
}
