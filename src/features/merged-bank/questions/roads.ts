import type { EventOf } from '#core/flows/journey';

import { privateActivateAccount, privateTundraActivateAccount } from '../merged-bank.flow-names';
import { Answers } from './answers';

const deposit = privateActivateAccount.steps;
const merged = privateTundraActivateAccount.steps;

type Declared = Pick<Answers, 'isTaxResidency' | 'isPepIndividual' | 'isPepRelated' | 'isHighRiskUserFromLogic'>;

/** A step of either activation. */
export type ActivationStep = EventOf<typeof privateActivateAccount | typeof privateTundraActivateAccount>;

const when = (holds: boolean, ...steps: ActivationStep[]) => (holds ? steps : []);

/** Both flows have the same names for these steps. */
const pepSteps = ({ isPepIndividual, isPepRelated }: Declared) =>
  isPepIndividual
    ? [merged.dependants, merged.reviewDependants, merged.addDependants]
    : when(isPepRelated, merged.pepRelated);

/** The questions before a first account, in their order. The certificate is asked for once, as soon as it is needed. */
export function depositRoad(answers: Declared): ActivationStep[] {
  const proof = [deposit.upload, deposit.highRisk];
  const people = pepSteps(answers);
  return [
    deposit.details,
    ...when(answers.isHighRiskUserFromLogic, ...proof),
    deposit.pep,
    ...when(answers.isTaxResidency, deposit.taxResidency),
    ...when(!answers.isHighRiskUserFromLogic && people.length > 0, ...proof),
    ...people,
  ];
}

/** The questions to a customer of the merged bank. While the bank offers no reviews, they end at the declaration. */
export function mergedBankRoad(answers: Declared, { isNonSaudi = false, isPepEnabled = false }): ActivationStep[] {
  const people = pepSteps(answers);
  const further = [
    ...when(answers.isTaxResidency, merged.taxResidency),
    ...people,
    ...when(people.length > 0 || answers.isHighRiskUserFromLogic, merged.upload, merged.uploadDetails),
  ];
  return [
    merged.purposes,
    merged.details,
    merged.incomeAmount,
    merged.additionalDetails,
    ...when(isNonSaudi, merged.homeAddress),
    merged.pep,
    ...when(isPepEnabled, ...further),
  ];
}
