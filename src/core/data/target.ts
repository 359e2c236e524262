/** Equal for two writes that set the same fields of the same things, whatever they set them to. */
export const toTarget = (operationName: string | undefined, variables: object) =>
  `${operationName} ${JSON.stringify(variables, withoutValues)}`;

function withoutValues(this: unknown, name: string, value: unknown) {
  const isPart = value !== null && typeof value === 'object';
  return isPart || Array.isArray(this) || isIdName(name) || isSlotOfDate(name) ? value : '';
}

/** A slot of every week has one id for all dates. */
const isSlotOfDate = (name: string) => name === 'startDateTime';

/** `id`, `jobId`, `appointmentIds`; in events `job_id`. */
export const isIdName = (name: string) => /^ids?$|[a-z](Id|ID|_id)s?$/.test(name);
