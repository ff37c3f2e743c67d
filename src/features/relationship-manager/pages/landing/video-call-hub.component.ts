/*
 * Shows the details of a call handed in by the parent and offers to join it or copy its link. The
 * rows are computed from the two inputs, so they follow when the parent picks another call. Both
 * buttons depend on the call having a video link and pass that link to their handler. Without one,
 * the rows and the hint about the app remain.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { ContactMeVideoAction } from '#api/records/relationship-manager/video-calls';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { copier } from '#shared/rows/copier';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { callTime } from './call-time';

/** One video call, and the way to it. */
@Component({
  selector: 'app-video-call-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-detail-rows plain [rows]="rows()" />
    <p>{{ 'private.relationshipManager.videoCallHub.downloadApp' | translate: { platform: call()?.platform } }}</p>
    @if (call()?.videoLink; as link) {
      <qui-button
        type="full"
        typeStyle="primary"
        leftIcon="video"
        [text]="'private.relationshipManager.videoCallHub.join' | translate"
        (execute)="join(link)"
      />
      <qui-button
        type="full"
        typeStyle="secondary"
        leftIcon="copy"
        [text]="'private.relationshipManager.videoCallHub.copyLink' | translate"
        (execute)="copy(link)"
      />
    }
  `,
  styles: ':host { display: grid; gap: var(--space-3); } p { color: var(--ink-600); }',
})
export class VideoCallHubComponent {
  private readonly browser = inject(SystemBrowserService);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  /**
   * Optional, since the parent may have no call to show yet. The template and the rows read it
   * with a question mark for that reason.
   */
  readonly call = input<ContactMeVideoAction>();
  readonly managerName = input<string>();

  /**
   * A function made once, while the component is being created, and then called by the template
   * with the link. The key names the text that goes with a copied link.
   */
  protected readonly copy = copier('private.relationshipManager.videoCallHub.linkCopied');
  /**
   * The time and the date are two rows made from one dueDate. For "09/11/2099", which has no time,
   * the time row gets undefined while the date row is still worded.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.relationshipManager.videoCallHub.callWith', value: this.managerName() },
    { label: 'private.relationshipManager.videoCallHub.platform', value: this.call()?.platform },
    { label: 'private.relationshipManager.videoCallHub.time', value: callTime(this.call()?.dueDate) },
    { label: 'private.relationshipManager.videoCallHub.date', value: this.wording.date(this.call()?.dueDate) },
  ]);

  protected join(address: string): void {
    this.browser.open(address).subscribe();
  }
}
