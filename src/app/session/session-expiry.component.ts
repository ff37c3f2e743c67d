import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  type TemplateRef,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiModalService } from '#kit/overlays/modal/modal.service';
import { QuiModalCloseIconPosition, type QuiModalRef } from '#kit/overlays/modal/modal.types';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel, type QuiNotificationRef } from '#kit/overlays/notification/notification.types';
import { ApplicationFacade } from '#shared/application/application.facade';
import { ModalComponent } from '#shared/results/modal.component';
import { InactivityTimer, WARNING_SECONDS } from '#shared/session/inactivity-timer';
import { LoginFacade } from '#shared/session/login.facade';
import { Logout } from '#shared/session/logout';
import { SessionEnd } from '#shared/session/session-end';
import { CountedPipe } from '#shared/wording/wording.pipes';

/** Warns a customer who does nothing that the session is about to end. At its end it closes what is open and says why. */
@Component({
  selector: 'app-session-expiry',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountedPipe, ModalComponent, TranslatePipe],
  template: `
    <ng-template #warning>
      <app-modal
        icon="clock"
        [title]="'common.session_expire.pop_up_title' | translate"
        [subtitle]="'common.session_expire.pop_up_subtitle' | counted: secondsLeft() ?? 0"
        [actionButtonText]="'common.buttons.continue' | translate"
        [rejectButtonText]="'private.dashboard.logout.button' | translate"
        (action)="stay()"
        (close)="logout.logOut()"
      />
    </ng-template>
  `,
})
export class SessionExpiryComponent {
  private readonly application = inject(ApplicationFacade);
  private readonly modals = inject(QuiModalService);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly logout = inject(Logout);

  private readonly warning = viewChild.required<TemplateRef<unknown>>('warning');
  protected readonly secondsLeft = toSignal(inject(InactivityTimer).countdown.current$);
  private readonly isEnding = computed(() => (this.secondsLeft() ?? Infinity) <= WARNING_SECONDS);
  private modal?: QuiModalRef;
  private explanation?: QuiNotificationRef;

  constructor() {
    const login = inject(LoginFacade);
    effect(() => {
      this.modal?.close();
      this.modal = this.isEnding() ? this.openWarning() : undefined;
    });
    inject(SessionEnd).ended$.subscribe((reason) => {
      this.closeAll();
      // Somebody who gives up before the code has had no session yet.
      if (reason !== 'logout' && login.state === 'loggedIn') this.explain(reason);
    });
    effect(() => {
      if (this.secondsLeft() !== undefined) this.explanation?.close(); // the customer is back
    });
  }

  /** Any answer of the bank gives the customer the whole time again; this one also keeps the bank's side awake. */
  protected stay(): void {
    this.application.refreshApplication().catch(() => undefined);
  }

  private openWarning(): QuiModalRef {
    return this.modals.open({ template: this.warning(), iconClosePosition: QuiModalCloseIconPosition.Hidden });
  }

  /** Whoever comes back to the phone finds the login page: the notice waits there as long as it takes. */
  private explain(reason: 'inactive' | 'refused'): void {
    const description: string = this.translate.instant(
      reason === 'inactive' ? 'common.session_expire.inactive' : 'common.session_expire.refused',
    );
    this.explanation = this.notices.info({ description, level: QuiNotificationLevel.Important });
  }

  /** Dialogs outlive their pages, and they may show what belongs to the customer. */
  private closeAll(): void {
    let open: readonly QuiModalRef[] = [];
    this.modals.modalOpened$.subscribe((modals) => (open = modals)).unsubscribe();
    for (const modal of open) modal.close();
  }
}
