/*
 * Lists the customer's data as menu rows and decides where choosing one leads. A single load fills
 * overview; rows joins its values to the menu options, and open reads the same values to choose
 * between a dialog, a new load, the error flow and an ordinary flow event. What an entry does thus
 * depends on what could be loaded as well as on its id.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { somethingWentWrong } from '#features/public/errors/errors.flow-names';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { CommonFacade } from '#shared/reference/common.facade';
import { QuestionComponent } from '#shared/results/question.component';
import { Wording } from '#shared/wording/wording';

import { PersonalOverviewFacade } from '../overview.facade';
import { privatePersonalInfoEkyc, privatePersonalInfoManage } from '../personal-info.flow-names';
import { personalInfoMenuOptions } from '../personal-info.options';
import { overviewRows } from './overview-rows';
import { PepHighRiskModalComponent } from './pep-high-risk-modal.component';

const { steps, events } = privatePersonalInfoManage;

/** What the bank knows of the customer, each entry leading to where it is changed. */
@Component({
  selector: 'app-personal-info-manage-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent, PepHighRiskModalComponent, QuestionComponent, SelectBranchComponent],
  templateUrl: './main.component.html',
})
export class PersonalInfoManageViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly facade = inject(PersonalOverviewFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * Reading a required query before the view is created throws, so the three dialogs are reached
   * inside open and not during construction.
   */
  private readonly mobileModal = viewChild.required<QuestionComponent>('mobileModal');
  private readonly nationalAddressModal = viewChild.required<QuestionComponent>('nationalAddressModal');
  private readonly highRiskModal = viewChild.required(PepHighRiskModalComponent);

  protected readonly branches = BranchLocationsData;
  protected readonly overview = pageLoad(() => this.facade.load());
  /**
   * Keeps the order of the menu options. An entry needs both a value object and the customer's
   * permission: the one for verifying the email has no object once the address is verified, and so
   * drops out.
   */
  protected readonly rows = computed((): MenuRow[] => {
    const values = overviewRows(this.overview.value() ?? {}, this.translate, this.wording);
    return personalInfoMenuOptions
      .filter(({ id }) => values[id] && this.facade.offers(id))
      .map(({ id, text }) => ({ id, text, ...values[id] }));
  });

  /**
   * The first test that matches ends the method, so special cases stand before the general event
   * at the end.
   */
  protected open(id: string): void {
    const { record, nationalAddress, isHighRisk, isUpdatable } = this.overview.value() ?? {};
    const isKyc = id === privatePersonalInfoEkyc.flowName;
    if (id === events.mobile) return this.mobileModal().open();
    // An address that could not be loaded is not a missing one: its page tries again.
    if (id === steps.nationalAddress && nationalAddress && !nationalAddress.nationalAddressFlag)
      return this.nationalAddressModal().open();
    // Stands before the retry: a high-risk customer whose record failed to load gets the dialog
    // and not another load.
    if (isKyc && isHighRisk) return this.highRiskModal().open();
    // Only a missing answer asks for a new load. An isUpdatable of false is an answer and lets the
    // entry open.
    if (isKyc && (!record || isUpdatable === undefined)) return this.overview.retry();
    // The cause of the failure was dropped when the overview was gathered, so a translated text is
    // handed to the error flow in its place.
    if (id === steps.email && !record) {
      this.commonFacade.setEnrollmentReferenceError(
        this.translate.instant('private.personalInfoManage.email_verify.eKYC_fetching_error'),
      );
      return this.activeFlow.sendEvent({ name: somethingWentWrong.flowName });
    }
    // The delivery address has a flow of its own, so that flow's name is sent instead of the
    // entry's id, along with the data it starts from.
    const isDelivery = id === deliveryAddressEdit.steps.deliveryAddress;
    this.activeFlow.sendEvent(
      isDelivery ? { name: deliveryAddressEdit.flowName, data: { isPermanentAddress: true } } : { name: id },
    );
  }
}
