import { readLabour, readParts, type LabourItem, type PartItem } from '@/report/costs/items';

/** An item of labour has hours, a part has a cost. */
export type EditableItem = LabourItem & PartItem & { key: string };

export type Look = {
  read(saved: unknown, newKey: () => string): EditableItem[];
  heading: string;
  /** An item, with its number behind. */
  item: string;
  add: string;
  title: string;
  name: { label: string; placeholder: string };
  amount: { field: 'hours' | 'cost'; label: string; placeholder?: string };
  incomplete: { title: string; message: string };
  /** Asked when a complete item is left without "Save". */
  save: { title: string; message: string };
};

/** Where labour and parts differ, by the name of their list. */
export const looks = {
  labour: {
    read: readLabour,
    heading: 'Labour costs',
    item: 'Item',
    add: 'Add a labour item',
    title: 'Labour Item',
    name: { label: 'Description', placeholder: 'Tap to enter a description' },
    amount: { field: 'hours', label: 'Hours', placeholder: 'Tap to enter hours' },
    incomplete: {
      title: 'Incomplete Labour Item',
      message:
        'There are details missing from this labour item. You can complete it or discard it and lose the info on it.',
    },
    save: { title: 'Save Labour Item', message: 'Save Labour Item description and hours?' },
  },
  parts: {
    read: readParts,
    heading: 'Part costs',
    item: 'Part',
    add: 'Add a part',
    title: 'Part',
    name: { label: 'Part', placeholder: 'Enter a description' },
    amount: { field: 'cost', label: 'Cost' },
    incomplete: {
      title: 'Incomplete Part',
      message:
        'There are details missing from this part. You can complete it or discard it and lose the info on it.',
    },
    save: { title: 'Save Part', message: 'Save Part description and cost?' },
  },
} satisfies Record<string, Look>;

export type CostKind = keyof typeof looks;
