/*
 * Shows a scrolling list of component examples, built from the `sections` array. The template
 * walks that array in order, wraps each entry in a titled section and lets NgComponentOutlet
 * create the example class. No inputs are passed, so an example has to render on its own.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PlaygroundFrameComponent } from '../../parts/playground-frame.component';
import { PlaygroundSectionComponent } from '../../parts/playground-section.component';
import { sections } from './sections';

/** A working example of every part of the kit, each under its own title. */
@Component({
  selector: 'app-components-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet, PlaygroundFrameComponent, PlaygroundSectionComponent, TranslatePipe],
  template: `
    <app-playground-frame current="components">
      @for (section of sections; track section.name) {
        <app-playground-section [title]="'playground.section.' + section.name | translate">
          <ng-container [ngComponentOutlet]="section.example" />
        </app-playground-section>
      }
    </app-playground-frame>
  `,
})
export class ComponentsView {
  /**
   * Republished as a field because a template reads only class members. Names must stay unique, as
   * the loop tracks by them; 'badge' gives the title key 'playground.section.badge'.
   */
  protected readonly sections = sections;
}
