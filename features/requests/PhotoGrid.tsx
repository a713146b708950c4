import { AttachTile } from '../../components/AttachTile';
import { Grid } from '../../components/cards/Grid';
import type { FormFiles } from '../../components/useFormFiles';

type Props = {
  form: FormFiles;
  /** How many photos it takes. */
  most: number;
  columns?: number;
};

/** The photos of a form, the newest first, and a tile that adds one. */
export function PhotoGrid({ form, most, columns = 3 }: Props) {
  const slots = Object.keys(form.slots);
  const next = Math.max(0, ...slots.map(Number)) + 1;
  return (
    <Grid columns={columns} gap={10}>
      {slots.reverse().map((slot) => (
        <AttachTile key={slot} form={form} slot={slot} shows="picture" isRemovable />
      ))}
      {slots.length < most && (
        <AttachTile key={next} form={form} slot={String(next)} shows="picture" label="Add +" />
      )}
    </Grid>
  );
}

/** The photos of a `PhotoGrid` in the order in which they stand there. */
export const photosOf = ({ files }: FormFiles) =>
  Object.values(files)
    .reverse()
    .filter((file) => !!file);
