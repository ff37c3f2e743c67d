import { Account } from '#api/records/accounts/account';
import { IPSProxyAccountAlias, IPSProxyAccountsWrapper, IPSProxyAlias } from '#api/records/transfers/proxies';

export type AliasType = 'MOBILE' | 'NATID' | 'EMAIL';

/** The aliases of one IBAN. Without a number it is none of the customer's accounts in riyals any more. */
export interface IpsAccountEntry {
  readonly index: string;
  readonly iban: string;
  readonly shortName?: string;
  readonly primary: boolean;
  readonly number?: string;
  readonly aliases: Partial<Record<AliasType, IPSProxyAccountAlias>>;
}

const compact = (iban?: string) => (iban ?? '').replace(/\s/g, '');

export const primaryFirst = <T extends { primary?: boolean }>(items: readonly T[]): T[] =>
  [...items].sort((one, other) => Number(!!other.primary) - Number(!!one.primary));

/** Of two aliases of one kind the later one holds. */
export function entriesOf(
  wrappers: readonly IPSProxyAccountsWrapper[],
  accounts: readonly Account[],
): IpsAccountEntry[] {
  const entries = new Map<string, IpsAccountEntry>();
  for (const alias of wrappers.flatMap(({ proxyAccountAliases }) => proxyAccountAliases ?? [])) {
    const iban = compact(alias.iban);
    const account = accounts.find((one) => compact(one.iban) === iban);
    const entry: IpsAccountEntry = entries.get(iban) ?? {
      index: String(alias.index ?? ''),
      iban,
      shortName: alias.shortName,
      primary: !!account?.primary,
      number: account?.number,
      aliases: {},
    };
    entry.aliases[alias.aliasType as AliasType] = alias;
    entries.set(iban, entry);
  }
  return primaryFirst([...entries.values()]);
}

/** Nothing for an empty value. */
export const registering = (aliasType: AliasType, aliasValue?: string): IPSProxyAlias[] =>
  aliasValue ? [new IPSProxyAlias({ action: 'REG', aliasType, aliasValue })] : [];

/** Those of these aliases that the entry has. */
export const removing = ({ aliases }: IpsAccountEntry, ...types: AliasType[]): IPSProxyAlias[] =>
  types
    .flatMap((type) => aliases[type] ?? [])
    .map(
      ({ aliasId, aliasType, aliasValue, creationDate }) =>
        new IPSProxyAlias({ action: 'DES', aliasId, aliasType, aliasValue, creationDate }),
    );

/** What turns the entry into one with these values; an empty value removes its alias, a new one replaces it. */
export function changesOf(entry: IpsAccountEntry, wanted: { NATID?: string; EMAIL: string }): IPSProxyAlias[] {
  return (['NATID', 'EMAIL'] as const).flatMap((type) => {
    if (!wanted[type]) return removing(entry, type);
    return wanted[type] === entry.aliases[type]?.aliasValue ? [] : registering(type, wanted[type]);
  });
}
