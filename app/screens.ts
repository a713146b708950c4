import type { ComponentType } from 'react';

import type { AppRoute } from '../config/routes';
import { screen } from '../utils/screen';

const policies = (name: keyof typeof import('../features/transactions/policyScreens')) =>
  screen(() => import('../features/transactions/policyScreens').then((m) => m[name]));

const orders = (name: keyof typeof import('../features/transactions/orderScreens')) =>
  screen(() => import('../features/transactions/orderScreens').then((m) => m[name]));

const older = (name: keyof typeof import('../features/transactions/older/screens')) =>
  screen(() => import('../features/transactions/older/screens').then((m) => m[name]));

const planning = (name: keyof typeof import('../features/life/calculators/screens')) =>
  screen(() => import('../features/life/calculators/screens').then((m) => m[name]));
const renewals = (name: keyof typeof import('../features/renewals/renewalScreens')) =>
  screen(() => import('../features/renewals/renewalScreens').then((m) => m[name]));
const olderRenewals = (name: keyof typeof import('../features/renewals/older/olderScreens')) =>
  screen(() => import('../features/renewals/older/olderScreens').then((m) => m[name]));
const Renewal = screen(() => import('../features/renewals/Renewal').then((m) => m.Renewal));

const motorDropOffs = (name: keyof typeof import('../features/leads/drop-offs/motorScreens')) =>
  screen(() => import('../features/leads/drop-offs/motorScreens').then((m) => m[name]));

const leadBook = (name: keyof typeof import('../features/leads/lead-book/screens')) =>
  screen(() => import('../features/leads/lead-book/screens').then((m) => m[name]));
const vehicleTickets = (name: keyof typeof import('../features/helpdesk/tickets/VehicleTicketForm')) =>
  screen(() => import('../features/helpdesk/tickets/VehicleTicketForm').then((m) => m[name]));

const healthDropOffs = (name: keyof typeof import('../features/leads/drop-offs/healthScreens')) =>
  screen(() => import('../features/leads/drop-offs/healthScreens').then((m) => m[name]));

const customers = (name: keyof typeof import('../features/leads/customers/customerScreens')) =>
  screen(() => import('../features/leads/customers/customerScreens').then((m) => m[name]));
const offlineHub = (name: keyof typeof import('../features/requests/hub')) =>
  screen(() => import('../features/requests/hub').then((m) => m[name]));
const offlineRequests = (name: keyof typeof import('../features/requests/lists/requestScreens')) =>
  screen(() => import('../features/requests/lists/requestScreens').then((m) => m[name]));
const requestDetails = (name: keyof typeof import('../features/requests/timeline/RequestTimeline')) =>
  screen(() => import('../features/requests/timeline/RequestTimeline').then((m) => m[name]));
const allRequests = (name: keyof typeof import('../features/requests/all-requests/openRequestScreens')) =>
  screen(() => import('../features/requests/all-requests/openRequestScreens').then((m) => m[name]));

const claims = (name: keyof typeof import('../features/helpdesk/claims/screens')) =>
  screen(() => import('../features/helpdesk/claims/screens').then((m) => m[name]));

const policyChecker = (name: keyof typeof import('../features/helpdesk/policy-checker/screens')) =>
  screen(() => import('../features/helpdesk/policy-checker/screens').then((m) => m[name]));

const marketing = (name: keyof typeof import('../features/rewards/marketingScreens')) =>
  screen(() => import('../features/rewards/marketingScreens').then((m) => m[name]));
const details = (name: keyof typeof import('../features/account/forms/DetailScreen')) =>
  screen(() => import('../features/account/forms/DetailScreen').then((m) => m[name]));
const rewards = (name: keyof typeof import('../features/rewards/rewardScreens')) =>
  screen(() => import('../features/rewards/rewardScreens').then((m) => m[name]));

const accounts = (name: keyof typeof import('./accountScreens')) =>
  screen(() => import('./accountScreens').then((m) => m[name]));

export const HomeScreen = screen(() => import('./HomeScreen').then((m) => m.HomeScreen));

