import { useState } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { AddressModal } from '@/customers/AddressModal';
import { AddressSection } from '@/customers/AddressSection';
import { JobActionList } from '@/jobs/actions/JobActionList';
import { getContactActions } from '@/jobs/jobActions';
import { ActionCard } from '@/ui/kit/ActionCard';
import type { JobDetails } from '../useJobInfoScreenData';
import { useChangeJob } from './useChangeJob';

/** Who the customer is, and the ways to reach them. */
export function ContactCard({ data }: { data: JobDetails }) {
  const { job, isComplete, primaryContact, contactName, noAccessCallAttempts } = data;
  const { push } = useNavigation();
  const isEditable = job.isPrivateJob && !isComplete;
  const actions = getContactActions(data);

  const selectContact = () =>
    push('SelectContact', {
      mode: 'link-contact-to-job',
      jobId: job.id,
      showAddAddress: true,
      showAddressModal: true,
      selectedCustomerId: primaryContact?.customerId ?? undefined,
    });

  return (
    <ActionCard
      title="Contact"
      leftIcon="contact"
      icon="arrowRight"
      label={primaryContact && contactName}
      placeholder={isEditable ? 'Tap to select' : undefined}
      disabled={!isEditable}
      onPress={selectContact}
      actionList={
        actions.length > 0 && (
          <JobActionList
            view={data}
            actions={actions}
            noAccessCallAttempts={noAccessCallAttempts}
          />
        )
      }
    />
  );
}

/** Where the job is. A private job can move to another address of its customer. */
export function AddressCardNew({ data }: { data: JobDetails }) {
  const { job, isComplete, primaryContact } = data;
  const { address } = job;
  const customerId = primaryContact?.customerId;
  const isEditable = job.isPrivateJob && !isComplete && Boolean(customerId);
  const [isOpen, setIsOpen] = useState(false);
  const [change, isSaving] = useChangeJob(job.id, () => setIsOpen(false));

  return (
    <>
      <ActionCard
        title="Address"
        leftIcon="location"
        icon="arrowRight"
        label={address && <AddressSection address={address} />}
        placeholder={isEditable ? 'Tap to select' : undefined}
        disabled={!isEditable}
        onPress={() => setIsOpen(true)}
        actionList={address && <JobActionList view={data} actions={['Directions']} />}
      />
      {customerId && (
        <AddressModal
          customerId={customerId}
          isModalVisible={isOpen}
          setIsModalVisible={setIsOpen}
          showAddAddress
          shouldDismissOnAddressPress={false}
          isLoading={isSaving}
          onAddressPress={(picked, customer) =>
            void change({ contactId: customer.contact.id, addressId: picked.address.id })
          }
        />
      )}
    </>
  );
}
