import type { Values } from './report';

export type ServiceResult = 'SAFE' | 'AT RISK' | 'IMMEDIATELY DANGEROUS';

const atRisk = {
  hasCustomerBeenToldBoilerNeedsRepairBeforeUse:
    'The customer has been advised that the boiler needs to be repaired before it is used again.',
  doesBoilerHaveDangerLabel: 'The boiler has had a visible Danger Do Not Use label attached.',
};
const immediatelyDangerous = {
  ...atRisk,
  hasGasBeenIsolated: 'The gas has been isolated.',
  hasBoilerBeenElectricallyIsolated: 'The boiler has been electrically isolated.',
};

/** What has to be done about an unsafe boiler, and what the engineer ticks for it. */
export const safetyProcedures: Record<ServiceResult, Record<string, string>> = {
  SAFE: {},
  'AT RISK': atRisk,
  'IMMEDIATELY DANGEROUS': immediatelyDangerous,
};

/** The form's changes when the engineer chooses another result: what no longer applies goes. */
export function chooseServiceResult(from: unknown, serviceResult: ServiceResult): Values {
  if (!from || from === serviceResult) return { serviceResult };
  const procedure = safetyProcedures[serviceResult];
  const outdated = Object.keys(immediatelyDangerous).filter((name) => !(name in procedure));
  if (serviceResult !== 'IMMEDIATELY DANGEROUS') outdated.push('isThereAlternativeHeat');
  if (serviceResult === 'SAFE') outdated.push('necessaryRemedialWork');
  return { ...Object.fromEntries(outdated.map((name) => [name, undefined])), serviceResult };
}

/** How far the engineer is with the procedure. */
export function countSafetyTicks(values: Values) {
  const isAtRisk = values.serviceResult === 'AT RISK';
  const names = Object.keys(isAtRisk ? atRisk : immediatelyDangerous);
  return { done: names.filter((name) => values[name] === true).length, all: names.length };
}
