type Details = {
  /** Ids, numbers, dates and choices: never what describes a person or what somebody typed. */
  extra?: Record<string, unknown>;
  tags?: Record<string, string>;
};

export type NamedError = Error & {
  extra: Record<string, unknown>;
  tags: Record<string, string>;
  withExtra(data: Record<string, unknown>): NamedError;
};

/** A class whose errors the error reporter groups by name, with the app's own data. */
export function createErrorClass(name: string) {
  return class extends Error implements NamedError {
    override name = name;
    extra: Record<string, unknown>;
    tags: Record<string, string>;

    constructor(message?: string, { extra = {}, tags = {} }: Details = {}) {
      super(message);
      this.extra = extra;
      this.tags = tags;
    }

    /** Wraps a caught error; without a message it keeps the caught one's. */
    static from(cause: unknown, message?: string) {
      const error = new this(message ?? (cause instanceof Error ? cause.message : String(cause)));
      error.cause = cause;
      return error;
    }

    withExtra(data: Record<string, unknown>) {
      Object.assign(this.extra, data);
      return this;
    }
  };
}

/** Another app of the phone couldn't be opened. */
export const LinkingError = createErrorClass('LinkingError');
