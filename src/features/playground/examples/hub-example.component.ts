/*
 * Opens lists as hubs over the page and answers a choice with a notification. Each open method
 * reads a template from the view and passes it to one private method, which opens it with shared
 * options and keeps the returned reference; choosing an entry closes the hub through that
 * reference. The list models come from createHubModels, the checkbox, radio and text fields from
 * HubForm, and the incidents and transfer examples are components that handle their own hubs.
 */
import { ChangeDetectionStrategy, Component, inject, signal, TemplateRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiRadioFieldModule } from '#kit/forms/radio-field/radio-field.component';
import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import { QuiAutocompleteSelectFieldSelectorModule } from '#kit/forms/select/autocomplete-selector.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiHubService } from '#kit/overlays/hub/hub.service';
import { QuiHubRef } from '#kit/overlays/hub/hub.types';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { createHubModels, HubForm } from './hub-example.model';
import { HubIncidentsExampleComponent } from './hub-incidents-example.component';
import { HubTransferExampleComponent } from './hub-transfer-example.component';

/** Long lists in sheets: currencies, countries, transaction types and categories. */
@Component({
  selector: 'app-hub-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    HubIncidentsExampleComponent,
    HubTransferExampleComponent,
    QuiAutocompleteSelectFieldModule,
    QuiAutocompleteSelectFieldSelectorModule,
    QuiCheckboxFieldModule,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiListItemModule,
    QuiRadioFieldModule,
    QuiSeparatorModule,
    QuiTextFieldModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './hub-example.component.html',
  styles: `
    .flag {
      display: block;
      inline-size: 2rem;
      border-radius: 4px;
    }
  `,
})
export class HubExampleComponent {
  private readonly hubs = inject(QuiHubService);
  private readonly notifications = inject(QuiNotificationService);
  /**
   * Reading a required view query before the view exists throws, so the three templates are read
   * inside the open methods and not in field initialisers.
   */
  private readonly currencyHub = viewChild.required<TemplateRef<unknown>>('currencyHub');
  private readonly typesHub = viewChild.required<TemplateRef<unknown>>('typesHub');
  private readonly categoriesHub = viewChild.required<TemplateRef<unknown>>('categoriesHub');
  /**
   * Holds only the hub opened last: each opening overwrites it, and choose closes whichever one it
   * points to. It is not cleared after closing.
   */
  private hub?: QuiHubRef;

  /**
   * Built once per component. The model objects stay the same, and their data streams bring new
   * entries after a language change.
   */
  protected readonly models = createHubModels();
  protected readonly myForm = new HubForm();
  /** Whether the search boxes of the two lists are open. */
  protected readonly searchcurrency = signal(false);
  /**
   * Separate from the currency signal, so opening one search box leaves the other as it is.
   */
  protected readonly searchcategory = signal(false);

  protected openCurrencies(): void {
    this.open(this.currencyHub());
  }

  protected openTypes(): void {
    this.open(this.typesHub());
  }

  protected openCategories(): void {
    this.open(this.categoriesHub());
  }

  /**
   * If no hub has been opened yet, the optional call is skipped and only the notification appears.
   * The text is shown as HTML, so callers pass markup and not plain text.
   */
  protected choose(text: string): void {
    this.hub?.closeHubWithAnimation();
    this.notifications.info({ title: text, isHTML: true }); // the first category has marked letters
  }

  private open(template: TemplateRef<unknown>): void {
    // These options apply to all three lists, so a change to the class or to the top offset
    // affects them together.
    this.hub = this.hubs.open(template, { customHubClass: 'qui-hub--autocomplete', top: '44px' });
  }
}
