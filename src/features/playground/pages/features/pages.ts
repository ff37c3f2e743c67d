/*
 * Holds the sample pages as plain data: each record pairs a key with a component class and, for
 * three of them, with input values. The features view walks the array, puts the key into a section
 * title and hands class and inputs to a stage component. Classes are only referenced here, not
 * instantiated, so a new page needs an import and one record. The position in the array decides
 * the position on screen; nothing sorts by key.
 */
import { Type } from '@angular/core';

import { Page00ExampleComponent } from '../../mockups/page-00-example.component';
import { Page01ExampleComponent } from '../../mockups/page-01-example.component';
import { Page01bExampleComponent } from '../../mockups/page-01b-example.component';
import { Page01cExampleComponent } from '../../mockups/page-01c-example.component';
import { Page02ExampleComponent } from '../../mockups/page-02-example.component';
import { Page02bExampleComponent } from '../../mockups/page-02b-example.component';
import { Page02cExampleComponent } from '../../mockups/page-02c-example.component';
import { Page02dExampleComponent } from '../../mockups/page-02d-example.component';
import { Page02eExampleComponent } from '../../mockups/page-02e-example.component';
import { Page02fExampleComponent } from '../../mockups/page-02f-example.component';
import { Page03ExampleComponent } from '../../mockups/page-03-example.component';
import { Page03bExampleComponent } from '../../mockups/page-03b-example.component';
import { Page03cExampleComponent } from '../../mockups/page-03c-example.component';
import { Page04ExampleComponent } from '../../mockups/page-04-example.component';
import { Page05ExampleComponent } from '../../mockups/page-05-example.component';
import { Page06ExampleComponent } from '../../mockups/page-06-example.component';
import { Page06bExampleComponent } from '../../mockups/page-06b-example.component';
import { Page06dExampleComponent } from '../../mockups/page-06d-example.component';
import { Page06eExampleComponent } from '../../mockups/page-06e-example.component';
import { Page07ExampleComponent } from '../../mockups/page-07-example.component';
import { Page07bExampleComponent } from '../../mockups/page-07b-example.component';
import { Page07cExampleComponent } from '../../mockups/page-07c-example.component';
import { Page07dExampleComponent } from '../../mockups/page-07d-example.component';
import { Page07eExampleComponent } from '../../mockups/page-07e-example.component';
import { Page07fExampleComponent } from '../../mockups/page-07f-example.component';
import { Page07gExampleComponent } from '../../mockups/page-07g-example.component';
import { Page07hExampleComponent } from '../../mockups/page-07h-example.component';
import { Page08ExampleComponent } from '../../mockups/page-08-example.component';
import { Page08bExampleComponent } from '../../mockups/page-08b-example.component';
import { Page09ExampleComponent } from '../../mockups/page-09-example.component';
import { Page10ExampleComponent } from '../../mockups/page-10-example.component';
import { Page11ExampleComponent } from '../../mockups/page-11-example.component';

/**
 * One record of the list. The type does not tie `inputs` to `page`: Type<unknown> accepts any
 * component class and Record<string, unknown> accepts any names, so the compiler stays silent when
 * an input listed here is not declared by the page. After renaming an input of a page such as 02d,
 * compare `title` and `isPrivate` below by hand.
 */
interface SamplePage {
  /**
   * Must be unique, because the view tracks its loop by this value. It is also the parameter of
   * the translated title: the entry '02c' passes { key: '02c' }. It is a string so that leading
   * zeros and letter suffixes survive, as in '00' and '01b'. Gaps do no harm, and the list does go
   * from '06b' straight to '06d'.
   */
  key: string;
  /**
   * The class itself, from which the view's stage gets what it has to show. Entries can differ in
   * little more than class and one flag: 02d and 07d get the same title string, but `isPrivate` is
   * false for the first and true for the second.
   */
  page: Type<unknown>;
  /** What the view tells the page; most pages take nothing. */
  inputs?: Record<string, unknown>;
}

/** The pages of the features view in their order. */
export const pages: readonly SamplePage[] = [
  { key: '00', page: Page00ExampleComponent },
  { key: '01', page: Page01ExampleComponent },
  { key: '01b', page: Page01bExampleComponent },
  { key: '01c', page: Page01cExampleComponent },
  { key: '02', page: Page02ExampleComponent },
  { key: '02b', page: Page02bExampleComponent },
  { key: '02c', page: Page02cExampleComponent, inputs: { title: 'playground.page.title-example' } },
  { key: '02d', page: Page02dExampleComponent, inputs: { title: 'playground.page.august', isPrivate: false } },
  { key: '02e', page: Page02eExampleComponent },
  { key: '02f', page: Page02fExampleComponent },
  { key: '03', page: Page03ExampleComponent },
  { key: '03b', page: Page03bExampleComponent },
  { key: '03c', page: Page03cExampleComponent },
  { key: '04', page: Page04ExampleComponent },
  { key: '05', page: Page05ExampleComponent },
  { key: '06', page: Page06ExampleComponent },
  { key: '06b', page: Page06bExampleComponent },
  { key: '06d', page: Page06dExampleComponent },
  { key: '06e', page: Page06eExampleComponent },
  { key: '07', page: Page07ExampleComponent },
  { key: '07b', page: Page07bExampleComponent },
  { key: '07c', page: Page07cExampleComponent },
  { key: '07d', page: Page07dExampleComponent, inputs: { title: 'playground.page.august', isPrivate: true } },
  { key: '07e', page: Page07eExampleComponent },
  { key: '07f', page: Page07fExampleComponent },
  { key: '07g', page: Page07gExampleComponent },
  { key: '07h', page: Page07hExampleComponent },
  { key: '08', page: Page08ExampleComponent },
  { key: '08b', page: Page08bExampleComponent },
  { key: '09', page: Page09ExampleComponent },
  { key: '10', page: Page10ExampleComponent },
  { key: '11', page: Page11ExampleComponent },
];
