import { DestroyRef, inject, Injector, runInInjectionContext, signal } from '@angular/core';

import { QuiFormModel } from '#kit/forms/models/form.model';

/** A form for each of several drafts, of which there is at least one. Make it where `inject` works. */
export class EntryList<Entry extends object, Form extends QuiFormModel> {
  private readonly injector = inject(Injector);
  private readonly all = signal<readonly Form[]>([]);

  readonly forms = this.all.asReadonly();
  /** The place of the one entry whose fields show. */
  readonly opened = signal(0);

  constructor(
    private readonly drafts: Partial<Entry>[],
    private readonly create: (draft: Partial<Entry>) => Form,
  ) {
    if (!drafts.length) drafts.push({});
    this.all.set(drafts.map((draft) => create(draft)));
    inject(DestroyRef).onDestroy(() => this.forms().forEach((form) => form.dispose()));
  }

  add(): void {
    const draft = {};
    this.opened.set(this.drafts.push(draft) - 1);
    this.all.set([...this.forms(), runInInjectionContext(this.injector, () => this.create(draft))]);
  }

  remove(index: number): void {
    this.forms()[index].dispose();
    this.drafts.splice(index, 1);
    this.all.set(this.forms().filter((_form, place) => place !== index));
    this.opened.set(this.drafts.length - 1);
  }
}
