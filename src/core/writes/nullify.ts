/** An unset field would be left out on the way; as null it clears what was there. */
export function nullify<Fields extends object>(record: Fields) {
  const entries = Object.entries(record).map(([key, value]) => [key, value ?? null]);
  return Object.fromEntries(entries) as {
    [Key in keyof Fields]-?: undefined extends Fields[Key]
      ? Exclude<Fields[Key], undefined> | null
      : Fields[Key];
  };
}
