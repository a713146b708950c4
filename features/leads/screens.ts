// One piece of code: what these screens share would else join the first download.
export { AdvisorScreen } from './advisor/AdvisorScreen';
export { ChatRemark } from './advisor/ChatRemark';
export { CustomerHome } from './customers/CustomerHome';
export { BusinessPotential, CrossSell, Customer } from './customers/customerScreens';
export { HealthProposalLeads, ZVHealthLeads } from './drop-offs/healthScreens';
export { CVLeads, PrivateCarLeads, TwoWheelerLeads } from './drop-offs/motorScreens';
export { ProposalScreen } from './drop-offs/ProposalScreen';
export { ZVLifeLeads } from './drop-offs/ZVLifeLeads';
export { AddLeadV3 } from './lead-book/AddLeadV3';
export { LeadDetail } from './lead-book/lead-page/LeadDetail';
export { ScheduleMeeting } from './lead-book/lead-page/ScheduleMeeting';
export { LeadRecommendations } from './lead-book/LeadRecommendations';
export { Leads } from './lead-book/Leads';
export { NonPosRecommend } from './lead-book/NonPosRecommend';
