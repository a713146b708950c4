/** An entry of a list that a partner picks from. The type of its id depends on the list. */
export type SearchListItem = {
  id: number | string | boolean;
  name: string | number;
  [field: string]: unknown;
};

export const businessArray: SearchListItem[] = [
  { id: 0, name: 'New Vehicle' },
  { id: 1, name: 'Rollover' },
  { id: 2, name: 'Policy lapsed within last 90 days (NCB retained)' },
  { id: 3, name: 'Policy lapsed before last 90 days (0% NCB)' },
  { id: 4, name: 'I do not have previous policy' },
];

export const tpbusinessArray: SearchListItem[] = [
  { id: 0, name: 'New Vehicle' },
  { id: 1, name: 'Rollover' },
  { id: 4, name: 'I do not have previous policy' },
];

export const cvbusinessArray: SearchListItem[] = [
  { id: 0, name: 'New Vehicle' },
  { id: 1, name: 'Rollover' },
];

export const ODStandArray: SearchListItem[] = [{ id: 0, name: 'Rollover' }];

export const ODPrevePolicy: SearchListItem[] = [
  { id: 0, name: 'Comprehensive' },
  { id: 1, name: 'TP Only' },
];

export const tpIVehicleType: SearchListItem[] = [
  { id: 0, name: 'Four Wheeler' },
  { id: 1, name: 'Two Wheeler' },
  { id: 2, name: 'Commercial Vehicle' },
];

export const categoryArrayList: SearchListItem[] = [
  { id: 0, name: 'Public Carrying Vehicle (PCV)' },
  { id: 1, name: 'Goods Carrying Vehicle (GCV)' },
  { id: 2, name: 'Misc-D' },
];

export const claimArray: SearchListItem[] = [
  { id: 0, name: 'Yes' },
  { id: 1, name: 'No' },
];

export const ncbArray: SearchListItem[] = [
  { id: 0, name: '0%' },
  { id: 1, name: '20%' },
  { id: 2, name: '25%' },
  { id: 3, name: '35%' },
  { id: 4, name: '45%' },
  { id: 5, name: '50%' },
];

export const ncbEndorsement: SearchListItem[] = [
  { id: 1, name: '0%' },
  { id: 2, name: '20%' },
  { id: 3, name: '25%' },
  { id: 4, name: '35%' },
  { id: 5, name: '45%' },
  { id: 6, name: '50%' },
];

export const sumInsuredArray: SearchListItem[] = [
  { id: 0, name: '1 Lakh' },
  { id: 1, name: '2 Lakhs' },
  { id: 2, name: '3 Lakhs' },
  { id: 3, name: '4 Lakhs' },
  { id: 4, name: '5 Lakhs' },
  { id: 5, name: '6 Lakhs' },
  { id: 6, name: '7 Lakhs' },
  { id: 7, name: '8 Lakhs' },
  { id: 8, name: '9 Lakhs' },
  { id: 9, name: '10-15 Lakhs' },
  { id: 10, name: '15-20 Lakhs' },
  { id: 11, name: '20-25 Lakhs' },
  { id: 12, name: '25-50 Lakhs' },
  { id: 13, name: '50-1.5 Cr' },
];

export const existingCoverArray: SearchListItem[] = [
  { id: 0, name: 'No Existing Cover' },
  { id: 1, name: '1 Lakhs' },
  { id: 2, name: '2 Lakhs' },
  { id: 3, name: '3 Lakhs' },
  { id: 4, name: '4 Lakhs' },
  { id: 5, name: '5 Lakhs' },
  { id: 6, name: '5 + Lakhs' },
];

export const insurerArray: SearchListItem[] = [
  { id: 0, name: 'Motor Insurance' },
  { id: 1, name: 'Life Insurance' },
  { id: 2, name: 'Health Insurance' },
  { id: 3, name: 'General Insurance' },
  { id: 4, name: 'Non Insurance' },
];

