import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY, type Observable, of, switchMap, throwError } from 'rxjs';

import { Beneficiary, BeneficiaryEnums } from '#api/records/transfers/beneficiary';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { errorBody, isRefusal } from '#core/http/response';
import { isUnsettled } from '#core/records/transaction-failure';
import { copyOf } from '#core/records/transaction-state';
import { NotificationService } from '#core/ui/notification.service';
import { EServiceP2PFacade } from '#features/e-services/p2p/e-service-p2p.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ShareFeature } from '#native/files/share.feature';
import { type InfoParagraph, InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { endsSession } from '#shared/page/failures';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { emailAddress } from '#shared/wording/email-address';
import { mobileNumber } from '#shared/wording/mobile-number';
import { Wording } from '#shared/wording/wording';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { type PayButton, payButton } from '../../pages/confirm/pay-button';
import { confirmationRows } from '../../transfer-rows';
import { type TransferRecord, TransfersFacade } from '../../transfers.facade';
import { AddTransfersBeneficiaryFacade } from '../add-beneficiary.facade';
import { privateAddBeneficiary } from '../add-beneficiary.flow-names';
import { credentialKindOf } from '../credentials';
import { type RefusalCause, RefusalCauses } from '../refusal-cause';
import { RegisterNumberComponent } from './register-number.component';

const { steps } = privateAddBeneficiary;

/** The button leads to where the cause can be mended. */
const remedies: Readonly<Record<RefusalCause, string>> = {
  recipient: 'private.addTransfersBeneficiary.instant.correct',
  amount: 'private.addTransfersBeneficiary.instant.changeAmount',
  currency: 'private.addTransfersBeneficiary.instant.changeCurrency',
};
const titles: Readonly<Record<RefusalCause, string>> = {
  recipient: 'private.addTransfersBeneficiary.invalidPhoneNumber.title', // only numbers are looked up beforehand
  amount: 'private.addTransfersBeneficiary.instant.amountRefused',
  currency: 'private.addTransfersBeneficiary.instant.currencyRefused',
};

/** Pays somebody once, by IBAN, mobile number, e-mail address or ID: the review of the recipient as the bank knows them. */
@Component({
  selector: 'app-pay-with-ips',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    InfoSheetComponent,
    MissingContentComponent,
    MoneyPipe,
    PageComponent,
    QuiButtonModule,
    RegisterNumberComponent,
    ReviewFactsComponent,
    TranslatePipe,
  ],
  templateUrl: './pay-with-ips.component.html',
})
export class PayWithIpsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly addFacade = inject(AddTransfersBeneficiaryFacade);
  private readonly causes = inject(RefusalCauses);
  private readonly facade = inject(TransfersFacade);
  private readonly notifications = inject(NotificationService);
  private readonly p2pFacade = inject(EServiceP2PFacade);
  private readonly shareFeature = inject(ShareFeature);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  private readonly draft = this.facade.draft;
  private readonly recipient = this.draft.selectedBeneficiary();

  protected readonly isMobile = this.recipient?.aliasType === BeneficiaryEnums.AliasType.MOBILE;
  private readonly isContactFound = signal(false);
  /** Only the owner of an unknown number can be invited. A known one is refused for another reason, such as the amount. */
  protected readonly canInvite = computed(() => this.isMobile && !this.isContactFound());
  /** The isolate keeps the plus sign in front of the number in an Arabic sentence. */
  private readonly number = `\u2066${mobileNumber(this.addFacade.beneficiary)}\u2069`;
  protected readonly credential = {
    value: this.isMobile ? this.number : emailAddress(this.addFacade.beneficiary),
    number: this.number,
  };

  protected readonly explanation: InfoParagraph[] = [
    { text: 'private.addTransfersBeneficiary.instant.learnMore.arrival' },
    { text: 'private.addTransfersBeneficiary.instant.learnMore.name' },
    { text: 'private.addTransfersBeneficiary.instant.learnMore.notSaved' },
  ];
  /** Why nothing can be sent. While the cause is unknown, both the recipient and the amount can be changed. */
  protected readonly refusal = signal<{ title: string; text: string; cause?: RefusalCause } | undefined>(undefined);
  protected readonly needsOwnNumber = signal(false);
  protected readonly transfer = pageLoad(() =>
    this.prepare().pipe(
      catchError((failure: unknown) => {
        if (!isRefusal(failure) || endsSession(failure)) return throwError(() => failure);
        const cause$ = this.canInvite() ? of<RefusalCause>('recipient') : this.causes.find();
        return cause$.pipe(switchMap((cause) => this.refuse(failure, cause)));
      }),
    ),
  );
  /** The recipient as the bank knows them. What it leaves out stays as the customer has entered it. */
  private readonly payee = computed(() => {
    const entered = new Beneficiary({ ...this.recipient?.json(), name: this.recipient?.name ?? this.credential.value });
    return copyOf(entered, this.transfer.value()?.beneficiary?.json());
  });
  protected readonly rows = computed(() =>
    this.transfer.value() ? confirmationRows(this.facade, this.wording, this.payee()) : [],
  );

  protected readonly pay = pageAction(() => this.facade.confirmTransfer(), {
    next: () => {
      this.draft.choose(this.payee());
      return { name: FlowEvents.Success };
    },
    refused: (failure) => void this.refuse(failure, this.causes.lacksMoney() ? 'amount' : undefined),
  });
  /** A record that has failed is over. One that is unsettled is settled by the same button. */
  protected readonly canPay = computed(
    () => !!this.transfer.value() && (!this.pay.failure() || isUnsettled(this.pay.failure())),
  );
  protected readonly button = computed((): PayButton => {
    if (isUnsettled(this.pay.failure())) return { text: 'private.transfers.transferFailed.tryAgain' };
    const refusal = this.refusal();
    if (refusal) return { text: remedies[refusal.cause ?? 'recipient'] };
    return this.transfer.value() ? payButton(this.draft, this.transfer.value()) : { text: 'common.buttons.next' };
  });

  protected goOn(): void {
    const refusal = this.refusal();
    if (!refusal) this.pay.run();
    else if (refusal.cause === 'amount' || refusal.cause === 'currency') this.changeAmount();
    else this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  protected changeAmount(): void {
    this.activeFlow.sendEvent({ name: steps.amountPage });
  }

  protected invite(): void {
    this.shareFeature
      .shareText(this.translate.instant('private.addTransfersBeneficiary.payWithMobileP2P.inviteText'))
      .subscribe();
  }

  /** Only the bank's own text is sure to name the reason; without one the recipient is the likely cause. */
  private refuse(failure: unknown, cause?: RefusalCause): Observable<never> {
    const { refusal = '' } = credentialKindOf(this.addFacade.credential.credentialType) ?? {};
    const guess = this.isContactFound() ? 'private.addTransfersBeneficiary.invalidId.subtitle' : refusal;
    const text = errorBody(failure).message || (this.translate.instant(guess, this.credential) as string);
    this.refusal.set({ title: cause ? titles[cause] : 'private.transfers.transferFailed.title', text, cause });
    return EMPTY;
  }

  private prepare(): Observable<TransferRecord | undefined> {
    this.facade.forgetRecord();
    this.notifications.hideAllNotifications(); // they are about the recipient before
    this.refusal.set(undefined);
    this.isContactFound.set(false);
    this.needsOwnNumber.set(false);
    const create = () => this.facade.loadFees().pipe(switchMap(() => this.facade.initTransfer()));
    return this.isMobile ? this.findContact().pipe(switchMap(create)) : create();
  }

  /** Both the customer and the owner of the number must take part in payments by mobile number. */
  private findContact(): Observable<unknown> {
    return this.p2pFacade.loadP2pStatus().pipe(
      switchMap(({ active }) => {
        if (active) return this.facade.postP2pP2pContactByPhone(this.recipient?.aliasReference);
        this.needsOwnNumber.set(true);
        return EMPTY;
      }),
      switchMap((contact) => {
        this.isContactFound.set(!!contact.active);
        return contact.active ? of(contact) : this.refuse(undefined, 'recipient');
      }),
    );
  }
}
