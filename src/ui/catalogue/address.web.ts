type Phone = typeof import('./address');

const ownsAddress = location.pathname.startsWith('/catalogue');

export const readPlace: Phone['readPlace'] = () =>
  ownsAddress ? Object.fromEntries(new URLSearchParams(location.search)) : {};

export const writePlace: Phone['writePlace'] = (place) => {
  if (ownsAddress) history.replaceState(null, '', `?${new URLSearchParams(place)}`);
};
