import type { ApolloClient } from '@apollo/client';
import { fetchInTime } from '@/device/fetchInTime';
import { readAnswer, type DocumentDescription } from '../description';

/**
 * Has the gateway render a document, and follows its link to the open address of the PDF: the link
 * itself opens only with the engineer's token, which no viewer sends.
 */
export async function findPdf(
  kind: Pick<DocumentDescription, 'pdf'>,
  id: string,
  client: ApolloClient,
  readToken: () => string | undefined,
) {
  const mutation = kind.pdf.document;
  const { data } = await client.mutate({ mutation, variables: { id, preview: true } });
  const link = readAnswer(kind.pdf, data)?.[kind.pdf.link];
  if (!link) throw new Error('The gateway answered without a link to the PDF');

  // Only now: rendering may have brought a new token.
  const response = await fetchInTime(link, { headers: { Authorization: `Bearer ${readToken()}` } });
  if (!response.ok) throw new Error(`The PDF's link answered ${response.status}`);
  return response.url;
}
