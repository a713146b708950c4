/** How the bar above a screen of the signed-in stack looks. */
export type RouteHeader = {
  /** A fixed title; beside `titleFromParams` the one shown when the caller gives none. */
  title?: string;
  titleFromParams?: true;
  /** Heard where no title stands. */
  spoken?: string;
  hidden?: true;
  /** iOS: the back control is the arrow alone. */
  noBackTitle?: true;
  noAnimation?: true;
  /** Turns with the phone. */
  turns?: true;
  /** Android: the status bar's colour while the screen is on top. */
  statusBar?: string;
};

/** Every screen that a signed-in partner can open, by the name under which screens open one another. */
export const appRoutes = {
  // Home
  Home: { hidden: true, spoken: 'Home' },

  // Shared pages
  ComingSoon: { spoken: 'Coming soon' },
  HealthWeb: { titleFromParams: true, spoken: 'Web page' },
  PaymentView: { titleFromParams: true, spoken: 'Payment' },
  Search: { titleFromParams: true, title: 'Search' },
  WebView: { titleFromParams: true, spoken: 'Web page' },

  // Home dashboard
  CallToManager: { title: 'Dedicated Support Contacts' },
  Notification: { title: 'Notifications' },

  // Policy transactions
  CKYCScreen: { title: 'C-KYC Motor' },
  CreditCardScreen: { title: 'Zovimo Cards' },
  CVScreen: { title: 'Commercial Vehicle Transactions', noAnimation: true },
  HealthScreen: { title: 'Health Transactions' },
  HealthTransactions: { title: 'Health Transactions' },
  HealthTrivona: { title: 'Zovimo Health' },
  HealthWellnessScreen: { title: 'Zovimo Health Wellness' },
  LifeScreen: { title: 'Life Transactions' },
  LifeTermScreen: { title: 'Zovimo Velmora' },
  LifeTransactions: { title: 'Life Transactions' },
  LifeTrivona: { spoken: 'Zovimo Velmora' },
  MotorV2Screen: { title: 'Transactions' },
  NCBScreen: { title: 'NCB/PYP Recovery' },
  PieChart: { title: 'Products' },
  PrivateCarScreen: { title: 'Private Car Transactions', noAnimation: true },
  TransationScreen: { title: 'Transactions' },
  TwoWheelerScreen: { title: 'Two Wheeler Transactions', noAnimation: true },
  ZVAutoLoan: { title: 'Kestro Leads' },
  ZVAutoLoanDisbursal: { title: 'ZV Kestro' },
  ZVLoan: { title: 'Zovimo Loans' },

  // Renewals
  AllRenewal: { title: 'All Renewal' },
  CVRenewal: { title: 'Commercial Vehicle' },
  HealthRenewal: { title: 'Health' },
  HealthRenewalScreen: { title: 'Health Renewals' },
  Lead: { title: 'Lead' },
  LifeRenewalsScreen: { title: 'Life Renewals' },
  PartnerRenewal: { title: 'Partner Renewal' },
  PrivateCarRenewal: { title: 'Private Car' },
  Renewal: { title: 'Renewal' },
  RenewalsScreen: { title: 'Motor Renewals' },
  TwowheelerRenewal: { title: 'Two Wheeler' },
  ZVHealthRenewal: { title: 'ZV Health' },

  // Leads, proposals and customers
  AddLead: { titleFromParams: true, title: 'Add Lead' },
  AdvisorScreen: { title: 'Advisor Connect' },
  BusinessPotential: { title: 'Business Potential' },
  ChatScreen: { title: 'Advisor Connect' },
  CrossSell: { title: 'Cross Sell' },
  Customer: { title: 'Customer' },
  CVLeads: { title: 'Commercial Vehicle Leads' },
  HealthProposal: { title: 'Health Leads' },
  LeadDetail: { title: 'Lead' },
  LeadRecommendations: { title: 'Recommedation(s)' },
  Leads: { titleFromParams: true, title: 'Leads' },
  NonPosRecommend: { hidden: true, spoken: 'Certification' },
  PrivateCarLeads: { title: 'Private Car Leads' },
  ProposalScreen: { title: 'Drop Offs' },
  ScheduleMeeting: { title: 'Schedule Meeting' },
  TwoWheelerLeads: { title: 'Two Wheeler Leads' },
  ZVHealthLeads: { title: 'ZV Health Leads' },
  ZVLifeLeads: { title: 'Zovimo Velmora' },

  // Help desk
  ClaimScreen: { titleFromParams: true, title: 'Claims' },
  EndorsementCategory: { title: 'Endorsement' },
  HelpDeskScreen: { title: 'Helpdesk' },
  MotorEndorsement: { title: 'Endorsement' },
  OpenRequestMain: { titleFromParams: true, title: 'OpenRequest' },
  QRCodeDetailedScreen: { title: 'Policy Information' },
  QRCodeScreen: { title: 'Genuine Policy Checker' },
  QuotationScreen: { titleFromParams: true, title: 'Requests' },
  RaiseInspectionTicket: { titleFromParams: true, title: 'Requests' },
  RaiseIssuedScreen: { title: 'Raise Concern' },
  RaiseIssuedThankScreen: { hidden: true, spoken: 'Thank you' },
  RaiseIssueScreen: { spoken: 'Claims' },
  RecentProposals: { titleFromParams: true, title: 'Policy Not Issued' },
  RequestDetails: { title: 'Request Details' },
  SubmitTicket: { titleFromParams: true, title: 'Raise Issue' },
  TutorialScreen: { title: 'Intro Screen', noBackTitle: true },

  // Offline requests and payments
  DirectPaymentScreen: { title: 'Direct Payment Request' },
  Inwarding: { title: 'Raise Inwarding Request' },
  MakerModelSearch: { title: 'Make Model Variant', noBackTitle: true },
  OfflineHome: { title: 'Quotation Request', noBackTitle: true },
  OfflineMain: { title: 'Offline Policy', noBackTitle: true },
  OfflineRaiseRequest: { title: 'Raise Quotation Request', noBackTitle: true },
  OpenNewRequest: { title: 'Show Closed Requests', noBackTitle: true },
  OpenRequest: { titleFromParams: true, title: 'Policy Issuance Open Request' },
  OpenResolvedRequest: { title: 'Show Open Requests', noBackTitle: true },
  PaymentOption: { title: 'Payment Option' },
  PaymentScreen: { title: 'Payment Option' },
  PolicyIssuance: { titleFromParams: true, title: 'Raise New Request' },
  RequestDetailsClosePolicy: { title: 'Request Details' },
  RequestDetailsOffLine: { title: 'Request Details' },
  RequestDetailsOpenOffLine: { title: 'Request Open Details' },
  RequestDetailsOpenPolicy: { title: 'Request Open Details' },
  RequestDetailsPolicy: { title: 'Request Details' },
  ShowOpenRequest: { title: 'Show Open Requests', noBackTitle: true },
  ShowOpenRequestDirectPayment: { title: 'Show Open Requests', noBackTitle: true },
  ShowResolveRequest: { title: 'Show Resolved Requests', noBackTitle: true },
  ShowResolveRequestDirectPayment: { title: 'Show Closed Requests' },

  // Life products and planning
  Calculator: { title: 'Financial Calculator' },
  CrorepatiCalculator: { title: 'Crorepati Calculator' },
  CVQuoteScreen: { title: 'Buy Commercial Vehicle Insurance' },
  GoalCalculater: { title: 'Goal Calculator' },
  HumanCalculater: { title: 'Human Life Value Calculator' },
  InsurerDetails: { title: 'Life Insurance' },
  InsurerPlan: { title: 'Life Insurance' },
  InsurerScreen: { title: 'Select Insurer' },
  LifeHomeScreen: { title: 'Life Insurance' },
  LifeVideo: { title: 'Life Video Inspection' },
  LifeVideoInstruction: { title: 'Instruction' },
  NewInsurerPlan: { title: 'Similar Plans' },
  RetirementCalculater: { title: 'Retirement Calculator' },
  UploadingDocument: { hidden: true, spoken: 'Upload' },
  VideoCapture: { title: 'Capture/Record/Upload', turns: true },

  // Onboarding
  TermAndConditions: { hidden: true, spoken: 'Terms & Conditions' },
  UploadDocs: { hidden: true, spoken: 'Documents' },

  // Account
  AccountDelete: { title: 'Delete Account' },
  BankDetailsScreen: { title: 'Bank Details' },
  BusinessDetailsScreen: { title: 'Business Details' },
  ChangePasswordScreen: { title: 'Change Password' },
  GstnDetailsScreen: { title: 'GST Details' },
  MobileNoUpdateScreen: { hidden: true, spoken: 'Contact Info Update' },
  MyQRCode: { title: 'My QR Code' },
  PersonalDetailsScreen: { title: 'Personal Details' },
  PosDocuments: { title: 'Documents' },
  ProfileScreen: { title: 'Profile' },
  SearchScreen: { titleFromParams: true, title: 'Search' },

  // Rewards, marketing and training
  BrochureScreen: { title: 'Brochure' },
  ContestDetails: { title: 'Contest Details' },
  ContestScreen: { title: 'Contests' },
  EditPoster: { title: 'Marketing Collections' },
  LeaderBoardScreen: { title: 'Leaderboard' },
  LoyaltyScreen: { title: 'My Rewards' },
  MarketingScreen: { title: 'Marketing Manager' },
  Passbook: { title: 'Passbook', noBackTitle: true },
  QuizScreen: { hidden: true, spoken: 'Quiz' },
  ScratchCard: { title: 'Rewards' },
  SpinScreen: { hidden: true, statusBar: '#3ed4fc', spoken: 'Spin to win' },
  TrainingContainerScreen: { title: 'Trainings' },
  ViewPoster: { title: 'Marketing Collections' },

  // Second product line
  BXLoginScreen: { title: 'Bryxo Login' },
  BXRegistrationScreen: { title: 'Bryxo Register' },
  ProfileViewPager: { title: 'Accounts' },
} satisfies Record<string, RouteHeader>;

export type AppRoute = keyof typeof appRoutes;
