/*
 * Gives each kind of reference list its own small service over one shared GET. A service sets
 * `path` and passes `list` the segment below it, empty for the whole list or with a placeholder
 * for a part of it; `list` then turns the answer into `KeyDescriptionResponse` records. Two
 * answers have another shape and call `send` themselves: the FATCA countries and the full list of
 * monthly incomes. `ReferenceLists` injects most of these services and adds the loader; nothing is
 * kept here.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse, KeyIntegerDescriptionResponse } from '#api/records/common/key-description';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

type Options = ApiCallOptions;
type List = Observable<KeyDescriptionResponse[]>;

/** Codes with their texts, in the order of the bank. Each service below reads one kind of them. */
abstract class ReferenceListApi extends RestApi {
  /**
   * `below` is what follows the `path` of the subclass: '' reads the whole list, '/{{empStatus}}'
   * the part for one status. A list of another record type can't go through here, since the
   * mapping is fixed.
   */
  protected list(below: string, options?: Options): List {
    return this.send('GET', below, options).pipe(map(listOf(KeyDescriptionResponse)));
  }
}

@Injectable({ providedIn: 'root' })
export class EducationLevelsV1PrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/education_levels';

  getEducationLevelsPrivate(options?: Options): List {
    return this.list('', options);
  }
}

/**
 * The class without a version in its name reads v2, and `EducationLevelsV1PrivateApi` reads v1.
 * `ReferenceLists.getEducationLevels` uses this one.
 */
@Injectable({ providedIn: 'root' })
export class EducationLevelsPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v2/education_levels';

  getEducationLevelsV2Private(options?: Options): List {
    return this.list('', options);
  }
}

@Injectable({ providedIn: 'root' })
export class AcademicQualificationsApi extends ReferenceListApi {
  protected readonly path = '/private/v1/academic_qualifications';

  getAcademicQualificationsPrivate(options?: Options): List {
    return this.list('', options);
  }
}

@Injectable({ providedIn: 'root' })
export class CountriesPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/countries';

  getCountriesPrivate(options?: Options): List {
    return this.list('', options);
  }
}

@Injectable({ providedIn: 'root' })
export class FatcaCountriesPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/fatca_countries';

  /** The one list that comes as an object: names of countries by their codes. */
  getFatcaCountriesPrivate(options?: Options): Observable<Record<string, string>> {
    // Goes round `list`, which expects an array of records; the object is handed on as it came,
    // with the codes as its keys.
    return this.send('GET', '', options).pipe(map(({ json }) => json));
  }
}

@Injectable({ providedIn: 'root' })
export class MaritalStatusPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/marital_status';

  getMaritalStatusPrivate(options?: Options): List {
    return this.list('', options);
  }
}

@Injectable({ providedIn: 'root' })
export class ResidencesPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/residences';

  getResidencesPrivate(options?: Options): List {
    return this.list('', options);
  }
}

@Injectable({ providedIn: 'root' })
export class EmploymentsStatusPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/employments_status_oao';

  getEmploymentsStatusOaoPrivate(options?: Options): List {
    return this.list('', options);
  }
}

@Injectable({ providedIn: 'root' })
export class OccupationsPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/occupations';

  getOccupationsPrivate(options?: Options): List {
    return this.list('', options);
  }
  getOccupationsPrivateByEmpStatus(options: Options): List {
    // The placeholder has the name of the key that `ReferenceLists.getOccupations` puts in
    // `params`, so both have to be renamed together. That is also why `options` is required here
    // and optional above.
    return this.list('/{{empStatus}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class OccupationsPublicApi extends ReferenceListApi {
  protected readonly path = '/public/v1/occupations';

  getOccupationsPublic(options?: Options): List {
    return this.list('', options);
  }
  getOccupationsPublicByEmpStatus(options: Options): List {
    return this.list('/{{empStatus}}', options);
  }
}

/**
 * Asked by employment status, this gives `ReferenceLists` the sources of the main income; the
 * amounts come from `MonthlyIncomesInformationPrivateApi`.
 */
@Injectable({ providedIn: 'root' })
export class MonthlyIncomesPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/monthly_incomes';

  /**
   * The full list has its own record type, `KeyIntegerDescriptionResponse`, so it can't use
   * `list`; the part for one status below comes as ordinary codes with texts.
   */
  getMonthlyIncomesPrivate(options?: Options): Observable<KeyIntegerDescriptionResponse[]> {
    return this.send('GET', '', options).pipe(map(listOf(KeyIntegerDescriptionResponse)));
  }
  getMonthlyIncomesPrivateByEmpStatus(options: Options): List {
    return this.list('/{{empStatus}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/monthly_incomes_information';

  getMonthlyIncomesInformationPrivate(options?: Options): List {
    return this.list('', options);
  }
  /**
   * Needs `occupationCode` in `params`; a caller without one has to use the full list above, as
   * `ReferenceLists.getPrimaryIncomeAmount` does.
   */
  getMonthlyIncomesInformationPrivateByOccupationCode(options: Options): List {
    return this.list('/{{occupationCode}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class AdditionalIncomePrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/additional_income';

  getAdditionalIncomePrivate(options?: Options): List {
    return this.list('', options);
  }
}

/**
 * `ReferenceLists.getOpeningPurpose` offers these as the purposes of a new account.
 */
@Injectable({ providedIn: 'root' })
export class ReasonsPrivateApi extends ReferenceListApi {
  protected readonly path = '/private/v1/reasons';

  getReasonsPrivate(options?: Options): List {
    return this.list('', options);
  }
}
