import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PelixDto } from '#api/records/e-services/pelix';
import { ActiveFlow } from '#core/flows/active-flow';
import type { FlowEvent } from '#core/flows/flow-events';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiQrModule } from '#kit/display/qr/qr.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { sharedFile } from '#shared/files/shared-file';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { eservicePelixManage, eservicePelixRegister } from '../../e-services.flow-names';
import { PelixFacade } from '../pelix.facade';

const options = [
  { id: 'view', icon: 'qr-code', text: 'private.e_service_pelix.actions.view_qr' },
  { id: 'share', icon: 'share', text: 'private.e_service_pelix.actions.share_qr' },
  { id: 'delete', icon: 'trash', text: 'private.e_service_pelix.actions.delete_qr', isDestructive: true },
] as const;

/** The customer's QR codes: show, share or delete one, and choose the primary one. */
@Component({
  selector: 'app-eservice-pelix-manage-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    GenericHubContainerComponent,
    LabelPipe,
    MissingContentComponent,
    OptionsSheetComponent,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiQrModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './pelix-manage.component.html',
  styleUrls: ['../../rows.scss', './pelix-manage.component.scss'],
})
export class EservicePelixManageViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(PelixFacade);
  private readonly optionsSheet = viewChild.required(OptionsSheetComponent);
  private readonly hubQrImage = viewChild.required(GenericHubContainerComponent);
  private readonly confirmDeleteQrRef = viewChild.required(QuestionComponent);

  protected readonly options = options;
  protected readonly edit = signal(false);
  protected readonly currentAccountPelix = signal(new PelixDto());
  protected readonly overview = pageLoad(() => this.facade.loadPelixListManage());

  protected readonly groups = computed(() =>
    [
      { primary: true, heading: 'private.e_service_pelix.manage.primary' },
      { primary: false, heading: 'private.e_service_pelix.manage.others' },
    ]
      .map(({ primary, heading }) => ({
        heading,
        codes: this.overview.value()?.codes.filter((code) => !!code.primary === primary) ?? [],
      }))
      .filter(({ codes }) => codes.length > 0),
  );
  protected readonly countPelix = computed(() => this.groups().flatMap(({ codes }) => codes).length);

  protected readonly pelixImage = sharedFile(() => this.facade.getPelixImage(this.currentAccountPelix()), 'qrCode.png');
  protected readonly deleteQr = pageAction(() => this.facade.deletePelixAccount(this.currentAccountPelix()), {
    next: (answer) => this.follow(answer, 'success'),
  });
  protected readonly onSetPrimary = pageAction((code: PelixDto) => this.facade.patchPelixManagePrimary(code), {
    flow: eservicePelixManage,
    next: (answer) => this.follow(answer, 'succesPrimary'),
  });

  /** A hidden account is not in the list, but keeps its code. */
  protected titleOf(code: PelixDto): string {
    const account = this.overview.value()?.accounts.find(({ number }) => number === code.accountNumber);
    return account?.nickName || 'private.e_service_pelix.register.account';
  }

  protected selectInput(code: PelixDto): void {
    if (this.edit()) return code.primary ? undefined : this.onSetPrimary.run(code);
    this.currentAccountPelix.set(code);
    this.optionsSheet().open();
  }

  protected choose(option: (typeof options)[number]['id']): void {
    if (option === 'view') this.hubQrImage().openHub();
    if (option === 'share') this.pelixImage.share();
    if (option === 'delete') this.confirmDeleteQrRef().open();
  }

  protected add(): void {
    this.activeFlow.sendEvent({ name: eservicePelixRegister.flowName });
  }

  /** An empty answer says nothing about the change, so the list is asked. */
  private follow<Name extends string>(answer: PelixDto, name: Name): FlowEvent<Name> | void {
    this.confirmDeleteQrRef().close();
    this.hubQrImage().closeHub();
    return answer.accountNumber || answer.qrId ? { name } : this.overview.retry();
  }
}
