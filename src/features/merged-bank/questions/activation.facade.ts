import { inject } from '@angular/core';
import { concatMap, defer, filter, forkJoin, Observable, of, take, tap } from 'rxjs';

import { AccountDocumentUpload } from '#api/records/accounts/activation';
import { DependentInformation, DependentsRequest } from '#api/records/personal-info/dependents';
import { IndividualPEPDetails, RelativePEPDetails } from '#api/records/personal-info/kyc';
import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { CustomerPrivateApi } from '#features/personal-info/api/customer-private.api';
import { type KycChanges } from '#features/personal-info/kyc/kyc-record.types';
import { PersonalInfoTaxResidencyFacade } from '#features/personal-info/tax-residency.facade';
import { QuiLanguageService } from '#kit/services/language.service';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { describeCode } from '#shared/reference/code-field';
import { CommonFacade } from '#shared/reference/common.facade';
import { type KeyDescription } from '#shared/reference/reference-lists';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

import { OpenAccountPrivateApi } from '../api/open-account-private.api';
import { OpenAccountV2PrivateApi } from '../api/open-account-v2-private.api';
import { privateActivateAccount } from '../merged-bank.flow-names';
import { highRiskPepOptions } from '../merged-bank.options';
import { Answers, type Dependant, taxDeclaration } from './answers';
import type { ActivationStep } from './roads';

const { dependants, pepRelated, taxResidency, upload } = privateActivateAccount.steps;

export class ActivationState {
  readonly answers = new Answers();
  /** What the bank has got already, by the name of the request. */
  readonly sent = new Map<string, string>();
  resultStep?: ActivationStep;
}

/** What the two activations share: the road through the questions, and the requests at its end. */
export abstract class ActivationFacade<State extends ActivationState = ActivationState> extends CustomerFacade<State> {
  protected readonly customerApi = inject(CustomerPrivateApi);
  protected readonly loginFacade = inject(LoginFacade);
  private readonly commonFacade = inject(CommonFacade);
  private readonly language = inject(QuiLanguageService);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly openAccountApi = inject(OpenAccountPrivateApi);
  private readonly openAccountV2Api = inject(OpenAccountV2PrivateApi);
  private readonly taxFacade = inject(PersonalInfoTaxResidencyFacade);

  /** The steps that the answers so far lead through. */
  abstract get road(): ActivationStep[];

  /** Asks the bank what it has to say about this page, and answers whether the customer may go on. */
  protected abstract mayLeave(step: string): Observable<boolean>;

  /** Sends everything, and answers the step that tells the result. */
  protected abstract completeApplication(): Observable<ActivationStep>;

  get answers(): Answers {
    return this.state.answers;
  }

  /** Known once the bank has everything. */
  get resultStep(): ActivationStep | undefined {
    return this.state.resultStep;
  }

  /** Whether the bank reviews exposed and high-risk customers through the app. */
  get isPepEnabled(): boolean {
    return this.menuOptions.getAvailableFeatures(highRiskPepOptions).length > 0;
  }

  stepAfter(step: string): ActivationStep | undefined {
    return this.road.find((_next, index, road) => road[index - 1] === step);
  }

  stepBefore(step: string): ActivationStep | undefined {
    return this.road.find((_previous, index, road) => road[index + 1] === step);
  }

  /**
   * What Next does on every page. It answers the step to show, or null for a customer who has to visit a branch, and
   * ends without an answer when the code is given up.
   */
  proceed(step: string): Observable<ActivationStep | null> {
    const { state } = this;
    const lookup$: Observable<unknown> = step === dependants ? this.postDependents() : of(null);
    return lookup$.pipe(
      concatMap(() => this.mayLeave(step)),
      concatMap((mayLeave) => {
        if (!mayLeave) return of(null);
        const following = this.stepAfter(step);
        return following
          ? of(following)
          : this.completeApplication().pipe(tap((result) => (state.resultStep = result)));
      }),
    );
  }

  protected postHighRiskUserPrivate(occupation: string | undefined): Observable<unknown> {
    const { answers } = this;
    return this.loginFacade.userDataResponse.valueNotNull$.pipe(
      take(1),
      concatMap(({ nationalIdNumber }) =>
        this.openAccountV2Api.postRisk({
          body: new OnlineAccountOpening({ occupation, onlineAccountOpeningId: nationalIdNumber }),
        }),
      ),
      tap((risk) => (answers.highRiskResponse = risk)),
    );
  }

