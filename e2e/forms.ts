import type { Page } from 'playwright-core';

/** What an engineer does on the forms of both job sheets. */
export const fillIn = (page: Page) => ({
  choose: (question: string, answer: string) =>
    page
      .getByRole('radiogroup', { name: question, exact: true })
      .getByRole('radio', { name: answer, exact: true })
      .click(),
  type: (field: string, text: string) =>
    page.getByRole('textbox', { name: field, exact: true }).fill(text),
  /** Types a part of a name into a lookup and chooses what is found. */
  async find(lookupId: string, typed: string, choice: string) {
    const lookup = page.getByTestId(lookupId);
    await lookup.getByRole('searchbox').fill(typed);
    await lookup.getByRole('radio', { name: choice, exact: true }).click();
  },
});
