import {
  EligibleForInstallmentTransaction,
  InstallmentOption,
  UnderInstallmentTransaction,
} from '#api/records/credit-cards/installments';

/** A card with this many running plans gets no further one. */
export const MOST_ACTIVE_PLANS = 10;

export interface InstallmentPlan {
  readonly type: 'KOR_MIVA' | 'SPP';
  /** Keys. */
  readonly shortName: string;
  readonly description: string;
  readonly about: string;
}

/** An option with its position among all those of the purchase, which is what the bank is told. */
export interface PlacedOption {
  readonly option: InstallmentOption;
  readonly position: number;
}

const korMiva: InstallmentPlan = {
  type: 'KOR_MIVA',
  shortName: 'private.creditCardInstallment.common.title.installmentPlan',
  description: 'private.creditCardInstallment.stepTwo.content.korMivaDescription',
  about: 'private.creditCardInstallment.convertToInstallment.aboutKorMiva',
};
const spp: InstallmentPlan = {
  type: 'SPP',
  shortName: 'private.creditCardInstallment.common.title.spp',
  description: 'private.creditCardInstallment.stepTwo.content.sppDescription',
  about: 'private.creditCardInstallment.convertToInstallment.aboutSpp',
};

export const planOf = ({ paymentPlanCode }: { paymentPlanCode?: number }): InstallmentPlan =>
  paymentPlanCode === 0 ? korMiva : spp;

export const optionsOf = (
  purchase: EligibleForInstallmentTransaction | undefined,
  plan: InstallmentPlan | undefined,
): PlacedOption[] =>
  (purchase?.installmentOptions ?? [])
    .map((option, position) => ({ option, position }))
    .filter(({ option }) => planOf(option) === plan);

export const plansOf = (purchase: EligibleForInstallmentTransaction | undefined): InstallmentPlan[] =>
  [korMiva, spp].filter((plan) => optionsOf(purchase, plan).length > 0);

export const isActivePlan = ({ paymentPlanStatus }: UnderInstallmentTransaction): boolean =>
  paymentPlanStatus === 'ACTIVE';

/** Instalments paid, and all of them: "3/12". Absent while the bank leaves out one of the two. */
export const progressOf = ({ numbersOfInstallment, remaining }: UnderInstallmentTransaction): string | undefined =>
  numbersOfInstallment && remaining
    ? `${Number(numbersOfInstallment) - Number(remaining)}/${numbersOfInstallment}`
    : undefined;
