import { Pipe, type PipeTransform } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

const KEY = /^(common|public|private|components|file_input|qui-component)(\.[\w-]+)+$/;

/** For inputs that take a text key or a finished text: translates the one and shows the other as it is. */
@Pipe({ name: 'label', pure: false })
export class LabelPipe extends TranslatePipe implements PipeTransform {
  override transform(text: string | null | undefined, params?: object): string {
    return text && KEY.test(text) ? (super.transform(text, params) as string) : (text ?? '');
  }
}
