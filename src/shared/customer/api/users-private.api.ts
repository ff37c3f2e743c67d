/*
 * Gathers the requests about a customer under one base path. Methods pass their options to the
 * inherited `send` and shape the answer: `one` for a record, `listOf` for an array, `fileOf` for a
 * file, or the plain JSON or response. The fields made with `twoPhase` tie a record class to the
 * path of an order. The class keeps no answers and handles no errors, so both are up to the
 * caller. Options may be left out for a GET whose path has no placeholder.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StatementSettings } from '#api/records/accounts/statements';
import { AvatarImageDto } from '#api/records/common/images';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { MailResponse } from '#api/records/common/mail';
import { BooleanAndMessageResponse } from '#api/records/common/responses';
import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { ChangeMonthlyStatementPreference } from '#api/records/credit-cards/statements';
import { PelixDto, PelixTransaction } from '#api/records/e-services/pelix';
import { CurrentAccountAndCreditCardNotificationStatus } from '#api/records/notifications/preferences';
import { SMSNotificationActivationUpdate, SMSNotificationsContactDetails } from '#api/records/notifications/sms';
import {
  AddressVerification,
  AddressVerificationSettings,
  CityDTO,
  InternationalAddress,
  NationalAddress,
  NationalAddressODS,
} from '#api/records/personal-info/addresses';
import {
  CheckConfirmBlockedResult,
  CustomerInformation,
  UpdateMyInformation,
} from '#api/records/personal-info/details';
import { CustomerFATCADetails } from '#api/records/personal-info/fatca';
import { ExpiryDateNewerDto, KycIdInformation } from '#api/records/personal-info/identity';
import { CustomerHighRiskInd, KycPartyInformation } from '#api/records/personal-info/kyc';
import { CustomerRelationshipManagerDetails } from '#api/records/relationship-manager/manager';
import {
  ContactMeVideoAction,
  FeedbackAfterCallCodeResponse,
  VideoCallCreateActivityResponse,
} from '#api/records/relationship-manager/video-calls';
import { ChangePassword, ChangeUserId, ResetIVRPINPassword } from '#api/records/settings/credentials';
import { LanguageDetailsRest } from '#api/records/settings/language';
import { UserSettings } from '#api/records/settings/preferences';
import {
  SoftTokensResponse,
  TokenActivate,
  TokenChange,
  TokenCreate,
  TokenDeactivate,
} from '#api/records/settings/soft-tokens';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** What the bank keeps about a customer. The login requests the logged-in user through a service of its own. */
@Injectable({ providedIn: 'root' })
export class UsersPrivateApi extends RestApi {
  /**
   * Paths below are relative to this one, so `/avatar` means `/private/v1/users/avatar`. Fields
   * are set from top to bottom; standing first, it has its value before the `twoPhase` calls run.
   */
  protected readonly path = '/private/v1/users';

  /**
   * Like the fields after it, this is made once along with the service, which is provided in root,
   * so the screens share one object.
   */
  readonly pelixRegistrations = this.twoPhase(PelixTransaction, '/pelix');
  /**
   * The four token orders have a path and a record class each. None of them refreshes a list
   * fetched with `getTokens`, so a screen that shows one has to request it again.
   */
  readonly tokenOrders = this.twoPhase(TokenCreate, '/create_token');
  readonly tokenActivations = this.twoPhase(TokenActivate, '/activate_token');
  readonly tokenChanges = this.twoPhase(TokenChange, '/change_token');
  readonly tokenDeactivations = this.twoPhase(TokenDeactivate, '/deactivate_token');

  readonly changePasswords = this.twoPhase(ChangePassword, '/change_passwords');
  readonly changeMonthlyStatements = this.twoPhase(ChangeMonthlyStatementPreference, '/change_monthly_statements');
  readonly resetVrnPins = this.twoPhase(ResetIVRPINPassword, '/reset_vrn_pins');
  /**
   * The path is the same for switching on and switching off, so it cannot tell the bank which of
   * the two is meant.
   */
  readonly smsNotificationActivations = this.twoPhase(
    SMSNotificationActivationUpdate,
    '/sms_notification_activation_update/enable_or_disable',
  );