/** The signed-in stack's screens by route name. `npm run routes` lists the routes that have none yet. */
export const screens: Partial<Record<AppRoute, ComponentType<any>>> = {
  ComingSoon: screen(() => import('../components/cards/ComingSoon').then((m) => m.ComingSoon)),
  Home: HomeScreen,
  CallToManager: screen(() => import('../features/home/contacts/CallToManager').then((m) => m.CallToManager)),
  Notification: screen(() =>
    import('../features/home/notifications/NotificationScreen').then((m) => m.NotificationScreen),
  ),
  WebView: screen(() => import('../components/web/WebViewScreen').then((m) => m.WebViewScreen)),
  HealthWeb: screen(() => import('../components/web/NewWebView').then((m) => m.NewWebView)),
  PaymentView: screen(() => import('../components/web/PaymentView').then((m) => m.PaymentView)),
  Search: screen(() => import('../components/list-picker/SearchView').then((m) => m.SearchView)),

  AccountDelete: screen(() => import('../features/account/DeleteAccount').then((m) => m.DeleteAccount)),
  BankDetailsScreen: details('BankDetails'),
  BusinessDetailsScreen: details('BusinessDetailsScreen'),
  GstnDetailsScreen: details('GstnDetailsScreen'),
  MyQRCode: screen(() => import('../features/account/qr/MyQR').then((m) => m.MyQR)),
  PersonalDetailsScreen: details('PersonalDetailsScreen'),
  PosDocuments: screen(() => import('../features/account/PosDocuments').then((m) => m.PosDocuments)),
  SearchScreen: screen(() => import('../features/account/Search').then((m) => m.Search)),
  ChangePasswordScreen: screen(() =>
    import('../features/account/forms/ChangePasswordScreen').then((m) => m.ChangePasswordScreen),
  ),
  MobileNoUpdateScreen: screen(() =>
    import('../features/account/NumberMainScreen').then((m) => m.NumberMainScreen),
  ),
  ProfileScreen: screen(() =>
    import('../features/account/profile/ProfileScreen').then((m) => m.ProfileScreen),
  ),

  CKYCScreen: screen(() => import('../features/transactions/CKYCScreen').then((m) => m.CKYCScreen)),
  CreditCardScreen: orders('CreditCardScreen'),
  CVScreen: policies('CVScreen'),
  HealthScreen: policies('HealthScreen'),
  HealthTransactions: older('HealthTransactionsScreen'),
  HealthTrivona: older('HealthTrivonaTransactions'),
  HealthWellnessScreen: orders('HealthWellnessScreen'),
  LifeScreen: policies('LifeScreen'),
  LifeTermScreen: orders('LifeTermScreen'),
  LifeTransactions: older('LifeTransactionsScreen'),
  LifeTrivona: older('LifeTrivonaTransactions'),
  MotorV2Screen: screen(() =>
    import('../features/transactions/TransactionScreenV2').then((m) => m.TransactionScreenV2),
  ),
  NCBScreen: screen(() => import('../features/transactions/NCBScreen').then((m) => m.NCBScreen)),
  PieChart: screen(() => import('../features/transactions/PieChart2').then((m) => m.PieChart2)),
  PrivateCarScreen: policies('PrivateCarScreen'),
  TransationScreen: older('TransationScreen'),
  TwoWheelerScreen: policies('TwoWheelerScreen'),
  ZVAutoLoan: orders('ZVAutoLoan'),
  ZVAutoLoanDisbursal: orders('ZVAutoLoanDisbursal'),
  ZVLoan: orders('ZVLoan'),

  Calculator: screen(() =>
    import('../features/life/calculators/CalculatorScreen').then((m) => m.CalculatorScreen),
  ),
  CrorepatiCalculator: planning('CrorepatiCalculator'),
  GoalCalculater: planning('GoalCalculater'),
  HumanCalculater: planning('HumanCalculater'),
  InsurerDetails: screen(() =>
    import('../features/life/catalogue/InsurerDetails').then((m) => m.InsurerDetails),
  ),
  InsurerPlan: screen(() =>
    import('../features/life/catalogue/InsurerPlanDetails').then((m) => m.InsurerPlanDetails),
  ),
  InsurerScreen: screen(() =>
    import('../features/life/catalogue/InsurerScreen').then((m) => m.InsurerScreen),
  ),
  LifeHomeScreen: screen(() => import('../features/life/LifeHomeScreen').then((m) => m.LifeHomeScreen)),
  LifeVideo: screen(() => import('../features/life/video/LifeVideo').then((m) => m.LifeVideo)),
  LifeVideoInstruction: screen(() => import('../features/life/video/Instruction').then((m) => m.Instruction)),
  NewInsurerPlan: screen(() =>
    import('../features/life/catalogue/NewInsurerPlan').then((m) => m.NewInsurerPlan),
  ),
  RetirementCalculater: planning('RetirementCalculater'),

  AddLead: leadBook('AddLead'),
  BusinessPotential: customers('BusinessPotential'),
  CrossSell: customers('CrossSell'),
  Customer: customers('Customer'),
  AdvisorScreen: screen(() => import('../features/leads/advisor/AdvisorScreen').then((m) => m.AdvisorScreen)),
  ChatScreen: screen(() => import('../features/leads/advisor/ChatRemark').then((m) => m.ChatRemark)),
  CVLeads: motorDropOffs('CVLeads'),
  HealthProposal: healthDropOffs('HealthProposalLeads'),
  LeadDetail: leadBook('LeadDetail'),
  LeadRecommendations: leadBook('LeadRecommendations'),
  Leads: leadBook('Leads'),
  NonPosRecommend: leadBook('NonPosRecommend'),
  PrivateCarLeads: motorDropOffs('PrivateCarLeads'),
  ProposalScreen: screen(() =>
    import('../features/leads/drop-offs/ProposalScreen').then((m) => m.ProposalScreen),
  ),
  ScheduleMeeting: leadBook('ScheduleMeeting'),
  TwoWheelerLeads: motorDropOffs('TwoWheelerLeads'),
  ZVHealthLeads: healthDropOffs('ZVHealthLeads'),
  ZVLifeLeads: screen(() => import('../features/leads/drop-offs/ZVLifeLeads').then((m) => m.ZVLifeLeads)),
  EditPoster: marketing('EditPoster'),
  MarketingScreen: marketing('Marketing'),
  ViewPoster: marketing('ViewPoster'),
  BrochureScreen: screen(() =>
    import('../features/rewards/training/BrochureView').then((m) => m.BrochureView),
  ),
  ContestDetails: rewards('ContestDetailsScreen'),
  ContestScreen: rewards('ContestScreen'),
  LeaderBoardScreen: rewards('LeaderBoardScreen'),
  LoyaltyScreen: rewards('LoyaltyScreen'),
  Passbook: rewards('PassbookScreen'),
  QuizScreen: rewards('QuizScreen'),
  ScratchCard: rewards('ScratchCardScreen'),
  SpinScreen: rewards('SpinScreen'),
  TrainingContainerScreen: screen(() =>
    import('../features/rewards/training/TrainingContainerScreen').then((m) => m.TrainingContainerScreen),
  ),
  AllRenewal: screen(() => import('../features/renewals/AllRenewal').then((m) => m.AllRenewal)),
  CVRenewal: renewals('CVDueRenewalsScreen'),
  HealthRenewal: renewals('HealthDueRenewalsScreen'),
  HealthRenewalScreen: olderRenewals('HealthRenewalScreen'),
  Lead: Renewal,
  LifeRenewalsScreen: olderRenewals('LifeRenewalsScreen'),
  PartnerRenewal: screen(() => import('../features/renewals/PartnerRenewal').then((m) => m.PartnerRenewal)),
  PrivateCarRenewal: renewals('PrivateCarDueRenewalsScreen'),
  Renewal,
  RenewalsScreen: olderRenewals('RenewalsScreen'),
  TwowheelerRenewal: renewals('TwoWheelerDueRenewalsScreen'),
  ClaimScreen: claims('ClaimScreen'),
  EndorsementCategory: screen(() =>
    import('../features/helpdesk/endorsements/EndorsementCategory').then((m) => m.EndorsementCategory),
  ),
  HelpDeskScreen: screen(() => import('../features/helpdesk/HelpDeskScreen').then((m) => m.HelpDeskScreen)),
  MotorEndorsement: screen(() =>
    import('../features/helpdesk/endorsements/MotorEndorsement').then((m) => m.MotorEndorsement),
  ),
  OpenRequestMain: screen(() =>
    import('../features/helpdesk/tickets/OpenRequestMain').then((m) => m.OpenRequestMain),
  ),
  QRCodeDetailedScreen: policyChecker('QRCodeDetailedScreen'),
  QRCodeScreen: policyChecker('QRCodeScreen'),
  QuotationScreen: vehicleTickets('QuotationScreen'),
  RaiseInspectionTicket: vehicleTickets('RaiseInspectionTicket'),
  RaiseIssuedScreen: claims('RaiseIssued'),
  RaiseIssuedThankScreen: claims('RaiseIssuedThank'),
  RaiseIssueScreen: claims('RaiseIssueScreen'),
  RecentProposals: screen(() =>
    import('../features/helpdesk/tickets/RecentProposal').then((m) => m.RecentProposal),
  ),
  RequestDetails: screen(() =>
    import('../features/helpdesk/tickets/RequestDetails').then((m) => m.RequestDetails),
  ),
  SubmitTicket: screen(() => import('../features/helpdesk/tickets/TicketSubmit').then((m) => m.TicketSubmit)),
  TutorialScreen: policyChecker('TutorialScreen'),

  CVQuoteScreen: screen(() =>
    import('../features/requests/commercial-vehicle/CVQuoteScreen').then((m) => m.CVQuoteScreen),
  ),
  DirectPaymentScreen: offlineHub('DirectPaymentScreen'),
  Inwarding: screen(() => import('../features/requests/inwarding/Inwarding').then((m) => m.Inwarding)),
  MakerModelSearch: screen(() =>
    import('../features/requests/quotation/MakerModelSearch').then((m) => m.MakerModelSearch),
  ),
  OfflineHome: offlineHub('OfflineHome'),
  OfflineMain: offlineHub('OfflineMain'),
  OfflineRaiseRequest: screen(() =>
    import('../features/requests/quotation/RaiseRequest').then((m) => m.RaiseRequest),
  ),
  OpenNewRequest: allRequests('OpenNewRequest'),
  OpenRequest: allRequests('OpenMain'),
  OpenResolvedRequest: allRequests('OpenResolvedRequest'),
  PaymentOption: screen(() =>
    import('../features/requests/direct-payment/PaymentOption').then((m) => m.PaymentOption),
  ),
  PaymentScreen: screen(() =>
    import('../features/requests/direct-payment/PaymentScreen').then((m) => m.PaymentScreen),
  ),
  PolicyIssuance: screen(() =>
    import('../features/requests/direct-payment/PolicyIssuanceV2').then((m) => m.PolicyIssuanceV2),
  ),
  RequestDetailsClosePolicy: requestDetails('RequestDetailsClosePolicy'),
  RequestDetailsOffLine: requestDetails('RequestDetailsOffLine'),
  RequestDetailsOpenOffLine: requestDetails('RequestDetailsOpen'),
  RequestDetailsOpenPolicy: requestDetails('RequestDetailsOpenPolicy'),
  RequestDetailsPolicy: screen(() =>
    import('../features/requests/all-requests/RequestDetailsPolicy').then((m) => m.RequestDetailsPolicy),
  ),
  ShowOpenRequest: offlineRequests('ShowOpenRequest'),
  ShowOpenRequestDirectPayment: offlineRequests('ShowOpenRequestDirectPayment'),
  ShowResolveRequest: offlineRequests('ShowResolveRequest'),
  ShowResolveRequestDirectPayment: offlineRequests('ShowResolveRequestDirectPayment'),

  UploadingDocument: screen(() =>
    import('../features/life/video/UploadingDocument').then((m) => m.UploadingDocument),
  ),
  VideoCapture: screen(() => import('../features/life/video/VideoCapture').then((m) => m.VideoCapture)),
  TermAndConditions: screen(() =>
    import('../features/onboarding/documents/TermAndConditions').then((m) => m.TermAndConditions),
  ),
  // Its form opens screens that only this stack has.
  UploadDocs: screen(() => import('./KycUploadDocStack').then((m) => m.KycUploadDocStack)),
  ZVHealthRenewal: screen(() =>
    import('../features/renewals/ZVHealthDueRenewalsScreen').then((m) => m.ZVHealthDueRenewalsScreen),
  ),

  BXLoginScreen: accounts('BXLoginScreen'),
  BXRegistrationScreen: accounts('BXRegistrationScreen'),
  ProfileViewPager: accounts('ProfileViewPager'),
};
