/*
 * Builds a checkbox model for each filter option and converts between the boxes and a set of
 * option ids. A caller can set the ticked ids, let the customer change the boxes, read the set
 * back and finally dispose of the models.
 */
import type { TranslateService } from '@ngx-translate/core';

import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';

import { branchFilterGroups } from './branch-filters';

/** The boxes of the filter, by group. Ticking one changes nothing before the filter is applied. */
export class BranchFilterModel {
  readonly groups;

  constructor(translate: TranslateService) {
    // The labels are streams, so they follow a change of language without new models.
    this.groups = branchFilterGroups.map(({ title, options }) => ({
      title,
      boxes: options.map(({ id, label }) => ({
        id,
        model: new QuiCheckboxFieldModel({ label: translate.stream(label) }),
      })),
    }));
  }

  get ticked(): ReadonlySet<number> {
    return new Set(this.boxes.filter(({ model }) => model.value).map(({ id }) => id));
  }
  /**
   * Replaces the whole choice: a box whose id is not in the set is unticked, so an empty set
   * clears them all.
   */
  set ticked(ids: ReadonlySet<number>) {
    for (const { id, model } of this.boxes) model.value = ids.has(id);
  }

  dispose(): void {
    for (const { model } of this.boxes) model.dispose();
  }

  private get boxes() {
    return this.groups.flatMap(({ boxes }) => boxes);
  }
}
