/*
 * Gives the pages of a new finance component classes and selectors of their own, while the content
 * comes from pages shared under the application folder. The classes hold no state or logic: each
 * template places one shared component, and the result pages differ just in the outcome they pass.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { EligibleViewComponent } from '../application/pages/eligible-view.component';
import { GenericStepMessageComponent } from '../application/pages/outcome.component';
import { TopUpReviewComponent } from '../application/pages/review.component';
import { DocumentsDownloadComponent } from '../application/pages/signed-documents.component';
import { TermsComponent } from '../application/pages/terms.component';

@Component({
  selector: 'app-pf-is-eligible',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [EligibleViewComponent],
  template: `<app-eligible-view />`,
})
export class PfIsEligibleComponent {}

/**
 * The tag app-pf-eligibility belongs to TermsComponent, so that class has to stay in the imports
 * for the tag to resolve.
 */
@Component({
  selector: 'app-pf-new-eligibility',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TermsComponent],
  template: `<app-pf-eligibility />`,
})
export class PfNewEligibilityComponent {}

/**
 * The review shown here is the one imported as TopUpReviewComponent, under the tag app-pf-review.
 */
@Component({
  selector: 'app-pf-new-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TopUpReviewComponent],
  template: `<app-pf-review />`,
})
export class PfNewReviewComponent {}

@Component({
  selector: 'app-pf-new-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DocumentsDownloadComponent],
  template: `<app-documents-download />`,
})
export class PfNewDocumentsComponent {}

/**
 * No outcome is passed, unlike in the three result pages below. Angular accepts this as long as
 * the input is not required.
 */
@Component({
  selector: 'app-pf-new-finish',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericStepMessageComponent],
  template: `<app-generic-step-message />`,
})
export class PfNewFinishComponent {}

/**
 * The outcome is a fixed word in the template, so it does not depend on how the page was reached.
 */
@Component({
  selector: 'app-pf-new-approved',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericStepMessageComponent],
  template: `<app-generic-step-message outcome="approved" />`,
})
export class PfNewApprovedComponent {}

@Component({
  selector: 'app-pf-new-declined',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericStepMessageComponent],
  template: `<app-generic-step-message outcome="declined" />`,
})
export class PfNewDeclinedComponent {}

@Component({
  selector: 'app-pf-new-dbr-declined',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericStepMessageComponent],
  template: `<app-generic-step-message outcome="dbrDeclined" />`,
})
export class PfNewDbrDeclinedComponent {}
