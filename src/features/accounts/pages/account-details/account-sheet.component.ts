import { Clipboard } from '@angular/cdk/clipboard';
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { QuiCustomViewerFieldModule } from '#kit/forms/viewer-fields/custom-viewer-field.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { AmountComponent } from '#shared/money/amount.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { ShownAccount } from './shown-account';

/** What others need to send money here, and what the bank knows about the account. */
@Component({
  selector: 'app-account-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    GenericHubContainerComponent,
    QuiCustomViewerFieldModule,
    QuiIconsModule,
    QuiTextViewerFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-generic-hub-container top="44px" isReadOnly heading="private.accounts.details.title">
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
        @if (row.amount; as amount) {
          <qui-custom-viewer-field labelType="row" [label]="row.label | translate">
            <ng-template #customViewerTemplate><app-amount [amount]="amount" /></ng-template>
          </qui-custom-viewer-field>
        } @else {
          <qui-text-viewer-field labelType="row" [label]="row.label | translate" [value]="row.value" />
        }
      }
    </app-generic-hub-container>
  `,
})
export class AccountSheetComponent {
  private readonly clipboard = inject(Clipboard);
  private readonly notifications = inject(QuiNotificationService);
  private readonly shownAccount = inject(ShownAccount);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly numbers = computed(() => {
    const { formatedIban, iban, number } = this.shownAccount.account() ?? {};
    const rows: Row[] = [
      { label: 'private.accounts.details.iban', value: formatedIban ?? iban },
      { label: 'private.accounts.details.number', value: accountNumber(number) },
    ];
    return rows.filter(hasValue);
  });
  protected readonly facts = computed(() => {
    const { accountCreatedDate, branchName, heldFunds, overdraftLimits, owner } =
      this.shownAccount.accountDetails() ?? {};
    const rows: Row[] = [
      { label: 'private.accounts.details.owner', value: owner },
      { label: 'private.accounts.details.held', amount: heldFunds },
      { label: 'private.accounts.details.overdraft', amount: overdraftLimits },
      { label: 'private.accounts.details.branch', value: branchName },
      {
        label: 'private.accounts.details.opened',
        value: this.wording.date(accountCreatedDate),
      },
    ];
    return rows.filter(hasValue);
  });

  open(): void {
    this.hub().openHub();
  }

  protected copy(text = ''): void {
    this.clipboard.copy(text.replace(/\s/g, ''));
    const title = this.translate.instant('private.accounts.accountCopied') as string;
    this.notifications.info({ title, level: QuiNotificationLevel.Trivial });
  }
}

interface Row {
  label: string;
  value?: string;
  amount?: Amount;
}

const hasValue = ({ amount, value }: Row): boolean => !!amount?.display || !!value;
