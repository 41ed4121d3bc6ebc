/** The files on the device, by address. */
export const files = new Set<string>();

const OWN_FOLDER = 'file:///data/app/';

export class Directory {
  readonly uri: string;

  constructor(folder: string | Directory, name?: string) {
    this.uri = typeof folder === 'string' ? folder : `${folder.uri}/${name}`;
  }

  delete() {
    // The slash keeps a folder such as `cache2` out when `cache` is deleted. Removing entries from
    // a set while looping over it is allowed.
    for (const file of files) if (file.startsWith(`${this.uri}/`)) files.delete(file);
  }
}

/** Imitates a device, where an app can't refer to a missing file outside its own folder. */
export class File {
  /**
   * Not read-only, because `move` changes it.
   */
  uri: string;

  constructor(folder: string | Directory, name?: string) {
    this.uri = typeof folder === 'string' ? folder : `${folder.uri}/${name}`;
  }

  check() {
    if (!this.uri.startsWith(OWN_FOLDER) && !files.has(this.uri)) {
      throw new Error(`Missing 'WRITE' permission for ${this.uri}`);
    }
  }

  write() {
    this.check();
    files.add(this.uri);
  }

  /**
   * Deleting a missing file is no error here.
   */
  delete() {
    files.delete(this.uri);
  }

  /**
   * A target file is checked, a target folder is not. In a folder the file keeps its last name:
   * `cache/G2N1.pdf` moved to `Download` becomes `Download/G2N1.pdf`.
   */
  async move(to: File | Directory, { overwrite = false } = {}) {
    if (to instanceof File) to.check();
    const target = to instanceof File ? to.uri : `${to.uri}/${this.uri.split('/').pop()}`;
    if (files.has(target) && !overwrite) throw new Error('The file exists already');
    // Deleted before the target is added, so a file moved onto its own address survives.
    files.delete(this.uri);
    files.add(target);
    // Callers read the new place from the same object, as `saveFile` does for the path it returns.
    this.uri = target;
  }
}

export const Paths = { cache: new Directory(`${OWN_FOLDER}cache`) };
