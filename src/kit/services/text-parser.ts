import { Injectable } from '@angular/core';
import { type InterpolationParameters, provideTranslateParser, TranslateDefaultParser } from '@ngx-translate/core';

/**
 * Fills a text with what it names. Where that is missing, the text is left out: nobody should read "{{amount}}". A label
 * of the bank's server may name something that the app has never heard of; that alone is left out.
 */
@Injectable()
class WholeTextParser extends TranslateDefaultParser {
  protected override interpolateString(text: string, params?: InterpolationParameters): string {
    if (!params) return text;
    let isWhole = true;
    const filled = text.replace(this.templateMatcher, (_gap, name: string) => {
      const value = this.getInterpolationReplacement(params, name);
      if (value === undefined && name in params) isWhole = false;
      return value ?? '';
    });
    return isWhole ? filled : '';
  }

  protected override formatValue(value: unknown): string | undefined {
    return value === null || Number.isNaN(value) ? undefined : super.formatValue(value);
  }
}

export const wholeTextParser = provideTranslateParser(WholeTextParser);
