const frame = document.createElement('iframe');
frame.hidden = true;

/**
 * A page gets a tab of its own. Opened for a call or a message, that tab would stay behind, empty, and in its own
 * tab the app would give way to an error where nothing can call: so a frame that nobody sees opens them.
 */
export const openAddress: typeof import('./openAddress').openAddress = async (address) => {
  if (!/^(tel|sms|mailto):/.test(address)) return void window.open(address, '_blank', 'noopener');
  frame.src = address;
  document.body.append(frame);
};
