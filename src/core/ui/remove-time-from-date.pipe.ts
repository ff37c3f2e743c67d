/*
 * Cuts a date and time at its first T, in either case; empty input gives undefined.
 */
import { Pipe, PipeTransform } from '@angular/core';

/** 2021-05-09T00:00:00 as 2021-05-09. */
@Pipe({ name: 'removeTimeFromDate' })
export class RemoveTimeFromDatePipe implements PipeTransform {
  transform(value: string | null | undefined): string | undefined {
    return value ? value.split(/t/i, 1)[0] : undefined;
  }
}
