/** "1 job", "2 jobs". */
export const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 's'}`;
