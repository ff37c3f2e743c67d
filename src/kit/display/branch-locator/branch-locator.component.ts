import { HttpBackend, HttpClient } from '@angular/common/http';
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  linkedSignal,
  output,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import type { Map as LeafletMap } from 'leaflet';
import { firstValueFrom } from 'rxjs';

import { QuiLanguageService } from '#kit/services/language.service';
import { GeolocationFeature } from '#native/data/geolocation.feature';

import { watchSize } from '../size/watch-size';
import { QUI_BRANCH_LOCATOR_CONFIG, QuiBranchMarker } from './branch-locator.config';
import type { BranchMap, MapData } from './branch-map';
import { measureDistance, QuiPosition, toKilometres } from './distance';

/** The code of the standard's error for a customer who has refused. */
const PERMISSION_DENIED = 1;

/** A map of places around the customer. It needs no map service, but takes the pictures of one. */
@Component({
  selector: 'qui-branch-locator',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'qui-component qui-branch-locator',
    '[class.qui-branch-locator--background]': "branchLocatorType() === 'background'",
  },
  // A finger on the map moves the map, never the sheet or the carousel around it.
  template: `<div #map class="qui-branch-locator__map" dir="ltr" (pointerdown)="$event.stopPropagation()"></div>`,
  styleUrl: './branch-locator.component.scss',
})
export class QuiBranchLocatorComponent<M extends QuiBranchMarker = QuiBranchMarker> {
  private readonly config = inject(QUI_BRANCH_LOCATOR_CONFIG);
  private readonly language = inject(QuiLanguageService);
  private readonly http = new HttpClient(inject(HttpBackend));
  private readonly geolocationFeature = inject(GeolocationFeature);
  private readonly destroyRef = inject(DestroyRef);

  /** "background" lays the map behind the content of the page. */
  readonly branchLocatorType = input<string>('default');
  readonly zoom = input(14);
  readonly markers = input<readonly M[]>([]);
  /** Keeps the customer's sign where the customer walks. */
  readonly livePosition = input(false);
  readonly zoomControl = input(false);
  /** Asks for the customer's position once and moves there. */
  readonly goToUserPositionOnInit = input(true);
  readonly mapLat = input<number>();
  readonly mapLng = input<number>();
  readonly minZoom = input<number>();
  readonly maxZoom = input<number>();
  /** Above this zoom level every place stands for itself. */
  readonly maxClusterZoom = input<number>();
  /** For maps of other services; this one has neither street views nor other kinds of map. */
  readonly streetViewControl = input(false);
  readonly mapTypeControl = input(false);
  readonly mapStyles = input<readonly unknown[]>();

  /** A place was pressed; its distance from the customer stands in it. */
  readonly clickOnMarker = output<M>();
  /** The web view cannot tell where the customer is, or may not. */
  readonly errorNoGeolocation = output<void>();
  readonly mapReady = output<LeafletMap>();

  private loading?: Promise<void>;
  private readonly element = viewChild.required<ElementRef<HTMLElement>>('map');
  private readonly view = signal<BranchMap | undefined>(undefined);
  private readonly data = signal<MapData | undefined>(undefined);
  private readonly zoomLevel = signal(0);
  private readonly userPosition = signal<QuiPosition | undefined>(undefined);
  private readonly centre = linkedSignal<QuiPosition | undefined>(() => {
    const [lat, lng] = [this.mapLat(), this.mapLng()];
    return lat === undefined || lng === undefined ? undefined : { lat, lng };
  });

  constructor() {
    afterNextRender(() => {
      this.findCustomer();
      // Not before it is seen: a map in a closed sheet has no size that it could fill.
      const stop = watchSize(this.element().nativeElement, () => this.fill());
      this.destroyRef.onDestroy(stop);
    });
    effect(() => {
      const view = this.view();
      view?.showPlaces(this.markers(), (place) => this.press(place as M));
      if (!this.centre()) view?.showAllPlaces();
    });
    effect(() => {
      const position = this.userPosition();
      if (position) this.view()?.showCustomer(position);
    });
    effect(() => {
      this.centre();
      this.center();
    });
    effect(() => {
      const data = this.data();
      this.zoomLevel();
      if (data) this.view()?.nameCities(data, this.language.currentLanguageCode);
    });
  }

  /** Moves the map back to its centre. */
  center(): void {
    const centre = this.centre();
    if (centre) this.view()?.moveTo(centre);
  }

  private fill(): void {
    this.loading ??= this.load();
    this.view()?.map.invalidateSize();
  }

  private async load(): Promise<void> {
    const { BranchMap } = await import('./branch-map');
    if (this.destroyRef.destroyed) return;
    const view = new BranchMap(
      this.element().nativeElement,
      {
        zoom: this.zoom(),
        zoomControl: this.zoomControl(),
        minZoom: this.minZoom(),
        maxZoom: this.maxZoom(),
        maxClusterZoom: this.maxClusterZoom(),
      },
      this.config,
    );
    view.map.on('zoomend', () => this.zoomLevel.set(view.map.getZoom()));
    // Leaflet finishes a running zoom from a timer, and would throw on a map that is gone.
    this.destroyRef.onDestroy(() => Object.assign(view.map.remove(), { _animatingZoom: false }));
    this.view.set(view);
    this.mapReady.emit(view.map);

    if (this.config.tiles) return;
    const data = await firstValueFrom(this.http.get<MapData>('assets/map/outlines.json'));
    if (this.destroyRef.destroyed) return;
    view.drawLand(data);
    this.data.set(data);
  }

  private findCustomer(): void {
    const geolocation = this.geolocationFeature.isSupported() ? navigator.geolocation : undefined;
    const read = ({ coords }: GeolocationPosition) => ({ lat: coords.latitude, lng: coords.longitude });
    // Without a position the map stays where it is.
    const ignore = () => undefined;
    if (this.goToUserPositionOnInit()) {
      if (!geolocation) this.errorNoGeolocation.emit();
      geolocation?.getCurrentPosition(
        (found) => {
          this.userPosition.set(read(found));
          this.centre.set(read(found));
        },
        ({ code }) => code === PERMISSION_DENIED && this.errorNoGeolocation.emit(),
      );
    }
    if (!this.livePosition() || !geolocation) return;
    const watch = geolocation.watchPosition((found) => this.userPosition.set(read(found)), ignore);
    this.destroyRef.onDestroy(() => geolocation.clearWatch(watch));
  }

  private press(place: M): void {
    const position = this.userPosition();
    place.distance = position ? toKilometres(measureDistance(place, position)) : null;
    this.clickOnMarker.emit(place);
  }
}

export const QuiBranchLocatorModule = [QuiBranchLocatorComponent] as const;
