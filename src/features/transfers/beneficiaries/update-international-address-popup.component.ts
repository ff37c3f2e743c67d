/*
 * Lets a step go on only when the customer's international address is complete. The caller
 * subscribes to the check; a complete address comes through as one value, while an incomplete one
 * opens the question, whose button starts the personal info flow. The component has to be rendered
 * before the check is used, as the question is found in its view.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, Observable, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { PersonalInfoFacade } from '#features/personal-info/personal-info.facade';
import { privatePersonalInfoManage } from '#features/personal-info/personal-info.flow-names';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuestionComponent } from '#shared/results/question.component';

/** Stands before every step that concerns a beneficiary abroad, and can lead to the customer's international address. */
@Component({
  selector: 'app-update-international-address-popup',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  host: { hidden: '' },
  template: `
    <app-question
      title="private.updateInternationalAddressPopup.updateAddress.title"
      subtitle="private.updateInternationalAddressPopup.updateAddress.subtitle"
      actionButtonText="private.updateInternationalAddressPopup.updateAddress.settings"
      [hasStyleError]="false"
      (action)="goToSettings()"
    />
  `,
})
export class UpdateInternationalAddressPopupComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loader = inject(QuiLoaderService);
  private readonly personalInfoFacade = inject(PersonalInfoFacade);
  private readonly question = viewChild.required(QuestionComponent);

  /** Emits when the step may go on. An incomplete address opens the popup instead. Nothing can be tapped meanwhile. */
  validateAddress(): Observable<unknown> {
    // `true` passes both operators. `false` opens the popup and is then filtered out, so the
    // subscriber gets no value. The destroyRef is handed over because this runs outside an
    // injection context.
    const check$ = this.personalInfoFacade.hasInternationalAddress().pipe(
      tap((isComplete) => isComplete || this.openPopup()),
      filter(Boolean),
      takeUntilDestroyed(this.destroyRef),
    );
    // The wrapper exists to get hold of the subscription, which the loader needs to wait for.
    // Returning it as the teardown ends the check when the subscriber leaves early.
    return new Observable((step) => {
      const check = check$.subscribe(step);
      this.loader.waitFor(check);
      return check;
    });
  }

  openPopup(): void {
    this.question().open();
  }

  protected goToSettings(): void {
    // Set before the event is sent, so that it is in place by the time the flow starts.
    this.personalInfoFacade.goToInternationalAddressStep = true;
    this.activeFlow.sendEvent({ name: privatePersonalInfoManage.flowName });
  }
}
