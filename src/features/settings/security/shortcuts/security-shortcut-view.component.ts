/*
 * Offers a fixed list of tasks that the customer can add to the voice assistant. The page asks the
 * phone which shortcuts it holds and compares their identifiers with the ids of the list to choose
 * the text of each row. A tap adds a shortcut, and a successful add asks the phone again, which
 * brings the rows up to date. One id serves as row id, lookup key and persistent identifier, so
 * changing it would part a row from a shortcut already on the phone.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY, map } from 'rxjs';

import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';
import { privateTransfers } from '#features/transfers/transfers.flow-names';
import { SiriShortcutsService } from '#native/device/siri-shortcuts.service';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

/** The title is also what the customer says; `userInfo` names the flow that opens then. */
const shortcuts = [
  {
    id: 'account_summary',
    icon: 'wallet',
    text: 'private.security_privacy_shortcut.account_summary',
    description: 'private.security_privacy_shortcut.descriptions.account_summary',
    userInfo: { type: privateDashboard.flowName },
  },
  {
    id: 'credit_cards',
    icon: 'card',
    text: 'private.security_privacy_shortcut.credit_cards',
    description: 'private.security_privacy_shortcut.descriptions.credit_cards',
    userInfo: { type: privateCreditCards.flowName },
  },
  {
    id: 'transfers',
    icon: 'transfer',
    text: 'private.security_privacy_shortcut.transfers',
    description: 'private.security_privacy_shortcut.descriptions.transfers',
    userInfo: { type: privateTransfers.flowName },
  },
  {
    id: 'sadad_payments',
    icon: 'receipt',
    text: 'private.security_privacy_shortcut.sadad_payments',
    description: 'private.security_privacy_shortcut.descriptions.sadad_payments',
    userInfo: { type: privateSadadDashboard.flowName, data: { step: 'addPayment' } },
  },
  {
    id: 'account_details',
    icon: 'bank',
    text: 'private.security_privacy_shortcut.account_details',
    description: 'private.security_privacy_shortcut.descriptions.account_details',
    userInfo: { type: privateAccounts.flowName },
  },
];

/** Adds the app's tasks to the phone's voice assistant. */
@Component({
  selector: 'app-security-shortcut-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.security_and_privacy.shortcuts" lead="private.security_privacy_shortcut.subtitle">
      <app-menu-list testPrefix="shortcut-" [options]="options()" (chosen)="addSiriShortcut($event)" />
    </app-page>
  `,
})
export class SecurityShortcutViewComponent {
  private readonly siri = inject(SiriShortcutsService);
  /**
   * Used with instant, so a title is fixed in the language in use at the moment of the tap.
   */
  private readonly translate = inject(TranslateService);

  /**
   * Keeps only the identifiers, which is all the rows need. A failed query completes without a
   * value or an error, so the list of tasks remains usable.
   */
  private readonly held = pageLoad(() =>
    this.siri.getAll().pipe(
      map(({ data }) => data.map(({ persistentIdentifier }) => persistentIdentifier)),
      catchError(() => EMPTY),
    ),
  );

  /**
   * Works without an answer from the phone: a missing value makes the test undefined, which picks
   * the shortcut_title key. If the phone holds only 'transfers', that row gets the shortcut_botton
   * key and the other four keep shortcut_title.
   */
  protected readonly options = computed(() =>
    shortcuts.map((shortcut) => ({
      ...shortcut,
      value: this.held.value()?.includes(shortcut.id)
        ? 'private.security_privacy_shortcut.shortcut_botton'
        : 'private.security_privacy_shortcut.shortcut_title',
    })),
  );

  /**
   * The id comes from a row built out of the same constant, so the lookup finds its entry; an
   * unknown id would throw on destructuring. Only a successful add refreshes the held identifiers,
   * while an error leaves the rows as they are.
   */
  protected addSiriShortcut(persistentIdentifier: string): void {
    const { text, userInfo } = shortcuts.find(({ id }) => id === persistentIdentifier)!;
    const title: string = this.translate.instant(text);
    this.siri
      .add({ persistentIdentifier, title, suggestedInvocationPhrase: title, userInfo })
      // Whoever closes the phone's dialogue wants no shortcut.
      .subscribe({ next: () => this.held.refresh(), error: () => undefined });
  }
}
