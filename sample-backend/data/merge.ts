/** Changes a record as the backend does: inner records field by field, anything else replaced. */
export function merge(record: Record<string, any>, changes: Record<string, any>) {
  for (const [key, value] of Object.entries(changes)) {
    const isRecord = value && typeof value === 'object' && !Array.isArray(value);
    if (isRecord) record[key] = merge({ ...record[key] }, value);
    else record[key] = value;
  }
  return record;
}
