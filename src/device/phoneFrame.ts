/** A phone is as wide as the app. */
export const keepPhoneWidth = () => {};
