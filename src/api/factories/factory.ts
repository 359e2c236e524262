type Build<Transient> = {
  sequence: number;
  transientParams: Partial<Transient>;
  /** Fields that the caller sets, for what is worked out from them. */
  given: any;
};

/** Builds sample records of one kind, numbered from 1. */
export function defineFactory<Sample extends object, Transient = object>(
  make: (build: Build<Transient>) => Sample,
) {
  let sequence = 0;

  const build = <Given extends object>(
    given: Given = {} as Given,
    { transient = {} }: { transient?: Partial<Transient> } = {},
  ): Sample & Given => {
    sequence += 1;
    return { ...make({ sequence, transientParams: transient, given }), ...given };
  };

  return {
    build,
    buildList: <Given extends object>(count: number, given?: Given) =>
      Array.from({ length: count }, () => build(given)),
  };
}
