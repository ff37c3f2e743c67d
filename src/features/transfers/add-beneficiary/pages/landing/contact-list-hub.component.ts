/*
 * Lets the customer pick a phone number from the device's contacts. A tap on the icon loads the
 * contacts and opens the hub, the load turns them into menu rows, and a chosen row closes the hub
 * and emits its number. An empty address book shows its own message, while a failed read goes
 * through the loading component.
 */
import { ChangeDetectionStrategy, Component, inject, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, map, throwError } from 'rxjs';

import { ToldFailure } from '#core/http/response';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { ContactsService } from '#native/data/contacts.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

/** An icon that opens the phone's address book, with a row for each number. */
@Component({
  selector: 'app-contact-list-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    LoadingComponent,
    MenuListComponent,
    MissingContentComponent,
    QuiIconsModule,
    TranslatePipe,
  ],
  template: `
    <qui-icon
      icon="users"
      [label]="'private.addTransfersBeneficiary.contacts.title' | translate"
      (click)="contacts.retry(); hub.openHub()"
    />
    <app-generic-hub-container #hub top="44px" heading="private.addTransfersBeneficiary.contacts.title">
      <app-loading [load]="contacts">
        <app-menu-list
          testPrefix="contact-"
          [options]="contacts.value() ?? []"
          (chosen)="hub.closeHub(); contactSelected.emit({ phone: $event })"
        />
        @if (contacts.value()?.length === 0) {
          <app-missing-content icon="users" heading="private.addTransfersBeneficiary.contacts.none" />
        }
      </app-loading>
    </app-generic-hub-container>
  `,
  // The scanner's icon stands beside it, and each needs room for a finger.
  styles: ':host { margin-inline-end: var(--space-5); }',
})
export class ContactListHubComponent {
  private readonly contactsService = inject(ContactsService);
  private readonly translate = inject(TranslateService);

  /**
   * The number goes out just as the address book holds it, with spaces, dashes or a country code.
   * The landing form turns it into the full form.
   */
  readonly contactSelected = output<{ phone: string }>();

  /**
   * Lazy, so contacts are not read until the icon is tapped, and each tap reads them again. The
   * Map keeps one row per number, since the number is also the row's id: if A has 050 and 055 and
   * B has 050 too, the rows are 050 with B's name and 055 with A's. Any failure is replaced by one
   * translated message.
   */
  protected readonly contacts = pageLoad(
    () =>
      this.contactsService.getContacts().pipe(
        map(
          ({ data = [] }) => new Map(data.flatMap(({ name, phones }) => phones.map((phone) => [phone, name] as const))),
        ),
        map((names) => [...names].map(([phone, name]): MenuRow => ({ id: phone, text: name, value: phone }))),
        catchError(() => throwError(() => new ToldFailure(this.translate.instant('common.device.no_contacts')))),
      ),
    { isLazy: true },
  );
}
