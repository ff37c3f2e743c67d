/*
 * Shows the loading bar in two states, running and ended, using plain markup and style classes.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/**
 * Both blocks have the same structure and differ in their text and in the loading--end modifier,
 * which marks the finished state. No timer or state moves one block into the other.
 */
@Component({
  selector: 'app-loading-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.loading.example' | translate }}</p>
    <div class="loading">
      <div class="loading__bar"></div>
      <h6 class="loading__text">{{ 'playground.loading.nafath' | translate }}</h6>
    </div>
    <p class="c-playground-subtitle">{{ 'playground.loading.example-end' | translate }}</p>
    <div class="loading loading--end">
      <div class="loading__bar"></div>
      <h6 class="loading__text">{{ 'playground.loading.done' | translate }}</h6>
    </div>
  `,
})
export class LoadingExampleComponent {}