export const occupationArray: SearchListItem[] = [
  { id: 0, name: 'Insurance Agent' },
  { id: 1, name: 'Car Dealer' },
  { id: 2, name: 'TW Dealer' },
  { id: 3, name: 'Max Agent' },
  { id: 4, name: 'Garage workshop owner' },
  { id: 5, name: 'Financial Service(CA, Mutual funds, loans, Banking)' },
  { id: 6, name: 'Business owner' },
  { id: 7, name: 'Others' },
];

export const relationToProperserData: SearchListItem[] = [
  { id: 0, name: 'Select' },
  { id: 1, name: 'Self' },
  { id: 2, name: 'Spouse' },
  { id: 5, name: 'Father' },
  { id: 6, name: 'Mother' },
];

export const childRelationArray: SearchListItem[] = [
  { id: 0, name: 'Select' },
  { id: 4, name: 'Son' },
  { id: 3, name: 'Daughter' },
];

export const nomineeTypeArray: SearchListItem[] = [
  { id: 0, name: 'Sibling' },
  { id: 1, name: 'Child' },
  { id: 2, name: 'Niece' },
  { id: 3, name: 'GrandParent' },
  { id: 4, name: 'GrandChild' },
  { id: 5, name: 'Brother-in-Law' },
  { id: 6, name: 'Sister-in-Law' },
  { id: 7, name: 'Nephew' },
  { id: 8, name: 'Parent' },
  { id: 9, name: 'Spouse' },
];

export const nomineeRelationArray: SearchListItem[] = [
  { id: 0, name: 'Spouse' },
  { id: 1, name: 'Father' },
  { id: 2, name: 'Mother' },
  { id: 3, name: 'Daughter' },
  { id: 4, name: 'Son' },
  { id: 5, name: 'Brother' },
  { id: 6, name: 'Sister' },
];

export const arrayMaleFemale: SearchListItem[] = [
  { id: 1, name: 'Male' },
  { id: 2, name: 'Female' },
];

export const arraySmokeNotSmoke: SearchListItem[] = [
  { id: true, name: 'Yes' },
  { id: false, name: 'No' },
];

export const educationChildrenArray: SearchListItem[] = [
  { id: 0, name: 'Education for children' },
  { id: 1, name: 'Daughter/Son marriage' },
  { id: 2, name: 'Buying a house' },
  { id: 3, name: 'Foreclosure of current loan' },
  { id: 4, name: 'Others' },
];

export const nonPolicyPremiumArray: SearchListItem[] = [
  { id: 0, name: '5 Years' },
  { id: 1, name: '6 Years' },
  { id: 2, name: '7 Years' },
  { id: 3, name: '8 Years' },
  { id: 4, name: '9 Years' },
  { id: 5, name: '10 Years' },
  { id: 6, name: '12 Years' },
  { id: 7, name: '13 Years' },
  { id: 8, name: '14 Years' },
  { id: 9, name: '15 Years' },
];

export const nonPolicyTermArray: SearchListItem[] = [
  { id: 0, name: '10 Years' },
  { id: 1, name: '12 Years' },
  { id: 2, name: '15 Years' },
  { id: 3, name: '16 Years' },
  { id: 4, name: '20 Years' },
  { id: 5, name: '24 Years' },
  { id: 6, name: '28 Years' },
  { id: 7, name: '30 Years' },
];

export const filterArray: SearchListItem[] = [
  { id: 0, name: 'Open' },
  { id: 1, name: 'Closed' },
  { id: 2, name: 'Both' },
];

export const arrayCropFarmerCommunity: SearchListItem[] = [
  { id: 1, name: 'General' },
  { id: 2, name: 'OBC' },
  { id: 3, name: 'SC' },
  { id: 4, name: 'ST' },
  { id: 5, name: 'OTHER' },
];

export const arrCropFarmerType: SearchListItem[] = [
  { id: 1, name: 'Small' },
  { id: 2, name: 'Marginal' },
  { id: 3, name: 'Other' },
];

export const arrayCropFarmerCategory: SearchListItem[] = [
  { id: 1, name: 'Owner' },
  { id: 2, name: 'ShareCropper' },
  { id: 3, name: 'Tenat' },
];