  /** Whom the bank's checks are about. */
  protected get applicant(): OnlineAccountOpening {
    const { onlineAccountOpeningId, idType } = this.answers.highRiskResponse ?? {};
    return new OnlineAccountOpening({ onlineAccountOpeningId, idType });
  }

  /** Another try skips a request that has succeeded, unless the customer has changed what it carries. */
  protected once(name: string, content: unknown, request$: Observable<unknown>): Observable<unknown> {
    const { sent } = this.state;
    const text = JSON.stringify(content);
    return defer(() => (sent.get(name) === text ? of(null) : request$.pipe(tap(() => sent.set(name, text)))));
  }

  protected saveCustomerFATCA(): Observable<unknown> {
    const { taxResident } = this.answers.pepQuestionsFields;
    const entered = this.road.includes(taxResidency) ? structuredClone(this.answers.taxResidencyFields) : undefined;
    const declaration$ = this.taxFacade.loadCustomerFATCADetails().pipe(
      concatMap((onFile) => this.taxFacade.doUpdateCustomerFATCADetails(taxDeclaration(onFile, taxResident, entered))),
      filter(({ isSuccessMfa }) => isSuccessMfa),
    );
    return this.once('tax', [taxResident, entered], declaration$);
  }

  protected savePepDetails(): Observable<unknown> {
    const { answers, road } = this;
    if (road.includes(dependants)) {
      const body = new IndividualPEPDetails({
        relatedDetails: [...answers.foundDependants, ...answers.addedDependants],
      });
      return this.once('dependants', body.json(), this.openAccountApi.postRetrieveIndividualPepDetails({ body }));
    }
    if (!road.includes(pepRelated)) return of(null);
    const body = new RelativePEPDetails(answers.pepRelatedFields);
    return this.once('relative', body.json(), this.openAccountApi.postCaptureIndividualPepDetails({ body }));
  }

  protected uploadSalaryCertificate(accountNumber?: string): Observable<unknown> {
    const certificate = this.answers.uploadDocument();
    if (!certificate || !this.road.includes(upload)) return of(null);
    const body = new AccountDocumentUpload({
      accountNumber,
      data: certificate.fileContent,
      name: certificate.fileName,
    });
    return this.openAccountV2Api.postUploadSalaryCertificate({ body });
  }

  /** The answers about wealth, for the financial details of the customer's record. */
  protected get wealthChanges(): KycChanges['financialDetails'] {
    if (!this.road.includes(upload)) return {};
    const { answers } = this;
    const { wealthLevel, sourceOfWealth } = answers.highRiskFields;
    const [country1 = null, country2 = null, country3 = null] = answers.selectedCountries();
    return {
      sourceOfWealthDetails: {
        wealthLevel,
        wealthLevelDesc: answers.textOf('wealth', wealthLevel),
        additionalWealthDetails: sourceOfWealth,
        additionalWealthDetailsDesc: answers.textOf('wealthSource', sourceOfWealth),
      },
      mainThreeCountriesToTransferToAndFrom: { country1, country2, country3 },
    };
  }

  private postDependents(): Observable<unknown> {
    const { answers } = this;
    const body = new DependentsRequest({ iqama: answers.lookup.nationalID });
    return forkJoin([this.openAccountApi.postDependents({ body }), this.commonFacade.getDependentIDType()]).pipe(
      tap(([found, idTypes]) => (answers.foundDependants = found.map((person) => this.dependantOf(person, idTypes)))),
    );
  }

  private dependantOf(person: DependentInformation, idTypes: KeyDescription[]): Dependant {
    const names =
      this.language.currentLanguageCode === 'ar'
        ? [person.firstName, person.fatherName, person.grandName, person.familyName]
        : [person.englishFirstName, person.englishSecondName, person.englishThirdName, person.englishLastName];
    const dependentIdType = person.dependentId?.[0]; // the first digit tells a national ID from an Iqama
    return {
      realationShip: person.kinshipDesc,
      relationShip: person.kinshipDesc,
      dependentName: names.filter(Boolean).join(' '),
      dependentIdType,
      dependentIdTypeDescription: describeCode(idTypes, dependentIdType),
      dependentIdNumber: person.dependentId,
    };
  }
}

/** Runs each request after the answer to the one before. One that ends without an answer ends them all. */
export const inTurn = (...requests: Observable<unknown>[]): Observable<unknown> =>
  requests.reduce((before$, request$) => before$.pipe(concatMap(() => request$)));
