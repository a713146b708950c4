import { share } from '../../../platform/share';
import { savePicture } from '../../../services/downloads';
import { formatInt, inIndia } from '../../../utils/dates';
import type { RenderedPoster } from '../slices/marketing';

const PNG = 'data:image/png;base64,';

/** The address of a poster that the service has drawn, or nothing when it came without a picture. */
export function drawnPoster(poster?: RenderedPoster) {
  const bytes = poster?.status !== 'failure' && poster?.data?.byteData;
  return typeof bytes === 'string' && bytes ? PNG + bytes.replace(PNG, '') : undefined;
}

/** A poster's file is named after the time in India, as zv_2024_03_05_07_35_09_pm.jpg. */
export function posterName(instant: number) {
  const there = inIndia(instant);
  const hours = there.getUTCHours();
  const day = [there.getUTCMonth() + 1, there.getUTCDate()];
  const time = [hours % 12 || 12, there.getUTCMinutes(), there.getUTCSeconds()];
  const digits = [...day, ...time].map(formatInt).join('_');
  return `zv_${there.getUTCFullYear()}_${digits}_${hours < 12 ? 'am' : 'pm'}.jpg`;
}

export const savePoster = (address: string) =>
  savePicture(posterName(Date.now()), 'image/jpeg', address.replace(PNG, ''));

export const sharePoster = (url: string, title = '') => share({ title, message: '', url });
