import { computed, Directive, inject } from '@angular/core';

import { UserPPDto } from '#api/records/transfers/peer-to-peer';
import { pageLoad } from '#shared/page/page-load';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { mobileNumber } from '#shared/wording/mobile-number';

import { EServiceP2PFacade } from '../e-service-p2p.facade';

export const phoneRow = (profile?: UserPPDto): DetailRow => ({
  label: 'private.eServiceP2p.common.labels.phone',
  value: mobileNumber(profile?.phone),
});

/** What both pages of the registration show: the customer's number, and the account that will receive. */
@Directive()
export abstract class P2pRegistrationPage {
  protected readonly facade = inject(EServiceP2PFacade);

  protected readonly profile = pageLoad(() => this.facade.loadP2pStatus());
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  protected readonly rows = computed(() => [phoneRow(this.profile.value())]);
}
