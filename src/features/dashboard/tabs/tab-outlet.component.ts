/*
 * Shows the component of the current tab, with a skeleton while it loads and a retry if that
 * fails. A change of `tab` starts `TabViews.load`, whose result reaches the template through
 * `type`. After rendering, an effect publishes the created instance as `view` and hands it a
 * waiting link.
 */
import { NgComponentOutlet } from '@angular/common';
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  resource,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSkeletonComponent } from '#kit/overlays/skeleton/skeleton.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { DashboardFacade } from '../dashboard.facade';
import type { DashboardTab } from '../dashboard.types';
import type { TabView } from './tab';
import { TabViews } from './tab-views';

/** Shows a tab once its code has loaded, and hands it the link that waits for it. */
@Component({
  selector: 'app-tab-outlet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, NgComponentOutlet, QuiButtonModule, QuiSkeletonComponent, TranslatePipe],
  template: `
    @if (type(); as type) {
      <ng-container [ngComponentOutlet]="type" />
    } @else if (loading.status() === 'error') {
      <app-missing-content [heading]="'private.dashboard.tab_failed' | translate">
        <qui-button typeStyle="tertiary" [text]="'common.retry' | translate" (execute)="loading.reload()" />
      </app-missing-content>
    } @else {
      <qui-skeleton />
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
    }
  `,
})
export class TabOutletComponent {
  private readonly views = inject(TabViews);
  private readonly outlet = viewChild<NgComponentOutlet<TabView>>(NgComponentOutlet);
  private readonly shown = signal<TabView | undefined>(undefined);

  readonly tab = input.required<DashboardTab>();
  /** The tab's component, while it is in sight. */
  readonly view = this.shown.asReadonly();

  /**
   * The template tests this before the loading status, so a tab that was fetched earlier shows at
   * once.
   */
  protected readonly type = computed(() => this.views.of(this.tab()));
  /**
   * The loader yields no value; only its status and `reload` are used here.
   */
  protected readonly loading = resource({ params: this.tab, loader: ({ params }) => this.views.load(params) });

  constructor() {
    const { appLinkData } = inject(DashboardFacade);
    const waiting = toSignal(appLinkData.current$);
    afterRenderEffect(() => {
      // Reading `type` matters beyond the check: between two loaded tabs the outlet directive
      // stays the same object, so its query alone would not run the effect again.
      const view = (this.type() && this.outlet()?.componentInstance) ?? undefined;
      const link = waiting();
      // Keeps signals that `land` reads from becoming triggers of this effect.
      untracked(() => {
        this.shown.set(view);
        // Without a view the link is kept, and a later run delivers it.
        if (!view || !link) return;
        // Cleared before the hand-over, so no second run can deliver it again. A tab without
        // `land` uses the link up as well.
        appLinkData.clear();
        view.land?.(link);
      });
    });
  }
}
