/*
 * Switches the language once before and once after a component is destroyed, and reads the same
 * label both times.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';

import { QuiTextFieldModel } from './text-field.model';
import { translated } from './translated';

@Component({ changeDetection: ChangeDetectionStrategy.OnPush, template: '' })
class PageComponent {
  /**
   * A property initialiser runs in the component's injection context, which `inject` and
   * `takeUntilDestroyed` need.
   */
  readonly name = new QuiTextFieldModel({ label: translated('name') });
}

it('follows the language no longer than its page stands, so that nothing keeps the page', () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const languages = TestBed.inject(TranslateService);
  languages.setTranslation('en', { name: 'Name' });
  languages.setTranslation('ar', { name: 'الاسم' });
  languages.use('en');
  const page = TestBed.createComponent(PageComponent);
  const { name } = page.componentInstance;
  languages.use('ar');
  expect(name.label).toBe('الاسم');
  page.destroy();
  // A subscription that was still alive would turn the label back into "Name" here.
  languages.use('en');
  expect(name.label).toBe('الاسم');
});
