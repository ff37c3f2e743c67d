/*
 * Gives three pages of the shared application their own components in the top-up. The wrappers
 * hold no state and pass no inputs or handle any outputs, so a shared page has to get its data and
 * report its events by other means, such as injection.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GenericStepMessageComponent } from '../application/pages/outcome.component';
import { PfPreviewDocumentsComponent } from '../application/pages/preview-documents.component';
import { TermsComponent } from '../application/pages/terms.component';

@Component({
  selector: 'app-eligibility',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TermsComponent],
  template: `<app-pf-eligibility />`,
})
export class TopUpEligibilityComponent {}

@Component({
  selector: 'app-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PfPreviewDocumentsComponent],
  template: `<app-pf-preview-documents />`,
})
export class DocumentsComponent {}

@Component({
  selector: 'app-top-up-message',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericStepMessageComponent],
  template: `<app-generic-step-message />`,
})
export class TopUpMessageComponent {}
