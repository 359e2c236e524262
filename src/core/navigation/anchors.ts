type Params = Record<string, any>;

/** Where a picker's answer goes: to the route `anchor`, with the params it had when it asked. */
export type Anchor = { anchor: string; screen: string; params?: object };

type Action = { type: string; payload?: object; source?: string };
type Route = { name: string; key: string };

const OPENS = ['NAVIGATE', 'PUSH', 'REPLACE', 'POP_TO'];

/**
 * A picker that is done opens what it would open anyway: a job, a new form. While a form waits for
 * its answer, that becomes a return to the form, with what was picked among its params.
 * Moving on to another picker of the same form stays as it is, and so does what somebody else
 * opens over the picker: a link, new terms.
 */
export function returnToAnchor<A extends Action>(anchors: Anchor[], top: Route, action: A): A {
  if (!OPENS.includes(action.type) || action.source !== top.key) return action;
  const target = (action.payload as { name?: string } | undefined)?.name;
  const waiting = anchors.find(({ screen }) => screen === top.name);
  if (!waiting || anchors.some(({ screen }) => screen === target)) return action;

  const picked = flatten((action.payload as { params?: Params }).params);
  return {
    ...action,
    type: 'NAVIGATE',
    payload: { name: waiting.anchor, params: { ...waiting.params, ...picked }, pop: true },
  };
}

/** A form waits for as long as one of its pickers is open above it. */
export function stillWaiting(anchors: Anchor[], routes: Pick<Route, 'name'>[]) {
  const form = routes.findLastIndex(({ name }) => name === anchors[0]?.anchor);
  return routes.slice(form + 1).some(({ name }) => anchors.some(({ screen }) => screen === name));
}

/** A route inside a navigator carries its params one or more levels down. */
function flatten(params: Params = {}): Params {
  return params.params ? { ...params, ...flatten(params.params) } : params;
}
