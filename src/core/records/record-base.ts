/** What one value of a field may be: a kind of value, or a record class. */
export type PropertyType = 'number' | 'boolean' | 'string' | 'Blob' | 'any' | RecordClass;
/** How the values of a field are arranged: one, a list, a map, or one of these inside another. */
export type PropertyShape = 'single' | 'array' | 'map' | 'arraymap' | 'maparray' | 'matrix';
export interface PropertyDeclaration {
  readonly type: PropertyType;
  readonly set: PropertyShape;
}
/** Any record class. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each class accepts values of its own
export type RecordClass<R extends RecordBase = RecordBase> = new (values?: any) => R;
/** A JSON object of the API. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- the records check its members when the app runs
export type JsonObject = Record<string, any>;

const allowedTypes = ['number', 'boolean', 'string', 'function', 'Blob', 'any'];
/** The containers around the values of a shape, from the outside in. */
const containers: Record<PropertyShape, readonly ('list' | 'map')[]> = {
  single: [],
  array: ['list'],
  map: ['map'],
  arraymap: ['list', 'map'],
  maparray: ['map', 'list'],
  matrix: ['list', 'list'],
};

/**
 * What the API sends and takes: declared fields that keep only values of their type and shape.
 * The fields are the record's own, so it can be spread, listed and compared like a plain object.
 */
export class RecordBase {
  /** The declared fields in their order. */
  static __props__: Record<string, PropertyDeclaration> = {};
  private static accessors: PropertyDescriptorMap = {};

  readonly #values: JsonObject = {};

  constructor(values?: object | null) {
    Object.defineProperties(this, new.target.accessors);
    this.parse(values);
  }

  /** Adds a field to this class; `property` checks the declaration and calls it. */
  static declareField(name: string, declaration: PropertyDeclaration): void {
    if (!Object.hasOwn(this, '__props__')) {
      this.__props__ = { ...this.__props__ };
      this.accessors = { ...this.accessors };
    }
    this.__props__[name] = declaration;
    this.accessors[name] = {
      enumerable: true,
      get(this: RecordBase) {
        return this.#values[name];
      },
      set(this: RecordBase, value: unknown) {
        if (fits(value, declaration)) this.#values[name] = convert(value, declaration);
      },
    };
  }

  /** Takes the declared fields from a JSON object, or from another record, and ignores the rest. */
  parse(values?: object | null): void {
    const members = membersOf(values);
    for (const name in fieldsOf(this)) if (Object.hasOwn(members, name)) (this as JsonObject)[name] = members[name];
  }

  /** A new JSON object with every declared field; an absent one is null. */
  json(): JsonObject {
    const json: JsonObject = {};
    for (const name in fieldsOf(this)) json[name] = jsonOf(this.#values[name]) ?? null;
    return json;
  }
}

/** The base of records that the API may extend: keeps undeclared members too and writes them after the declared ones. */
export class OpenRecordBase extends RecordBase {
  override parse(values?: object | null): void {
    super.parse(values);
    for (const [name, value] of Object.entries(membersOf(values))) {
      // A member called "json" or "__proto__" would break the record itself.
      if (!(name in fieldsOf(this)) && !(name in RecordBase.prototype)) (this as JsonObject)[name] = value;
    }
  }

  override json(): JsonObject {
    const json = super.json();
    for (const [name, value] of Object.entries(this)) if (!(name in json)) json[name] = jsonOf(value);
    return json;
  }
}

/** Makes the declarator of a field: `property({ type: 'string', set: 'single' })(Bill.prototype, 'id')`. */
export function property(declaration: PropertyDeclaration): (target: RecordBase, name: string) => void {
  const { type } = declaration;
  if (typeof type !== 'function' && !allowedTypes.includes(type)) {
    const allowed = `Allowed types are [${allowedTypes}] where function is a constructor`;
    throw new TypeError(`Type ${type} is not allowed in property configuration. ${allowed}`);
  }
  return (target, name) => (target.constructor as typeof RecordBase).declareField(name, declaration);
}

function fieldsOf(record: RecordBase): Record<string, PropertyDeclaration> {
  return (record.constructor as typeof RecordBase).__props__;
}

/** A record gives a copy of its values, so that no two records share the records inside them. */
function membersOf(values: unknown): JsonObject {
  if (values instanceof RecordBase) return values.json();
  return isMap(values) ? values : {};
}

function isMap(value: unknown): value is JsonObject {
  return Object.prototype.toString.call(value) === '[object Object]';
}

function fits(value: unknown, declaration: PropertyDeclaration, depth = 0): boolean {
  const { type, set } = declaration;
  const inside = (inner: unknown) => fits(inner, declaration, depth + 1);
  switch (containers[set][depth]) {
    case 'list':
      return Array.isArray(value) && value.every(inside);
    case 'map':
      return isMap(value) && Object.values(value).every(inside);
  }
  if (typeof type === 'function') return isMap(value);
  return type === 'any' || (type === 'Blob' ? value instanceof Blob : typeof value === type);
}

/** Makes records of the innermost values; the lists and maps around them become new ones. */
function convert(value: unknown, declaration: PropertyDeclaration, depth = 0): unknown {
  const { type, set } = declaration;
  if (typeof type !== 'function') return value;
  if (depth < containers[set].length) return changeEach(value, (inner) => convert(inner, declaration, depth + 1));
  return value instanceof type ? value : new type(value);
}

function jsonOf(value: unknown): unknown {
  return value instanceof RecordBase ? value.json() : changeEach(value, jsonOf);
}

/** A copy of a list or map with each value changed; anything else as it is. */
function changeEach(value: unknown, change: (inner: unknown) => unknown): unknown {
  if (Array.isArray(value)) return value.map((inner) => change(inner));
  return isMap(value) ? Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, change(inner)])) : value;
}
