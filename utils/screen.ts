import { lazy, type ComponentType } from 'react';

/** A screen or dialog whose code loads when it is first opened. */
export const screen = <Props extends object = any>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));
