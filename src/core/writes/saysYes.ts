import { ask } from '@/device/ask';
import { trackEvent } from '../services/analytics';

export type Question = {
  title: string;
  message: string;
  no: string;
  yes: string;
  /** What "yes" does can't be taken back. */
  isFinal?: boolean;
  /** Tells that the engineer said yes. */
  event?: [name: string, properties?: object];
};

let lastAnswer: Promise<unknown> = Promise.resolve();

/** What a screen does by itself waits until no question is open over it, and until the answer has had its effect. */
export const whenAnswered = () => lastAnswer;

/** Asks, and resolves to whether the engineer said yes. */
export function saysYes(question: Question) {
  const answer = askFor(question);
  lastAnswer = answer;
  return answer;
}

async function askFor({ title, message, no, yes, isFinal, event }: Question) {
  const answer = await ask(title, message, [
    { text: no, style: 'cancel' },
    { text: yes, style: isFinal ? 'destructive' : 'default' },
  ]);
  if (answer !== 1) return false;
  if (event) trackEvent(...event);
  return true;
}
