/** A phone has them built in, under the names that the theme uses: see app.config.ts. */
export const loadFonts = () => {};
