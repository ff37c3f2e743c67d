/*
 * Shows the saved numbers of one operator and lets the customer tick, rename, delete or top them
 * up. The operator and the ticks belong to MobileFacade, so they outlive the page, while the open
 * sheet and the numbers to delete are the page's own. Changing the operator clears the ticks and
 * loads again; a finished deletion takes the same path. For a top-up the ticked numbers are left
 * in the facade, and an event asks the flow to go on.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { notInListValidator } from '#shared/forms/app-validators';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ChoiceBarComponent } from '#shared/payments/choice-bar.component';
import { type Payable } from '#shared/payments/payable';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { mobileNumber } from '#shared/wording/mobile-number';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { billKey } from '../../bill-row';
import { privateAddMobile, privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { mobileItemMenuOptions } from '../../sadad.options';
import { SavedItemSheetComponent } from '../../saved-item-sheet.component';
import { ShortNameSheetComponent } from '../../short-name-sheet.component';
import { MobileFacade } from '../mobile.facade';
import { type MobilityType, operators } from '../operators';

const deletionTexts = {
  single: {
    title: 'private.sadadMobileDashboard.delete_modal.singleSelect.title',
    subtitle: 'private.sadadMobileDashboard.delete_modal.singleSelect.subtitle',
    notice: 'private.sadadMobileDashboard.label.successDeleteSingleMobile',
  },
  several: {
    title: 'private.sadadMobileDashboard.delete_modal.multipleSelect.title',
    subtitle: 'private.sadadMobileDashboard.delete_modal.multipleSelect.subtitle',
    notice: 'private.sadadMobileDashboard.label.successDeleteMultipleMobile',
  },
};

/** The saved numbers of each operator: tick them for a top-up, rename and delete them. */
@Component({
  selector: 'app-sadad-mobile-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    ChoiceBarComponent,
    CountedPipe,
    LoadingComponent,
    MissingContentComponent,
    PageComponent,
    PayableRowComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiTextModule,
    SavedItemSheetComponent,
    ShortNameSheetComponent,
    TranslatePipe,
  ],
  templateUrl: './mobile-dashboard.component.html',
})
export class SadadMobileDashboardComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(MobileFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  /**
   * A required view query throws when it is read before the view exists, so both sheets are read
   * inside methods and never in field initializers.
   */
  private readonly question = viewChild.required(QuestionComponent);
  private readonly shortName = viewChild.required(ShortNameSheetComponent);

  protected readonly operators = operators;
  /**
   * This is the facade's own signal and not a copy, so setting it here changes the operator for
   * the other users of the facade too.
   */
  protected readonly operator = this.facade.selectedBiller;
  protected readonly choice = this.facade.choice;
  /**
   * The operator is read when the load runs, not when the field is created, so a retry after a
   * change asks for the new one. Each answer also goes to the shared choice, which holds records
   * of its own that would otherwise stay those of the earlier load.
   */
  protected readonly mobiles = pageLoad(() =>
    this.facade.getMobilityListByType(this.operator()).pipe(tap((mobiles) => this.choice.renew(mobiles))),
  );
  protected readonly isEditShortNameEnabled = inject(MenuOptionsFacade).getEnabledFeatures(
    mobileItemMenuOptions,
    MenuOptionIds.Payments.Dashboard.Sadad.MobileRecharge.EditName,
  );

  /** The number whose sheet is open. */
  protected readonly selectedMobile = signal(new BillDetail());
  /**
   * Follows the selected number. Until a row is chosen it reads a blank record, so the sheet needs
   * no case for a missing one.
   */
  protected readonly facts = computed((): PaymentFacts => {
    const { fullname, nickname, subscription } = this.selectedMobile();
    const rows = [
      { label: 'private.addMobile.common.labels.fullName', value: fullname },
      { label: 'private.sadadMobileDashboard.label.short_name', value: nickname },
      { label: 'private.sadadMobileDashboard.label.number', value: mobileNumber(subscription) },
    ];
    return { sections: [{ rows }] };
  });

  /**
   * Holds what the question is about, one number or all the ticked ones. The texts and the request
   * both read it, so they can't disagree.
   */
  private readonly toDelete = signal<readonly BillDetail[]>([]);
  /**
   * Two or more numbers take the plural texts, and one takes the singular. The list isn't emptied
   * after a deletion, because the notice is still picked by its length.
   */
  protected readonly texts = computed(() => deletionTexts[this.toDelete().length > 1 ? 'several' : 'single']);
  protected readonly confirmDelete = pageAction(() => this.facade.confirmDeleteMobile(this.toDelete()), {
    next: () => {
      // Setting the same operator again is enough to drop the ticks, which may name deleted
      // numbers, and to fetch the list anew.
      this.setList(this.operator());
      this.notices.info({ title: this.translate.instant(this.texts().notice) });
    },
  });

  protected rowOf({ fullname, nickname, subscription }: BillDetail): Payable {
    return { icon: 'mobile', title: fullname, details: [nickname, mobileNumber(subscription)] };
  }

  protected setList(type: MobilityType): void {
    // The order matters: the load reads the operator, and its answer is passed to the choice, so
    // both must be up to date before the retry.
    this.operator.set(type);
    this.choice.clear();
    this.mobiles.retry();
  }

  protected askToDelete(mobiles: readonly BillDetail[]): void {
    // Set before the question opens, so that it shows the wording for these numbers and not for
    // the previous ones.
    this.toDelete.set(mobiles);
    this.question().open();
  }

  protected rename(): void {
    // The number being renamed is left out, or its own present name would count as taken. With
    // Home and Work saved and Home selected, only Work is refused. Before the list has loaded, no
    // name is.
    const others = this.mobiles.value()?.filter((mobile) => billKey(mobile) !== billKey(this.selectedMobile())) ?? [];
    const taken = others.map(({ nickname = '' }) => nickname);
    this.shortName().open(
      this.selectedMobile(),
      notInListValidator(taken, 'private.addMobile.addMobileView.errorMessage.shortName'),
    );
  }

  protected goToAddMobile(): void {
    // The flow compares the event's name with the flow name, so the two must stay the same
    // constant.
    this.activeFlow.sendEvent({ name: privateAddMobile.flowName });
  }

  protected toSadadRecharge(): void {
    // The numbers are handed over before the event, because the event leads to the top-up flow,
    // and the facade gives out only what was stored by then.
    this.facade.chooseForRecharge(this.choice.items());
    this.activeFlow.sendEvent({ name: privateSadadRecharge.flowName });
  }
}
