/*
 * Wraps question pages from the shared questions folder in components with selectors of their own.
 * Each wrapper provides MERGED_BANK_TEXTS on its own element, so the page inside it finds these
 * texts before any that are provided further up. The wrappers hold no state and pass no inputs, so
 * all behaviour stays in the wrapped pages.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { ActivateAccountPendingActivationViewComponent } from '../../questions/pages/pending.component';
import { ActivateAccountPepViewComponent } from '../../questions/pages/pep.component';
import { ActivateAccountUploadViewComponent } from '../../questions/pages/upload.component';
import { ActivateAccountHighRiskViewComponent } from '../../questions/pages/wealth.component';
import { MERGED_BANK_TEXTS } from '../../questions/question-texts';

// The pages that both activations have, in the words for a customer of the merged bank.

@Component({
  selector: 'app-tundra-activate-account-pep-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ActivateAccountPepViewComponent],
  providers: [MERGED_BANK_TEXTS],
  template: '<app-activate-account-pep-view />',
})
export class TundraActivateAccountPepViewComponent {}

/**
 * Without the provider here, the inner page would look for its texts further up the injector tree.
 */
@Component({
  selector: 'app-tundra-activate-account-upload-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ActivateAccountUploadViewComponent],
  providers: [MERGED_BANK_TEXTS],
  template: '<app-activate-account-upload-view />',
})
export class TundraActivateAccountUploadViewComponent {}

/**
 * Shows the high risk page, although the selector speaks of upload details.
 */
@Component({
  selector: 'app-tundra-activate-account-upload-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ActivateAccountHighRiskViewComponent],
  providers: [MERGED_BANK_TEXTS],
  template: '<app-activate-account-high-risk-view />',
})
export class TundraActivateAccountUploadDetailsViewComponent {}

@Component({
  selector: 'app-tundra-activate-account-pending',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ActivateAccountPendingActivationViewComponent],
  providers: [MERGED_BANK_TEXTS],
  template: '<app-activate-account-pending-activation-view />',
})
export class TundraActivateAccountPendingComponent {}
