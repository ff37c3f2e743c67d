/** `_60` stands for the text "60", because a name cannot start with a digit. */
type TextOf<N extends string> = N extends `_${infer Digits}` ? Digits : N;
type Constants<N extends string> = { readonly [K in N]: TextOf<K> } & { readonly [K in N as TextOf<K>]: K };

/** A table of text constants that maps both ways: a name gives its text, a text gives its name. */
export function constants<const N extends readonly string[]>(...names: N): Constants<N[number]> {
  const texts = names.map((name) => [name, name.replace(/^_/, '')]);
  return Object.fromEntries([...texts, ...texts.map(([name, text]) => [text, name])]) as Constants<N[number]>;
}
