import { View } from 'react-native';
import {
  asksForBoiler,
  boilerFieldNames,
  getGcNumber,
  type BoilerAnswers,
} from '@/report/boilers/levels';
import { useBoilers } from '@/report/boilers/useBoilers';
import { getSectionFields } from '@/report/sheet/fieldTree';
import type { Values } from '@/report/sheet/report';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { SummaryRows } from '@/report/summary/SummaryRows';
import { P } from '@/ui/kit/P';
import { useOnStartJob } from '../useOnStartJob';
import { SectionSummaryCard, type SectionCardProps } from './SectionSummaryCard';

/** The boiler. Whoever writes down which one it is has begun the job. */
export function SystemInformationSummary(card: SectionCardProps) {
  const { job, values, section, open } = card;
  const startJob = useOnStartJob(job);
  const start = () => {
    void startJob();
    open();
  };
  const partnersBoiler = job.additionalInformation?.find(({ key }) => key === 'boiler_type')?.value;

  return (
    <SectionSummaryCard {...card} open={start}>
      {values &&
        (asksForBoiler(section) && partnersBoiler && values.notCaptured === true ? (
          <SummaryRows rows={[{ title: 'Boiler type', text: partnersBoiler }]} />
        ) : (
          <>
            <Boiler values={values} />
            <SectionSummary
              fields={getSectionFields(section, boilerFieldNames)}
              values={values}
              job={job}
            />
          </>
        ))}
    </SectionSummaryCard>
  );
}

function Boiler({ values }: { values: Values }) {
  const boiler = values as BoilerAnswers;
  const catalogue = useBoilers();
  const names = [boiler.manufacturer, boiler.model, boiler.variant].filter(Boolean);
  if (names.length === 0) return null;
  return (
    <View>
      <P>{names.join(' ')}</P>
      <P color="dark">GC {catalogue ? (getGcNumber(catalogue, boiler) ?? 'unknown') : '…'}</P>
    </View>
  );
}
