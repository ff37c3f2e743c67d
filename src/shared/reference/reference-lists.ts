/*
 * Brings together the lists a customer chooses from, whether they come from the bank or with the
 * app. Requests to the bank run through `loader.during`, apart from the sorted home countries, so
 * `loader$` can report them in one place. Tables that ship with the app go through `codeTable`,
 * which loads them on demand and picks the language. Both kinds end as the same pairs of code and
 * text, which `offerCodes` can put into a field. No result is kept here, so a caller that needs a
 * list twice has to hold on to it.
 */
import { inject } from '@angular/core';
import { defer, forkJoin, map, Observable } from 'rxjs';

import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { Loader } from '#core/records/loader';
import { QuiLanguageService } from '#kit/services/language.service';

import { CurrenciesV2PrivateApi } from './api/currencies-v2-private.api';
import { MonthlyIncomePaymentMethodPublicApi } from './api/monthly-income-payment-method-public.api';
import { OnlineAccountOpeningV1PublicApi } from './api/online-account-opening-v1-public.api';
import {
  AcademicQualificationsApi,
  AdditionalIncomePrivateApi,
  CountriesPrivateApi,
  EducationLevelsPrivateApi,
  EmploymentsStatusPrivateApi,
  FatcaCountriesPrivateApi,
  MaritalStatusPrivateApi,
  MonthlyIncomesInformationPrivateApi,
  MonthlyIncomesPrivateApi,
  OccupationsPrivateApi,
  ReasonsPrivateApi,
  ResidencesPrivateApi,
} from './api/reference-lists.api';
import type * as CodeTables from './code-tables';

/** A code for the bank and its text for the customer. */
export type KeyDescription = Pick<KeyDescriptionResponse, 'key' | 'description'>;
/**
 * Wide enough for the bank's records and for the plain rows of `inLanguage`, so callers needn't
 * know where a list comes from.
 */
type List = Observable<KeyDescription[]>;

/**
 * `additionalIncomeInfo` is filled by `getAdditionalIncome`, not by the method
 * `getAdditionalIncomeInfo`, which gives amounts.
 */
export interface IncomeOptions {
  mainRevenueInfo: KeyDescription[];
  additionalIncomeInfo: KeyDescription[];
}

/** What customers choose from when the bank gets to know them. A list comes once, or fails. */
export abstract class ReferenceLists {
  /**
   * `inject` works in field initialisers only while Angular creates the object, so a subclass has
   * to come from the injector, as `CommonFacade` does, and not from a plain `new`.
   */
  private readonly academicQualificationsApi = inject(AcademicQualificationsApi);
  private readonly additionalIncomePrivateApi = inject(AdditionalIncomePrivateApi);
  private readonly countriesPrivateApi = inject(CountriesPrivateApi);
  private readonly currencies = inject(CurrenciesV2PrivateApi);
  private readonly educationLevelsPrivateApi = inject(EducationLevelsPrivateApi);
  private readonly employmentsStatus = inject(EmploymentsStatusPrivateApi);
  private readonly fatcaCountriesPrivateApi = inject(FatcaCountriesPrivateApi);
  private readonly maritalStatusPrivateApi = inject(MaritalStatusPrivateApi);
  private readonly monthlyIncomeInfo = inject(MonthlyIncomesInformationPrivateApi);
  private readonly monthlyIncomePaymentMethodPublicApi = inject(MonthlyIncomePaymentMethodPublicApi);
  private readonly monthlyIncomes = inject(MonthlyIncomesPrivateApi);
  private readonly occupations = inject(OccupationsPrivateApi);
  private readonly onlineAccount = inject(OnlineAccountOpeningV1PublicApi);
  private readonly reasons = inject(ReasonsPrivateApi);
  private readonly residencesPrivateApi = inject(ResidencesPrivateApi);
  private readonly language = inject(QuiLanguageService);

  /**
   * One loader for the whole instance: `loader$` doesn't tell which request is under way.
   * Subclasses share it; `CommonFacade` hands it to `askInto`.
   */
  protected readonly loader = new Loader();

  get loader$() {
    return this.loader.isLoading$;
  }

  // Work and income

