import type { Store } from '../store';
import { createCertificate } from './certificate';
import { createPaper } from './papers';
import { readPicture, type Picture } from './pictures';

type ReadFile = (key: string) => { content: Buffer } | undefined;

/** A stored document as a PDF, drawn from what is stored at this moment. */
export function createDocument(
  store: Store,
  userId: string,
  kind: string,
  id: string,
  readFile: ReadFile,
): Buffer | undefined {
  const engineer = store.engineers.find((each) => each.id === userId);
  if (!engineer) return undefined;

  const findPicture = (address: string | null | undefined): Picture | undefined => {
    const key = address?.replace('{files}', '/files/sample').split('/files/')[1];
    const file = key && readFile(key);
    return file ? readPicture(file) : undefined;
  };
  const certificate = kind === 'records' && store.certificates.find((each) => each.id === id);
  if (certificate) return createCertificate(certificate, engineer, findPicture);

  const papers = { invoices: store.invoices, quotes: store.quotes }[kind] ?? [];
  const paper = papers.find((each) => each.id === id);
  return paper && createPaper(paper, engineer, findPicture(engineer.companyLogoUrl));
}
