import type { ContactRecentFiles } from '@/api/types';

type Edge<Node> = { node?: Node | null } | null;

/** The contact's latest documents by kind, without the one that is being sent anyway. */
export function toRecentFiles({ tradesperson }: ContactRecentFiles, sentId: string) {
  const read = <Node extends { id: string }>(list?: { edges?: Edge<Node>[] | null } | null) =>
    (list?.edges ?? []).flatMap((edge) => (edge?.node && edge.node.id !== sentId ? edge.node : []));
  return {
    invoices: read(tradesperson?.invoices),
    quotes: read(tradesperson?.quotes),
    records: read(tradesperson?.records),
  };
}
