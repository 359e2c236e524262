type Params = Record<string, any>;

/** Where a picker's answer goes: to the route `anchor`, with the params it had when it asked. */
export type Anchor = { anchor: string; screen: string; params?: object };

type Action = { type: string; payload?: object };

const OPENS = ['NAVIGATE', 'PUSH', 'REPLACE'];

/**
 * A picker that is done opens what it would open anyway: a job, a new form. While a form waits for
 * its answer, that becomes a return to the form, with what was picked among its params.
 * Moving on to another picker of the same form stays as it is.
 */
export function returnToAnchor<A extends Action>(anchors: Anchor[], top: string, action: A): A {
  if (!OPENS.includes(action.type)) return action;
  const target = (action.payload as { name?: string } | undefined)?.name;
  const waiting = anchors.find(({ screen }) => screen === top);
  if (!waiting || anchors.some(({ screen }) => screen === target)) return action;

  const picked = flatten((action.payload as { params?: Params }).params);
  return {
    ...action,
    type: 'NAVIGATE',
    payload: { name: waiting.anchor, params: { ...waiting.params, ...picked }, pop: true },
  };
}

/** The form has its answer, or was left, as soon as none of its pickers is on top. */
export const stillWaiting = (anchors: Anchor[], top?: string) =>
  anchors.some(({ screen }) => screen === top);

/** A route inside a navigator carries its params one or more levels down. */
function flatten(params: Params = {}): Params {
  return params.params ? { ...params, ...flatten(params.params) } : params;
}
