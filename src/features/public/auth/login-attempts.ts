/** The user names of up to two failed logins in a row on this phone. */
export interface LoginAttempts {
  loginAttempt1: string;
  loginAttempt2: string | null;
}

/** Takes one more failure into the record. The count starts again whenever the user name changes; at 3 it is over. */
export function countFailure(
  record: LoginAttempts | null,
  username: string,
): { attempts: number; record: LoginAttempts } {
  const isSame = record?.loginAttempt1 === username;
  if (isSame && record.loginAttempt2 === username) return { attempts: 3, record };
  if (isSame && !record.loginAttempt2) return { attempts: 2, record: { ...record, loginAttempt2: username } };
  return { attempts: 1, record: { loginAttempt1: username, loginAttempt2: null } };
}
