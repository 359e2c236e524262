import { differenceInDays } from 'date-fns/differenceInDays';
import { StyleSheet, View } from 'react-native';
import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { fullyFormatAsMoney } from '@/core/money';
import { format, parseISO } from '@/core/time/dates';
import { now } from '@/device/clock';
import { counted } from '@/ui/counted';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { MessageColorKey } from '@/ui/theme';
import { DocumentBox } from './DocumentBox';

type Invoice = Pick<
  InvoiceCardInvoiceFragment,
  'tags' | 'contact' | 'sentAt' | 'paidAt' | 'total' | 'isOverdue' | 'dueDate'
>;

/** An invoice in short: to whom, when, how much. */
export function InvoiceCard({ item, onPress }: { item: Invoice; onPress?(): void }) {
  const { tags, contact, sentAt, paidAt, total, isOverdue, dueDate } = item;
  return (
    <DocumentBox tags={tags} onPress={onPress}>
      <P>{contact?.fullName}</P>
      {(sentAt || paidAt) && (
        <Inline spreadItems dividers>
          {sentAt && <DateItem label="Date Sent" date={sentAt} testID="sent-date" />}
          {paidAt && (
            <DateItem label="Date Paid" date={paidAt} testID="paid-date" labelColor="success" />
          )}
        </Inline>
      )}
      <Inline spreadItems dividers>
        <SummaryItem label="Total">
          <P>
            <Strong>{fullyFormatAsMoney(total ?? 0, '£')}</Strong>
          </P>
        </SummaryItem>
        {dueDate && !isOverdue && <DateItem label="Due" date={dueDate} testID="due-date" />}
        {dueDate && isOverdue && <OverdueDate dueDate={dueDate} />}
      </Inline>
    </DocumentBox>
  );
}

type DateItemProps = {
  label: string;
  date: string;
  testID: string;
  labelColor?: MessageColorKey;
};

/** A day in small under its label; what these cards tell is never long ago. */
export function DateItem({ label, date, testID, labelColor }: DateItemProps) {
  return (
    <View testID={testID} style={styles.date}>
      <SummaryItem label={label} color={labelColor}>
        <P>{format(parseISO(date), 'EEE d MMM')}</P>
      </SummaryItem>
    </View>
  );
}

function OverdueDate({ dueDate }: { dueDate: string }) {
  const days = differenceInDays(now(), parseISO(dueDate));
  return (
    <View testID="overdue-date">
      <SummaryItem label="Overdue" color="error">
        <P color="error">{counted(days, 'day')}</P>
      </SummaryItem>
    </View>
  );
}

const styles = StyleSheet.create({ date: { flexShrink: 1 } });
