export type Method = 'GET' | 'POST' | 'PATCH' | 'DELETE';
export type ApiEndpoint = { method: Method; path: string };

/**
 * Every call that the backend's services offer, by host key and api name.
 * The URL is the server's address, the base path and the path, joined as they stand.
 */
export const apiTable = {
  /** Main backend, version 2: sign-in, password change, promotions, tickets, endorsements, claims, transaction lists, saved quotes, renewals, inspections, partner records, QR links, business counts, commercial-vehicle offline requests */
  zovimo: {
    basePath: '/api/v2',
    api: {
      login: { method: 'POST', path: '/auth/login/?embed=userprofile' },
      reset: { method: 'POST', path: '/auth/passwordchange/' },
      offers: { method: 'GET', path: '/zvpromotions/' },
      financial_records_get: { method: 'GET', path: '/user/{user_id}/financial_records' },
      financial_records_update: { method: 'PATCH', path: '/user/{user_id}/financial_records' },
      createHealthQuery: { method: 'POST', path: '/health/query/' },
      createTicket: { method: 'POST', path: '/tickets/' },
      createLead: { method: 'POST', path: '/leads/' },
      motortransaction: {
        method: 'GET',
        path: '/executives/{exec_code}/transactions/?csv=false&page={page}&end_date={endDate}&start_date={startDate}&q={query}',
      },
      cvtransaction: {
        method: 'GET',
        path: '/executives/{exec_code}/cvtransactions/?csv=false&page={page}&end_date={endDate}&start_date={startDate}&q={query}',
      },
      odtransaction: {
        method: 'GET',
        path: '/executives/{exec_code}/odtransactions/?csv=false&page={page}&end_date={endDate}&start_date={startDate}&q={query}',
      },
      healthtransaction: { method: 'GET', path: '/executives/{exec_code}/healthtransactions/?page={page}' },
      tpTransaction: {
        method: 'GET',
        path: '/executives/{exec_code}/tptransactions/?page={page}&csv=false&end_date={endDate}&start_date={startDate}&q={query}',
      },
      rpatransaction: { method: 'GET', path: '/executives/{exec_code}/rptransactions/?page={page}' },
      rpa: { method: 'POST', path: '/roadprotection/proposal/' },
      rpaLeads: { method: 'GET', path: '/executives/{exec_code}/rpp_proposals/' },
      rpaLeadsEmailQuotes: { method: 'POST', path: '/roadprotection/proposal/{id}/email_quote/?uuid={uuid}' },
      motorLeads: { method: 'GET', path: '/leads/?executive={exec_code}&embed=vehicle' },
      getRecentProposal: {
        method: 'GET',
        path: '/executives/{executive_code}/recent_proposals/?page={page}',
      },
      endorsementDocumentList: { method: 'POST', path: '/tickets/document_list/' },
      categoryList: { method: 'GET', path: '/tickets/category_list/?product={product}' },
      createEndorsement: { method: 'POST', path: '/tickets/create_endorsement_ticket/' },
      send_zovimo_docs_to_bx: { method: 'POST', path: '/user/{user_id}/transfer_kyc_docs_to_bx/' },
      partnerRepotee: { method: 'GET', path: '/partner_reportee/' },
      getInspection: { method: 'GET', path: '/self-inspection/?embed=proposal&embed=customer&page={page}' },
      updateInspection: {
        method: 'PATCH',
        path: '/self-inspection/{inspectionId}/?embed=proposal&embed=customer',
      },
      searchTransaction: { method: 'GET', path: '/executives/{executive}/transactions/?q={query}' },
      searchTpTransaction: { method: 'GET', path: '/executives/{executive}/tptransactions/?q={query}' },
      searchOdTransaction: { method: 'GET', path: '/executives/{executive}/odtransactions/?q={query}' },
      searchCvTransaction: { method: 'GET', path: '/executives/{executive}/cvtransactions/?q={query}' },
      reSubmitLead: { method: 'PATCH', path: '/leads/{resubmit_id}/?embed=documents&executive={exec_code}' },
      healthRenewals: {
        method: 'GET',
        path: '/executives/{executive}/health_renewals/?page={page}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&filter={filterdata}&search={query}',
      },
      previouslyLost: {
        method: 'GET',
        path: '/executives/{executive}/lost_renewals/?filter={filterdata}&start_date={start_date}&end_date={end_date}&search={query}',
      },
      cvrenewals: {
        method: 'GET',
        path: '/executives/{executive}/cv_renewals/?page={page}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&filter={filterdata}&search={query}',
      },
      fetchRenewals: {
        method: 'GET',
        path: '/executives/{executive}/renewals/?page={page}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&filter={filterdata}&search={query}',
      },
      quoteLink: { method: 'GET', path: '/executives/{executive}/lost_renewals_entry/?payment_id={id}' },
      uploadPhoto: { method: 'PATCH', path: '/user/{userId}/profile/?embed=userprofile' },
      createTickets: { method: 'POST', path: '/tickets/create_ticket/' },
      followupTickets: { method: 'POST', path: '/policy_issuance/create_followup/' },
      followupAdditional: { method: 'POST', path: '/tickets/additional_files_upload/' },
      getClaim: { method: 'GET', path: '/claims/get_claims_stats/' },
      listClaim: { method: 'GET', path: '/claims/list_claims/?page_no={page}&claim_status={claim_status}' },
      listSearchClaim: {
        method: 'GET',
        path: '/claims/list_claims/?page_no={page_no}&claim_status={claim_status}&search_text={search_text}',
      },
      lifeInsurance: {
        method: 'GET',
        path: '/saved_quotes/pending_quotes_transactions/?search={search}&page={page}&start_date={startdate}&end_date={enddate}',
      },
      listPrice: { method: 'POST', path: '/product/list_price/' },
      getQuote: { method: 'POST', path: '/health/query/' },
      getHealthQuote: { method: 'POST', path: '/health/query/' },
      healthSaveQuote: {
        method: 'GET',
        path: '/executives/{executive}/saved_quotes_data/?page={page}&search={search}&end_date={enddate}&start_date={startdate}',
      },
      lifeRenewals: {
        method: 'GET',
        path: '/executives/{executive}/life_renewals/?page={page}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&filter={filterdata}&search={query}',
      },
      lifeSaveQuote: {
        method: 'GET',
        path: '/executives/{executive}/saved_quotes_data/?page={page}&search={search}&end_date={enddate}&start_date={startdate}',
      },
      lifeDeleteQuote: { method: 'PATCH', path: '/executives/{executive}/delete_quotes/' },
      lifeActivePlans: { method: 'GET', path: '/life_v2/utils/fetch/?service=active_plans' },
      healthDeleteQuote: { method: 'PATCH', path: '/executives/{executive}/delete_quotes/' },
      savedQuotesMotor: {
        method: 'GET',
        path: '/saved_quotes_motor/pending_motor_quotes_transactions/?page={page}&end_date={enddate}&start_date={startdate}&search={search_query}',
      },
      savedQuotesMotorDelete: {
        method: 'PATCH',
        path: '/saved_quotes_motor/{executive_code}/delete_quotes/',
      },
      userRecord: { method: 'POST', path: '/user/{unique_code}/user_records/' },
      updateUserDetail: { method: 'PATCH', path: '/user/{unique_code}/update_user_details/' },
      renewalDetail: {
        method: 'GET',
        path: '/lead_executive/{executive_code}/pending_renewals/?page=1&custom_dates=&customer_name=&contact_no=&days=All&orders=',
      },
      getMotorRenewal: {
        method: 'GET',
        path: '/executives/{executives}/motor_renewal_due_or_missed/?page_number={page_number}&items_per_page={items_per_page}&filter={filter}&policy_no={policy_no}&registration_no={registration_no}&customer_name={customer_name}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&insurers={insurers}{is_due}',
      },
      getMotorRenewalInsurers: {
        method: 'GET',
        path: '/executives/{executives}/motor_renewal_due_or_missed_insurer/?page_number={page_number}&filter={filter}&policy_no={policy_no}&registration_no={registration_no}&customer_name={customer_name}&embed=user&embed=source&end_date={end_date}&start_date={start_date}',
      },
      getCVRenewal: {
        method: 'GET',
        path: '/executives/{executives}/cv_renewals_due_or_missed/?page_number={page_number}&items_per_page={items_per_page}&filter={filter}&policy_no={policy_no}&registration_no={registration_no}&customer_name={customer_name}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&insurers={insurers}{is_due}',
      },
      getCVRenewalInsurers: {
        method: 'GET',
        path: '/executives/{executives}/cv_renewals_due_or_missed_insurer/?page_number={page_number}&filter={filter}&policy_no={policy_no}&registration_no={registration_no}&customer_name={customer_name}&embed=user&embed=source&end_date={end_date}&start_date={start_date}',
      },
      getHealthRenewal: {
        method: 'GET',
        path: '/executives/{executives}/health_renewals_due_or_missed/?filter={filter}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&page_number={page_number}&items_per_page={items_per_page}&policy_no={policy_no}&customer_name={customer_name}&insurer={insurers}{is_due}',
      },
      getHealthRenewalInsurers: {
        method: 'GET',
        path: '/executives/{executives}/health_renewals_due_or_missed_insurer/?filter={filter}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&page_number={page_number}&policy_no={policy_no}&customer_name={customer_name}',
      },
      renewalEmail: { method: 'POST', path: '/executives/{executives}/email_customized_link/' },
      renewalHealthEmail: {
        method: 'POST',
        path: '/executives/{executives}/health_renewals/?page=1&csv=false&embed=user&embed=source&end_date={end_date}&start_date={start_date}',
      },
      insuranceQRLinks: { method: 'GET', path: '/url_genration/?partner_code={partner_code}' },
      leadInsurers: { method: 'GET', path: '/policy_issuance/get_insurers/?product_type={product_type}' },
      transactionCount: { method: 'POST', path: '/ops/get-business-count-for-partners/get-business/' },
      vehicleClass: {
        method: 'GET',
        path: '/commercial/offline/payment/get_vehicle_class_list/?vehicle_class=2',
      },
      createTicketsV2: { method: 'POST', path: '/policy_issuance/create_policy_issuance_ticket/' },
      createInwardingTicketV2: { method: 'POST', path: '/commercial/offline/centralized-inwarding/created/' },
      getCVPrefill: {
        method: 'GET',
        path: '/commercial/offline/commercial-renewals/{cvRenewalId}/offline-renewal-details',
      },
    },
  },
  /** Main backend, version 1: accounts, vehicle and place masters, insurers and financiers, notifications, OTP, user details, motor proposals, device registration, bank account details, renewal details, scratch cards, feedback */
  zovimoV1: {
    basePath: '/api/v1',
    api: {
      forgot: { method: 'POST', path: '/accounts/password/reset/' },
      sync_profile: { method: 'POST', path: '/accounts/ams_signup/' },
      manufacturer: { method: 'GET', path: '/search/manufacturer/?vehicle_class={vehicle_class}' },
      whatsappNumber: { method: 'GET', path: '/otp_validation/?whatsapp_number={mobileNo}' },
      getWhatsappNumber: { method: 'GET', path: '/update_contact_detail/' },
      whatsappNumberOtp: {
        method: 'POST',
        path: '/otp_validation/?token={mobile_otpNo}&whatsapp_number={mobileNo}',
      },
      addWhatsappNumber: { method: 'POST', path: '/update_contact_detail/?whatsapp_number={mobileNo}' },
      hospitalSearch: { method: 'GET', path: '/search/hospitals/?term={area_pincode}' },
      model: {
        method: 'GET',
        path: '/search/model/?manufacturer={manufacturer_id}&vehicle_class={vehicleClass}',
      },
      variant: { method: 'GET', path: '/search/variant/?model={variant_id}' },
      partnerRenewal: { method: 'GET', path: '/partner-renewal-analytics/' },
      cvmanufacturer: {
        method: 'GET',
        path: '/search/cvmanufacturer/?vehicle_class={vehicle_class}&is_online=True',
      },
      cvmodel: { method: 'GET', path: '/search/cvmodel/?manufacturer={manufacturer_id}' },
      cvvariant: { method: 'GET', path: '/search/cvvariant/?model={variant_id}' },
      rto: { method: 'GET', path: '/search/rto/?term={rto_search}' },
      makemodel: { method: 'GET', path: '/search/vehicle/?term={model}' },
      insurer: { method: 'GET', path: '/search/insurer/' },
      financier: { method: 'GET', path: '/search/financier/' },
      get_notification: { method: 'GET', path: '/notifactions/all_notifications_list/?notify_app=1' },
      mark_notification_as_read: { method: 'GET', path: '/notifactions/mark_all_as_read/?notify_app=1' },
      notification_count: { method: 'GET', path: '/notifactions/unread_notifications_count/?notify_app=1' },
      read: { method: 'POST', path: '/notifactions/mark_as_read/?notify_app=1&pk={notificationid}' },
      otp: { method: 'POST', path: '/users/verify_otp/' },
      register: { method: 'POST', path: '/accounts/signup/' },
      bankDetail: { method: 'GET', path: '/executives/{user_id}/?embed=user&embed=userprofile' },
      getUserDetails: { method: 'GET', path: '/users/me/?embed=userprofile' },
      updateUserDetails: { method: 'PATCH', path: '/users/me/?embed=userprofile' },
      createProposal: { method: 'POST', path: '/motor/proposal/?embed=customer' },
      cvcreateProposal: { method: 'POST', path: '/motor/cv/proposal/?embed=customer' },
      createProposalTP: { method: 'POST', path: '/motor/tp/proposal/?embed=customer' },
      createProposalCVTP: { method: 'POST', path: '/motor/tp-cv/proposal/?embed=customer' },
      createOdProposal: { method: 'POST', path: '/motor/od/proposal/?embed=customer' },
      healthPinCode: { method: 'GET', path: '/search/health_pincode/?term={query}' },
      financial_records_get: { method: 'GET', path: '/executives/{user_id}/' },
      financial_records_update: { method: 'PATCH', path: '/executives/{user_id}/' },
      update_bx_token: { method: 'POST', path: '/users/{user_id}/set_tp_tokens/' },
      fetchRenewals: {
        method: 'GET',
        path: '/executives/{executive_id}/renewals/?start_date={start_date}&end_date={end_date}',
      },
      acceptedLeadEmail: { method: 'POST', path: '/vehicles/{id}/email_quote/' },
      motorEmailQuotes: { method: 'POST', path: '/motor/proposal/{id}/email_quote/?uuid={uuid}' },
      updateProposal: { method: 'PATCH', path: '/motor/proposal/{id}/?embed=customer&uuid={uuid}' },
      city: { method: 'GET', path: '/search/city/' },
      cityList: { method: 'GET', path: '/search/city/?term={city}' },
      feedback: { method: 'POST', path: '/users/feedback/' },
      updateDeviceDetail: { method: 'POST', path: '/devices/update_or_create/' },
      makeExecutive: { method: 'POST', path: '/users/make_executive/' },
      fetch_account_detail: { method: 'GET', path: '/bank_account_details/fetch_account_detail/' },
      create_account_detail: { method: 'POST', path: '/bank_account_details/create_account_detail/' },
      pypList: {
        method: 'GET',
        path: '/executives/{executive_id}/falsified_payments/?end_date={end_Date}&start_date={start_Date}',
      },
      get_renewals: {
        method: 'GET',
        path: '/partner_renewals_details/?policy_no={policy_no}&customer_name={customer_name}&embed=user&embed=source&end_date={end_date}&start_date={start_date}&status={status}&is_due={is_due}&count_only={count_only}',
      },
      addsClouser: { method: 'GET', path: '/partner_contest_details/' },
      getScratchCard: { method: 'GET', path: '/incentive/get-scratch-card/?ei_code={executive_code}' },
      updateScratchCardNew: { method: 'POST', path: '/incentive/update-scratch-card/' },
      makemodelCV: {
        method: 'GET',
        path: '/search/cv_vehicle_name/?is_online=false&q_class={qClass}&term={term}&category={catagory}',
      },
      bankList: { method: 'GET', path: '/accounts/getallbanks/' },
    },
  },
  /** Life service: salutations and occupations, life proposals, life transactions, C-KYC status of motor policies, video verification */
  life: {
    basePath: '/api/v2/',
    api: {
      lifeSalutation: { method: 'GET', path: 'utils/salutation/?policy_type={insurerType}' },
      lifeOccupation: { method: 'GET', path: 'utils/occupation/?policy_type={insurerType}' },
      lifeCreateProposal: { method: 'POST', path: 'life_v2/proposal/create_proposal/' },
      lifeSavingCreateProposal: { method: 'POST', path: 'life/quotes/' },
      lifeTransaction: {
        method: 'GET',
        path: 'executives/{exec_code}/life_transactions/?page={page}&end_date={endDate}&start_date={startDate}',
      },
      lifeSavingNonPosCreateProposal: { method: 'POST', path: 'life_v2/proposal/create_proposal/' },
      ckycMotor: { method: 'GET', path: 'ckyc_status/{executive_code}/motor_ckycstatus/?page={page}' },
      lifeVedioSearch: {
        method: 'GET',
        path: 'life_v2/video_upload/retrieve_video_info/?type={docType}&search={document}',
      },
      lifeVideoQuestion: { method: 'GET', path: 'life_v2/video_upload/retrieve_question_list/' },
      lifeVideoList: { method: 'GET', path: 'life_v2/video_upload/retrieve_all_videos/' },
    },
  },
  /** Partner transaction and request lists, insurers, policy-issuance requests, pending renewals, club points */
  transactions: {
    basePath: '/api/',
    api: {
      getTwoWheelerTransaction: {
        method: 'GET',
        path: 'v2/executive_new/{executive_code}/motor_transactions/?coverage_type={coverage_type}&page={page}&days={day}&business_type={business_type}&insurers={insurer_name}&payment_status={payment_status}&custom_dates={custom_dates}&customer_name={customer_name}&policy_number={policy_number}&registration_number={registration_number}&vehicle_type=1',
      },
      getPrivateCarTransaction: {
        method: 'GET',
        path: 'v2/executive_new/{executive_code}/motor_transactions/?coverage_type={coverage_type}&page={page}&days={day}&business_type={business_type}&insurers={insurer_name}&payment_status={payment_status}&custom_dates={custom_dates}&customer_name={customer_name}&policy_number={policy_number}&registration_number={registration_number}&vehicle_type=0',
      },
      motortransaction: {
        method: 'GET',
        path: 'v2/executives/{exec_code}/transactions/?page={page}&csv=false&end_date=&start_date=&q={query}',
      },
      getCVTransaction: {
        method: 'GET',
        path: 'v2/executive_new/{executive_code}/cv_transactions/?coverage_type={coverage_type}&page={page}&days={day}&business_type={business_type}&insurers={insurer_name}&payment_status={payment_status}&custom_dates={custom_dates}&customer_name={customer_name}&policy_number={policy_number}&registration_number={registration_number}',
      },
      getHealthTransaction: {
        method: 'GET',
        path: 'v2/executive_new/{executive_code}/health_transactions/?page={page}&days={day}&business_type={business_type}&insurers={insurer_name}&payment_status={payment_status}&custom_dates={custom_dates}&customer_name={customer_name}&policy_number={policy_number}',
      },
      getLifeTransactionList: {
        method: 'GET',
        path: 'v2/executive_new/{executive_code}/life_newtransactions/?page={page}&days={day}&business_type={business_type}&insurers={insurer_name}&payment_status={payment_status}&custom_dates={custom_dates}&customer_name={customer_name}&policy_number={policy_number}',
      },
      getInsurerList: {
        method: 'GET',
        path: 'v2/executive_new/{executive_code}/get_insurers_list/?product={product}',
      },
      getResolvedRequestList: {
        method: 'GET',
        path: 'v2/tickets/?status=1&status=2&status=4&status=6&page={page}',
      },
      getOpenRequestList: { method: 'GET', path: 'v2/tickets/?status=3&status=5&page={page}' },
      getPolicyOpenList: {
        method: 'GET',
        path: 'v2/policy_issuance/get_policy_issuance_ticket_data/?page={page}',
      },
      getProposalPendingRenewals: {
        method: 'GET',
        path: 'v2/lead_executive/{executive_code}/pending_renewals/',
      },
      getClubPoints: { method: 'GET', path: 'v1/executive_royal_club/' },
      getPolicyHelpDeskList: {
        method: 'GET',
        path: 'v2/policy_issuance/get_policy_issuance_ticket_data/?page={page}&is_quotation_queue={is_quotation_queue}&only_resolved_request={request_status}',
      },
      searchPincode: { method: 'GET', path: 'v2/pincode/get_pincode/?pincode={pincode}' },
    },
  },
  /** Motor, commercial-vehicle and health proposal lists, lead deletion */
  proposal: {
    basePath: '/api/',
    api: {
      getMotorProposals: {
        method: 'GET',
        path: 'v2/lead_executive/{lead_executive}/motor_transactions/?coverage_type={coverage_type}&page={page}&actions={actions}&custom_dates={custom_dates}&customer_name={customer_name}&contact_no={contact_no}&days={day}&orders={orders}&vehicle_class={vehicle_class}',
      },
      getCVProposals: {
        method: 'GET',
        path: 'v2/lead_executive/{lead_executive}/cv_transactions/?coverage_type={coverage_type}&page={page}&actions={actions}&custom_dates={custom_dates}&customer_name={customer_name}&contact_no={contact_no}&days={day}&orders={orders}',
      },
      getHealthProposals: {
        method: 'GET',
        path: 'v2/lead_executive/{lead_executive}/health_transactions/?page={page}&custom_dates={custom_dates}&customer_name={customer_name}&contact_no={contact_no}&days={day}&members={members}&orders={orders}',
      },
      deleteZVHealthLeads: { method: 'DELETE', path: 'v1/order/delete_order/' },
      deleteZVLifeLeads: { method: 'DELETE', path: 'v2/zvlifeorder/delete_order/' },
      deleteMotorLeads: { method: 'POST', path: 'v2/lead_executive/{lead_executive}/record_update/' },
    },
  },
  /** The partner's customer leads: list, add, update, delete, plans, meetings, notes */
  lead: {
    basePath: '',
    api: {
      getLeads: {
        method: 'GET',
        path: '/get_leads/?page={page}&search_query={search_query}&potential={potential}&status={status}&source={source}',
      },
      deleteLeads: { method: 'DELETE', path: '/delete_leads/' },
      getPlan: { method: 'GET', path: '/get_plans_partner/?insurer={insurer}&lob={lob}' },
      addLead: { method: 'POST', path: '/set_leads/' },
      updateLead: { method: 'PATCH', path: '/partner_leads_update/' },
      meetingSchedule: { method: 'POST', path: '/set_calender/' },
      getNotes: { method: 'GET', path: '/get_notes/?partner_lead={leadId}' },
      setNotes: { method: 'POST', path: '/set_notes/' },
      getMeetings: { method: 'GET', path: '/get_calender/?lead_id={leadId}' },
    },
  },
  /** Partner policy statistics */
  sales: {
    basePath: '/api/',
    api: {
      getSales: { method: 'GET', path: 'v1/partner-policy-stats/?end_date={endDate}&start_date={startDate}' },
    },
  },
  /** KYC document status and upload */
  uploadDocument: {
    basePath: '/api/v1',
    api: {
      getDocumentStatus: { method: 'GET', path: '/users/user_document_status/?embed=userprofile' },
      uploadDoc: { method: 'PATCH', path: '/users/doc_upload/?embed=userprofile' },
    },
  },
  /** The partner's bank details */
  bankDetails: {
    basePath: '/api/v1',
    api: {
      getBankDetails: { method: 'GET', path: '/executive-details/' },
    },
  },
  /** Policy-issuance ticket creation */
  helpDesk: {
    basePath: '/api/v2',
    api: {
      createTickets: { method: 'POST', path: '/policy_issuance/create_policy_issuance_ticket/' },
    },
  },
  /** Partner accounts, version 2: mobile registration, sign-in, OTP, profile update, managers, learning-academy sign-in, password reset, geolocation, instant payout */
  auth: {
    basePath: '/api/v1/',
    api: {
      reg_mobile: { method: 'POST', path: 'register_v2/' },
      user_login: { method: 'POST', path: 'login_partner_v2/' },
      resend_otp: { method: 'POST', path: 'auth_request_v2/' },
      verify_otp: { method: 'POST', path: 'verify_auth_v2/' },
      profile_update: { method: 'POST', path: 'update_partner_profile_v2/' },
      callManager: { method: 'POST', path: 'get_current_managers_personal_details/' },
      zvAcademy: { method: 'POST', path: 'tutelo_login/' },
      forgotPassword: { method: 'POST', path: 'reset_partner_password/' },
      location: { method: 'POST', path: 'partner_geolocation/' },
      updateInstapay: { method: 'POST', path: 'update_instant_payout/' },
    },
  },
  /** Account service: authentication, registration, WhatsApp preference, account profile, consent, managers, PAN, Aadhaar OTP, bank check, referral */
  ams: {
    basePath: '/api/v1',
    api: {
      login: { method: 'POST', path: '/authenticate/' },
      register: { method: 'POST', path: '/register/' },
      enableWhatsUp: { method: 'POST', path: '/communication_preferences/' },
      getAmsUserProfileDetails: { method: 'POST', path: '/fetch_profile/' },
      consentContract: { method: 'POST', path: '/get_contract/' },
      fetchUserConsentStatus: { method: 'POST', path: '/fetch_user_consent_status/' },
      updateUserConsent: { method: 'POST', path: '/update_user_consent/' },
      managersDetails: { method: 'POST', path: '/current_managers_personal_details/' },
      getPanDetail: { method: 'POST', path: '/get_pan_details/' },
      getAadharOtp: { method: 'POST', path: '/get_aadhar_otp/' },
      validateAadharOtp: { method: 'POST', path: '/validate_aadhar_otp/' },
      validateBankDetail: { method: 'POST', path: '/validate_bank_details/' },
      referralCode: { method: 'POST', path: '/fetch_referral_user/' },
      citySearch: { method: 'GET', path: '/search_city/?city={city}' },
      profileUpdate: { method: 'POST', path: '/update_profile/' },
      validateIfscDetail: { method: 'POST', path: '/validate_bank_ifsc_details/' },
    },
  },
  /** Financial-products service: orders, plans, app version check, credit-card leads, sub-products, life and card transactions, lenders, counts, own-brand health renewals, QR and e-mail links */
  trivona: {
    basePath: '/api/',
    api: {
      setOrder: { method: 'POST', path: 'v1/order/create_order/' },
      getPlans: { method: 'GET', path: 'v1/plan/get_plan_details/' },
      orderDetails: { method: 'GET', path: 'v1/order/order_details/?page_no={page_no}' },
      updateOrder: { method: 'PATCH', path: 'v1/order/update_order/' },
      forceUpdate: {
        method: 'GET',
        path: 'v1/mobileappversion/version_check/?os_type={os}&version={version}',
      },
      getOrderStatus: { method: 'GET', path: 'v1/order/order_status/?order_id={order_id}' },
      getCreditCardList: { method: 'GET', path: 'v2/get-lead-details/get_lead_detail/' },
      getSubProductList: { method: 'GET', path: 'v2/plan/subproduct_categories/?product=1' },
      getLifeTransaction: { method: 'GET', path: 'v2/zvlifefilter/order_filters/?page_no={page_no}' },
      getCardTransaction: {
        method: 'GET',
        path: 'v2/transaction/LeadDetail/?page_no={page_no}&start_date={start_date}&end_date={end_date}&customer_name={customer_name}&lender_name={lender_name}&lead_id={lead_id}',
      },
      getLenderList: { method: 'GET', path: 'v2/transaction/lender_listing' },
      getCardCount: {
        method: 'GET',
        path: 'v2/transaction/CardCount/?start_date={start_date}&end_date={end_date}',
      },
      getZVHealthRenewal: {
        method: 'GET',
        path: 'v3/health/policy/?start_date={created_at}&insurer={insurer_Name}&customer_name={customer_name}&policy_no={policy_no}&due_date={due_date}&page={pageNo}&policy_status={isDue}',
      },
      getZVHealthRenewalInsurer: { method: 'GET', path: 'v3/health/policy/provider_list/' },
      trivonaQRLinks: { method: 'GET', path: 'v2/product-qr/get_product_urls/' },
      trivonaEmailLinks: { method: 'GET', path: 'v3/health/customer_journey/?policy_number={policy_number}' },
      getProposalTransaction: { method: 'GET', path: 'v1/order/get_proposal_amounts/' },
      getProposalCount: {
        method: 'GET',
        path: 'v2/transaction/CardCount/?start_date={start_date}&end_date={end_date}',
      },
      getZVTransactionCount: {
        method: 'GET',
        path: 'v2/agent_health_data/get_all_product_agent_orders/?start_date={start_date}&end_date={end_date}',
      },
    },
  },
  /** Own-brand life orders: counts, transactions, proposals, journey share link */
  trivonaUat: {
    basePath: '/api_life/',
    api: {
      getLifeCardsDetails: {
        method: 'GET',
        path: 'v1/zv-transaction-api/get_OrderCount/?start_date={startDate}&end_date={endDate}',
      },
      getZVLifeTransaction: {
        method: 'GET',
        path: 'v1/zv-transaction-api/?page={page}&list_data=SUCCESS{endpoint}',
      },
      getZVLifeProposals: {
        method: 'GET',
        path: 'v1/zv-transaction-api/?page={page}&list_data=PENDING{endpoint}',
      },
      shareLink: { method: 'POST', path: 'v1/share-journey/share_link/' },
    },
  },
  /** Own-brand health, card and life transaction lists */
  trivonatransactions: {
    basePath: '/api/',
    api: {
      getZVHealthTransaction: {
        method: 'GET',
        path: 'v2/filterapi/order_details_filters/?page_no={page}&plan_name={plan_name}&date={date}&members={members}&coverage={coverage}&customer_name={customer_name}&age={age}',
      },
      getCardsDetails: { method: 'GET', path: 'v2/plan_details/get_details/' },
      getZVLifeTransaction: {
        method: 'GET',
        path: 'v2/zvlifefilter/order_filters/?page_no={page}&plan_name={plan_name}&date={date}&customer_name={customer_name}&policy_no={policy_no}',
      },
      getLifeCardsDetails: {
        method: 'GET',
        path: 'v2/zvlifefilter/policy_count/?start_date={startDate}&end_date={endDate}',
      },
    },
  },
  /** Own-brand sales count and health and life proposal lists */
  zvsales: {
    basePath: '/api/',
    api: {
      getZVSales: {
        method: 'GET',
        path: 'v2/policy_count/get_policyCount/?end_date={endDate}&start_date={startDate}',
      },
      getZVHealthProposals: {
        method: 'GET',
        path: 'v2/zvorder/lead_page_detail/?page={page}&status={status}&category={category}&plan_type={plan_type}&start_date={start_date}&end_date={end_date}&name={name}&mobile={mobile}&name_cat={name_cat}&orders={orders}',
      },
      getZVLifeProposals: {
        method: 'GET',
        path: 'v2/zvorderlife/lead_page_detail/?page={page}&status={status}&category={category}&plan_type={plan_type}&start_date={start_date}&end_date={end_date}&name={name}&mobile={mobile}&name_cat={name_cat}&orders={orders}',
      },
    },
  },
  /** Own-brand life sales count */
  zvlifesales: {
    basePath: '/api/',
    api: {
      getZVLifeSales: {
        method: 'GET',
        path: 'v2/zvlifeorder/get_policyCount/?start_date={startDate}&end_date={endDate}',
      },
    },
  },
  /** Loan marketplace: lenders, loan leads, agent summary, QR links */
  zvloan: {
    basePath: '',
    api: {
      getLoanLenderList: { method: 'GET', path: '/api-loan/v1/morvela/lead/lender/' },
      getZVLoan: {
        method: 'GET',
        path: '/api-loan/v1/morvela/lead/transaction/?selected_lender_transaction={selected_lender_transaction}&start_date={start_date}&end_date={end_date}&customer_name={customer_name}&lead_id={lead_id}&page={page}',
      },
      get_agent_lead_summary: {
        method: 'GET',
        path: '/api-loan/v1/morvela/lead/get_agent_lead_summary/?start_date={start_date}&end_date={end_date}',
      },
      getLoanQRLnk: { method: 'GET', path: '/api-loan/v1/morvela/qrcode/get_product_urls/' },
    },
  },
  /** Auto-loan leads and disbursals */
  autoLoantransactions: {
    basePath: '/api/',
    api: {
      getAutoLoanLead: {
        method: 'GET',
        path: 'leads/?partner_id={partner_id}&page={page}&page_size={page_size}&lead_id={lead_id}',
      },
      getAutoLoanDisbursal: {
        method: 'GET',
        path: 'leads/?is_transaction=true&page={page}&page_size={page_size}&partner_id={partner_id}&lead_id={lead_id}',
      },
    },
  },
  /** Auto-loan disbursed total */
  zvautoloan: {
    basePath: '',
    api: {
      getAutoLoanSales: {
        method: 'GET',
        path: '/api/transactions/total-loan-disbursed?partner_ams_id={amsId}&start_date={startDate}&end_date={endDate}',
      },
    },
  },
  /** Second product line: sign-in, registration, OTP, e-mail check, KYC, float balance and transactions */
  bryxo: {
    basePath: '/api/v1/',
    api: {
      login: { method: 'POST', path: 'accounts/login/' },
      register: { method: 'POST', path: 'accounts/register/' },
      otpGenerate: { method: 'POST', path: 'otp/generate_otp/' },
      otpVerify: { method: 'POST', path: 'otp/verify_otp/' },
      emailVerify: { method: 'POST', path: 'accounts/resend_email/' },
      updatekycDetail: { method: 'PATCH', path: 'kyc/update/' },
      getkycDetail: { method: 'GET', path: 'kyc/detail/' },
      float: { method: 'GET', path: 'float/balance/' },
      bxTransactions: { method: 'GET', path: 'float/transactions/?page={page}' },
    },
  },
  /** Payout service: partner statement */
  tallyon: {
    basePath: '/api/v1',
    api: {
      passbook: {
        method: 'GET',
        path: '/payouts/statement/?partner_code={partner_code}&partner_email={partner_email}&month={month}&year={year}',
      },
    },
  },
  /** Payout service, version 2: contest payouts */
  tallyonV2: {
    basePath: '/',
    api: {
      getContestPayouts: {
        method: 'GET',
        path: 'services/api/v1/rules/contest/{executive_code}/contest-payouts?previous_months={month_type}',
      },
    },
  },
  /** Loyalty programme: user, sign-on redirect, dashboard, tasks, transactions, quiz, wheel deals, scratch cards */
  loyalty: {
    basePath: '',
    api: {
      updateUser: { method: 'POST', path: '/api/v1/user/update-user/' },
      fetchUser: { method: 'GET', path: '/api/v1/user/fetch-user/' },
      redirectUrl: { method: 'GET', path: '/chef/v1/oauth/sso-redirect' },
      getLoyaltyDashboard: { method: 'GET', path: '/api/v1/loyalty/dashboard' },
      getPendingTasks: {
        method: 'GET',
        path: '/api/v1/loyalty/pending-tasks?task_type={type}&status={status}',
      },
      getTransactions: {
        method: 'GET',
        path: '/api/v1/loyalty/transaction-history?page_no={page_no}&transaction_type={status}',
      },
      getRecentHistory: { method: 'GET', path: '/api/v1/loyalty/recent-transactions' },
      getQuizQuestions: { method: 'GET', path: '/api/v1/quiz/questions' },
      verifyQuizAnswer: { method: 'POST', path: '/api/v1/quiz/submit-answer' },
      spinData: { method: 'GET', path: '/api/v1/loyalty/wheel-deals' },
      submitSpin: { method: 'POST', path: '/api/v1/loyalty/credit-deal' },
      getScratch: {
        method: 'GET',
        path: '/api/v1/get-scratch-card/?page_no={page}&partner_code={partner_code}',
      },
      updateScratchCard: {
        method: 'PATCH',
        path: '/api/v1/update-scratch-card-status/{scratch_card_unique_codes}',
      },
      scratchCount: { method: 'GET', path: '/api/v1/get-scratch-card-count/?partner_code={partner_code}' },
    },
  },
  /** Loyalty-account registration */
  miravo: {
    basePath: '/api/',
    api: {
      loyalty: { method: 'POST', path: 'royal_club_api/' },
    },
  },
  /** Engagement service: surveys, home carousel, campaign pop-ups, loyalty banners, questionnaire */
  ruvok: {
    basePath: '/',
    api: {
      getSurvey: {
        method: 'GET',
        path: 'api/v2/survey/partner/{executive_code}/get_active_survey/?portal=app',
      },
      submitSurvey: {
        method: 'POST',
        path: 'api/v2/survey/partner/{executive_code}/create_survey_response/',
      },
      homeCarousal: {
        method: 'GET',
        path: 'api/v2/banner/carousel/get_carousel_images/?carousel_type=carousel_home',
      },
      Campaign: { method: 'GET', path: 'api/v2/banner/popup/get_popup_images/?code={executive_code}' },
      CampaignView: {
        method: 'POST',
        path: 'api/v2/banner/popup/popup_response/?code={executive_code}&view={viewStatus}&image_id={image_id}',
      },
      bannerLoyalty: { method: 'GET', path: 'api/v2/loyalty/banners/get_banners?category=BEST_DEALS' },
      getQuestionnair: {
        method: 'GET',
        path: 'api/v2/questionnaire/question/get_active_questionnaire?user_email={user_email}',
      },
      submitQuestionnair: {
        method: 'POST',
        path: 'api/v2/questionnaire/question/create_questionnaire_response/',
      },
    },
  },
  /** Marketing collateral: tags, languages, collateral, types, sharing, downloads, personalisation */
  marketing: {
    basePath: '/api/',
    api: {
      getListTag: { method: 'POST', path: 'shared/tag_collateral_languages_combine' },
      getTagsList: { method: 'POST', path: 'shared/get_list_of_tags' },
      getCollateral: { method: 'POST', path: 'shared/get_collateral' },
      getListLanguage: { method: 'POST', path: 'shared/get_list_of_languages' },
      getListCollateralTypes: { method: 'POST', path: 'shared/get_type_of_collateral' },
      shareImage: { method: 'POST', path: 'shared/share_collateral_image' },
      saveCollateralDownlaod: { method: 'POST', path: 'shared/save_and_download' },
      personalizeMarketing: { method: 'POST', path: 'marketing/get_by_partner_id' },
      personalizeMarketingSave: { method: 'POST', path: 'marketing/save' },
    },
  },
  /** Motor and health quote platform: motor proposals, vehicle registration look-up, vehicle search */
  orvel: {
    basePath: '/api/',
    api: {
      getMotorProposals: {
        method: 'GET',
        path: 'v1/lead_executive/{lead_executive}/motor_transactions/?coverage_type={coverage_type}&page={page}&custom_dates={custom_dates}&customer_name={customer_name}&contact_no={contact_no}&days={day}&vehicle_class={vehicle_class}&action={actions}',
      },
      getVaahanDetails: { method: 'GET', path: 'v1/vaahan/registration_number/?regn_no={vhan_no}' },
      getVehicleSearch: {
        method: 'GET',
        path: 'v1/vehicle_search/?product_name={product_name}&zv_mmv_id={zv_mmv_id}',
      },
    },
  },
  /** Life product catalogue: products, rider features, similar plans */
  lifejourney: {
    basePath: '/product/',
    api: {
      allInsurance: { method: 'GET', path: 'get_all_products' },
      riderFeatures: { method: 'GET', path: 'get_riders_features?product_id={id}' },
      similarPlan: { method: 'GET', path: 'get_similar_plan?product_id={id}&product_type={type}' },
    },
  },
  /** Cross-sell service: customer counts and customer lists */
  crossSales: {
    basePath: '',
    api: {
      getSalesCount: {
        method: 'GET',
        path: '/customer/customer-bp-count/?executive_code={executive_code}&start_date={start_date}&end_date={end_date}',
      },
      getBusinessTransaction: {
        method: 'GET',
        path: '/customer/executive-customer-data/?executive_code={executive_code}&page_number={page_number}&per_page={per_page}&start_date={start_date}&end_date={end_date}&filter_search={filter_search}&search_term={search_term}&business_potential={business_potential}&product_search={product_search}',
      },
      getCrossSellTransaction: {
        method: 'GET',
        path: '/customer/cross-sell-customer-data/?executive_code={executive_code}&page_number={page_number}&per_page={page_count}',
      },
    },
  },
  /** Advisor call service: call cases, remarks, call-backs, call notes */
  advisor: {
    basePath: '/services/communication/api/',
    api: {
      caselist: {
        method: 'GET',
        path: 'v1/partners-history/{partner_code}/?current_page={current_page}&status={status}&date={date}',
      },
      optionlist: { method: 'GET', path: 'v1/remarks-list/' },
      updateRemark: { method: 'POST', path: 'v1/update-remarks/' },
      callBack: { method: 'POST', path: 'v1/callback-call-to-connect/' },
      updateNotes: { method: 'POST', path: 'v1/update-call-notes/' },
    },
  },
  /** Instant meetings */
  imeetings: {
    basePath: '/api/',
    api: {
      create_meetings: { method: 'POST', path: 'meetings/create_instant_meeting/' },
    },
  },
  /** Recommendation documents */
  telwa: {
    basePath: '',
    api: {
      downloadRecommendation: {
        method: 'GET',
        path: '/api/v1/rules/get_recommendation_docs/{telwaId}?lob={lob}',
      },
    },
  },
  /** Advisor platform: recommendation notification */
  zvpellar: {
    basePath: '',
    api: {
      recommendationNotification: {
        method: 'POST',
        path: '/api/v2/partner-portal-customer-lead/send-notification/',
      },
    },
  },
  /** Crop insurance: place masters, proposal, transactions */
  crop: {
    basePath: '/api/',
    api: {
      cropState: { method: 'GET', path: 'v1/get_data_master/?m=state&search_term=' },
      cropDistrict: { method: 'GET', path: 'v1/get_data_master/?m=district&search_term={crop_state_uuid}' },
      cropBlock: { method: 'GET', path: 'v1/get_data_master/?m=block&search_term={crop_district_uuid}' },
      cropGramPanchayat: {
        method: 'GET',
        path: 'v1/get_data_master/?m=grampanchayat&search_term={crop_block_uuid}',
      },
      cropVillage: {
        method: 'GET',
        path: 'v1/get_data_master/?m=village&search_term={crop_gram_panchayat_uuid}',
      },
      cropCreateProposal: { method: 'POST', path: 'order/place/' },
      cropTransaction: { method: 'GET', path: 'executives/{exec_code}/crop_transactions/?page={page}' },
    },
  },
  /** Insurance web site: price list */
  uat: {
    basePath: '/api/',
    api: {
      priceList: { method: 'POST', path: 'product/list_price/' },
    },
  },
} satisfies Record<string, { basePath: string; api: Record<string, ApiEndpoint> }>;

export type HostKey = keyof typeof apiTable;
export type ApiName<Host extends HostKey> = keyof (typeof apiTable)[Host]['api'] & string;
