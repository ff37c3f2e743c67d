/*
 * Collects the last details of a video call and sends the request for it. The form writes to the
 * facade's draft, and the chosen document goes into a signal of the same draft. The request takes
 * no arguments: performVideoCall gathers the details, the document and the date chosen one step
 * earlier from that draft. After success the flow moves to its last step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { FileInputAsyncComponent } from '#shared/files/file-input-async.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { Wording } from '#shared/wording/wording';

import { RelationshipManagerFacade } from '../../relationship-manager.facade';

class PrivateVideoChatForm extends QuiFormModel {
  readonly platform = new QuiDropdownFieldModel<string, string>({
    label: translated('private.relationshipManager.privateVideoChat.videoPlatform'),
    emptyText: translated('private.activateAccount.inputs.common.emptyText'),
    data: ['Webex', 'Teams'],
    // The entries are plain strings that serve both as the text shown and as the value kept. The
    // chosen name therefore goes into the request's platform as it stands here, and a changed
    // entry changes what is sent.
    textGetter: (name) => name,
    valueGetter: (name) => name,
    validators: [QuiValidators.required],
  });
  /**
   * Has no validators, so the customer can leave it empty and still send the request.
   */
  readonly description = new QuiTextFieldModel({
    label: translated('private.relationshipManager.privateVideoChat.descriptionInput'),
    placeholder: translated('private.relationshipManager.privateVideoChat.optional'),
  });
  readonly agree = new QuiCheckboxFieldModel({ defaultValue: true });

  constructor() {
    super();
    // Runs after the three fields above exist. Subclass fields are set up when super() returns, so
    // the base constructor could not have seen them.
    this.init();
  }
}

/** Where the video call takes place, what it is about, and a document for it. */
@Component({
  selector: 'app-private-video-chat',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FileInputAsyncComponent,
    PageComponent,
    QuiCheckboxFieldModule,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    QuiTextModule,
    InfoSheetComponent,
    TranslatePipe,
  ],
  templateUrl: './private-video-chat.component.html',
})
export class PrivateVideoChatComponent {
  private readonly facade = inject(RelationshipManagerFacade);

  protected readonly maxFileSize = 2_000_000;
  /**
   * Worded from the number above, so the text the customer reads can't drift from that limit.
   */
  protected readonly size = inject(Wording).fileSize(this.maxFileSize);
  /**
   * Shares the draft's signal instead of holding its own. A document picked here is what
   * performVideoCall attaches, and it is still there after a step back.
   */
  protected readonly document = this.facade.draft.document;
  protected readonly form = new PrivateVideoChatForm().keepIn(this.facade.draft.details);
  /**
   * Passed as a function, so the request is built anew from the draft at each run and picks up
   * what the customer corrected after a failed attempt.
   */
  protected readonly request = pageAction(() => this.facade.performVideoCall(), {
    next: 'success',
  });
}
