import type { Area } from '../../platform/crop';

export type Size = Pick<Area, 'width' | 'height'>;
/** The part of the frame that a finger holds: a corner, named by its sides, or the middle. */
export type Grip = { x: 'left' | 'right'; y: 'top' | 'bottom' } | 'middle';

const between = (low: number, value: number, high: number) => Math.max(low, Math.min(value, high));

/** A picture as large as fits into a box, in its middle. */
export function fitInto(box: Size, picture: Size): Area {
  const scale = Math.min(box.width / picture.width, box.height / picture.height);
  const width = picture.width * scale;
  const height = picture.height * scale;
  return { x: (box.width - width) / 2, y: (box.height - height) / 2, width, height };
}

// Frames are given as parts of the picture, from 0 to 1, whatever the size in which it is shown.
export const FIRST_FRAME: Area = { x: 0.05, y: 0.05, width: 0.9, height: 0.9 };

function dragSide(start: number, size: number, by: number, isStart: boolean, least: number) {
  const end = start + size;
  if (!isStart) return [start, between(least, size + by, 1 - start)];
  const moved = between(0, start + by, end - least);
  return [moved, end - moved];
}

/** Moves the frame, or one of its corners. It stays on the picture and keeps its least size. */
export function dragFrame(frame: Area, grip: Grip, by: { x: number; y: number }, least: Size): Area {
  if (grip === 'middle')
    return {
      ...frame,
      x: between(0, frame.x + by.x, 1 - frame.width),
      y: between(0, frame.y + by.y, 1 - frame.height),
    };
  const [x, width] = dragSide(frame.x, frame.width, by.x, grip.x === 'left', least.width);
  const [y, height] = dragSide(frame.y, frame.height, by.y, grip.y === 'top', least.height);
  return { x, y, width, height };
}

/** The frame in whole pixels of the picture, never beyond its edge. */
export function toPixels(frame: Area, picture: Size): Area {
  const x = Math.min(Math.round(frame.x * picture.width), picture.width - 1);
  const y = Math.min(Math.round(frame.y * picture.height), picture.height - 1);
  return {
    x,
    y,
    width: between(1, Math.round(frame.width * picture.width), picture.width - x),
    height: between(1, Math.round(frame.height * picture.height), picture.height - y),
  };
}
