import { dragFrame, toPixels, type Grip } from './cropFrame';

const frame = { x: 0.25, y: 0.25, width: 0.5, height: 0.5 };
const least = { width: 0.125, height: 0.125 };

test.each<[string, Grip, { x: number; y: number }, typeof frame]>([
  ['moves', 'middle', { x: 0.125, y: -0.125 }, { x: 0.375, y: 0.125, width: 0.5, height: 0.5 }],
  ['stops at the edge', 'middle', { x: 9, y: -9 }, { x: 0.5, y: 0, width: 0.5, height: 0.5 }],
  [
    'grows at a corner',
    { x: 'left', y: 'bottom' },
    { x: -9, y: 9 },
    { x: 0, y: 0.25, width: 0.75, height: 0.75 },
  ],
  [
    'keeps its least size',
    { x: 'left', y: 'bottom' },
    { x: 9, y: -9 },
    { x: 0.625, y: 0.25, width: 0.125, height: 0.125 },
  ],
])('the frame %s', (_, grip, by, expected) => {
  expect(dragFrame(frame, grip, by, least)).toEqual(expected);
});

test('the part that is cut out never reaches beyond the picture', () => {
  const picture = { width: 101, height: 3 };
  expect(toPixels({ x: 0.5, y: 0.9, width: 0.5, height: 0.1 }, picture)).toEqual({
    x: 51,
    y: 2,
    width: 50,
    height: 1,
  });
});
