/*
 * Shows a QR code and a map of branches that can be pressed. Fixed coordinates become markers, the
 * around-me button sets a signal that makes the template create the map again, and a pressed
 * marker goes into another signal. The text line below the map reads that signal and chooses its
 * wording by whether the marker has a distance.
 */
import { ChangeDetectionStrategy, Component, computed, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiBranchLocatorModule } from '#kit/display/branch-locator/branch-locator.component';
import { QuiBranchMarker } from '#kit/display/branch-locator/branch-locator.config';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiQrModule } from '#kit/display/qr/qr.component';
import { QuiTextModule } from '#kit/display/text/text.component';

/** Made-up branches around the large cities. */
const cities = [
  [24.71, 46.68],
  [21.49, 39.19],
  [26.42, 50.09],
  [24.52, 39.57],
  [18.22, 42.51],
];
/**
 * Puts six points around each of the five cities, 30 in all. Step 0 adds sin(0) * 0.04 = 0 to the
 * latitude and cos(0) * 0.05 = 0.05 to the longitude, so the first branch lies at 24.71, 46.73.
 * Nothing is random, so the places are the same on every load.
 */
const branches = cities.flatMap(([lat, lng]) =>
  [0, 1, 2, 3, 4, 5].map((step) => ({ lat: lat + Math.sin(step) * 0.04, lng: lng + Math.cos(step * 2) * 0.05 })),
);

@Component({
  selector: 'app-images-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiBranchLocatorModule, QuiQrModule, QuiTextModule, TranslatePipe],
  template: `
    <h3 class="c-playground-subtitle">{{ 'playground.images.qr' | translate }}</h3>
    <qui-qr options="SA4420000001234567891234" />
    <h3 class="c-playground-subtitle">{{ 'playground.images.map' | translate }}</h3>
    <qui-button
      type="compact"
      leftIcon="location"
      [text]="'playground.images.around-me' | translate"
      (execute)="isAroundMe.set(true)"
    />
    <!-- The map looks for the customer once, when it is made. -->
    @for (goToUser of [isAroundMe()]; track goToUser) {
      <qui-branch-locator
        class="map"
        [goToUserPositionOnInit]="goToUser"
        [zoomControl]="true"
        [markers]="markers()"
        (clickOnMarker)="pressed.set({ ...$event })"
      />
    }
    @if (pressed(); as marker) {
      <qui-text role="status">
        {{ (marker.distance ? 'playground.images.distance' : 'playground.images.no-distance') | translate: marker }}
      </qui-text>
    }
  `,
  styles: `
    .map {
      margin-block-start: var(--space-3);
      border-radius: var(--radius-l);
      overflow: hidden;
    }
  `,
})
export class ImagesExampleComponent {
  /**
   * The template stores a copy of the marker, so a second press on the same one is still a new
   * reference and updates the text line.
   */
  protected readonly pressed = signal<QuiBranchMarker | undefined>(undefined);
  protected readonly isAroundMe = signal(false);
  /**
   * Reads no signal, so the list is built on the first read and then kept, and the new map gets
   * the same array. The index runs over all cities, giving Orla 1 to Orla 30.
   */
  protected readonly markers = computed(() =>
    branches.map((place, index): QuiBranchMarker => ({ ...place, name: `Orla ${index + 1}` })),
  );
}
