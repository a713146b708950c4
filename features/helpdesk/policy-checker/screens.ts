// One chunk for all of them: what two chunks share would be part of the first download.
export { QRCodeDetailedScreen } from './QRCodeDetailedScreen';
export { QRCodeScreen } from './QRCodeScreen';
export { TutorialScreen } from './TutorialScreen';
