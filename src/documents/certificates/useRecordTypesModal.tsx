import { useState } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { RecordTypesModal } from './RecordTypesModal';

/** Asks for the type of a new certificate, then opens its form. The source tells analytics which button asked. */
export function useRecordTypesModal() {
  const { navigate } = useNavigation();
  const [source, setSource] = useState('');
  const [isVisible, setIsVisible] = useState(false);

  function initiate(from: string) {
    setSource(from);
    setIsVisible(true);
  }
  const modal = (
    <RecordTypesModal
      isVisible={isVisible}
      onDismiss={() => setIsVisible(false)}
      onPress={(recordType) =>
        navigate('CreateRecord', { predefinedFields: { recordType }, source })
      }
    />
  );
  return { modal, initiate };
}
