/*
 * Lets the user search for and pick a government service, then supplies the form component which
 * that service needs. The configuration gives the services, and the chosen one, kept in the
 * facade, decides which beneficiaries are loaded. Only when these have finished loading does
 * `sector` describe the form to show. Both loads are lazy and started by hand, as they depend on
 * the `facade` input.
 */
import { NgComponentOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  type OnInit,
  output,
  viewChild,
} from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

import { sectorOf } from '../forms/catalogue';
import { GovernmentRequestFacade, servicesOf } from '../government-request';
import { ServiceChoiceFormModel, type ServiceChoiceTexts } from './service-choice-form.model';
import { serviceGroups } from './service-groups';

/** The first page of a payment or a refund: the service, and below it the form that it needs. */
@Component({
  selector: 'app-government-service-choice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    LoadingComponent,
    MenuListComponent,
    MissingContentComponent,
    NgComponentOutlet,
    PageComponent,
    QuiAutocompleteSelectFieldModule,
    QuiIconsModule,
    TransactionSearchComponent,
  ],
  templateUrl: './service-choice.component.html',
  styles: `
    :host {
      display: block;
      block-size: 100%;
    }

    .services {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-5);
    }
  `,
})
export class ServiceChoiceComponent implements OnInit {
  private readonly translate = inject(TranslateService);
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly facade = input.required<GovernmentRequestFacade>();
  readonly texts = input.required<ServiceChoiceTexts>();
  readonly next = output();

  protected readonly form = new ServiceChoiceFormModel();
  /**
   * Lazy because a required input cannot be read while the component is being constructed;
   * `ngOnInit` starts the load. The services go into the field as a side effect, so it can match a
   * restored key to its service.
   */
  protected readonly config = pageLoad(
    () =>
      this.facade()
        .loadConfig()
        .pipe(tap((config) => this.form.serviceField.setData(servicesOf(config)))),
    { isLazy: true },
  );
  protected readonly beneficiaries = pageLoad(() => this.facade().loadBeneficiaries(), { isLazy: true });

  /**
   * Offers only services that have a form for this type of request. A key without one in the
   * catalogue is dropped, so the user cannot pick a service that leads nowhere.
   */
  private readonly services = computed(() => {
    const config = this.config.value();
    return (config ? servicesOf(config) : []).filter(({ key }) => sectorOf(Number(key), this.facade().type));
  });
  /**
   * Recomputed as the search changes. Each word must occur in the service name, in any order:
   * 'fine traffic' finds 'Traffic fine'.
   */
  protected readonly groups = computed(() => serviceGroups(this.services(), this.form.searchField.value));

  /** A form reads its beneficiaries when it starts, so it waits for them. */
  protected readonly sector = computed(() => {
    const { selectedService, type } = this.facade();
    // While the beneficiaries load there is no form at all. After a change of service this also
    // removes the old form, so the next one starts with its own list.
    if (!selectedService || this.beneficiaries.isLoading()) return undefined;

    const billerServiceKey = Number(selectedService.key);
    const beneficiaries = this.beneficiaries.value() ?? [];
    const customTypes = this.config.value()?.customTypes ?? [];
    // `component` is null when the catalogue has no form for the key, which is the value
    // `NgComponentOutlet` takes for rendering nothing.
    return {
      component: sectorOf(billerServiceKey, type) ?? null,
      inputs: { billerServiceKey, type, beneficiaries, customTypes },
    };
  });

  ngOnInit(): void {
    const { serviceField } = this.form;
    serviceField.label = this.translate.instant(this.texts().service);
    serviceField.emptyText = this.translate.instant(this.texts().selectOne);
    // Brings back an earlier choice when the user returns from the review, since the facade
    // outlives this component.
    serviceField.value = this.facade().selectedService?.key;

    this.config.retry();
    // Beneficiaries belong to a service, so on a first visit nothing is loaded until one is
    // chosen.
    if (serviceField.value) this.beneficiaries.retry();
  }

  protected openServices(): void {
    // Each opening starts with the full list instead of the last search.
    this.form.searchField.clear();
    this.sheet().openHub();
  }

  protected choose(key: string): void {
    this.sheet().closeHub();
    const service = this.services().find((one) => one.key === key);
    // The sheet is already closed at this point, whatever was picked. Picking the current service
    // again changes nothing, which spares the form a reload, and a key outside the offered
    // services is ignored.
    if (!service || key === this.form.serviceField.value) return;

    this.form.serviceField.value = key;
    // Must come before the reload below: the refund facade's `loadBeneficiaries` takes the biller
    // and key from the selected service, so the other order would fetch the list of the previous
    // one.
    this.facade().selectService(service);
    this.beneficiaries.retry();
  }
}
