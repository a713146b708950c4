import settings from 'app-settings';

export { appConfig } from './appConfig';
export { baseStyle } from './baseStyle';
export { colors } from './colors';
export { fonts } from './fonts';

export const constconfig: { AdvisorKey: string; OpsContent: string } = settings.constants;
