import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { TakafulAccount } from '#api/records/takaful/policies';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { nicknameValidator } from '#shared/forms/app-validators';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { TakafulFacade } from '../takaful.facade';
import { privateVeltraTakaful } from '../takaful.flow-names';
import { TakafulProgressComponent } from '../takaful-progress.component';

const NAME_LENGTH = 30;

/** The contracts with their progress. Each opens its details, and can be renamed. */
@Component({
  selector: 'app-takaful-contracts',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    GenericHubContainerComponent,
    LoadingComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    QuiButtonModule,
    QuiFormModule,
    QuiIconsModule,
    QuiTextFieldModule,
    TakafulProgressComponent,
    TranslatePipe,
  ],
  templateUrl: './takaful-contracts.component.html',
  styleUrl: './takaful-contracts.component.scss',
})
export class TakafulContractsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TakafulFacade);

  private readonly menu = viewChild.required(OptionsSheetComponent);
  private readonly nameSheet = viewChild.required(GenericHubContainerComponent);

  readonly findOutMore = output();

  protected readonly contracts = pageLoad(() => this.facade.getContracts());
  readonly hasContracts = computed(() => !!this.contracts.value()?.length);

  protected readonly menuHeading = signal('');
  protected readonly menuOptions = [
    { id: 'rename', icon: 'pencil', text: 'private.dashboard.veltra_takaful.labels.editName' },
  ];
  protected readonly nameLength = NAME_LENGTH;
  protected readonly name = new QuiTextFieldModel({
    id: 'accountName',
    label: translated('private.veltra_takaful.editName.label'),
    validators: [
      QuiValidators.required,
      QuiValidators.pattern(/\S/),
      QuiValidators.maxLength(NAME_LENGTH),
      nicknameValidator,
    ],
  });
  private readonly rename = pageAction(() => this.facade.postUpdateNickname(this.name.value.trim()), {
    next: () => {
      this.nameSheet().closeHub();
      this.refresh();
    },
  });

  constructor() {
    this.name.valueChange$.subscribe((text) => text.trim() && this.name.showErrorsInView());
    inject(DestroyRef).onDestroy(() => this.name.dispose());
  }

  refresh(): void {
    this.contracts.refresh();
  }

  protected openTakafulAccount(contract: TakafulAccount): void {
    this.facade.selectedTakafulAccount = contract;
    this.activeFlow.sendEvent({ name: privateVeltraTakaful.flowName });
  }

  protected openTakafulMenu(contract: TakafulAccount): void {
    this.facade.selectedTakafulAccount = contract;
    this.menuHeading.set(contract.nickName ?? '');
    this.menu().open();
  }

  protected openEditName(): void {
    this.name.resetField();
    this.nameSheet().openHub();
  }

  protected submitNewAccountName(): void {
    if (this.name.getValid()) this.rename.run();
  }
}
