/*
 * Shows the consent question in a modal and passes the answer to AdjustFacade. AttributionService
 * starts following the consent as soon as the component is created, so an answer given here
 * reaches it through the facade without a direct call. Whether to ask depends on two things, the
 * bank's setting and a stored flag, and both must be known first.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, take } from 'rxjs';

import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { AppDeviceService } from '#native/device/app-device.service';
import { ApplicationFacade } from '#shared/application/application.facade';
import { AdjustFacade } from '#shared/attribution/adjust.facade';
import { ModalComponent } from '#shared/results/modal.component';

import { AttributionService } from './attribution.service';

/**
 * Asks once on each phone whether the bank may learn where the app came from; on iOS the phone asks itself. It loads
 * where the bank wants to know.
 */
@Component({
  selector: 'app-adjust-enabled',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ModalComponent, TranslatePipe],
  template: `
    <ng-template #question>
      <app-modal
        icon="chart-line"
        [title]="'public.adjustEnabled.title' | translate"
        [subtitle]="'public.adjustEnabled.subtitle' | translate"
        [actionButtonText]="'public.adjustEnabled.buttons.allow' | translate"
        [rejectButtonText]="'public.adjustEnabled.buttons.dont_allow' | translate"
        (action)="enableAdjust(true)"
        (close)="enableAdjust(false)"
      />
    </ng-template>
  `,
})
export class AdjustEnabledComponent {
  private readonly adjustFacade = inject(AdjustFacade);
  private readonly application = inject(ApplicationFacade);
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly modals = inject(QuiModalService);

  /**
   * Can be read only once the view exists; a read in the constructor would throw, so the question
   * waits for the first render.
   */
  private readonly question = viewChild.required<TemplateRef<unknown>>('question');
  private modal?: QuiModalRef;

  constructor() {
    inject(AttributionService).followConsent();
    afterNextRender(() => {
      if (!this.device.isIOS()) this.askOnce();
    });
  }

  openModal(): void {
    // Neither the backdrop nor a close icon ends the question, which leaves the two buttons, and
    // both lead to enableAdjust.
    this.modal = this.modals.open({
      title: '',
      template: this.question(),
      closeOnBackdropClicked: false,
      iconClosePosition: QuiModalCloseIconPosition.Hidden,
    });
    this.modal.closeModal$.subscribe(() => (this.modal = undefined));
  }

  /**
   * Runs for a yes and a no alike. The flag records that the question was put, so a refusal is not
   * followed by the same question at the next start.
   */
  enableAdjust(isAllowed: boolean): void {
    this.adjustFacade.setConsentRequestedFlag();
    this.adjustFacade.setCustomerConsentResponse(isAllowed);
    this.modal?.close();
  }

  private askOnce(): void {
    const info$ = this.application.applicationResponse.valueNotNull$.pipe(take(1));
    const asked$ = this.adjustFacade.getConsentRequestedFlag().pipe(take(1));
    // forkJoin gives its result only when both sources have completed. The take(1) on each sees to
    // that; a stream that stayed open would hold the question back for good.
    forkJoin([info$, asked$])
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(([{ enabledAdjust }, wasAsked]) => {
        // Only null means never asked; a stored false would count as asked. With enabledAdjust
        // true, null opens the modal and true does not; with enabledAdjust false nothing opens.
        if (enabledAdjust && wasAsked === null) this.openModal();
      });
  }
}
