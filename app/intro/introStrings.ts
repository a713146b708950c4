import settings from 'app-settings';

import { phoneLanguage } from '../../platform/language';

// Blanks at the ends of texts count: they part the pieces of a line.
const hi = {
  lang_dvo_intro: settings.introVideo.hi,
  lang_click_vdo: 'प्ले वीडियो पर क्लिक करें',
  lang_earn_extra1: 'के साथ',
  lang_earn_extra2: 'Zovimo',
  lang_earn_extra3: 'अतिरिक्त कमाएँ',
  lang_insurance_simplified: ' Insurance simplified,earn extra at the comfort of your',
  lang_zero_cost: 'home at zero business cost',
  lang_earn: ' पैसा कमाओ',
  never_before: 'जैसे पहले कभी नहीं',
  lang_start_journey: 'START',
  lang_register: 'रजिस्टर करें',
  lang_txt_propertiy: ' समृद्धि की यात्रा',
  lang_txt_learn_earn: 'सीखें तथा कमायें',
  lang_txt_simple_earn: 'सरल सीखना विशाल कमाई',
  lang_regular_earning: 'नियमित कमाई',
  lang_multiple_product: '  एकाधिक उत्पाद और कई कमाई',
  lang_finish_journey: 'FINISH',
  lang_product: 'हमारे उत्पाद ',
  port_folio2: 'पोर्टफ़ोलियो !',
  lang_multiple_product_inusrer: '',
  lang_tie_up_insurer: 'हमारे बीमाकर्ताओं के साथ ',
  lang_insurer: 'सम्बद्ध',
  lang_brand_reconization: 'ब्रांड पुनर्जन्म !',
  lang_multi_city: 'बीमा-टेक कंपनी अब 450 शहरों में 27,000 एजेंट है',
  lang_cover_buy: 'से ढका हुआ',
  lang_business_line: 'व्यपार',
  lang_multi_human: 'एक मानव स्पर्श के साथ नवीकरणीय बीमा नीतियाँ',
  lang_business_standard: 'बिजनेस स्टैंडर्ड',
  lang_testomonial: 'प्रशंसापत्र',
  lang_start: 'शुरू हो जाओ',
};
type IntroTexts = typeof hi;

const en: IntroTexts = {
  lang_dvo_intro: settings.introVideo.en,
  lang_click_vdo: 'Benefits of becoming POSP ?',
  lang_earn_extra1: 'BECOME SMART DIGITAL',
  lang_earn_extra2: 'INSURANCE',
  lang_earn_extra3: 'ADVISOR',
  lang_insurance_simplified: ' Insurance simplified,earn extra at the comfort of your',
  lang_zero_cost: 'home at zero business cost',
  lang_earn: ' EARN MONEY',
  never_before: 'LIKE NEVER BEFORE',
  lang_start_journey: 'START',
  lang_register: 'REGISTER',
  lang_txt_propertiy: 'Journey to the Prosperity',
  lang_txt_learn_earn: 'LEARN & EARN',
  lang_txt_simple_earn: 'Simple learning Huge Earning',
  lang_regular_earning: 'REGULAR INCOME',
  lang_multiple_product: 'Multiple Products & Multiple Earning',
  lang_finish_journey: 'FINISH',
  lang_product: 'WIDEST CHOICE OF',
  port_folio2: 'INSURANCE !',
  lang_multiple_product_inusrer: '',
  lang_tie_up_insurer: 'OUR TIE-UPS WITH ',
  lang_insurer: 'INSURERS',
  lang_brand_reconization: 'INDUSTRY,MEDIA & PARTNER!',
  lang_multi_city: 'Insurance-Tech Company Now has 27,000 Agents In 450 Cities',
  lang_cover_buy: 'Covered by',
  lang_business_line: ' Business Line',
  lang_multi_human: 'Zovimo Delivers Insurance Policies With a Human Touch',
  lang_business_standard: 'Business Standard',
  lang_testomonial: 'WHAT THEY SAYS',
  lang_start: 'Get Started',
};

export const introStrings = { hi, en };

export type PageProps = { texts: IntroTexts; language: keyof typeof introStrings };

/** A phone in a third language gets English, which the rest of the app speaks. */
export const introLanguage = () => phoneLanguage(['hi', 'en']) ?? 'en';