  /** The customer's photo. Without one the response has no image. */
  getAvatar(options?: ApiCallOptions): Observable<Blob | undefined> {
    // `responseType` asks for binary data in place of JSON, and `fileOf` takes the file out of the
    // response. The two belong together. A caller has to be ready for undefined.
    return this.send('GET', '/avatar', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * Goes the JSON way, unlike `getAvatar`: the answer becomes a record and not a file.
   */
  getAvatarDetails(options?: ApiCallOptions): Observable<AvatarImageDto> {
    return this.send('GET', '/avatar/details', options).pipe(map(one(AvatarImageDto)));
  }
  /**
   * Passes on the whole response. To show the new photo, a screen has to fetch it again.
   */
  postAvatar(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/avatar', options);
  }

  /** Asks the bank to call the customer. */
  postContactTicket(options: ApiCallOptions): Observable<unknown> {
    // The body is handed on as it came, typed `unknown`, so a caller that wants to use it has to
    // check its shape first. `CallBackFacade` sends its requests for a call through here.
    return this.send('POST', '/contact_ticket', options).pipe(map(({ json }) => json));
  }

  getRmDetails(options?: ApiCallOptions): Observable<CustomerRelationshipManagerDetails> {
    return this.send('GET', '/rm_details', options).pipe(map(one(CustomerRelationshipManagerDetails)));
  }
  getRelationshipManagerVideocallDetails(options?: ApiCallOptions): Observable<ContactMeVideoAction[]> {
    // The bank answers with an array here, so `listOf` makes a record of each entry. Using `one`
    // would treat the array itself as the record.
    return this.send('GET', '/relationship_manager/videocall_details', options).pipe(map(listOf(ContactMeVideoAction)));
  }
  postRelationshipManagerVideocall(options: ApiCallOptions): Observable<VideoCallCreateActivityResponse> {
    return this.send('POST', '/relationship_manager/videocall', options).pipe(
      map(one(VideoCallCreateActivityResponse)),
    );
  }
  /**
   * The codes come wrapped in a single record, hence `one` in spite of the plural in the path.
   */
  getRelationshipManagerCallFeedbackCodes(options?: ApiCallOptions): Observable<FeedbackAfterCallCodeResponse> {
    return this.send('GET', '/relationship_manager/call_feedback/codes', options).pipe(
      map(one(FeedbackAfterCallCodeResponse)),
    );
  }

  getAvailableLanguages(options?: ApiCallOptions): Observable<LanguageDetailsRest[]> {
    return this.send('GET', '/available_languages', options).pipe(map(listOf(LanguageDetailsRest)));
  }
  getDefaultSettings(options?: ApiCallOptions): Observable<UserSettings> {
    return this.send('GET', '/default_settings', options).pipe(map(one(UserSettings)));
  }
  getSmsContacts(options?: ApiCallOptions): Observable<SMSNotificationsContactDetails> {
    return this.send('GET', '/sms_contacts', options).pipe(map(one(SMSNotificationsContactDetails)));
  }
  /**
   * One record covers both the accounts and the cards, so a screen needs no second request for the
   * other kind.
   */
  getSmsCurrentAccountsAndCreditCards(
    options?: ApiCallOptions,
  ): Observable<CurrentAccountAndCreditCardNotificationStatus> {
    return this.send('GET', '/sms_current_accounts_and_credit_cards', options).pipe(
      map(one(CurrentAccountAndCreditCardNotificationStatus)),
    );
  }
  getSmsSettingsMonthlyStatementPreferencesDescription(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/smsSettings/monthlyStatementPreferencesDescription', options).pipe(
      map(listOf(KeyDescriptionResponse)),
    );
  }
  /**
   * Has no record class: the JSON comes through as it is, and the type `unknown` makes the caller
   * narrow it before use.
   */
  getNotificationActivationUpdateCheckServiceNotificationStatus(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/notification_activation_update/check_service_notification_status', options).pipe(
      map(({ json }) => json),
    );
  }
  /**
   * Handled like the check above. The comparison with the delivery code is made by the bank, and
   * the caller receives its bare answer.
   */
  getChangeMonthlyStatementsCheckStatementDeliveryCodeEqualsESTATEMENT(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/change_monthly_statements/check_statement_delivery_code_equals_ESTATEMENT', options).pipe(
      map(({ json }) => json),
    );
  }

  /** How the customer gets statements. */
  getStatements(options?: ApiCallOptions): Observable<StatementSettings> {
    // The constructor is called directly, in place of the `one` helper, so it has to cope with
    // whatever the body holds.
    return this.send('GET', '/statements', options).pipe(map(({ json }) => new StatementSettings(json)));
  }

  // Personal information
  readonly userIdChanges = this.twoPhase(ChangeUserId, '/change_user_ids');
  /**
   * This group stands between methods, yet it is set up together with the fields at the top when
   * the service is made.
   */
  readonly idExpiryUpdates = this.twoPhase(KycIdInformation, '/amend/update_expiry_info');
  /**
   * Shares its path with `postNationalAddress`, which sends a single request. A change of the path
   * has to be made in both places.
   */
  readonly nationalAddressUpdates = this.twoPhase(NationalAddress, '/national_address');
  /**
   * The record class is the one that `getFatcaDetails` and `getFatcaUpdateById` return, so a
   * change to it touches reading and writing alike.
   */
  readonly fatcaUpdates = this.twoPhase(CustomerFATCADetails, '/fatca/update');
  readonly informationUpdates = this.twoPhase(UpdateMyInformation, '/information/update');
  readonly addressVerifications = this.twoPhase(AddressVerification, '/validate_address_verification_code');

  getAbleToUpdateMyInfo(options?: ApiCallOptions): Observable<BooleanAndMessageResponse> {
    return this.send('GET', '/able_to_update_my_info', options).pipe(map(one(BooleanAndMessageResponse)));
  }
  getAddressVerification(options?: ApiCallOptions): Observable<AddressVerificationSettings> {
    return this.send('GET', '/address_verification', options).pipe(map(one(AddressVerificationSettings)));
  }
  getCheckConfirmBlocked(options?: ApiCallOptions): Observable<CheckConfirmBlockedResult> {
    return this.send('GET', '/check_confirm_blocked', options).pipe(map(one(CheckConfirmBlockedResult)));
  }
  /**
   * Has the same result type as `getAbleToUpdateMyInfo` but asks another path. The compiler will
   * not notice when the two are mixed up.
   */
  getCheckProfileUpdatable(options?: ApiCallOptions): Observable<BooleanAndMessageResponse> {
    return this.send('GET', '/check_profile_updatable', options).pipe(map(one(BooleanAndMessageResponse)));
  }
  getInformationHighrisk(options?: ApiCallOptions): Observable<CustomerHighRiskInd> {
    return this.send('GET', '/information/highrisk', options).pipe(map(one(CustomerHighRiskInd)));
  }
  getKycidInformation(options?: ApiCallOptions): Observable<KycPartyInformation> {
    return this.send('GET', '/kycid_information', options).pipe(map(one(KycPartyInformation)));
  }
  /**
   * Sends data to be checked and gets the outcome as a record. A negative outcome may therefore
   * arrive as a value, so the caller has to read the record and not just wait for an error.
   */
  postKycidValidateIdNumberFull(options: ApiCallOptions): Observable<ExpiryDateNewerDto> {
    return this.send('POST', '/kycid_validate_id_number_full', options).pipe(map(one(ExpiryDateNewerDto)));
  }
  getNationalAddressCities(options?: ApiCallOptions): Observable<CityDTO> {
    return this.send('GET', '/national_address/cities', options).pipe(map(one(CityDTO)));
  }
  /**
   * Gives a `NationalAddress`, the same class that `nationalAddressUpdates` takes.
   * `getNationalAddressOds` reads another path into a class of its own.
   */
  getNationalAddressNationalAddressFromSaudiPost(options?: ApiCallOptions): Observable<NationalAddress> {
    return this.send('GET', '/national_address/nationalAddressFromSaudiPost', options).pipe(map(one(NationalAddress)));
  }
  getFatcaDetails(options?: ApiCallOptions): Observable<CustomerFATCADetails> {
    return this.send('GET', '/fatca_details', options).pipe(map(one(CustomerFATCADetails)));
  }
  getFatcaUpdateById(options: ApiCallOptions): Observable<CustomerFATCADetails> {
    // The part in double braces is a placeholder for a value from the options, which are required
    // here for that reason.
    return this.send('GET', '/fatca/update/{{id}}', options).pipe(map(one(CustomerFATCADetails)));
  }
  getInternationalAddress(options?: ApiCallOptions): Observable<InternationalAddress> {
    return this.send('GET', '/international_address', options).pipe(map(one(InternationalAddress)));
  }
  /**
   * Answers with the bare response and not with an address. `getInternationalAddress` has to be
   * called again to see what the bank now holds.
   */
  putInternationalAddress(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/international_address', options);
  }
  getMailVerificationInfo(options?: ApiCallOptions): Observable<MailResponse> {
    return this.send('GET', '/mailVerificationInfo', options).pipe(map(one(MailResponse)));
  }
  /**
   * Sending the mail and completing the verification are separate requests. Nothing here links
   * them, so the screen has to keep their order.
   */
  putSendVerificationMail(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/sendVerificationMail', options);
  }
  putCompleteVerificationMail(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/completeVerificationMail', options);
  }

  /** Where cards and papers go. */
  getDeliveryAddress(options?: ApiCallOptions): Observable<DeliveryAddress> {
    // Built with the constructor directly, as in `getStatements`.
    return this.send('GET', '/delivery_address', options).pipe(map(({ json }) => new DeliveryAddress(json)));
  }
  /**
   * Does not return the stored address. A screen that shows it either keeps what it sent or calls
   * `getDeliveryAddress` again.
   */
  putDeliveryAddress(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/delivery_address', options);
  }

  /** The address that the national address service knows. */
  getNationalAddressOds(options?: ApiCallOptions): Observable<NationalAddressODS> {
    return this.send('GET', '/national_address/ods', options).pipe(map(({ json }) => new NationalAddressODS(json)));
  }
  /**
   * One plain request, with no second phase to confirm it. The answer is read as a
   * `NationalAddress`, so the caller can go on with what the bank returned and not with what it
   * sent.
   */
  postNationalAddress(options: ApiCallOptions): Observable<NationalAddress> {
    return this.send('POST', '/national_address', options).pipe(map(({ json }) => new NationalAddress(json)));
  }

  /**
   * One record stands for the whole answer, so the tokens are to be looked for inside it.
   */
  getTokens(options?: ApiCallOptions): Observable<SoftTokensResponse> {
    return this.send('GET', '/tokens', options).pipe(map(one(SoftTokensResponse)));
  }

  getInformation(options?: ApiCallOptions): Observable<CustomerInformation> {
    return this.send('GET', '/information', options).pipe(map(one(CustomerInformation)));
  }

  /**
   * The full list, as an array. The methods below work on a single entry of the same class.
   */
  getPelixManage(options?: ApiCallOptions): Observable<PelixDto[]> {
    return this.send('GET', '/pelix/manage', options).pipe(map(listOf(PelixDto)));
  }

  /**
   * `accountNumber` has to be in the options under exactly this name, because the placeholder in
   * the path is matched by name.
   */
  getPelixManageByAccountNumber(options: ApiCallOptions): Observable<PelixDto> {
    return this.send('GET', '/pelix/manage/{{accountNumber}}', options).pipe(map(one(PelixDto)));
  }

  /**
   * The answer to the deletion is read as a record too. A list fetched earlier still holds the
   * entry until the screen removes it or asks again.
   */
  deletePelixManageByAccountNumber(options: ApiCallOptions): Observable<PelixDto> {
    return this.send('DELETE', '/pelix/manage/{{accountNumber}}', options).pipe(map(one(PelixDto)));
  }

  /**
   * Returns one record, although a new primary entry may change another one as well. After this
   * call `getPelixManage` gives the state of the whole list.
   */
  patchPelixManagePrimaryByAccountNumber(options: ApiCallOptions): Observable<PelixDto> {
    return this.send('PATCH', '/pelix/manage/primary/{{accountNumber}}', options).pipe(map(one(PelixDto)));
  }

  /**
   * Looked up by `qrId` and not by the account number that the methods above use. As with
   * `getAvatar`, the answer is binary; a screen that makes an object URL from it has to revoke
   * that URL itself.
   */
  getPelixManageImageByQrId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/pelix/manage/image/{{qrId}}', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
}
