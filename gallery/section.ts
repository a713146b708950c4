import { type ReactNode } from 'react';

/** A page of the gallery: some pieces of the kit in their states. */
export type Section = { title: string; render: () => ReactNode };
