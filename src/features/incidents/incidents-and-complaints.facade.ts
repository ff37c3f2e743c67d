/*
 * Lists and rates complaints, and carries a new one from its subject to its registration. The
 * steps share one draft: the subject supplies the codes, loadFieldList stores which fields the
 * bank asks for, getOptionsOf finds the choices for a field, and registerComplaint joins the draft
 * with the answers. The subject has to be set before the fields are loaded, because the codes are
 * read from the draft at that moment. Listing, PDF and rating leave the draft alone.
 */
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable, of, take, tap } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { ComplaintDetail, ComplaintPdfRequest } from '#api/records/incidents/complaints';
import { ComplaintEvaluation } from '#api/records/incidents/evaluation';
import {
  ComplaintsArea,
  ComplaintsField,
  ComplaintsFieldsRequest,
  ComplaintsService,
  ComplaintsSubArea,
} from '#api/records/incidents/forms';
import { ComplaintsRequestTransaction } from '#api/records/incidents/registration';
import { toChooseFrom } from '#core/http/response';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { FileModel } from '#core/ui/file-model';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { type AnyCard, numberOf } from '#shared/cards/card';
import { CustomerFacade } from '#shared/session/customer-facade';
import { accountNumber, cardNumber } from '#shared/wording/account-number';

import { ComplaintsPrivateApi, ComplaintsRegistrationPrivateApi } from './api/complaints-private.api';

/** What a complaint is about, down to its last level. */
export interface ComplaintSubject {
  readonly area: ComplaintsArea;
  readonly subArea?: ComplaintsSubArea;
  readonly service?: ComplaintsService;
}

/** One choice of a field: what is sent, and what the customer reads. */
export interface FieldOption {
  readonly value: string;
  readonly text: string;
  /**
   * Set only for choices that come straight from the field's own values, not for accounts or
   * cards.
   */
  readonly parentCode?: string;
  /** For a field that asks for a card. */
  readonly card?: AnyCard;
}

/** The field that holds the text of the first page. */
export const DESCRIPTION = 'srDescription';

/** The complaint that is being written. */
export class ComplaintDraft {
  subject?: ComplaintSubject;
  readonly texts: { description?: string } = {};
  readonly fileInput = signal<FileModel | undefined>(undefined);
  /**
   * Without the description, which the draft keeps in its texts.
   */
  fields: readonly ComplaintsField[] = [];
  readonly registration = new FacadeStore<ComplaintsRequestTransaction>();
}

