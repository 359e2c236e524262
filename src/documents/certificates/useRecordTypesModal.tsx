import { useState } from 'react';
import type { Routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { FormModal } from '@/ui/kit/FormModal';
import { ModalOption, ModalOptionList } from '@/ui/kit/ModalOption';
import { formatRecordType, useRecordTypes, type RecordType } from './recordTypes';

/**
 * Asks for the type of a new certificate, then opens its form: for a job, say. The source tells analytics
 * which button asked.
 */
export function useRecordTypesModal(opening?: Routes['CreateRecord']) {
  const { navigate } = useNavigation();
  const [asked, setAsked] = useState<{ source?: string; jobId?: string }>({});
  const [isVisible, setIsVisible] = useState(false);

  function initiate(source: string, jobId = opening?.jobId) {
    setAsked({ source, jobId });
    setIsVisible(true);
  }
  const modal = (
    <RecordTypesModal
      isVisible={isVisible}
      onDismiss={() => setIsVisible(false)}
      onPress={(recordType) => {
        const predefinedFields = { ...opening?.predefinedFields, recordType };
        navigate('CreateRecord', { ...opening, predefinedFields, ...asked });
      }}
    />
  );
  return { modal, initiate };
}

type Props = {
  isVisible: boolean;
  onDismiss(): void;
  onPress(type: RecordType): void;
};

/** Which kind of certificate to create. */
function RecordTypesModal({ isVisible, onDismiss, onPress }: Props) {
  const types = useRecordTypes();
  const choose = (type: RecordType) => {
    trackEvent(`${type} selected from record type modal`);
    onPress(type);
  };

  return (
    <FormModal header="Certificate Types" isVisible={isVisible} onDismiss={onDismiss}>
      <ModalOptionList>
        {types.map((type) => (
          <ModalOption key={type} title={formatRecordType(type)} onPress={() => choose(type)} />
        ))}
      </ModalOptionList>
    </FormModal>
  );
}