export const arrayCropFarmerUUId: SearchListItem[] = [
  { id: 1, name: 'PAN Card' },
  { id: 2, name: 'Passport' },
  { id: 3, name: 'Driving Licence' },
  { id: 4, name: 'Voter Id' },
];

export const productTypeList: SearchListItem[] = [
  { id: 1, name: 'Private Car' },
  { id: 2, name: 'Commercial Vehicle' },
];

export const newBusinessType: SearchListItem[] = [
  { id: 1, name: 'New Vehicle' },
  { id: 2, name: 'Renewal' },
  { id: 3, name: 'Rollover' },
  { id: 4, name: 'Break-In' },
];

export const paymentList: SearchListItem[] = [
  { id: 1, name: 'Online' },
  { id: 2, name: 'Cheque' },
];

export const coverageList: SearchListItem[] = [
  { id: 1, name: 'Comprehensive' },
  { id: 3, name: 'SAOD' },
  { id: 4, name: 'SATP' },
];

export const commercialVehicleClassList: SearchListItem[] = [
  { id: 1, name: 'PCV' },
  { id: 2, name: 'GCV' },
  { id: 3, name: 'MIS-D' },
];

export const hazardousOccupationArray: SearchListItem[] = [
  { id: 0, name: 'Others' },
  { id: 1, name: 'Disallowed Occupation, Make sure your occupation is not in list' },
  { id: 2, name: 'Underground mines' },
  { id: 3, name: 'Explosives  Magazines' },
  { id: 4, name: 'Electrical Installations' },
  { id: 5, name: 'High Tension supplies' },
  { id: 6, name: 'Jockeys' },
  { id: 7, name: 'Circus' },
  { id: 8, name: 'Racing on wheels or Horse Backs' },
  { id: 9, name: 'Hazardous or potentially dangerous sport' },
  { id: 10, name: 'Big game hunting' },
  { id: 11, name: 'Mountaineering' },
  { id: 12, name: 'Professional sportsmen' },
  { id: 13, name: 'Those involved in hazardous sports like Ballooning, Hang gliding, bunjee jumping,' },
  { id: 14, name: 'para gliding, jet-skiing, winter sports, skiing, ice skating' },
  { id: 15, name: 'Underwater activities,Seamen' },
  { id: 16, name: 'Polo playing' },
  { id: 17, name: 'Armed forces, Army, Navy and Air Force' },
  { id: 18, name: 'Para military forces (BSF, RAF, CRPF)' },
  { id: 19, name: 'Pilots / crew of Airlines while on duty' },
  { id: 20, name: 'Mechanics' },
  { id: 21, name: 'Machine Operators' },
  { id: 22, name: 'Professional athletes or involved in professional sports activity' },
  { id: 23, name: 'Individuals working in merchant navy' },
  {
    id: 24,
    name: 'Off shore workers including those working in oil rigs / drilling platforms or those exposed in ionizing radiation,',
  },
  {
    id: 25,
    name: 'radioactive contamination, exposure to nuclear, chemical and biological exposures as per LSW 1176',
  },
  { id: 26, name: 'Firemen' },
  { id: 27, name: 'Demolition workers' },
  { id: 28, name: 'Junk or Salvage Workers (breakers yard) including Scrap metal yards' },
  { id: 29, name: 'Deck Hands and mates( i.e, shipping industry)' },
  {
    id: 30,
    name: 'Loggers, lumber mill workers(i.e., tree fellers, people climbing trees as part of their occupation)',
  },
  { id: 31, name: 'Saw Mill workers' },
  { id: 32, name: 'Mine Worker(Surface or underground)' },
  { id: 33, name: 'Oilfield and oil rig workers' },
  { id: 34, name: 'Steeple Jacks' },
  { id: 35, name: 'Structural Steel Workers' },
  {
    id: 36,
    name: 'Window Cleaners using harness or cradles or any other occupation using harness, cradles or Safety lines',
  },
  { id: 37, name: 'None of the above' },
];
