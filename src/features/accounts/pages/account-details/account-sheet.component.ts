import { Clipboard } from '@angular/cdk/clipboard';
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { AmountPipe } from '#core/ui/amount.pipe';
import { readDate, writeDate } from '#core/ui/date-text';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { ShownAccount } from './shown-account';

/** What others need to send money here, and what the bank knows about the account. */
@Component({
  selector: 'app-account-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiIconsModule, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    <app-generic-hub-container
      top="44px"
      [showHeader]="true"
      [headerContentLeft]="' '"
      [headerTitle]="'private.accounts.details.title' | translate"
      [headerContentRight]="'common.buttons.done' | translate"
      (next)="hub().closeHub()"
    >
      @for (row of numbers(); track row.label) {
        <qui-text-viewer-field labelType="row" [label]="row.label | translate" [value]="row.value">
          <ng-template #afterInside>
            <qui-icon
              icon="copy"
              [label]="('private.accounts.details.copy' | translate) + ' ' + (row.label | translate)"
              (click)="copy(row.value)"
            />
          </ng-template>
        </qui-text-viewer-field>
      }
      @for (row of facts(); track row.label) {
        <qui-text-viewer-field labelType="row" [label]="row.label | translate" [value]="row.value" />
      }
    </app-generic-hub-container>
  `,
})
export class AccountSheetComponent {
  private readonly clipboard = inject(Clipboard);
  private readonly notifications = inject(QuiNotificationService);
  private readonly shownAccount = inject(ShownAccount);
  private readonly translate = inject(TranslateService);
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly numbers = computed(() => {
    const { formatedIban, iban, number } = this.shownAccount.account() ?? {};
    return withValues([
      { label: 'private.accounts.details.iban', value: formatedIban ?? iban },
      { label: 'private.accounts.details.number', value: number },
    ]);
  });
  protected readonly facts = computed(() => {
    const { accountCreatedDate, branchName, heldFunds, overdraftLimits, owner } =
      this.shownAccount.accountDetails() ?? {};
    const amount = new AmountPipe();
    return withValues([
      { label: 'private.accounts.details.owner', value: owner },
      { label: 'private.accounts.details.held', value: amount.transform(heldFunds) },
      { label: 'private.accounts.details.overdraft', value: amount.transform(overdraftLimits) },
      { label: 'private.accounts.details.branch', value: branchName },
      {
        label: 'private.accounts.details.opened',
        value: accountCreatedDate && writeDate(readDate(accountCreatedDate), 'DD.MM.YYYY'),
      },
    ]);
  });

  open(): void {
    this.hub().openHub();
  }

  protected copy(text: string): void {
    this.clipboard.copy(text.replaceAll(' ', ''));
    const title = this.translate.instant('private.accounts.accountCopied') as string;
    this.notifications.info({ title, level: QuiNotificationLevel.Trivial });
  }
}

interface Row {
  label: string;
  value: string;
}

const withValues = (rows: readonly { label: string; value?: string }[]): Row[] =>
  rows.filter((row): row is Row => !!row.value);
