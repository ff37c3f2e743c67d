/*
 * Drives the document input through its real template, with files put into the native chooser and
 * pictures from a fake camera service. The first test is one continuous story: each step relies on
 * the document that the steps before left in place. The others cover a document handed in through
 * `kept` and the rules that decide whether the camera is offered.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { throwError } from 'rxjs';

import { AppFileService } from '#core/ui/app-file.service';
import { FileModel } from '#core/ui/file-model';
import { provideTestTexts } from '#kit/testing/test-texts';

import { CameraPictureService } from './camera-picture.service';
import { FileInputAsyncComponent } from './file-input-async.component';
import { takesPhotos } from './file-rules';

it('takes one document by its rules, and a refused one changes nothing', async () => {
  // Resolves to nothing at first, as when the customer closes the camera; a real picture replaces
  // this near the end.
  const takePicture = vi.fn().mockResolvedValue(undefined);
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      provideHttpClientTesting(),
      { provide: CameraPictureService, useValue: { takePicture } },
    ],
  });
  const fixture = TestBed.createComponent(FileInputAsyncComponent);
  fixture.componentRef.setInput('allowedExtensions', ['pdf', 'jpg']);
  // The limit itself is allowed: "short" has exactly 5 bytes and passes, "too long" has 8 and is
  // refused.
  fixture.componentRef.setInput('maxFileSize', 5);
  await fixture.whenStable();
  const field: HTMLElement = fixture.nativeElement;
  const heard: (string | undefined)[] = [];
  // Notes undefined for a change without a file, so an unexpected removal would show up in the
  // list too.
  fixture.componentInstance.change.subscribe(({ file, fileName }) => heard.push(file && fileName));
  const choose = async (name: string, content: string) => {
    const chooser = field.querySelector('input') as HTMLInputElement;
    const files = [new File([content], name)];
    // An input's `files` cannot be filled with a plain array, so the property is shadowed on the
    // element. It must be configurable, since each call defines it again.
    Object.defineProperty(chooser, 'files', { value: files, configurable: true });
    chooser.dispatchEvent(new Event('change', { bubbles: true }));
    // Holds after refused files as well, because the earlier document is put back. It may
    // therefore pass before the refusal is there, which is why the callers wait for the message
    // themselves.
    await vi.waitFor(() => expect(field.textContent).toMatch(/a\.PDF/));
    await fixture.whenStable();
  };

  await choose('a.PDF', 'short');
  await choose('b.pdf', 'too long');
  await vi.waitFor(() => expect(field.textContent).toContain('common.error_max_file_size'));
  await choose('c.exe', 'short');
  await vi.waitFor(() => expect(field.textContent).toContain('file_input.wrong_kind'));
  // Fails one read through the observable, the path by which an unreadable file reaches `refuse`.
  vi.spyOn(TestBed.inject(AppFileService), 'readFile').mockReturnValueOnce(throwError(() => 'not on this phone'));
  await choose('d.pdf', 'short');
  await vi.waitFor(() => expect(field.textContent).toContain('file_input.unreadable'));
  fixture.componentInstance.openCameraSelector();
  await fixture.whenStable();
  // Three refusals and a closed camera later, only the first file was reported and it is still the
  // current one. Its capital extension also passed the rule "pdf".
  expect([heard, fixture.componentInstance.fileDocument?.fileName]).toEqual([['a.PDF'], 'a.PDF']);

  // The picture brings a blob and no name of its own; the component wraps it as "photo.jpg", the
  // name expected below.
  const picture = Object.assign(new FileModel('data:image/jpeg;base64,YQ=='), { file: new Blob(['a']) });
  takePicture.mockResolvedValue(picture);
  fixture.componentInstance.openGallerySelector();
  await vi.waitFor(() => expect(heard).toEqual(['a.PDF', 'photo.jpg']));
});

it('shows a document that was kept, counts it as given and reports no change', async () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting()] });
  const fixture = TestBed.createComponent(FileInputAsyncComponent);
  const changed = vi.fn();
  fixture.componentInstance.change.subscribe(changed);
  const show = async (kept: FileModel) => {
    fixture.componentRef.setInput('kept', kept);
    await fixture.whenStable();
    return [
      (fixture.nativeElement as HTMLElement).textContent.includes('payslip.pdf'),
      fixture.componentInstance.fileUploaded,
    ];
  };

  // A data URL without a `file` is enough to count as a document.
  expect(
    await show(Object.assign(new FileModel('data:application/pdf;base64,YQ=='), { fileName: 'payslip.pdf' })),
  ).toEqual([true, true]);
  // An empty model has neither file nor content, so it clears the field.
  expect(await show(new FileModel())).toEqual([false, false]);
  // Showing a kept document sets the field without emitting; otherwise a facade would hear its own
  // value back as a new choice.
  expect(changed).not.toHaveBeenCalled();
});

// In the second row `accept` admits images, yet the camera is not offered because the extensions
// name only pdf.
it.each([
  [{}, true],
  [{ allowedExtensions: ['pdf'], accept: 'image/*' }, false],
  [{ allowedExtensions: ['png', 'JPG'] }, true],
  [{ accept: '.pdf' }, false],
  [{ accept: 'image/*' }, true],
])('with the rules %o offers the camera: %s', (rules, offers) => expect(takesPhotos(rules)).toBe(offers));
