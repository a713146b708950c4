/** Records as the fields of a form, counted without a gap: `list.0.name`. */
export const numberFields = (list: string, records: object[], first = 0): Record<string, unknown> =>
  Object.fromEntries(
    records.flatMap((record, place) =>
      Object.entries(record).map(([name, value]) => [`${list}.${first + place}.${name}`, value]),
    ),
  );
