/*
 * Lists statements and reports what the customer does with them; loading the file or further
 * statements is left to the parent. A tap on a button emits that row's statement through `chosen`,
 * and reaching the end of the list emits `endReached`. While the parent holds `isBusy` true, the
 * list is inert and a loader shows, so no second file can be picked.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListModule } from '#kit/display/list/list.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { BankDatePipe } from '#shared/wording/wording.pipes';

/** What accounts and cards both say of a statement. */
export interface ListedStatement {
  /**
   * Used here only for the `data-test` value of the row.
   */
  readonly cacheIndex?: number;
  /**
   * Heads the row and names the month on the button. If it is missing or empty, the formatted date
   * takes its place.
   */
  readonly monthDesc?: string;
  /**
   * Without a date to show, the line below the heading is left out.
   */
  readonly statementDate?: string;
}

/** Monthly statements, each with a button for its file. */
@Component({
  selector: 'app-statement-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [BankDatePipe, QuiButtonModule, QuiListModule, QuiLoaderFullComponent, TranslatePipe],
  template: `
    <qui-list [inert]="isBusy()" [data]="statements()" (scrollCompleted)="endReached.emit()">
      <ng-template let-statement>
        <div class="statement" [attr.data-test]="'statement-' + statement.cacheIndex">
          @let date = statement.statementDate | bankDate;
          <div>
            <h2>{{ statement.monthDesc || date }}</h2>
            @if (date) {
              <p>{{ dateText() | translate: { date } }}</p>
            }
          </div>
          <qui-button
            type="compact"
            icon="download-alt"
            [label]="downloadText() | translate: { month: statement.monthDesc || date }"
            (execute)="chosen.emit(statement)"
          />
        </div>
      </ng-template>
    </qui-list>
    <qui-loader-full [isLoading]="isBusy()" />
  `,
  styleUrl: './statement-list.component.scss',
})
export class StatementListComponent<Statement extends ListedStatement> {
  readonly statements = input.required<readonly Statement[]>();
  /** Keys: the line with the `date`, and the name of the button for a `month`. */
  readonly dateText = input.required<string>();
  readonly downloadText = input.required<string>();
  /** A file is on its way. */
  readonly isBusy = input(false);

  /**
   * Emits the same object that came in through `statements`, in the caller's own type, so fields
   * beyond `ListedStatement` are still there.
   */
  readonly chosen = output<Statement>();
  readonly endReached = output();
}
