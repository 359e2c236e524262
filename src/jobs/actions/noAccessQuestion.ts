import type { Question } from '@/core/writes/useConfirmedWrite';

/** Partners want the customer called that often before they take a job back. */
export function getNoAccessQuestion(jobs: number, callAttempts: number): Question {
  const subject = jobs === 1 ? 'this job' : `these ${jobs} jobs`;
  const often = callAttempts === 1 ? 'at least once' : `${callAttempts} times`;
  const duty = `You need to have tried to call the customer ${often} prior to setting jobs to No Access. `;
  return {
    title: 'No Access',
    message: `${callAttempts ? duty : ''}Are you sure you want to set ${subject} to No Access?`,
    no: 'No',
    yes: 'Yes',
    event: ['Job no access button clicked', { number_of_jobs_no_accessed: jobs }],
  };
}
