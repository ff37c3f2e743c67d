/*
 * Opens the branch picker in two ways over the same branch data: one lets the user choose, the
 * other is for looking only. Each button opens its own sheet through a template reference. When
 * the first sheet closes, its selected branch goes into a signal, and the page shows that branch's
 * name below the button. The second sheet has no close handler here, so it leaves the choice as it
 * was.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import type { BranchLocation } from '#shared/branches/branch-location';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { BranchTexts } from '#shared/branches/branch-texts';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';

@Component({
  selector: 'app-shared-branches-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiSeparatorModule, QuiTextModule, SelectBranchComponent, TranslatePipe],
  template: `
    <qui-button
      type="full"
      typeStyle="primary"
      [text]="'playground.shared.branch-choose' | translate"
      (execute)="choice.openHub()"
    />
    @if (chosen(); as branch) {
      <qui-text role="status" align="center">{{ texts.nameOf(branch) }}</qui-text>
    }
    <qui-separator type="empty" />
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.branch-look' | translate"
      (execute)="look.openHub()"
    />
    <app-select-branch #choice [branches]="branches" (close)="chosen.set($event.selectedBranch)" />
    <app-select-branch #look [branches]="branches" [selectableBranch]="false" />
  `,
})
export class SharedBranchesExampleComponent {
  protected readonly texts = inject(BranchTexts);
  protected readonly branches = BranchLocationsData;
  /**
   * Undefined until a branch is chosen, which keeps the status text out of the page. A close event
   * without a selected branch sets it back to undefined.
   */
  protected readonly chosen = signal<BranchLocation | undefined>(undefined);
}