  getEmployment(): List {
    return this.loader.during(this.employmentsStatus.getEmploymentsStatusOaoPrivate());
  }
  /**
   * The status goes into the path as it is. There is no fallback to the full list, as
   * `getPrimaryIncomeAmount` has, so call this once a status is chosen.
   */
  getOccupations(empStatus: string): List {
    return this.loader.during(this.occupations.getOccupationsPrivateByEmpStatus({ params: { empStatus } }));
  }
  /** Where the main income comes from. */
  getPrimarySourceIncome(empStatus: string): List {
    return this.loader.during(this.monthlyIncomes.getMonthlyIncomesPrivateByEmpStatus({ params: { empStatus } }));
  }
  /** How much it is: the ranges of one occupation, or all of them. */
  getPrimaryIncomeAmount(occupationCode?: string): List {
    // An empty string counts as no occupation too, so the path with the placeholder is never asked
    // for with an empty code.
    if (!occupationCode) return this.loader.during(this.monthlyIncomeInfo.getMonthlyIncomesInformationPrivate());
    const params = { occupationCode };
    return this.loader.during(this.monthlyIncomeInfo.getMonthlyIncomesInformationPrivateByOccupationCode({ params }));
  }
  getAdditionalIncome(): List {
    return this.loader.during(this.additionalIncomePrivateApi.getAdditionalIncomePrivate());
  }
  /**
   * The same amounts as for the main income, without narrowing them to an occupation.
   */
  getAdditionalIncomeInfo(): List {
    return this.getPrimaryIncomeAmount();
  }
  getAdditionalIncomeProof(): List {
    return this.loader.during(this.onlineAccount.getProofMainIncome());
  }
  getPaymentMethod(): List {
    return this.loader.during(this.monthlyIncomePaymentMethodPublicApi.getMonthlyIncomePaymentMethodPublic());
  }
  getWealthLevel(): List {
    return this.loader.during(this.onlineAccount.getWealthLevels());
  }
  getSourceOfWealth(): List {
    return this.codeTable((tables) => tables.sourcesOfWealth);
  }

  loadTundraFormData(occupationCode?: string): Observable<IncomeOptions> {
    // `forkJoin` emits once, after both lists have completed, and fails as soon as one of them
    // fails; a form never gets just half of its options.
    return forkJoin({
      mainRevenueInfo: this.getPrimaryIncomeAmount(occupationCode),
      additionalIncomeInfo: this.getAdditionalIncome(),
    });
  }

  // The account

  getOpeningPurpose(): List {
    return this.loader.during(this.reasons.getReasonsPrivate());
  }
  getCurrenciesAllowForOpening(): List {
    return this.loader.during(this.currencies.getAllowForOpening());
  }

  // Countries

  getMainCountriesTransfer(): List {
    // The same request as in `getHomeCountries`; a change to that endpoint shows in both choices.
    return this.loader.during(this.onlineAccount.getCountries());
  }
  /** Names of countries by their codes. */
  getCountriesFATCA(): Observable<Record<string, string>> {
    return this.loader.during(this.fatcaCountriesPrivateApi.getFatcaCountriesPrivate());
  }
  getHomeCountries(): List {
    return this.loader.during(this.onlineAccount.getCountries());
  }
  /** In the order of the customer's alphabet. */
  getHomeCountriesPrivate(): List {
    // `compare` may be taken off the collator because its getter returns a bound function. The
    // language is read when the method is called, not when the list arrives.
    const { compare } = new Intl.Collator(this.language.currentLanguageCode);
    // Sorts the delivered array in place. A missing description counts as '' and comes first:
    // Oman, none, Bahrain becomes none, Bahrain, Oman.
    return this.countriesPrivateApi
      .getCountriesPrivate()
      .pipe(map((list) => list.sort((a, b) => compare(a.description ?? '', b.description ?? ''))));
  }

  // The person

  getEducationLevels(): List {
    return this.loader.during(this.educationLevelsPrivateApi.getEducationLevelsV2Private());
  }
  getAcademicQualifications(): List {
    return this.loader.during(this.academicQualificationsApi.getAcademicQualificationsPrivate());
  }
  getMaritalStatusPrivateApi(): List {
    return this.loader.during(this.maritalStatusPrivateApi.getMaritalStatusPrivate());
  }
  getResidencesPrivateApi(): List {
    return this.loader.during(this.residencesPrivateApi.getResidencesPrivate());
  }
  getRelationShipType(): List {
    return this.codeTable((tables) => tables.relationshipTypes);
  }
  /**
   * Only '01' gives the relatives. '02' gives the codes '11' to '14', and so do null, undefined
   * and any other value, so a caller should wait for a type before it offers this list.
   */
  getRelationShip(type?: string | null): List {
    return this.codeTable(({ FAMILY, familyRelationships, workRelationships }) =>
      type === FAMILY ? familyRelationships : workRelationships,
    );
  }
  getDependentIDType(): List {
    return this.codeTable((tables) => tables.identityDocuments);
  }
  /** Titles of politically exposed persons. */
  getPepTitle(): List {
    return this.codeTable((tables) => tables.titles);
  }

  /** A list that comes with the app. */
  private codeTable(choose: (tables: typeof CodeTables) => readonly CodeTables.CodeRow[]): List {
    // `defer` puts the import off until someone subscribes, and the type-only import at the top
    // keeps the tables out of the main bundle. A failed import arrives as an error of the stream.
    // The language is read once the tables are there: '004' reads 'إرث' for 'ar' and 'Inheritance'
    // for any other code. A later switch of language needs a new call.
    return defer(() => import('./code-tables')).pipe(
      map((tables) => tables.inLanguage(choose(tables), this.language.currentLanguageCode)),
    );
  }
}
