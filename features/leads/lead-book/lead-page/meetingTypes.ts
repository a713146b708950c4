import type { GlyphName } from '../../../../components/kit/ZVImage';

export const MEETING_TYPE = { onCall: 1, inPerson: 2 };

type Look = { id: number; label: string; icon: GlyphName; gradient: [string, string]; ink: string };

export const MEETING_LOOKS: Look[] = [
  {
    id: MEETING_TYPE.onCall,
    label: 'On Call',
    icon: 'call',
    gradient: ['#73E18B', '#67CC80'],
    ink: '#67CC80',
  },
  {
    id: MEETING_TYPE.inPerson,
    label: 'In Person',
    icon: 'people',
    gradient: ['#62A6F2', '#696FD8'],
    ink: '#696FD8',
  },
];
