/*
 * Shows the outcome of a change, with the text picked by the success type that the facade holds.
 * For a verified email address it first runs a load that asks the bank to complete the
 * verification, and the result page appears once that load answers true. An effect starts the load
 * whenever the type turns to that case, and a false answer or a failure leads to the general error
 * flow instead. After an address was added or changed, the page can also offer the verification
 * step.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { errorBody } from '#core/http/response';
import { somethingWentWrong } from '#features/public/errors/errors.flow-names';
import { LinkPause } from '#shared/links/link-pause';
import { eventSender } from '#shared/page/event-sender';
import { endsSession } from '#shared/page/failures';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { CommonFacade } from '#shared/reference/common.facade';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { PersonalOverviewFacade } from '../overview.facade';
import { PersonalInfoFacade } from '../personal-info.facade';
import { privatePersonalInfoManage } from '../personal-info.flow-names';
import { PersonalInfoSuccessType } from '../personal-info.types';

const { EMAIL_ADDED, EMAIL_UPDATED, EMAIL_VERIFIED } = PersonalInfoSuccessType;
const { emailVerify } = privatePersonalInfoManage.steps;

/**
 * The Record type demands a text for each success type, so a new type without one fails to
 * compile.
 */
const descriptions: Readonly<Record<PersonalInfoSuccessType, string>> = {
  user: 'private.personalInfoManage.success.description_update_user',
  emailUpdated: 'private.personalInfoManage.success.description_email_updated',
  emailAdded: 'private.personalInfoManage.success.description_email_added',
  emailVerified: 'private.personalInfoManage.success.description_email_verified',
  nationalAddress: 'private.personalInfoManage.success.description_national_address_updated',
  nationalID: 'private.personalInfoManage.success.description_national_id_updated',
  taxResidency: 'private.personalInfoManage.success.description_tax_residency_updated',
};

/** Says what was changed. After the link in the verification mail, it first has the bank verify the address. */
@Component({
  selector: 'app-personal-info-manage-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, PageComponent],
  template: `
    @if (isVerifying()) {
      <app-page [load]="verification" />
    } @else {
      <app-generic-result-page
        title="private.personalInfoManage.success.title"
        [desc]="description()"
        [actionText]="offersVerification() ? 'private.personalInfoManage.success.verify_email_btn' : undefined"
        (action)="send(emailVerify)"
        (done)="send('back')"
      />
    }
  `,
})
export class PersonalInfoManageSuccessComponent {
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(PersonalInfoFacade);
  private readonly linkPause = inject(LinkPause);
  private readonly overviewFacade = inject(PersonalOverviewFacade);
  private readonly translate = inject(TranslateService);
  protected readonly send = eventSender(privatePersonalInfoManage, somethingWentWrong);
  /**
   * The facade's getter reads a signal, which lets this follow a change of type while the page
   * stays open. With a plain field behind the getter, it would keep its first value.
   */
  private readonly type = computed(() => this.facade.successInfoType);

  protected readonly emailVerify = emailVerify;
  /**
   * Lazy, because the effect in the constructor starts it through retry(), and the other success
   * types need no call to the bank.
   */
  protected readonly verification = pageLoad(
    () =>
      this.linkPause.during(this.facade.completeVerificationMail()).pipe(
        tap({
          // The bank can answer without an error and still not count the address as verified, so
          // false is handled like a failure, just without an error to read from.
          next: (isVerified) => isVerified || this.showEmailVerificationError(),
          error: (failure) => this.showEmailVerificationError(failure),
        }),
      ),
    { isLazy: true },
  );
  /**
   * The value is falsy both before the answer and after a false one, so the success text can't
   * show for an address that isn't verified.
   */
  protected readonly isVerifying = computed(() => this.type() === EMAIL_VERIFIED && !this.verification.value());
  protected readonly description = computed(() => this.type() && descriptions[this.type()!]);
  /**
   * Both conditions must hold: the address was just added or changed, and the overview offers the
   * verification step.
   */
  protected readonly offersVerification = computed(
    () => (this.type() === EMAIL_ADDED || this.type() === EMAIL_UPDATED) && this.overviewFacade.offers(emailVerify),
  );

  constructor() {
    // The link may also come while this page tells of something else.
    effect(() => {
      if (this.type() === EMAIL_VERIFIED) this.verification.retry();
    });
  }

  private showEmailVerificationError(failure?: unknown): void {
    // A failure that ends the session sets no message and sends no event here.
    if (endsSession(failure)) return;
    // A message in the error body wins over the translated one. It is stored before the event is
    // sent, so that it is in place when the error flow opens.
    this.commonFacade.setEnrollmentReferenceError(
      errorBody(failure).message ?? this.translate.instant('private.personalInfoManage.email_verify.error'),
    );
    this.send(somethingWentWrong.flowName);
  }
}