/** The customer's complaints, and a new one. */
@Injectable({ providedIn: 'root' })
export class IncidentsAndComplaintsFacade extends CustomerFacade<ComplaintDraft> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly complaintsApi = inject(ComplaintsPrivateApi);
  private readonly registrationApi = inject(ComplaintsRegistrationPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // A function rather than a draft, so that the base class does the creating.
    super(() => new ComplaintDraft());
  }

  get draft(): ComplaintDraft {
    return this.state;
  }

  /** Before the flow starts: the transaction that the complaint is about. */
  set transactionData({ accountTransaction }: { accountTransaction?: { transactionDescription?: string } }) {
    // A call without a transaction also replaces a description that was there before.
    this.draft.texts.description = accountTransaction?.transactionDescription ?? '';
  }

  loadIncidentList(): Observable<ComplaintDetail[]> {
    return this.complaintsApi.getComplaintsPrivate({ query: { page: 0 } });
  }

  getIncidentPdf({ complaintNumber }: ComplaintDetail): Observable<Blob> {
    return this.complaintsApi.getPdf({ body: new ComplaintPdfRequest({ number: complaintNumber, status: null }) });
  }

  evaluate({ complaintNumber }: ComplaintDetail, stars: number, evaluationComments?: string): Observable<unknown> {
    // The stars are sent as text: 4 becomes '4'.
    const body = new ComplaintEvaluation({
      srNumber: complaintNumber,
      evaluationStars: String(stars),
      evaluationComments,
    });
    return this.complaintsApi.postEvaluation({ body });
  }

  loadSubjectList(): Observable<ComplaintsArea[]> {
    return this.complaintsApi
      .getAreasSubareasServices({ query: { transactionCode: 'GNCM', transactionType: 'G' } })
      .pipe(map(toChooseFrom));
  }

  loadFieldList(): Observable<unknown> {
    // The draft is taken at the call, so a late answer lands in the draft that asked for it. The
    // description is dropped from the fields because registerComplaint adds it itself and it would
    // otherwise be sent twice. An answer without a list leaves no fields.
    const { draft } = this;
    return this.complaintsApi
      .getFields({ body: new ComplaintsFieldsRequest(this.codes()) })
      .pipe(
        tap(
          ({ fieldsList = [] }) =>
            (draft.fields = fieldsList.filter(({ attributeName }) => attributeName !== DESCRIPTION)),
        ),
      );
  }

  /** The bank names an account by the `code` of a value, and a card by its `description`. */
  getOptionsOf({ selectValues = [], valueOrigin }: ComplaintsField): Observable<FieldOption[]> {
    // Keeps what the customer holds and the field also names, in the order of the customer's list.
    // If the field names accounts 1 and 3 and the customer holds 1 and 2, only 1 is offered.
    const offered = (key: 'code' | 'description', options: FieldOption[]) =>
      options.filter(({ value }) => selectValues.some((named) => named[key] === value));
    const cardOptions = (cards: readonly AnyCard[]) =>
      offered(
        'description',
        cards.map((card) => ({ card, value: numberOf(card), text: cardNumber(numberOf(card)) })),
      );
    switch (valueOrigin) {
      case 'ACCOUNT': {
        // An empty list counts as not loaded and is asked for again. Taking one value makes the
        // result complete even if the accounts facade goes on emitting. The marks around the
        // number keep it left to right inside Arabic text.
        const held = this.accountsFacade.accountsFound;
        return (held?.length ? of(held) : this.accountsFacade.getAccounts()).pipe(
          take(1),
          map((accounts) =>
            offered(
              'code',
              accounts.map(({ number = '', nickName = '' }) => ({
                value: number,
                text: `${nickName} \u2066${accountNumber(number)}\u2069`.trim(),
              })),
            ),
          ),
        );
      }
      case 'CREDITCARD':
        return this.cardsApi.getCredit().pipe(map(cardOptions));
      case 'DEBITCARD':
        return this.cardsApi.getDebit().pipe(map(cardOptions));
      // Here the field's own values are the choices, with nothing to match them against. A value
      // without a description shows its code.
      default:
        return of(
          selectValues.map(({ code = '', description = code, parentCode }) => ({
            value: code,
            text: description,
            parentCode,
          })),
        );
    }
  }

  registerComplaint(answers: readonly KeyDescriptionResponse[]): Observable<MfaCheckResult> {
    const { subject, texts, registration } = this.draft;
    const document = this.draft.fileInput();
    // The description goes first among the fields, followed by the answers. A file is optional:
    // without one filesBase64 stays undefined, otherwise it is a list of one, keyed by the file's
    // name.
    const body = new ComplaintsRequestTransaction({
      ...this.codes(),
      complaintType: subject?.area.complaintType,
      fields: [new KeyDescriptionResponse({ key: DESCRIPTION, description: texts.description }), ...answers],
      filesBase64: document && [
        new KeyDescriptionResponse({ key: document.fileName, description: document.fileContent }),
      ],
    });
    // The api's two phases, this body and the draft's store make up one run, so what the run
    // stores belongs to the draft.
    return this.transactions.run({ ...this.registrationApi.registrations, body, store: registration });
  }

  private codes() {
    // Without a subject all three codes are undefined. The service is tested before its code
    // becomes text, as String would otherwise turn a missing one into the word 'undefined'.
    const { area, subArea, service } = this.draft.subject ?? {};
    return { areaCode: area?.code, subAreaCode: subArea?.code, serviceCode: service && String(service.code) };
  }
}
