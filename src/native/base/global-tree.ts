type Members = Record<string, unknown>;

/** What lies at a dotted path below the global object, if anything does. */
export function findMember(root: object, path: string): unknown {
  return path.split('.').reduce<unknown>((holder, name) => (holder as Members | null | undefined)?.[name], root);
}

/** The path up to the first piece that is missing, or nothing when the whole path exists. */
export function findMissingPath(root: object, path: string): string | undefined {
  const names = path.split('.');
  const paths = names.map((_name, index) => names.slice(0, index + 1).join('.'));
  return paths.find((part) => findMember(root, part) == null);
}

/** Puts a read-only member at the path and creates the containers that are missing on the way. */
export function putMember(root: object, path: string, value: unknown): void {
  const { container, name } = splitPath(path);
  if (container && findMember(root, container) == null) {
    putMember(root, container, {});
  }
  const holder = container ? (findMember(root, container) as object) : root;
  Object.defineProperty(holder, name, { value, configurable: true, enumerable: true, writable: false });
}

/** Takes away the member at the path with all that lies under it. */
export function removeMember(root: object, path: string): void {
  const { container, name } = splitPath(path);
  const holder = container ? findMember(root, container) : root;
  if (holder != null) {
    Reflect.deleteProperty(holder, name);
  }
}

function splitPath(path: string): { container: string; name: string } {
  const end = path.lastIndexOf('.');
  return { container: path.slice(0, Math.max(end, 0)), name: path.slice(end + 1) };
}
