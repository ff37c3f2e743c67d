import { Injectable } from '@angular/core';
import { type InterpolationParameters, provideTranslateParser, TranslateDefaultParser } from '@ngx-translate/core';

/** Fills a text with what it names. Where that is missing, the text is left out: nobody should read "{{amount}}". */
@Injectable()
class WholeTextParser extends TranslateDefaultParser {
  protected override interpolateString(text: string, params?: InterpolationParameters): string {
    const isMissing = ([, name = '']: RegExpExecArray) =>
      this.getInterpolationReplacement(params ?? {}, name) === undefined;
    return params && [...text.matchAll(this.templateMatcher)].some(isMissing)
      ? ''
      : super.interpolateString(text, params);
  }

  protected override formatValue(value: unknown): string | undefined {
    return value === null || Number.isNaN(value) ? undefined : super.formatValue(value);
  }
}

export const wholeTextParser = provideTranslateParser(WholeTextParser);
