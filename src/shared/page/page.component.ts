import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  input,
  output,
  type TemplateRef,
  ViewEncapsulation,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents, type SharedEvent } from '#core/flows/flow-events';
import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import type { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { LoadingComponent, type Loads } from './loading.component';

let pagesMade = 0;

type Exit = SharedEvent | (() => void);

/**
 * The frame of a page: the way back, a heading, the content in one column, and the main action within reach.
 *
 *     <app-page canCancel heading="…" [load]="branches" [form]="form" nextText="…" (next)="order.run()">…</app-page>
 *
 * Back and Cancel send their events to the flow, as the phone's back button does. Texts are keys or finished texts.
 * Content marked `barContent` stands in the middle of the header, `headerStart` at its start
 * and `headerAction` at its end, `lead` below the
 * heading, `aboveAction` and `action` above and below the main button.
 */
@Component({
  selector: 'app-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    LabelPipe,
    LoadingComponent,
    NgTemplateOutlet,
    QuiButtonModule,
    QuiFormModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  host: { class: 'app-page' },
  templateUrl: './page.component.html',
  styleUrl: './page.component.scss',
})
export class PageComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /** The large title that names the task. */
  readonly heading = input<string>();
  /** A sentence below it. */
  readonly lead = input<string>();
  /** A small title in the header, for a page that begins with a sum or a card instead of a heading. */
  readonly barTitle = input<string>();
  readonly canGoBack = input(true, { transform: booleanAttribute });
  readonly canCancel = input(false, { transform: booleanAttribute });
  readonly cancelText = input('common.buttons.cancel');
  /** What the way back and Cancel report, or a function that reports an event of the page's own flow. */
  readonly backEvent = input<Exit>(FlowEvents.Back);
  readonly cancelEvent = input<Exit>(FlowEvents.Cancel);
  /** What the content waits for. */
  readonly load = input<Loads>();
  /** Says what could not be loaded. */
  readonly failedText = input<string>();
  /** The main button waits for it to be valid, Enter in a field presses that button, and it ends with the page. */
  readonly form = input<QuiFormModel>();
  /** What else must be right before the main button works. */
  readonly canGoOn = input(true);
  /** The text of the main button; without it there is none. */
  readonly nextText = input<string>();
  /** Its `data-test` value and its id. */
  readonly nextId = input('next');
  /** The page is a review whose main button sends money or an order. It gives the customer time to read. */
  readonly isBinding = input(false, { transform: booleanAttribute });
  /** The main button takes something away. The page itself is the question, or its button opens one. */
  readonly isRemoval = input(false, { transform: booleanAttribute });

  /** Stays at the foot of the screen, such as the row of tabs. */
  readonly footer = input<TemplateRef<unknown>>();
  readonly next = output();

  protected readonly headerId = `page-${++pagesMade}`;
  protected readonly isBusy = toSignal(inject(QuiLoaderService).isLoading$, { requireSync: true });
  protected readonly isLoaded = computed(() =>
    [this.load() ?? []].flat().every((load) => !load.isLoading() && !load.failed()),
  );
  protected readonly isReady = computed(
    () => this.isLoaded() && this.canGoOn() && this.form()?.getValid() !== false && !this.isBusy(),
  );

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form()?.dispose());
  }

  protected goOn(): void {
    this.form()?.showErrorsInView();
    if (this.isReady()) this.next.emit();
  }

  /** A customer who left during a request would miss its result. A keyboard can reach the header even then. */
  protected leave(exit: Exit): void {
    if (this.isBusy()) return;
    if (typeof exit === 'function') exit();
    else this.activeFlow.sendEvent({ name: exit });
  }
}
