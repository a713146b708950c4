import type { ComponentType } from 'react';

import type { AppRoute } from '../config/routes';
import { screen } from '../utils/screen';
import {
  account,
  helpdesk,
  leads,
  life,
  marketing,
  notifications,
  renewals,
  requests,
  rewards,
  transactions,
  web,
} from './rooms';

export const HomeScreen = screen(() => import('./HomeScreen').then((m) => m.HomeScreen));

/** The signed-in stack's screens by route name. */
export const screens: Record<AppRoute, ComponentType<any>> = {
  // features/home
  CallToManager: screen(() => import('../features/home/contacts/CallToManager').then((m) => m.CallToManager)),
  Home: HomeScreen,
  Notification: notifications('NotificationScreen'),

  // features/account
  AccountDelete: account('DeleteAccount'),
  BankDetailsScreen: account('BankDetails'),
  BusinessDetailsScreen: account('BusinessDetailsScreen'),
  ChangePasswordScreen: account('ChangePasswordScreen'),
  GstnDetailsScreen: account('GstnDetailsScreen'),
  MobileNoUpdateScreen: account('NumberMainScreen'),
  MyQRCode: screen(() => import('../features/account/qr/MyQR').then((m) => m.MyQR)),
  PersonalDetailsScreen: account('PersonalDetailsScreen'),
  PosDocuments: account('PosDocuments'),
  ProfileScreen: account('ProfileScreen'),
  ProfileViewPager: account('ProfileViewPager'),
  SearchScreen: account('Search'),

  // features/helpdesk
  ClaimScreen: helpdesk('ClaimScreen'),
  EndorsementCategory: helpdesk('EndorsementCategory'),
  HelpDeskScreen: helpdesk('HelpDeskScreen'),
  MotorEndorsement: helpdesk('MotorEndorsement'),
  OpenRequestMain: helpdesk('OpenRequestMain'),
  QRCodeDetailedScreen: helpdesk('QRCodeDetailedScreen'),
  QRCodeScreen: helpdesk('QRCodeScreen'),
  QuotationScreen: helpdesk('QuotationScreen'),
  RaiseInspectionTicket: helpdesk('RaiseInspectionTicket'),
  RaiseIssuedScreen: helpdesk('RaiseIssued'),
  RaiseIssuedThankScreen: helpdesk('RaiseIssuedThank'),
  RaiseIssueScreen: helpdesk('RaiseIssueScreen'),
  RecentProposals: helpdesk('RecentProposal'),
  RequestDetails: helpdesk('RequestDetails'),
  SubmitTicket: helpdesk('TicketSubmit'),
  TutorialScreen: helpdesk('TutorialScreen'),

  // features/leads
  AddLead: leads('AddLeadV3'),
  AdvisorScreen: leads('AdvisorScreen'),
  BusinessPotential: leads('BusinessPotential'),
  ChatScreen: leads('ChatRemark'),
  CrossSell: leads('CrossSell'),
  Customer: leads('Customer'),
  CVLeads: leads('CVLeads'),
  HealthProposal: leads('HealthProposalLeads'),
  LeadDetail: leads('LeadDetail'),
  LeadRecommendations: leads('LeadRecommendations'),
  Leads: leads('Leads'),
  NonPosRecommend: leads('NonPosRecommend'),
  PrivateCarLeads: leads('PrivateCarLeads'),
  ProposalScreen: leads('ProposalScreen'),
  ScheduleMeeting: leads('ScheduleMeeting'),
  TwoWheelerLeads: leads('TwoWheelerLeads'),
  ZVHealthLeads: leads('ZVHealthLeads'),
  ZVLifeLeads: leads('ZVLifeLeads'),

  // features/life
  Calculator: life('CalculatorScreen'),
  CrorepatiCalculator: life('CrorepatiCalculator'),
  GoalCalculater: life('GoalCalculater'),
  HumanCalculater: life('HumanCalculater'),
  InsurerDetails: life('InsurerDetails'),
  InsurerPlan: life('InsurerPlanDetails'),
  InsurerScreen: life('InsurerScreen'),
  LifeHomeScreen: life('LifeHomeScreen'),
  LifeVideo: life('LifeVideo'),
  LifeVideoInstruction: life('Instruction'),
  NewInsurerPlan: life('NewInsurerPlan'),
  RetirementCalculater: life('RetirementCalculater'),
  UploadingDocument: life('UploadingDocument'),
  VideoCapture: life('VideoCapture'),

  // features/onboarding
  TermAndConditions: screen(() =>
    import('../features/onboarding/documents/TermAndConditions').then((m) => m.TermAndConditions),
  ),
  // Its form opens screens that only this stack has.
  UploadDocs: screen(() => import('./KycUploadDocStack').then((m) => m.KycUploadDocStack)),

  // features/renewals
  AllRenewal: renewals('AllRenewal'),
  CVRenewal: renewals('CVDueRenewalsScreen'),
  HealthRenewal: renewals('HealthDueRenewalsScreen'),
  HealthRenewalScreen: renewals('HealthRenewalScreen'),
  Lead: renewals('Renewal'),
  LifeRenewalsScreen: renewals('LifeRenewalsScreen'),
  PartnerRenewal: renewals('PartnerRenewal'),
  PrivateCarRenewal: renewals('PrivateCarDueRenewalsScreen'),
  Renewal: renewals('Renewal'),
  RenewalsScreen: renewals('RenewalsScreen'),
  TwowheelerRenewal: renewals('TwoWheelerDueRenewalsScreen'),
  ZVHealthRenewal: renewals('ZVHealthDueRenewalsScreen'),

  // features/requests
  CVQuoteScreen: requests('CVQuoteScreen'),
  DirectPaymentScreen: requests('DirectPaymentScreen'),
  Inwarding: requests('Inwarding'),
  MakerModelSearch: requests('MakerModelSearch'),
  OfflineHome: requests('OfflineHome'),
  OfflineMain: requests('OfflineMain'),
  OfflineRaiseRequest: requests('RaiseRequest'),
  OpenNewRequest: requests('OpenNewRequest'),
  OpenRequest: requests('OpenMain'),
  OpenResolvedRequest: requests('OpenResolvedRequest'),
  PaymentOption: requests('PaymentOption'),
  PaymentScreen: requests('PaymentScreen'),
  PolicyIssuance: requests('PolicyIssuanceV2'),
  RequestDetailsClosePolicy: requests('RequestDetailsClosePolicy'),
  RequestDetailsOffLine: requests('RequestDetailsOffLine'),
  RequestDetailsOpenOffLine: requests('RequestDetailsOpen'),
  RequestDetailsOpenPolicy: requests('RequestDetailsOpenPolicy'),
  RequestDetailsPolicy: requests('RequestDetailsPolicy'),
  ShowOpenRequest: requests('ShowOpenRequest'),
  ShowOpenRequestDirectPayment: requests('ShowOpenRequestDirectPayment'),
  ShowResolveRequest: requests('ShowResolveRequest'),
  ShowResolveRequestDirectPayment: requests('ShowResolveRequestDirectPayment'),

  // features/rewards
  BrochureScreen: screen(() =>
    import('../features/rewards/training/BrochureView').then((m) => m.BrochureView),
  ),
  ContestDetails: rewards('ContestDetailsScreen'),
  ContestScreen: rewards('ContestScreen'),
  EditPoster: marketing('EditPoster'),
  LeaderBoardScreen: rewards('LeaderBoardScreen'),
  LoyaltyScreen: rewards('LoyaltyScreen'),
  MarketingScreen: marketing('Marketing'),
  Passbook: rewards('PassbookScreen'),
  QuizScreen: rewards('QuizScreen'),
  ScratchCard: rewards('ScratchCardScreen'),
  SpinScreen: rewards('SpinScreen'),
  TrainingContainerScreen: screen(() =>
    import('../features/rewards/training/TrainingContainerScreen').then((m) => m.TrainingContainerScreen),
  ),
  ViewPoster: marketing('ViewPoster'),

  // features/second-line
  BXLoginScreen: account('BXLoginScreen'),
  BXRegistrationScreen: account('BXRegistrationScreen'),

  // features/transactions
  CKYCScreen: transactions('CKYCScreen'),
  CreditCardScreen: transactions('CreditCardScreen'),
  CVScreen: transactions('CVScreen'),
  HealthScreen: transactions('HealthScreen'),
  HealthTransactions: transactions('HealthTransactionsScreen'),
  HealthTrivona: transactions('HealthTrivonaTransactions'),
  HealthWellnessScreen: transactions('HealthWellnessScreen'),
  LifeScreen: transactions('LifeScreen'),
  LifeTermScreen: transactions('LifeTermScreen'),
  LifeTransactions: transactions('LifeTransactionsScreen'),
  LifeTrivona: transactions('LifeTrivonaTransactions'),
  MotorV2Screen: transactions('TransactionScreenV2'),
  NCBScreen: transactions('NCBScreen'),
  PieChart: transactions('PieChart2'),
  PrivateCarScreen: transactions('PrivateCarScreen'),
  TransationScreen: transactions('TransationScreen'),
  TwoWheelerScreen: transactions('TwoWheelerScreen'),
  ZVAutoLoan: transactions('ZVAutoLoan'),
  ZVAutoLoanDisbursal: transactions('ZVAutoLoanDisbursal'),
  ZVLoan: transactions('ZVLoan'),

  // components
  ComingSoon: screen(() => import('../components/cards/ComingSoon').then((m) => m.ComingSoon)),
  HealthWeb: web('NewWebView'),
  PaymentView: web('PaymentView'),
  Search: screen(() => import('../components/list-picker/SearchView').then((m) => m.SearchView)),
  WebView: web('WebViewScreen'),
};
