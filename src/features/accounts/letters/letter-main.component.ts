import { ChangeDetectionStrategy, Component, DestroyRef, inject, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { TermsPurpose } from '#shared/reference/terms-purpose';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { LetterFormModel } from './letter-form.model';
import { LetterFacade } from './letter.facade';

/** The first page of every letter: which account it is about. What the letter will say besides stands inside. */
@Component({
  selector: 'app-letter-main',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    GenericSkeletonContainerComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './letter-main.component.html',
  styles: `
    h1 {
      margin-block: var(--space-4) var(--space-1);
    }

    .purpose {
      color: var(--ink-600);
    }

    .fields {
      display: grid;
      gap: var(--space-4);
      margin-block-start: var(--space-6);
    }
  `,
})
export class LetterMainComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(LetterFacade);
  protected readonly busyIndicator = inject(BusyIndicatorService);

  readonly accountChosen = output<Account>();

  protected readonly texts = `private.${this.facade.name}.mainView`;
  protected readonly form = new LetterFormModel();
  protected readonly purpose = TermsPurpose.TRANSFERS;
  protected readonly hasFailed = signal(false);

  constructor() {
    this.loadAccounts();
    this.form.accountSelect.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => void this.showAccount());
    this.destroyRef.onDestroy(() => this.form.dispose());
  }

  protected loadAccounts(): void {
    this.hasFailed.set(false);
    this.busyIndicator.addBusyIndicator('accounts');
    this.facade
      .getAccounts$()
      .pipe(
        tap({ error: () => this.hasFailed.set(true) }),
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.busyIndicator.removeBusyIndicator('accounts')),
      )
      .subscribe((accounts) => this.form.accountSelect.setData(accounts));
  }

  protected next(): void {
    this.facade.selectedAccountId = this.form.accountSelect.value;
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }

  protected back(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  private async showAccount(): Promise<void> {
    const account = await this.form.accountSelect.getSelectedItem();
    if (!account) return;
    this.form.ibanNumber.value = account.iban ?? '';
    this.accountChosen.emit(account);
  }
}
