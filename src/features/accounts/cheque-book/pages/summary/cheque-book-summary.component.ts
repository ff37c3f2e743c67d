import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import type { BranchLocation } from '#shared/branches/branch-location';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { ChequeBookFacade, PAGES_OF_A_BOOK } from '../../cheque-book.facade';
import { privateChequeBook } from '../../cheque-book.flow-names';
import { ChequeBookFormModel } from './cheque-book-form.model';

/** The whole order once more, where the books are to be collected, and the button that orders them. */
@Component({
  selector: 'app-cheque-book-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericSkeletonContainerComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    QuiTextViewerFieldModule,
    SelectBranchComponent,
    SelectorHubModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './cheque-book-summary.component.html',
  styleUrl: './cheque-book-summary.component.scss',
})
export class ChequeBookSummaryComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(ChequeBookFacade);
  private readonly loader = inject(QuiLoaderService);
  protected readonly busyIndicator = inject(BusyIndicatorService);

  protected readonly form = new ChequeBookFormModel();
  protected readonly account = this.facade.account;
  protected readonly count = this.facade.newCheckBookRequestCount;
  protected readonly pages = PAGES_OF_A_BOOK;
  protected readonly branches = toSignal(this.facade.checkBookBranches.current$);
  /** Those whose place the app knows, for the map. */
  protected readonly places = computed(() => {
    const codes = this.branches()?.map(({ key }) => key);
    return BranchLocationsData.filter(({ branchID }) => codes?.includes(branchID));
  });
  protected readonly types = toSignal(this.facade.checkBookTypes.current$);
  protected readonly reissues = toSignal(this.facade.checkBookReissues.current$);
  protected readonly isOrdering = toSignal(this.facade.isOrdering$);

  constructor() {
    const { branch, bookType, reissue } = this.form;
    branch.setData(this.facade.checkBookBranches.value$);
    bookType.setData(this.facade.checkBookTypes.value$);
    reissue.setData(this.facade.checkBookReissues.value$);
    this.form.setValuesNoEmit(this.facade.choices);
    this.facade.checkBookTypes.valueNotNull$.pipe(takeUntilDestroyed()).subscribe(([usual]) => {
      bookType.value ??= usual;
    });
    this.busyIndicator.listenLoader(this.facade.loader$);
    this.facade.getChequeBookTypes();
    this.facade.getChequeBookReissues();
    this.loadBranches();
    this.destroyRef.onDestroy(() => this.form.dispose());
  }

  protected loadBranches(): void {
    this.facade.getChequeBookBranches();
  }

  protected chooseBranch({ branchID }: BranchLocation): void {
    this.form.branch.value = this.branches()?.find(({ key }) => key === branchID);
  }

  protected order(): void {
    this.facade.choices = this.form.getValues();
    const order = this.facade
      .postChequebooksPrivate()
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(({ isSuccessMfa }) => {
        if (isSuccessMfa) this.activeFlow.sendEvent({ name: privateChequeBook.steps.success });
      });
    this.loader.waitFor(order);
  }

  protected back(): void {
    this.facade.choices = this.form.getValues();
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
