/*
 * Shows the terms for biometric login and, once they are accepted, starts the registration of this
 * phone. The page's button calls start on the embedded registration component, which does the work
 * and emits registered when it has succeeded. That leads to finish, which sends the event that
 * moves the flow to its result. A registration that fails emits nothing here, so the customer
 * stays on this page.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';

import { FingerprintFacade } from '../../fingerprint.facade';
import { privateActivateBiometricId } from '../../settings.flow-names';
import { BiometricRegistrationComponent } from './biometric-registration.component';

/**
 * The keys have to match the kinds that the fingerprint facade reports, because the kind is used
 * directly as the index. The last entry is for a phone whose kind is not known; it shares the
 * finger icon but has a name of its own.
 */
const looks = {
  FACEID: { icon: 'face-id', name: 'private.biometric_id.kinds.face' },
  FINGERPRINT: { icon: 'finger-id', name: 'private.biometric_id.kinds.finger' },
  unknown: { icon: 'finger-id', name: 'private.biometric_id.kinds.other' },
};

/** Explains biometric login and turns it on. */
@Component({
  selector: 'app-biometric-id-activate-fingerprint-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, BiometricRegistrationComponent, PageComponent, QuiIconsModule, TranslatePipe],
  template: `
    <app-page
      heading="private.biometric_id.title"
      nextText="private.biometric_id.actions.activate"
      [lead]="'private.biometric_id.activate_description' | translate: { biometricType: look().name | translate }"
      [canGoOn]="terms.value"
      (next)="registration.start()"
    >
      <qui-icon [icon]="look().icon" />
      <app-accept-terms
        aboveAction
        [model]="terms"
        [text]="'private.biometric_id.terms.accept' | translate"
        [linkText]="'private.biometric_id.terms.learn_more' | translate"
      />
    </app-page>
    <app-biometric-registration #registration (registered)="finish()" />
  `,
  styles: `
    qui-icon {
      --icon-size: 7rem;

      margin: var(--space-10) auto;
      color: var(--sea-700);
    }
  `,
})
export class BiometricIdActivateFingerprintViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Undefined until the facade has answered. The signal ends its subscription together with the
   * component, and toSignal has to run in an injection context, such as this initialiser.
   */
  private readonly kind = toSignal(inject(FingerprintFacade).getBiometricKind());

  /**
   * Falls back to the unknown entry for null or undefined, so the page has an icon and a name from
   * the first rendering and changes both when the kind arrives.
   */
  protected readonly look = computed(() => looks[this.kind() ?? 'unknown']);
  /**
   * The same model feeds the checkbox and the page's canGoOn, so ticking the terms is what lets
   * the button through.
   */
  protected readonly terms = new QuiCheckboxFieldModel();

  /**
   * Goes by the name of the target step, which the activation flow compares before it moves
   * forward.
   */
  protected finish(): void {
    this.activeFlow.sendEvent({ name: privateActivateBiometricId.steps.successActivation });
  }
}
