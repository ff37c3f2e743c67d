import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse, KeyIntegerDescriptionResponse } from '#api/records/common/key-description';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';
import type { Response } from '#core/http/response';

type Options = ApiCallOptions;
type List = Observable<KeyDescriptionResponse[]>;

/** Codes with their texts, in the order of the bank. Each service below reads one kind of them. */
abstract class ReferenceListApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  protected list(path: string, options?: Options): List {
    return this.get(path, options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  protected get(path: string, options?: Options): Observable<Response> {
    return this.connection.request(jsonRequest('GET', `${this.api.prefix}${path}`, options));
  }
}

@Injectable({ providedIn: 'root' })
export class EducationLevelsV1PrivateApi extends ReferenceListApi {
  getEducationLevelsPrivate(options?: Options): List {
    return this.list('/private/v1/education_levels', options);
  }
}

@Injectable({ providedIn: 'root' })
export class EducationLevelsPrivateApi extends ReferenceListApi {
  getEducationLevelsV2Private(options?: Options): List {
    return this.list('/private/v2/education_levels', options);
  }
}

@Injectable({ providedIn: 'root' })
export class AcademicQualificationsApi extends ReferenceListApi {
  getAcademicQualificationsPrivate(options?: Options): List {
    return this.list('/private/v1/academic_qualifications', options);
  }
}

@Injectable({ providedIn: 'root' })
export class CountriesPrivateApi extends ReferenceListApi {
  getCountriesPrivate(options?: Options): List {
    return this.list('/private/v1/countries', options);
  }
}

@Injectable({ providedIn: 'root' })
export class FatcaCountriesPrivateApi extends ReferenceListApi {
  /** The one list that comes as an object: names of countries by their codes. */
  getFatcaCountriesPrivate(options?: Options): Observable<Record<string, string>> {
    return this.get('/private/v1/fatca_countries', options).pipe(map(({ json }) => json));
  }
}

@Injectable({ providedIn: 'root' })
export class MaritalStatusPrivateApi extends ReferenceListApi {
  getMaritalStatusPrivate(options?: Options): List {
    return this.list('/private/v1/marital_status', options);
  }
}

@Injectable({ providedIn: 'root' })
export class ResidencesPrivateApi extends ReferenceListApi {
  getResidencesPrivate(options?: Options): List {
    return this.list('/private/v1/residences', options);
  }
}

@Injectable({ providedIn: 'root' })
export class EmploymentsStatusPrivateApi extends ReferenceListApi {
  getEmploymentsStatusOaoPrivate(options?: Options): List {
    return this.list('/private/v1/employments_status_oao', options);
  }
}

@Injectable({ providedIn: 'root' })
export class OccupationsPrivateApi extends ReferenceListApi {
  getOccupationsPrivate(options?: Options): List {
    return this.list('/private/v1/occupations', options);
  }
  getOccupationsPrivateByEmpStatus(options: Options): List {
    return this.list('/private/v1/occupations/{{empStatus}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class OccupationsPublicApi extends ReferenceListApi {
  getOccupationsPublic(options?: Options): List {
    return this.list('/public/v1/occupations', options);
  }
  getOccupationsPublicByEmpStatus(options: Options): List {
    return this.list('/public/v1/occupations/{{empStatus}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesPrivateApi extends ReferenceListApi {
  getMonthlyIncomesPrivate(options?: Options): Observable<KeyIntegerDescriptionResponse[]> {
    return this.get('/private/v1/monthly_incomes', options).pipe(map(listOf(KeyIntegerDescriptionResponse)));
  }
  getMonthlyIncomesPrivateByEmpStatus(options: Options): List {
    return this.list('/private/v1/monthly_incomes/{{empStatus}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationPrivateApi extends ReferenceListApi {
  getMonthlyIncomesInformationPrivate(options?: Options): List {
    return this.list('/private/v1/monthly_incomes_information', options);
  }
  getMonthlyIncomesInformationPrivateByOccupationCode(options: Options): List {
    return this.list('/private/v1/monthly_incomes_information/{{occupationCode}}', options);
  }
}

@Injectable({ providedIn: 'root' })
export class AdditionalIncomePrivateApi extends ReferenceListApi {
  getAdditionalIncomePrivate(options?: Options): List {
    return this.list('/private/v1/additional_income', options);
  }
}

@Injectable({ providedIn: 'root' })
export class ReasonsPrivateApi extends ReferenceListApi {
  getReasonsPrivate(options?: Options): List {
    return this.list('/private/v1/reasons', options);
  }
}
