import { Catalogue } from '@/ui/catalogue/Catalogue';
import { storySets } from './storySets';

export default function StorybookScreen() {
  return <Catalogue sets={storySets} />;
}
