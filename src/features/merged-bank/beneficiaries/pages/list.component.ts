/*
 * Lets the customer tick beneficiaries and hands the ticked ones to the shared facade for the call
 * page. Loading wraps each beneficiary in a row with its own checkbox model, and the selection is
 * computed from those boxes, so no second list has to be kept in step. Activating takes one of
 * three ways: an empty list is saved as done, a full selection goes straight on, and a partial one
 * asks for confirmation first.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { breakableNumber } from '#shared/wording/account-number';

import { isSameBeneficiary, TundraActivateBeneficiariesFacade } from '../../tundra-activate-beneficiaries.facade';

/** Which of the old beneficiaries the customer wants to keep. */
@Component({
  selector: 'app-tundra-activate-beneficiaries-list-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    MissingContentComponent,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiCheckboxFieldModule,
    TranslatePipe,
  ],
  templateUrl: './list.component.html',
  styles: `
    qui-checkbox-field + qui-checkbox-field {
      padding-block-start: var(--space-4);
      border-block-start: 1px solid var(--sand-200);
    }

    strong {
      font-weight: 500;
    }
    small {
      display: block;
      color: var(--ink-600);
      font-size: var(--text-s);
    }
  `,
})
export class TundraActivateBeneficiariesListViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TundraActivateBeneficiariesFacade);
  private readonly question = viewChild.required(QuestionComponent);
  /**
   * Serves the empty list: the stage is saved as done, and Back is the event named to follow,
   * which the flow answers by ending.
   */
  private readonly finish = pageAction(() => this.facade.saveDone(), { next: FlowEvents.Back });

  /**
   * Each load makes new boxes, and `startsTicked` sets their defaults at that moment. Ticks that
   * were not handed to the facade do not carry over to a new set of boxes.
   */
  protected readonly beneficiaries = pageLoad(() =>
    this.facade.getBeneficiariesToMigrate().pipe(
      map((list) =>
        list.map((beneficiary) => ({
          beneficiary,
          number: breakableNumber(beneficiary.account?.number),
          box: new QuiCheckboxFieldModel({ defaultValue: this.startsTicked(beneficiary) }),
        })),
      ),
    ),
  );
  protected readonly rows = computed(() => this.beneficiaries.value() ?? []);
  protected readonly selectedBeneficiaries = computed(() =>
    this.rows()
      .filter(({ box }) => box.value)
      .map(({ beneficiary }) => beneficiary),
  );
  /**
   * With no rows this is true, since 0 equals 0. That is why `activateBeneficiaries` tests for an
   * empty list before it asks this signal.
   */
  protected readonly areAllSelected = computed(() => this.selectedBeneficiaries().length === this.rows().length);

  protected selectAllBeneficiaries(): void {
    // Worked out once before the loop, because writing to a box changes `areAllSelected`. With 3
    // of 3 ticked it is false and all are cleared; read inside the loop, it would turn true after
    // the first box. With 2 of 3 ticked it is true and the last one is added.
    const isTicked = !this.areAllSelected();
    for (const { box } of this.rows()) box.value = isTicked;
  }

  protected activateBeneficiaries(): void {
    if (!this.rows().length) this.finish.run();
    else if (this.areAllSelected()) this.doActivateBeneficiaries();
    else this.question().open();
  }

  protected doActivateBeneficiaries(): void {
    // The choice must be stored before the event goes out, as Next opens the page that works on
    // the same facade.
    this.facade.selectedBeneficiaries = this.selectedBeneficiaries();
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  /**
   * An earlier choice wins over the beneficiary named by whoever started the flow. `??` falls
   * through only when there is no earlier choice, so a `false` from `some` stands and a cleared
   * box stays cleared on return. Without an earlier choice and with `checkBeneficiaryId` 42, only
   * a `templateId` that converts to 42 starts ticked.
   */
  private startsTicked(beneficiary: Beneficiary): boolean {
    const { selectedBeneficiaries: before, checkBeneficiaryId } = this.facade;
    return (
      before?.some((other) => isSameBeneficiary(beneficiary, other)) ??
      Number(beneficiary.templateId) === checkBeneficiaryId
    );
  }
}
