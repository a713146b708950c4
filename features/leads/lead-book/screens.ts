// One chunk for all of them: what two chunks share would be part of the first download.
export { AddLeadV3 as AddLead } from './AddLeadV3';
export { LeadDetail } from './lead-page/LeadDetail';
export { ScheduleMeeting } from './lead-page/ScheduleMeeting';
export { LeadRecommendations } from './LeadRecommendations';
export { Leads } from './Leads';
export { NonPosRecommend } from './NonPosRecommend';
