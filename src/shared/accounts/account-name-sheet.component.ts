/*
 * Opens a sheet with a name editor and reports the new name to the parent. The sheet's next event
 * calls the editor's submitNewAccountName, the editor's submit event leads to finish, and the
 * editor's validity goes back to the sheet through isNameValid.
 */
import { ChangeDetectionStrategy, Component, output, signal, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { EditAccountNameComponent } from './edit-account-name.component';

/** Gives the selected account another name, in a sheet. */
@Component({
  selector: 'app-account-name-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [EditAccountNameComponent, GenericHubContainerComponent],
  template: `
    <app-generic-hub-container
      [top]="5"
      heading="components.edit_account_name.title"
      headerContentRight="common.buttons.save"
      [isValid]="isNameValid()"
      (next)="editor()?.submitNewAccountName()"
    >
      @if (hub().isOpen()) {
        <app-edit-account-name-component (isEditFormValid)="isNameValid.set($event)" (submit)="finish($event)" />
      }
    </app-generic-hub-container>
  `,
})
export class AccountNameSheetComponent {
  protected readonly hub = viewChild.required(GenericHubContainerComponent);
  /**
   * Undefined while the sheet is closed, since the template creates the editor just for an open
   * one; each opening starts a new editor.
   */
  protected readonly editor = viewChild(EditAccountNameComponent);
  protected readonly isNameValid = signal(false);

  /** The new name, once the bank has stored it. */
  readonly renamed = output<string>();

  open(): void {
    this.hub().openHub();
  }

  /**
   * Closes the sheet before the parent hears the name.
   */
  protected finish(name: string): void {
    this.hub().closeHub();
    this.renamed.emit(name);
  }
}
