import { useState } from 'react';
import type { Routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { RecordTypesModal } from './RecordTypesModal';

/**
 * Asks for the type of a new certificate, then opens its form: for a job, say. The source tells analytics
 * which button asked.
 */
export function useRecordTypesModal(opening?: Routes['CreateRecord']) {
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
      onPress={(recordType) => {
        const predefinedFields = { ...opening?.predefinedFields, recordType };
        navigate('CreateRecord', { ...opening, predefinedFields, source });
      }}
    />
  );
  return { modal, initiate };
}
