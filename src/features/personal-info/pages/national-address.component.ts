/*
 * Shows the address and registers it in two requests, a validation and then a patch. register
 * reduces their outcome to a boolean: true sends Confirm to the flow, false keeps the customer on
 * the page with a notification. Failures of either request are not caught here and go on to
 * pageAction.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concatMap, map, Observable, of } from 'rxjs';

import { NationalAddressODS } from '#api/records/personal-info/addresses';
import { FlowEvents } from '#core/flows/flow-events';
import { NotificationService } from '#core/ui/notification.service';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { PersonalInfoFacade } from '../personal-info.facade';

/** The address that the national address service knows, and the button that registers it with the bank. */
@Component({
  selector: 'app-personal-info-manage-national-address',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      heading="private.personalInfoManage.national_address.title"
      nextText="common.buttons.update"
      [load]="address"
      (next)="update.run(address.value()!)"
    >
      @if (address.value(); as address) {
        <p lead>
          {{
            ('private.personalInfoManage.national_address.description'
              | translate: { maxAttempts: address.numMaxAttempts }) ||
              ('private.personalInfoManage.national_address.description_without_number' | translate)
          }}
        </p>
      }
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class PersonalInfoManageNationalAddressComponent {
  private readonly facade = inject(PersonalInfoFacade);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  protected readonly address = pageLoad(() => this.facade.loadNationalAddress());
  /**
   * next returns an event only for true. For false it shows the notification, whose void result
   * names no event.
   */
  protected readonly update = pageAction((address: NationalAddressODS) => this.register(address), {
    next: (isDone) => (isDone ? { name: FlowEvents.Confirm } : this.limitExceededNotification()),
  });
  /**
   * The seven rows keep their labels before the load and where a part is missing, since each value
   * is read through optional chaining. basicNumber is what appears as the building number, as it
   * does in the address line of the main page.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const address = this.address.value();
    return [
      { label: 'private.personalInfoManage.national_address.labels.street', value: address?.street },
      { label: 'private.personalInfoManage.national_address.labels.building_number', value: address?.basicNumber },
      { label: 'private.personalInfoManage.national_address.labels.district', value: address?.district },
      { label: 'private.personalInfoManage.national_address.labels.zip_code', value: address?.postCode },
      { label: 'private.personalInfoManage.national_address.labels.city', value: address?.city },
      {
        label: 'private.personalInfoManage.national_address.labels.additional_number',
        value: address?.additionalNumber,
      },
      { label: 'private.personalInfoManage.national_address.labels.unit_number', value: address?.unitNumber },
    ];
  });

  /** Answers false when the customer has no attempt left. */
  private register(address: NationalAddressODS): Observable<boolean> {
    // The patch sends the record that the validation answered with, not the address shown, so the
    // second request depends on the first. concatMap starts it only after that answer. A truthy
    // maxAttempts stops the chain with false and no patch is sent; otherwise the patch's own
    // answer is replaced by true.
    return this.facade
      .postValidateNationalAddress(address)
      .pipe(
        concatMap((record) =>
          record.maxAttempts ? of(false) : this.facade.patchValidateNationalAddress(record).pipe(map(() => true)),
        ),
      );
  }

  private limitExceededNotification(): void {
    // The number comes from the address loaded with the page, not from the answer to the
    // validation, of which register passes on only a boolean.
    const maxAttempts = this.address.value()?.numMaxAttempts;
    // The wording without a number steps in when the first text comes out empty, just as in the
    // lead of the template.
    this.notifications.danger({
      description:
        this.translate.instant('private.personalInfoManage.national_address.attempts_exceded', { maxAttempts }) ||
        this.translate.instant('private.personalInfoManage.national_address.attempts_exceded_without_number'),
    });
  }
}
