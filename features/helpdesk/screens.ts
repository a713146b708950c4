// One piece of code: what these screens share would else join the first download.
export { ClaimScreen } from './claims/ClaimScreen';
export { RaiseIssued } from './claims/RaiseIssued';
export { RaiseIssuedThank } from './claims/RaiseIssuedThank';
export { RaiseIssueScreen } from './claims/RaiseIssueScreen';
export { EndorsementCategory } from './endorsements/EndorsementCategory';
export { MotorEndorsement } from './endorsements/MotorEndorsement';
export { HelpDeskScreen } from './HelpDeskScreen';
export { QRCodeDetailedScreen } from './policy-checker/QRCodeDetailedScreen';
export { QRCodeScreen } from './policy-checker/QRCodeScreen';
export { TutorialScreen } from './policy-checker/TutorialScreen';
export { OpenRequestMain } from './tickets/OpenRequestMain';
export { RecentProposal } from './tickets/RecentProposal';
export { RequestDetails } from './tickets/RequestDetails';
export { TicketSubmit } from './tickets/TicketSubmit';
export { QuotationScreen, RaiseInspectionTicket } from './tickets/VehicleTicketForm';
