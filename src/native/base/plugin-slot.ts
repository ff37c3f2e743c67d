import { findMember, findMissingPath, putMember, removeMember } from './global-tree';

/** The place of one plugin in the global object: holds a mock for a while and gets its plugin back afterwards. */
export class PluginSlot {
  private mock?: object;
  private plugin: unknown;
  private missingPath?: string;
  private backedUp = false;

  constructor(
    private readonly root: object,
    private readonly path: string,
  ) {}

  /** Whether a backup was ever taken; a restore does not change it. */
  get hasBackup(): boolean {
    return this.backedUp;
  }

  /** Whether the mock lies in the plugin's place now. */
  get isMocked(): boolean {
    return this.mock !== undefined && findMember(this.root, this.path) === this.mock;
  }

  /** Remembers what lies here. A mock is never taken for the plugin: while it is in place, the earlier backup holds. */
  backup(): void {
    if (!this.isMocked) {
      this.missingPath = findMissingPath(this.root, this.path);
      this.plugin = findMember(this.root, this.path);
    }
    this.backedUp = true;
  }

  install(mock: object): void {
    if (!this.backedUp) {
      this.backup();
    }
    putMember(this.root, this.path, mock);
    this.mock = mock;
  }

  /** Undoes the mock. The container that came with it goes too, so a neighbour's mock may be gone already. */
  restore(): void {
    if (!this.isMocked) {
      return;
    }
    if (this.missingPath) {
      removeMember(this.root, this.missingPath);
    } else {
      putMember(this.root, this.path, this.plugin);
    }
  }
}
