/*
 * Wraps the kit's map for the bank: it supplies tiles and marker pictures through a provider,
 * passes the markers in and hands taps on them back to the parent. The map is asked to go to the
 * customer's position at the start; if it reports that there is none, a notice appears above it. A
 * parent that has to work on the Leaflet map itself receives it through an output when it is
 * ready.
 */
import { ChangeDetectionStrategy, Component, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Map as LeafletMap } from 'leaflet';

import { QuiBranchLocatorModule } from '#kit/display/branch-locator/branch-locator.component';
import { QUI_BRANCH_LOCATOR_CONFIG, type QuiBranchMarker } from '#kit/display/branch-locator/branch-locator.config';

import { settings } from '../settings';

/**
 * Provided on the component, so it reaches the locator inside this one and leaves maps elsewhere
 * alone.
 */
const config = {
  tiles: settings.mapTiles,
  clusterImagePath: './assets/kern-icons/cluster-yellow',
  markerIcon: { url: './assets/images/banks-icons/ORLA.svg', scaledSize: { width: 40, height: 60 } },
};

/** The map with the signs of the bank. It shows the town around the customer. */
@Component({
  selector: 'app-branch-locator-map',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiBranchLocatorModule, TranslatePipe],
  providers: [{ provide: QUI_BRANCH_LOCATOR_CONFIG, useValue: config }],
  template: `
    @if (isPositionRefused()) {
      <p role="status">{{ 'common.device.no_location' | translate }}</p>
    }
    <qui-branch-locator
      class="qui-branch-locator--with-title"
      [goToUserPositionOnInit]="true"
      [markers]="markers()"
      [zoom]="11"
      (clickOnMarker)="clickOnMarker.emit($event)"
      (errorNoGeolocation)="isPositionRefused.set(true)"
      (mapReady)="branchLocatorMapReady.emit({ map: $event })"
    />
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
    }

    p {
      padding: var(--space-2) var(--space-5) var(--space-3);
      color: var(--ink-600);
      font-size: var(--text-s);
    }

    qui-branch-locator {
      flex: 1;
    }
  `,
})
export class BranchLocatorMapComponent<M extends QuiBranchMarker = QuiBranchMarker> {
  /**
   * The type parameter lets a parent pass in its own kind of marker and get the same type back
   * from a tap.
   */
  readonly markers = input<readonly M[]>([]);

  /** The tapped place, with its distance from the customer in kilometres. */
  readonly clickOnMarker = output<M>();
  /**
   * Nothing here sets it back to false, so the notice stays for as long as the component lives.
   */
  protected readonly isPositionRefused = signal(false);
  readonly branchLocatorMapReady = output<{ map: LeafletMap }>();
}

export const BranchMapModule = [BranchLocatorMapComponent] as const;
