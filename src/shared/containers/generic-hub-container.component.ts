import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  signal,
  type TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiHubService } from '#kit/overlays/hub/hub.service';
import type { QuiHubConfig, QuiHubRef } from '#kit/overlays/hub/hub.types';

import { GenericHeaderWithTitleComponent } from './generic-header-with-title.component';

/**
 * A sheet around the placed content, opened and closed by the screen. The screen's own look classes (`qui-hub--…`) go
 * to the sheet. What is costly to build comes inside `@if (hub.isOpen())`.
 */
@Component({
  selector: 'app-generic-hub-container, app-generic-hub-container-with-title',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [GenericHeaderWithTitleComponent, LabelPipe, TranslatePipe],
  host: { hidden: '' },
  template: `
    <ng-template #header>
      @if (showHeader() || hasHeading()) {
        <app-generic-header-with-title
          [headerContentLeft]="headerContentLeft() ?? (hasHeading() ? (wayOut() | translate) : undefined)"
          [headerContentRight]="headerContentRight() | label"
          [headerTitle]="heading() ?? headerTitle() | label"
          [isValid]="isValid()"
          [leftHubButtonColor]="leftHubButtonColor()"
          [rightHubButtonColor]="rightHubButtonColor()"
          [wrapperClass]="wrapperClass()"
          (back)="goBack()"
          (next)="next.emit()"
        >
          <ng-content select="[sheetAction]" />
        </app-generic-header-with-title>
      }
    </ng-template>
    <ng-template #body><ng-content /></ng-template>
  `,
  styleUrl: './generic-hub-container.component.scss',
})
export class GenericHubContainerComponent {
  private readonly hubService = inject(QuiHubService);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  /** Gives the sheet the usual header row: this title, and Cancel at the start, which closes it. */
  readonly heading = input<string>();
  /** There is nothing to cancel in this sheet: its way out says Close. */
  readonly isReadOnly = input(false, { transform: booleanAttribute });
  /** A header row without `heading`: the screen decides what its left action does. */
  readonly showHeader = input<boolean>();
  readonly headerContentLeft = input<string>();
  readonly headerContentRight = input<string>();
  readonly headerTitle = input<string>();
  readonly isValid = input<boolean>();
  readonly leftHubButtonColor = input('quinary');
  readonly rightHubButtonColor = input('secondary');
  readonly wrapperClass = input<string>();
  /** The least distance from the top of the screen; the sheet is only as high as its content. */
  readonly top = input<number | string>(0);
  readonly height = input<number | string>();
  /** The only way out is the left action of the header row, which the phone's back button takes as well. */
  readonly disableClose = input(false);
  readonly isTopToBottom = input<boolean>();
  readonly isTransparent = input<boolean>();
  /** Three names for one ground: that of something done. */
  readonly isBgGreen = input<boolean>();
  readonly isBgSuccess2 = input<boolean>();
  readonly isBgSuccess3 = input<boolean>();
  readonly customHubClass = input('');
  readonly customOverlayClass = input('');
  /** Without effect, like `internalId`; screens hand them in. */
  readonly icon = input<string>();
  readonly internalId = input<string>();

  readonly open = output();
  // eslint-disable-next-line @angular-eslint/no-output-native -- callers know it by this name
  readonly close = output();
  /** The left action of the header row, `next` the right one. */
  readonly back = output();
  readonly next = output();

  private readonly header = viewChild.required<TemplateRef<void>>('header');
  private readonly body = viewChild.required<TemplateRef<void>>('body');
  private readonly hub = signal<QuiHubRef | undefined>(undefined);

  readonly isOpen = computed(() => this.hub() !== undefined);

  protected readonly hasHeading = computed(() => this.heading() !== undefined);
  protected readonly wayOut = computed(() => (this.isReadOnly() ? 'common.buttons.close' : 'common.buttons.cancel'));

  constructor() {
    inject(DestroyRef).onDestroy(() => this.dropHub());
  }

  /** The settings win over those of the component. A sheet that is open already gives way without a `close`. */
  openHub(settings: QuiHubConfig = {}): void {
    this.dropHub();
    const hub = this.hubService.open(this.body(), { ...this.settings(), ...settings });
    this.hub.set(hub);
    hub.closeHub$.subscribe(() => {
      if (this.hub() !== hub) return;
      this.hub.set(undefined);
      this.close.emit();
    });
    this.open.emit();
  }

  closeHub(): void {
    this.hub()?.close();
  }

  closeHubWithAnimation(): void {
    this.hub()?.closeHubWithAnimation();
  }

  protected goBack(): void {
    this.back.emit();
    if (this.hasHeading()) this.closeHubWithAnimation();
  }

  private dropHub(): void {
    const hub = this.hub();
    this.hub.set(undefined);
    hub?.close();
  }

  private settings(): QuiHubConfig {
    const looks = [...this.host.classList].filter((name) => name.startsWith('qui-hub--'));
    if (this.isTransparent()) looks.push('qui-hub--transparent');
    if (this.isBgGreen() || this.isBgSuccess2() || this.isBgSuccess3()) looks.push('app-hub--success');
    const ground = this.host.classList.contains('background-none') ? 'background-none' : '';
    return {
      headerTemplate: this.header(),
      top: this.top(),
      height: this.height(),
      direction: this.isTopToBottom() ? 'topToBottom' : undefined,
      disableClose: this.disableClose(),
      goBack: this.showHeader() || this.hasHeading() ? () => this.goBack() : undefined,
      customHubClass: [...looks, this.customHubClass()].join(' ').trim(),
      customOverlayClass: `${ground} ${this.customOverlayClass()}`.trim(),
    };
  }
}

// One part under both names that screens use.
export { GenericHubContainerComponent as GenericHubContainerWithTitleComponent };
