import { rememberedFor } from '../bank/state.ts';
import { identityOf } from './identities.ts';
import type { Person } from './people.ts';

/** What the bank has on file about a customer. Whoever was away has moved in the meantime. */
export const customerDataOf = rememberedFor((owner: Person): Record<string, unknown> => {
  const { familiyNameEnglish, firstNameEnglish, gender, nationality } = identityOf(owner);
  return {
    cif: owner.cif,
    idType: 'National ID',
    kycFlag: 'Y',
    educationAndWork: { employerName: 'Palm School', jobTitle: 'Teacher', occupationCode: '12' },
    nationalAddress: { street: 'Old Mill St', basicNumber: '7', district: 'South', cityCode: '02', regionCode: '01' },
    personalInformation: {
      ...{ firstName: firstNameEnglish, familyName: familiyNameEnglish, gender, nationality },
      email: owner.email,
      maritalStatus: '2',
      mobile: owner.mobile,
    },
  };
});
