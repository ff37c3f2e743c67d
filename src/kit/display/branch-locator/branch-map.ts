import {
  Control,
  DivIcon,
  FeatureGroup,
  GeoJSON,
  Icon,
  LatLngBounds,
  LayerGroup,
  LeafletKeyboardEvent,
  Map as LeafletMap,
  Marker,
  TileLayer,
} from 'leaflet';
import { MarkerClusterGroup, MarkerClusterGroupOptions } from 'leaflet.markercluster';
import { feature } from 'topojson-client';

import type { QuiBranchLocatorConfig, QuiBranchMarker, QuiMapIcon } from './branch-locator.config';
import { measureDistance, QuiPosition } from './distance';

export interface BranchMapOptions {
  /** The zoom level at which the customer's surroundings fill the screen. */
  zoom: number;
  zoomControl: boolean;
  minZoom?: number;
  maxZoom?: number;
  /** Up to this level places that lie close together are drawn as one. */
  maxClusterZoom?: number;
}

export interface MapData {
  cities: (QuiPosition & { names: Record<string, string>; zoom: number })[];
  /** The land, as its object `countries`. */
  outlines: Parameters<typeof feature>[0];
}

/** What is seen before anything is known: the whole country. */
const home = new LatLngBounds([16.4, 34.6], [32.1, 55.6]);

/** The map itself: land and cities, the places and the customer. It stands in a file that loads with the first map. */
export class BranchMap {
  readonly map: LeafletMap;
  private readonly cities = new LayerGroup();
  private places: readonly QuiBranchMarker[] = [];
  private placeLayer?: FeatureGroup;
  private customer?: Marker;

  constructor(
    element: HTMLElement,
    private readonly options: BranchMapOptions,
    private readonly config: QuiBranchLocatorConfig,
  ) {
    const { zoomControl, minZoom = 4, maxZoom = 17 } = options;
    const isAnimated = !matchMedia('(prefers-reduced-motion: reduce)').matches;
    this.map = new LeafletMap(element, {
      attributionControl: false,
      fadeAnimation: isAnimated,
      markerZoomAnimation: isAnimated,
      zoomAnimation: isAnimated,
      zoomControl,
      minZoom,
      // Without tiles nothing else sets a limit, and places could never be drawn apart.
      maxZoom,
    });
    this.map.fitBounds(home);
    new Control.Scale({ imperial: false }).addTo(this.map);
    this.cities.addTo(this.map);
    if (config.tiles) new TileLayer(config.tiles, { maxZoom }).addTo(this.map);
  }

  drawLand({ outlines }: MapData): void {
    new GeoJSON(feature(outlines, outlines.objects['countries']), {
      interactive: false,
      style: (country) => ({
        className: `qui-branch-locator__land${country?.properties.isHome ? ' qui-branch-locator__land--home' : ''}`,
      }),
    }).addTo(this.map);
  }

  /** Writes the names of the cities that there is room for. */
  nameCities({ cities }: MapData, language: string): void {
    this.cities.clearLayers();
    for (const { names, lat, lng, zoom } of cities) {
      if (zoom > this.map.getZoom()) continue;
      const icon = new DivIcon({
        className: 'qui-branch-locator__city',
        html: `<span>${names[language]}</span>`,
        iconSize: [0, 0],
      });
      new Marker([lat, lng], { icon, interactive: false, keyboard: false, zIndexOffset: -1000 }).addTo(this.cities);
    }
  }

  showPlaces(places: readonly QuiBranchMarker[], press: (place: QuiBranchMarker) => void): void {
    this.placeLayer?.remove();
    this.places = places;
    const { maxClusterZoom } = this.options;
    this.placeLayer = createPlaceLayer({
      disableClusteringAtZoom: maxClusterZoom === undefined ? null : maxClusterZoom + 1,
      showCoverageOnHover: false,
      clusterLabel: (cluster) => String(cluster.getChildCount()),
      iconCreateFunction: (cluster) => this.createClusterIcon(cluster.getChildCount()),
    });
    const icon = createIcon(this.config.markerIcon, 'qui-branch-locator__place', [32, 32]);
    for (const place of places) {
      const marker = new Marker([place.lat, place.lng], { icon, alt: place.name, title: place.name });
      marker.on('click', () => press(place));
      // The library makes each place a button for the keyboard, but presses it for popups only.
      marker.on('keydown', ({ originalEvent: event }: LeafletKeyboardEvent) => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        event.preventDefault();
        press(place);
      });
      marker.addTo(this.placeLayer);
    }
    this.placeLayer.addTo(this.map);
  }

  showCustomer({ lat, lng }: QuiPosition): void {
    this.customer?.remove();
    const icon = createIcon(this.config.userIcon, 'qui-branch-locator__customer', [20, 20]);
    this.customer = new Marker([lat, lng], { icon, interactive: false, keyboard: false }).addTo(this.map);
  }

  /** Moves to a position, near enough to see its surroundings and far enough to see the nearest place. */
  moveTo(centre: QuiPosition): void {
    const distances = this.places.map((place) => measureDistance(centre, place));
    const nearest = this.places[distances.indexOf(Math.min(...distances))];
    this.map.setView([centre.lat, centre.lng], nearest ? this.findZoom(centre, nearest) : this.options.zoom);
  }

  showAllPlaces(): void {
    if (!this.places.length) return;
    const positions = this.places.map(({ lat, lng }): [number, number] => [lat, lng]);
    this.map.fitBounds(new LatLngBounds(positions), { maxZoom: this.options.zoom, padding: [48, 48] });
  }

  private findZoom(centre: QuiPosition, place: QuiPosition): number {
    const [height, width] = [Math.abs(place.lat - centre.lat), Math.abs(place.lng - centre.lng)];
    const around = new LatLngBounds(
      [centre.lat - height, centre.lng - width],
      [centre.lat + height, centre.lng + width],
    );
    return Math.min(this.options.zoom, this.map.getBoundsZoom(around.pad(0.2)));
  }

  private createClusterIcon(count: number): DivIcon {
    const { clusterImagePath } = this.config;
    const html = document.createElement('span');
    html.textContent = String(count);
    if (clusterImagePath) html.style.background = `url("${clusterImagePath}1.png") center / contain no-repeat`;
    return new DivIcon({ className: 'qui-branch-locator__cluster', html, iconSize: [48, 48] });
  }
}

/** The types of the clusters are written for the next Leaflet; the layer itself is one of this Leaflet's groups. */
const createPlaceLayer = (options: MarkerClusterGroupOptions): FeatureGroup =>
  new MarkerClusterGroup(options) as unknown as FeatureGroup;

/** A picture that stands with its foot on the place, or a sign that the style sheet draws. */
function createIcon(icon: QuiMapIcon | undefined, className: string, size: [number, number]): Icon | DivIcon {
  if (!icon) return new DivIcon({ className, iconSize: size });
  const { url, scaledSize } = typeof icon === 'string' ? { url: icon, scaledSize: undefined } : icon;
  const [width, height] = scaledSize ? [scaledSize.width, scaledSize.height] : size;
  return new Icon({ iconUrl: url, iconSize: [width, height], iconAnchor: [width / 2, height] }) as Icon;
}
