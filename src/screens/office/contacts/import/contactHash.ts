import type { Contact, CreateCustomerInput } from '@/api/types';
import { hashFunctionCyrb53 } from '@/core/hash';

/** Equal for one person, however their number is written: the gateway keeps 0113 496 0142 as +441134960142. */
export const getContactHashFromProperties = (
  fullName?: string | null,
  emailAddress?: string | null,
  phoneNumber?: string | null,
) =>
  hashFunctionCyrb53([fullName, emailAddress, phoneNumber?.replace(/\D/g, '').slice(-5)].join(''));

type Saved = Pick<Contact, 'fullName' | 'emailAddress'> & {
  phoneNumberList: { phoneNumber: string }[];
};

export const hashSaved = ({ fullName, emailAddress, phoneNumberList }: Saved) =>
  getContactHashFromProperties(fullName, emailAddress, phoneNumberList[0]?.phoneNumber);

type Sent = Pick<CreateCustomerInput, 'fullName' | 'emailAddress' | 'phoneNumbers'>;

/** By the number that is going to be saved first. */
export const hashSent = ({ fullName, emailAddress, phoneNumbers }: Sent) =>
  getContactHashFromProperties(fullName, emailAddress, phoneNumbers?.[0]?.phoneNumber);
