import { ChangeDetectionStrategy, Component, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { combineLatest, distinctUntilChanged, EMPTY, filter, map, switchMap, take, tap, timer } from 'rxjs';

import {
  type EarlierTransaction,
  TransactionDesk,
  type TransactionHost,
  type UnsettledList,
} from '#core/records/transaction-desk';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { type QuiNotificationData, QuiNotificationType } from '#kit/overlays/notification/notification.types';

import { GenericInfoModalComponent } from '../results/generic-info-modal.component';
import { LoginFacade } from '../session/login.facade';
import { UnsettledStorage } from './unsettled-storage';

/** What a page said of a transaction counts as read after this long, unless the session ended. */
const READING_TIME_MS = 3000;

const DONE = {
  today: 'private.unsettled.done.today',
  yesterday: 'private.unsettled.done.yesterday',
  question: 'private.unsettled.done.question',
};
const OPEN = {
  today: 'private.unsettled.open.today',
  yesterday: 'private.unsettled.open.yesterday',
  question: 'private.unsettled.open.question',
};

/**
 * The notice and the confirmation dialog for a transaction whose response was lost. The private area holds one
 * instance, so both are available offline.
 */
@Component({
  selector: 'app-unsettled-host',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-info-modal iconType="alert" [closeOnBackdropClicked]="true" [title]="title()" [subtitle]="question()">
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="unsettled-stay"
          [text]="'private.unsettled.stay' | translate"
          (execute)="modal().close()"
        />
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="unsettled-send"
          [text]="'private.unsettled.send' | translate"
          (execute)="send()"
        />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class UnsettledHostComponent implements TransactionHost {
  private readonly loginFacade = inject(LoginFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly storage = inject(UnsettledStorage);
  private readonly translate = inject(TranslateService);
  private answer?: (maySend: boolean) => void;
  private warnings: readonly QuiNotificationData[] = [];

  protected readonly modal = viewChild.required(GenericInfoModalComponent);
  protected readonly title = signal('');
  protected readonly question = signal('');

  constructor() {
    const desk = inject(TransactionDesk);
    desk.host = this;
    inject(DestroyRef).onDestroy(() => {
      if (desk.host === this) desk.host = undefined;
      this.answer?.(false);
      this.closeWarnings(); // the next customer may stand before the login page
    });
    const isTelling$ = this.notices.notifications$.pipe(
      tap((shown) => (this.warnings = shown.filter(({ type }) => type === QuiNotificationType.Warning))),
      map(() => this.warnings.length > 0),
      distinctUntilChanged(),
    );
    // The "may have gone through" notice must not stay beside the result of the next attempt.
    desk.isRunning$.pipe(filter(Boolean), takeUntilDestroyed()).subscribe(() => this.closeWarnings());
    desk.isRunning$.pipe(take(1)).subscribe((isRunning) => isRunning || void this.tellInterrupted());
    // A customer who was logged out before closing the notice sees it again.
    combineLatest([desk.isRunning$, isTelling$])
      .pipe(
        switchMap((isUnread) => (isUnread.some(Boolean) ? EMPTY : timer(READING_TIME_MS))),
        filter(() => !!this.loginFacade.logged.value),
        takeUntilDestroyed(),
      )
      .subscribe(() => void this.markAsTold());
  }

  /** By user name, which is known even when the customer's data could not be loaded. */
  unsettledList(): UnsettledList {
    const { isFastLogin, selectedUserName, userDataResponse } = this.loginFacade;
    const user = userDataResponse.value;
    const name = user?.userName ?? (isFastLogin ? undefined : selectedUserName) ?? user?.idNumber ?? '';
    return this.storage.listOf(name.toLowerCase());
  }

  askToSend({ isDone, time }: EarlierTransaction): Promise<boolean> {
    const texts = isDone ? DONE : OPEN;
    const sent = new Date(time);
    const title = sent.toDateString() === new Date().toDateString() ? texts.today : texts.yesterday;
    this.title.set(this.translate.instant(title, { time: clockTime(time) }));
    this.question.set(this.translate.instant(texts.question));
    return new Promise((resolve) => {
      this.answer = resolve;
      // Closing the dialog in any way other than by its confirm button means no.
      this.modal()
        .open()
        .closeModal$.subscribe(() => resolve(false));
    });
  }

  tellUnsettled(): void {
    this.tell(this.translate.instant('common.error_message.unsettled_transaction'));
  }

  protected send(): void {
    this.answer?.(true);
    this.modal().close();
  }

  /** The session ended, or the app was closed, before the customer could be told: the next login makes up for it. */
  private async tellInterrupted(): Promise<void> {
    const last = (await this.unsettledList().load()).filter(({ told }) => !told).at(-1);
    if (last) this.tell(this.translate.instant('private.unsettled.interrupted', { time: clockTime(last.time) }));
  }

  private async markAsTold(): Promise<void> {
    const list = this.unsettledList();
    if ((await list.load()).every(({ told }) => told)) return;
    await list.change((entries) => entries.map((entry) => ({ ...entry, told: true })));
  }

  private tell(description: string): void {
    this.notices.warning({ title: this.translate.instant('private.unsettled.title'), description });
  }

  private closeWarnings(): void {
    for (const warning of this.warnings) this.notices.remove(warning);
  }
}

const clockTime = (time: number): string => new Date(time).toTimeString().slice(0, 5);
