/*
 * Feeds two linked choice fields from one load of groups and billers. The constructor only creates
 * and links the fields, so loadOptions must be subscribed to before they have options. After that,
 * a change of group filters the billers kept in memory, without a new request.
 */
import { inject } from '@angular/core';
import { forkJoin, type Observable, tap } from 'rxjs';

import { BillerBasic } from '#api/records/sadad/billers';
import {
  choiceField,
  criterion,
  EVERY_OPTION,
  FilterFormModel,
  type FilterOption,
} from '#shared/payments/filter-fields';

import { BillPaymentFacade } from '../bills/bill-payment.facade';
import { nameOfBiller } from './biller-name';

/** The options of a filter's list, led by "Select all". */
export const withEveryOption = (text: string, options: readonly FilterOption[]): FilterOption[] => [
  { value: EVERY_OPTION, text },
  ...options,
];

/** A filter by group and biller. A new group narrows the billers and empties the chosen one. */
export abstract class BillerFilterFormModel extends FilterFormModel {
  private readonly facade = inject(BillPaymentFacade);
  private billers: readonly BillerBasic[] = [];

  readonly groupName: ReturnType<typeof choiceField>;
  readonly billerName: ReturnType<typeof choiceField>;

  protected constructor(
    groupLabel: string,
    billerLabel: string,
    emptyText: string,
    private readonly selectAll: string,
  ) {
    super();
    this.groupName = choiceField(groupLabel, emptyText);
    this.billerName = choiceField(billerLabel, emptyText);
    this.groupName.valueChange$.subscribe(() => {
      // Cleared before the list is replaced, so that a biller of the former group doesn't stay
      // chosen.
      this.billerName.clear();
      this.offerBillers();
    });
  }

  loadOptions(): Observable<unknown> {
    return forkJoin({ groups: this.facade.getBillersGroup(), billers: this.facade.getBillers() }).pipe(
      tap(({ groups, billers }) => {
        // Must be stored before offerBillers runs, since that method reads this field and would
        // otherwise offer the previous, at first empty, list.
        this.billers = billers;
        this.groupName.setData(
          withEveryOption(
            this.selectAll,
            groups.map(({ id, description }) => ({ value: String(id), text: description || String(id) })),
          ),
        );
        this.offerBillers();
      }),
    );
  }

  private offerBillers(): void {
    const group = criterion(this.groupName);
    // The group's value is text while billerGroups holds numbers, hence the conversion: "12"
    // matches a biller with [3, 12]. With a group chosen, a biller without billerGroups is left
    // out.
    const options = this.billers
      .filter(({ billerGroups }) => !group || billerGroups?.includes(Number(group)))
      .map((biller) => ({ value: biller.id ?? '', text: nameOfBiller(biller) }));
    this.billerName.setData(group ? options : withEveryOption(this.selectAll, options));
  }
}
