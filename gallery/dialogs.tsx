import { dialogs as table } from '../app/dialogs';
import { ZVButton } from '../components/kit/ZVButton';
import { ModalRoot } from '../components/ModalRoot';
import { useAppDispatch } from '../store';
import { showModal } from '../store/common/plain';
import { type Section } from './section';

const square = (color: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="60" fill="white"/></svg>`,
  )}`;
export const wide = square('teal', 800, 400);
export const tall = square('purple', 400, 900);

const examples: [label: string, key: string, props: object][] = [
  ['Error', 'MESSAGE_BOX', { message: 'Internet Unavailable', messageType: 'error', cancelable: false }],
  ['Success', 'MESSAGE_BOX', { message: 'Saved', messageType: 'success' }],
  ['Snack bar', 'TOPSNACKBAR', { message: 'Changes saved successfully.' }],
  ['Download runs', 'PROGRESS_BAR', { payload: { indeterminate: true } }],
  ['Download at 40%', 'PROGRESS_BAR', { payload: { value: '0.4' } }],
  ['Instant payout on', 'INSTAPAY_BOX', { isActive: true }],
  ['Instant payout off', 'INSTAPAY_BOX', {}],
  ['Rate us', 'RATEUS', {}],
  ['Share', 'SHAREUS', {}],
  ['Meetings', 'MEETING', {}],
  ['Documents', 'DOWNLOADBOTTOM', { data: [{ DOC_NAME: 'Policy copy' }, { NAME: 'Certificate' }] }],
  ['Names differ', 'KYCVERIFICATION', {}],
  ['Under verification', 'UNDERVERIFICATION', {}],
  [
    'Registered already',
    'USEREXISTBOX',
    { message: 'It seems you are already registered with us', pan: 'ABCPE1234K', mobile: '9000000001' },
  ],
  ['Details rejected', 'VERIFICATIONREJECT', {}],
  ['Account refused', 'PANEXISTBOX', { message: 'This PAN is already registered with us.' }],
  ['Pick a file', 'IMAGEPICKER', { onImageSelect: () => {}, optionsVisiblity: { document: true } }],
  ['Camera', 'OPEN_CAMERA', { payload: { onImageSelect: () => {} } }],
  ['Picked picture', 'IMAGEVIEWER', { imageData: { uri: tall } }],
  ['Picture on file', 'IMAGEVIEWER', { imageData: { uri: wide, prefill: true } }],
  ['One picture', 'IMAGEVIEWER2', { imageData: { uri: wide } }],
  ['Zoomable pictures', 'Zoom', { data: [{ file: wide }, { file: tall }], index: 0 }],
];

function Dialogs() {
  const dispatch = useAppDispatch();
  return (
    <>
      {examples.map(([label, key, props]) => (
        <ZVButton
          key={label}
          buttonType="wired"
          value={label}
          onPress={() => dispatch(showModal(key, { show: true, ...props }))}
        />
      ))}
      <ModalRoot dialogs={table} />
    </>
  );
}

export const dialogs: Section = { title: 'Dialogs', render: Dialogs };
