import { useNavigation } from '@/core/navigation/useNavigation';
import { currentTour } from '@/core/tour/tour';
import { Heading3 } from '@/ui/kit/Heading';
import { MenuList } from '@/ui/kit/MenuList';
import { ToolPage } from './ToolPage';

const explanations = [
  ['Availability Learn More', 'Availability'],
  ['Job Durations Learn More', 'JobDurations'],
  ['Drive Time Learn More', 'DriveTime'],
  ['Unresponsive Learn More', 'UnresponsiveJobs'],
] as const;

/** Opens screens that are hard to reach otherwise. */
export function Playground() {
  const { navigate } = useNavigation();
  return (
    <ToolPage>
      <Heading3>Autobook Educational Modals</Heading3>
      <MenuList>
        <MenuList.Item onPress={() => navigate('AutobookEducationalModal')}>
          Edit Settings
        </MenuList.Item>
        {explanations.map(([label, modalName]) => (
          <MenuList.Item
            key={modalName}
            onPress={() => navigate('AutobookEducationalGenericModal', { modalName })}
          >
            {label}
          </MenuList.Item>
        ))}
      </MenuList>
      <Heading3>Archived Features</Heading3>
      <MenuList>
        <MenuList.Item onPress={() => navigate('BusinessInfo')}>Business Info</MenuList.Item>
      </MenuList>
      <MenuList>
        <MenuList.Item onPress={() => void currentTour('private-jobs-v1')}>
          Product tour
        </MenuList.Item>
      </MenuList>
    </ToolPage>
  );
}
