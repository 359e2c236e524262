import type { FieldDefinition, SectionDefinition } from './definition';

/** A group with its fields, and the groups inside it. */
export type GroupWithFields = FieldDefinition & { fields: FieldNode[] };
export type FieldNode = FieldDefinition | GroupWithFields;

export const isGroup = (node: FieldNode): node is GroupWithFields => 'fields' in node;

/** What a section asks, as it stands on the form: a field that belongs to a group only stands there. */
export function getSectionFields(
  { fields }: Pick<SectionDefinition, 'fields'>,
  leaveOut: readonly string[] = [],
): FieldNode[] {
  const listed = (fields ?? []).filter(({ name }) => !leaveOut.includes(name));
  const byName = new Map(listed.map((field) => [field.name, field]));
  const grouped = new Set(listed.flatMap(({ children }) => children ?? []));

  const withFields = (field: FieldDefinition): FieldNode =>
    field.children
      ? {
          ...field,
          fields: field.children.flatMap((name) => byName.get(name) ?? []).map(withFields),
        }
      : field;
  return listed.filter(({ name }) => !grouped.has(name)).map(withFields);
}

/**
 * Certificates and the one-page job sheet: a group's rules count for each of its fields, too. With
 * these fields in place of the section's own, everything else reads as on a job sheet.
 */
export const passGroupRules = (fields: readonly FieldDefinition[]): FieldDefinition[] =>
  fields.map((field) =>
    fields
      .filter(({ children }) => children?.includes(field.name))
      .reduce<FieldDefinition>(
        (child, group) => ({
          ...child,
          requires: [...(child.requires ?? []), ...(group.requires ?? [])],
          omitIfNotRequired: group.requires ? group.omitIfNotRequired : child.omitIfNotRequired,
          validationRules: [...(child.validationRules ?? []), ...(group.validationRules ?? [])],
        }),
        field,
      ),
  );
