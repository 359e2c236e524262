import { newCustomer } from '@/customers/newCustomer';
import { documentKinds } from '@/documents/kinds';
import { toMaking } from '@/documents/making';
import { newJob } from '@/jobs/newJob';

/** All that the app makes: whatever of it gets no answer is looked for. */
export const makings = [newCustomer, newJob, ...Object.values(documentKinds).map(toMaking)];
