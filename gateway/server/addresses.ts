/**
 * The address lookup: a few streets, each with its houses. A street with several
 * houses answers as a category, which the next search looks into.
 */
const streets = [
  {
    id: 'canal',
    name: 'Canal Street',
    place: 'Ancoats, Manchester',
    postcode: 'M4 6JG',
    houses: 12,
  },
  { id: 'mill', name: 'Mill Lane', place: 'Reddish, Stockport', postcode: 'SK5 6UU', houses: 27 },
  { id: 'station', name: 'Station Road', place: 'Ashton, Sale', postcode: 'M33 5HG', houses: 7 },
  {
    id: 'orchard',
    name: 'Orchard Close',
    place: 'Hale, Altrincham',
    postcode: 'WA15 8DZ',
    houses: 1,
  },
];

type Street = (typeof streets)[number];

const summarise = ({ place, postcode }: Street) => `${place}, Greater Manchester, ${postcode}`;

const toAddress = (street: Street, house: number) => ({
  type: 'ADD',
  id: `${street.id}-${house}`,
  summaryline: `${house} ${street.name}`,
  locationsummary: summarise(street),
  count: 1,
});

const toAddresses = (street: Street) =>
  Array.from({ length: street.houses }, (_, index) => toAddress(street, index + 1));

export function findAddresses(query: string, category: string) {
  const chosen = streets.find(({ id }) => id === category);
  if (chosen) return toAddresses(chosen);

  // "12 Canal" asks for one house, "Canal" or "M4 6" for the street.
  const [, house, rest] = /^(\d*)(.*)$/.exec(squeeze(query))!;
  const found = streets.filter((street) => squeeze(street.name + summarise(street)).includes(rest));
  return found.flatMap((street) => {
    if (house) return Number(house) <= street.houses ? [toAddress(street, Number(house))] : [];
    if (street.houses === 1) return toAddresses(street);
    const { id, name, place, houses } = street;
    const [, town] = place.split(', ');
    return [
      { type: 'STR', id, summaryline: `${name}, ${town}`, locationsummary: '', count: houses },
    ];
  });
}

const squeeze = (text: string) => text.toLowerCase().replaceAll(' ', '');
