// One chunk for all of them: what two chunks share would be part of the first download.
export { ClaimScreen } from './ClaimScreen';
export { RaiseIssued } from './RaiseIssued';
export { RaiseIssuedThank } from './RaiseIssuedThank';
export { RaiseIssueScreen } from './RaiseIssueScreen';
