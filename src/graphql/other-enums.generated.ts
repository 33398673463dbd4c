/**
 * Gives the property search client its fixed sets of string values, covering search filters,
 * listing and lead states, user intents and result codes. Each set is a readonly object of named
 * strings followed by a type of the same name, which is the union of those strings. Code reads the
 * object at run time to get a value and uses the type to limit what a variable or field may hold.
 * There are no functions, no mutable state and no dependence between the sets, so declaration
 * order carries no meaning. Letter case and punctuation differ from set to set, so values should
 * be taken from the object rather than typed by hand.
 */
export const AffordabilityBuyerPosition = {
  FirstTimeBuyer: 'first_time_buyer',
  HomeMover: 'home_mover',
} as const;
/**
 * Built in three steps: typeof takes the object's type, keyof typeof its keys, and indexing the
 * first by the second gives the value union, here 'first_time_buyer' | 'home_mover'. This relies
 * on the as const above, because without it both properties would widen to string and so would
 * this type. Types and values live in separate namespaces, so sharing one name is legal and a
 * single import can bring in both. The sets below use the same pattern.
 */
export type AffordabilityBuyerPosition = (typeof AffordabilityBuyerPosition)[keyof typeof AffordabilityBuyerPosition];

export const AffordabilityDepositSource = {
  AvailableBank: 'available_bank',
  AvailableOnMarket: 'available_on_market',
  UnavailableNotOnMarket: 'unavailable_not_on_market',
} as const;
/**
 * Unlike a TypeScript string enum, this union accepts the bare literal, so 'available_bank' can be
 * assigned without going through the object. Renaming a key therefore leaves such literals
 * compiling, while changing a value makes them type errors.
 */
export type AffordabilityDepositSource = (typeof AffordabilityDepositSource)[keyof typeof AffordabilityDepositSource];

export const AffordabilityIntent = {
  GettingStarted: 'getting_started',
  ReadyToOffer: 'ready_to_offer',
  ViewingProperties: 'viewing_properties',
} as const;
/**
 * The union exists only at compile time. A string from a URL, form or response that is cast to it
 * is not checked, so test it against Object.values(AffordabilityIntent) first if it may hold
 * something else.
 */
export type AffordabilityIntent = (typeof AffordabilityIntent)[keyof typeof AffordabilityIntent];

/**
 * These values cannot be worked out from their keys by one case conversion:
 * NumberOfApplicantsMoreThan_2 maps to 'numberOfApplicants_more_than_2', which keeps a camel case
 * prefix and then switches to underscores. Look the string up through the object.
 */
export const AffordabilityNumberOfApplicants = {
  NumberOfApplicants_1: 'numberOfApplicants_1',
  NumberOfApplicants_2: 'numberOfApplicants_2',
  NumberOfApplicantsMoreThan_2: 'numberOfApplicants_more_than_2',
} as const;
export type AffordabilityNumberOfApplicants = (typeof AffordabilityNumberOfApplicants)[keyof typeof AffordabilityNumberOfApplicants];

/**
 * Object.values returns these in declared order: 3, 6 and 12 months, then asap, then more than 12
 * months. Asap is the most urgent answer yet comes fourth, so a list shown in order of urgency
 * needs its own ordering.
 */
export const AffordabilityTimeframe = {
  BuyerTimeFrame_3Months: 'buyerTimeFrame_3_months',
  BuyerTimeFrame_6Months: 'buyerTimeFrame_6_months',
  BuyerTimeFrame_12Months: 'buyerTimeFrame_12_months',
  BuyerTimeFrameAsap: 'buyerTimeFrame_asap',
  BuyerTimeFrameMoreThan_12Months: 'buyerTimeFrame_more_than_12_months',
} as const;
export type AffordabilityTimeframe = (typeof AffordabilityTimeframe)[keyof typeof AffordabilityTimeframe];

export const AgentBranchPhoneResultErrorCode = {
  NoNumbersFound: 'NO_NUMBERS_FOUND',
} as const;
/**
 * With one member the union is the single literal 'NO_NUMBERS_FOUND'. Comparing a value of this
 * type with that constant leaves never in the else branch until a second code is added.
 */
export type AgentBranchPhoneResultErrorCode = (typeof AgentBranchPhoneResultErrorCode)[keyof typeof AgentBranchPhoneResultErrorCode];

/**
 * The code is lower case here, as it is for authors and chapters, while GuideErrorStatusCode and
 * ItemErrorStatusCode use upper case. String comparison is case sensitive, so a shared not-found
 * handler has to test each set's own constant.
 */
export const ArticleTagErrorStatusCode = {
  ArticleTagNotFound: 'article_tag_not_found',
} as const;
export type ArticleTagErrorStatusCode = (typeof ArticleTagErrorStatusCode)[keyof typeof ArticleTagErrorStatusCode];

/**
 * SIGNED_IN and VALID_CREDENTIALS are separate successes. A branch that tests only for SignedIn
 * will not run when the result is ValidCredentials, so callers need to decide what each one should
 * trigger.
 */
export const AuthActionSuccessCode = {
  PasswordChanged: 'PASSWORD_CHANGED',
  Registered: 'REGISTERED',
  SignedIn: 'SIGNED_IN',
  ValidCredentials: 'VALID_CREDENTIALS',
} as const;
export type AuthActionSuccessCode = (typeof AuthActionSuccessCode)[keyof typeof AuthActionSuccessCode];

export const AuthOrigin = {
  Email: 'EMAIL',
  Onetime: 'ONETIME',
  Social: 'SOCIAL',
} as const;
export type AuthOrigin = (typeof AuthOrigin)[keyof typeof AuthOrigin];

export const AuthorErrorStatusCode = {
  AuthorNotFound: 'author_not_found',
} as const;
export type AuthorErrorStatusCode = (typeof AuthorErrorStatusCode)[keyof typeof AuthorErrorStatusCode];

/**
 * All is a real value, the string 'ALL', and not the same thing as leaving the filter undefined.
 * It is also truthy, so a plain truthiness test cannot tell it from the narrower choices.
 */
export const AuthorFilter = {
  All: 'ALL',
  GuestAuthor: 'GUEST_AUTHOR',
  Internal: 'INTERNAL',
} as const;
export type AuthorFilter = (typeof AuthorFilter)[keyof typeof AuthorFilter];

export const BackToResultsLinkType = {
  Geo: 'geo',
  Personalised: 'personalised',
} as const;
export type BackToResultsLinkType = (typeof BackToResultsLinkType)[keyof typeof BackToResultsLinkType];

export const BranchType = {
  Commercial: 'COMMERCIAL',
  Developer: 'DEVELOPER',
  Lettings: 'LETTINGS',
  Overseas: 'OVERSEAS',
  Sales: 'SALES',
  Valuations: 'VALUATIONS',
} as const;
export type BranchType = (typeof BranchType)[keyof typeof BranchType];

export const ButtonCategory = {
  Primary: 'primary',
  Secondary: 'secondary',
  Tertiary: 'tertiary',
} as const;
export type ButtonCategory = (typeof ButtonCategory)[keyof typeof ButtonCategory];

export const ChapterErrorStatusCode = {
  ChapterNotFound: 'chapter_not_found',
} as const;
export type ChapterErrorStatusCode = (typeof ChapterErrorStatusCode)[keyof typeof ChapterErrorStatusCode];

export const CmsErrorCodes = {
  EntryNotFound: 'ENTRY_NOT_FOUND',
} as const;
export type CmsErrorCodes = (typeof CmsErrorCodes)[keyof typeof CmsErrorCodes];

export const ComparisonEnum = {
  Above: 'ABOVE',
  Average: 'AVERAGE',
  Below: 'BELOW',
} as const;
export type ComparisonEnum = (typeof ComparisonEnum)[keyof typeof ComparisonEnum];

/**
 * NoPreference is an explicit answer, which keeps it distinct from a field that was never filled
 * in. Code that maps times of day to hours needs a separate case for it.
 */
export const ContactTimePreference = {
  Afternoon: 'AFTERNOON',
  Evening: 'EVENING',
  Morning: 'MORNING',
  NoPreference: 'NO_PREFERENCE',
} as const;
export type ContactTimePreference = (typeof ContactTimePreference)[keyof typeof ContactTimePreference];

/**
 * Members are in alphabetical order, not the order of a transaction: 'researching' comes last and
 * 'accepted_offer' first. Progress cannot be judged by position. Note also that 'made_offer' and
 * 'making_offer' are different stages with similar spelling.
 */
export const ConveyancingPartnerStage = {
  AcceptedOffer: 'accepted_offer',
  ListedProperty: 'listed_property',
  MadeOffer: 'made_offer',
  MakingOffer: 'making_offer',
  ReceivedOffer: 'received_offer',
  Researching: 'researching',
} as const;
export type ConveyancingPartnerStage = (typeof ConveyancingPartnerStage)[keyof typeof ConveyancingPartnerStage];

export const ConveyancingPartnerTransactionType = {
  Purchase: 'purchase',
  Sale: 'sale',
} as const;
export type ConveyancingPartnerTransactionType = (typeof ConveyancingPartnerTransactionType)[keyof typeof ConveyancingPartnerTransactionType];

/**
 * The order is alphabetical and must not be read as a scale. Object.values puts AVERAGE_CRIME at
 * 0, HIGH_CRIME at 1, LOW_CRIME at 2, VERY_HIGH_CRIME at 3 and VERY_LOW_CRIME at 4, so sorting by
 * index would rank very low crime above very high. Use an explicit rank table for comparisons or
 * colour scales.
 */
export const CrimeRating = {
  AverageCrime: 'AVERAGE_CRIME',
  HighCrime: 'HIGH_CRIME',
  LowCrime: 'LOW_CRIME',
  VeryHighCrime: 'VERY_HIGH_CRIME',
  VeryLowCrime: 'VERY_LOW_CRIME',
} as const;
export type CrimeRating = (typeof CrimeRating)[keyof typeof CrimeRating];

export const DerivedEpcSource = {
  Agent: 'AGENT',
  Derived: 'DERIVED',
  Government: 'GOVERNMENT',
} as const;
export type DerivedEpcSource = (typeof DerivedEpcSource)[keyof typeof DerivedEpcSource];

export const EnergyPartnerCustomerType = {
  Commercial: 'commercial',
  Residential: 'residential',
} as const;
export type EnergyPartnerCustomerType = (typeof EnergyPartnerCustomerType)[keyof typeof EnergyPartnerCustomerType];

export const EnergyPartnerProjectType = {
  BatteryOnly: 'battery_only',
  BoilerInstall: 'boiler_install',
  EvCharger: 'ev_charger',
  HeatPump: 'heat_pump',
  Miscellaneous: 'miscellaneous',
  Solar: 'solar',
} as const;
export type EnergyPartnerProjectType = (typeof EnergyPartnerProjectType)[keyof typeof EnergyPartnerProjectType];

export const EnquiryType = {
  Brochure: 'BROCHURE',
  LookingToBuy: 'LOOKING_TO_BUY',
  OrganiseViewing: 'ORGANISE_VIEWING',
  VirtualTours: 'VIRTUAL_TOURS',
} as const;
export type EnquiryType = (typeof EnquiryType)[keyof typeof EnquiryType];

/**
 * The three codes match those of SavedListingSummariesFailErrorCode exactly. TypeScript compares
 * these unions by their literals, so the two types can be assigned to each other until one of the
 * sets changes.
 */
export const EnrichedSavedPropertyIdsFailErrorCode = {
  FailedFetchingSavedListings: 'FAILED_FETCHING_SAVED_LISTINGS',
  ListingSearchBadIdInput: 'LISTING_SEARCH_BAD_ID_INPUT',
  ListingSearchNotFound: 'LISTING_SEARCH_NOT_FOUND',
} as const;
export type EnrichedSavedPropertyIdsFailErrorCode = (typeof EnrichedSavedPropertyIdsFailErrorCode)[keyof typeof EnrichedSavedPropertyIdsFailErrorCode];

/**
 * None is the string 'NONE', which is truthy, so a check such as if (rating) does not separate no
 * risk from some risk. VeryLow is a different level from None and is declared after it, so
 * position gives no ranking here either.
 */
export const FloodRiskRating = {
  High: 'HIGH',
  Low: 'LOW',
  Medium: 'MEDIUM',
  None: 'NONE',
  VeryLow: 'VERY_LOW',
} as const;
export type FloodRiskRating = (typeof FloodRiskRating)[keyof typeof FloodRiskRating];

export const GuideErrorStatusCode = {
  GuideNotFound: 'GUIDE_NOT_FOUND',
} as const;
export type GuideErrorStatusCode = (typeof GuideErrorStatusCode)[keyof typeof GuideErrorStatusCode];

export const HiddenListingErrorCode = {
  InternalError: 'INTERNAL_ERROR',
  TooManyListingIds: 'TOO_MANY_LISTING_IDS',
  Unauthorized: 'UNAUTHORIZED',
} as const;
export type HiddenListingErrorCode = (typeof HiddenListingErrorCode)[keyof typeof HiddenListingErrorCode];

/**
 * HouseType mixes a catch-all, 'ALL', with concrete kinds. It overlaps ListingSearchPropertyTypes
 * on DETACHED, SEMI_DETACHED and TERRACED, but flats are 'FLAT' here and 'FLATS' there, so passing
 * a value from one set to the other needs a mapping.
 */
export const HouseType = {
  All: 'ALL',
  Detached: 'DETACHED',
  Flat: 'FLAT',
  SemiDetached: 'SEMI_DETACHED',
  Terraced: 'TERRACED',
} as const;
export type HouseType = (typeof HouseType)[keyof typeof HouseType];

export const ImagePosition = {
  Bottom: 'bottom',
  Top: 'top',
} as const;
export type ImagePosition = (typeof ImagePosition)[keyof typeof ImagePosition];

export const InsightsAreaErrorStatusCode = {
  OutcodeNotFound: 'OUTCODE_NOT_FOUND',
} as const;
export type InsightsAreaErrorStatusCode = (typeof InsightsAreaErrorStatusCode)[keyof typeof InsightsAreaErrorStatusCode];

/**
 * One set covers two kinds of item, so the code itself tells whether an article or a small print
 * entry was not found.
 */
export const ItemErrorStatusCode = {
  ArticleNotFound: 'ARTICLE_NOT_FOUND',
  SmallPrintNotFound: 'SMALL_PRINT_NOT_FOUND',
} as const;
export type ItemErrorStatusCode = (typeof ItemErrorStatusCode)[keyof typeof ItemErrorStatusCode];

/**
 * Holds the same seven codes as ListingResultErrorCode, and includes all four of ResultErrorCode.
 * A ResultErrorCode can therefore be assigned to this type, but not the other way round, because
 * EXPIRED, NOT_FOUND and RECAPTCHA_ERROR have no place in the smaller union.
 */
export const LeadSubmissionErrorCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  Expired: 'EXPIRED',
  NotFound: 'NOT_FOUND',
  RecaptchaError: 'RECAPTCHA_ERROR',
  RequestTimeout: 'REQUEST_TIMEOUT',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type LeadSubmissionErrorCode = (typeof LeadSubmissionErrorCode)[keyof typeof LeadSubmissionErrorCode];

export const LeadType = {
  Branch: 'BRANCH',
  Listing: 'LISTING',
} as const;
export type LeadType = (typeof LeadType)[keyof typeof LeadType];

/**
 * Lower case, unlike ListingSearchCategory, whose values are 'COMMERCIAL' and 'RESIDENTIAL'.
 * Comparing a listing's category with a search category directly is never equal, so convert
 * between them. EnergyPartnerCustomerType has the same two literals as this set and is
 * interchangeable with it to the type checker.
 */
export const ListingCategory = {
  Commercial: 'commercial',
  Residential: 'residential',
} as const;
export type ListingCategory = (typeof ListingCategory)[keyof typeof ListingCategory];

/**
 * The under-offer value carries a rent prefix, while its sale counterpart is 'sale_under_offer'.
 * No string appears in both life cycle sets, so a field typed as either one still shows whether
 * the listing is a rental or a sale.
 */
export const ListingLifeCycleStatusRent = {
  RentUnderOffer: 'rent_under_offer',
  Rented: 'rented',
  ToRent: 'to_rent',
} as const;
export type ListingLifeCycleStatusRent = (typeof ListingLifeCycleStatusRent)[keyof typeof ListingLifeCycleStatusRent];

export const ListingLifeCycleStatusSale = {
  ForSale: 'for_sale',
  SaleUnderOffer: 'sale_under_offer',
  Sold: 'sold',
} as const;
export type ListingLifeCycleStatusSale = (typeof ListingLifeCycleStatusSale)[keyof typeof ListingLifeCycleStatusSale];

export const ListingResultErrorCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  Expired: 'EXPIRED',
  NotFound: 'NOT_FOUND',
  RecaptchaError: 'RECAPTCHA_ERROR',
  RequestTimeout: 'REQUEST_TIMEOUT',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type ListingResultErrorCode = (typeof ListingResultErrorCode)[keyof typeof ListingResultErrorCode];

/**
 * Keys that begin with a digit are not valid identifiers, so they are quoted and must be read with
 * brackets, as in ListingSearchAdded['3Days']. The values start with an underscore because a
 * GraphQL name may not begin with a digit. Units are mixed: ranking by the leading number would
 * put 24 hours after 14 days, although it is the shortest window.
 */
export const ListingSearchAdded = {
  '3Days': '_3_DAYS',
  '7Days': '_7_DAYS',
  '14Days': '_14_DAYS',
  '24Hours': '_24_HOURS',
  '30Days': '_30_DAYS',
} as const;
export type ListingSearchAdded = (typeof ListingSearchAdded)[keyof typeof ListingSearchAdded];

/**
 * Now can be read with a dot, but the month entries need brackets, as in
 * ListingSearchAvailableFrom['1Month']. Now also has no number in it, so code that extracts a
 * month count from the value has to treat it separately.
 */
export const ListingSearchAvailableFrom = {
  Now: 'NOW',
  '1Month': '_1_MONTH',
  '3Months': '_3_MONTHS',
  '6Months': '_6_MONTHS',
  '12Months': '_12_MONTHS',
} as const;
export type ListingSearchAvailableFrom = (typeof ListingSearchAvailableFrom)[keyof typeof ListingSearchAvailableFrom];

export const ListingSearchCategory = {
  Commercial: 'COMMERCIAL',
  Residential: 'RESIDENTIAL',
} as const;
export type ListingSearchCategory = (typeof ListingSearchCategory)[keyof typeof ListingSearchCategory];

/**
 * The prefix is part of the value: HAS_ for things a property contains and IS_ for what it is. EV
 * charging also exists as ATTRIBUTES_EV_CHARGING in ListingSearchSmartTags, and the two strings
 * belong to different unions.
 */
export const ListingSearchFeatures = {
  HasBalconyTerrace: 'HAS_BALCONY_TERRACE',
  HasDisabledParking: 'HAS_DISABLED_PARKING',
  HasEvCharging: 'HAS_EV_CHARGING',
  HasFireplace: 'HAS_FIREPLACE',
  HasGarden: 'HAS_GARDEN',
  HasParkingGarage: 'HAS_PARKING_GARAGE',
  HasPorterSecurity: 'HAS_PORTER_SECURITY',
  HasWoodFloors: 'HAS_WOOD_FLOORS',
  IsInvestment: 'IS_INVESTMENT',
  IsRuralSecluded: 'IS_RURAL_SECLUDED',
} as const;
export type ListingSearchFeatures = (typeof ListingSearchFeatures)[keyof typeof ListingSearchFeatures];

export const ListingSearchFurnishedState = {
  Furnished: 'FURNISHED',
  PartFurnished: 'PART_FURNISHED',
  Unfurnished: 'UNFURNISHED',
} as const;
export type ListingSearchFurnishedState = (typeof ListingSearchFurnishedState)[keyof typeof ListingSearchFurnishedState];

/**
 * Broad and narrow kinds sit side by side, for example HOUSES with DETACHED and TERRACED, and
 * nothing here records which contains which. INDUSTRIAL and INDUSTRIALS are two separate values
 * one letter apart. 'COMMERCIAL' also occurs in ListingSearchCategory and BranchType, so the
 * string alone does not show which set it came from.
 */
export const ListingSearchPropertyTypes = {
  BarnConversion: 'BARN_CONVERSION',
  Bungalow: 'BUNGALOW',
  Commercial: 'COMMERCIAL',
  Cottage: 'COTTAGE',
  Detached: 'DETACHED',
  DetachedBungalow: 'DETACHED_BUNGALOW',
  FarmsLand: 'FARMS_LAND',
  Flats: 'FLATS',
  Hospitality: 'HOSPITALITY',
  Hotel: 'HOTEL',
  Houses: 'HOUSES',
  Industrial: 'INDUSTRIAL',
  Industrials: 'INDUSTRIALS',
  Land: 'LAND',
  LightIndustrial: 'LIGHT_INDUSTRIAL',
  Offices: 'OFFICES',
  ParkHome: 'PARK_HOME',
  PubBar: 'PUB_BAR',
  Restaurant: 'RESTAURANT',
  Retail: 'RETAIL',
  SemiDetached: 'SEMI_DETACHED',
  SemiDetachedBungalow: 'SEMI_DETACHED_BUNGALOW',
  ServicedOffice: 'SERVICED_OFFICE',
  Studio: 'STUDIO',
  Terraced: 'TERRACED',
  TerracedBungalow: 'TERRACED_BUNGALOW',
  UnservicedOffice: 'UNSERVICED_OFFICE',
  Warehouse: 'WAREHOUSE',
} as const;
export type ListingSearchPropertyTypes = (typeof ListingSearchPropertyTypes)[keyof typeof ListingSearchPropertyTypes];

/**
 * A second underscore stands for the decimal point: MILES_0_25 is 0.25 miles and MILES_0_5 is 0.5.
 * To get a number, drop 'MILES_' and turn the remaining underscore into a dot. The half mile is
 * declared before the quarter mile, so options rendered straight from Object.values would not be
 * ascending.
 */
export const ListingSearchRadius = {
  Miles_0: 'MILES_0',
  Miles_0_5: 'MILES_0_5',
  Miles_0_25: 'MILES_0_25',
  Miles_1: 'MILES_1',
  Miles_3: 'MILES_3',
  Miles_5: 'MILES_5',
  Miles_10: 'MILES_10',
  Miles_15: 'MILES_15',
  Miles_20: 'MILES_20',
  Miles_30: 'MILES_30',
  Miles_40: 'MILES_40',
} as const;
export type ListingSearchRadius = (typeof ListingSearchRadius)[keyof typeof ListingSearchRadius];

/**
 * The rent price strings state an amount but no period, so the period matters as much as the
 * figure. POUNDS_500 per week comes to 26,000 over 52 weeks, while per month it is 6,000 over 12
 * months.
 */
export const ListingSearchRentPriceFrequency = {
  PerMonth: 'PER_MONTH',
  PerWeek: 'PER_WEEK',
} as const;
export type ListingSearchRentPriceFrequency = (typeof ListingSearchRentPriceFrequency)[keyof typeof ListingSearchRentPriceFrequency];

/**
 * Steps widen as rents rise: 25 up to 500, 50 up to 1,000, 250 up to 2,000, 500 up to 10,000,
 * 2,500 up to 20,000, then a last jump to 25,000. An amount off this grid, such as 1,100, has no
 * member and must be moved to a neighbour like 1,000 or 1,250. No member means unlimited.
 */
export const ListingSearchRentPriceOptions = {
  Pounds_25: 'POUNDS_25',
  Pounds_50: 'POUNDS_50',
  Pounds_75: 'POUNDS_75',
  Pounds_100: 'POUNDS_100',
  Pounds_125: 'POUNDS_125',
  Pounds_150: 'POUNDS_150',
  Pounds_175: 'POUNDS_175',
  Pounds_200: 'POUNDS_200',
  Pounds_225: 'POUNDS_225',
  Pounds_250: 'POUNDS_250',
  Pounds_275: 'POUNDS_275',
  Pounds_300: 'POUNDS_300',
  Pounds_325: 'POUNDS_325',
  Pounds_350: 'POUNDS_350',
  Pounds_375: 'POUNDS_375',
  Pounds_400: 'POUNDS_400',
  Pounds_425: 'POUNDS_425',
  Pounds_450: 'POUNDS_450',
  Pounds_475: 'POUNDS_475',
  Pounds_500: 'POUNDS_500',
  Pounds_550: 'POUNDS_550',
  Pounds_600: 'POUNDS_600',
  Pounds_650: 'POUNDS_650',
  Pounds_700: 'POUNDS_700',
  Pounds_750: 'POUNDS_750',
  Pounds_800: 'POUNDS_800',
  Pounds_850: 'POUNDS_850',
  Pounds_900: 'POUNDS_900',
  Pounds_950: 'POUNDS_950',
  Pounds_1000: 'POUNDS_1000',
  Pounds_1250: 'POUNDS_1250',
  Pounds_1500: 'POUNDS_1500',
  Pounds_1750: 'POUNDS_1750',
  Pounds_2000: 'POUNDS_2000',
  Pounds_2500: 'POUNDS_2500',
  Pounds_3000: 'POUNDS_3000',
  Pounds_3500: 'POUNDS_3500',
  Pounds_4000: 'POUNDS_4000',
  Pounds_4500: 'POUNDS_4500',
  Pounds_5000: 'POUNDS_5000',
  Pounds_5500: 'POUNDS_5500',
  Pounds_6000: 'POUNDS_6000',
  Pounds_6500: 'POUNDS_6500',
  Pounds_7000: 'POUNDS_7000',
  Pounds_7500: 'POUNDS_7500',
  Pounds_8000: 'POUNDS_8000',
  Pounds_8500: 'POUNDS_8500',
  Pounds_9000: 'POUNDS_9000',
  Pounds_9500: 'POUNDS_9500',
  Pounds_10000: 'POUNDS_10000',
  Pounds_12500: 'POUNDS_12500',
  Pounds_15000: 'POUNDS_15000',
  Pounds_17500: 'POUNDS_17500',
  Pounds_20000: 'POUNDS_20000',
  Pounds_25000: 'POUNDS_25000',
} as const;
/**
 * A string assembled at run time from 'POUNDS_' and a number has type string and is not accepted
 * here. Check that it is one of the object's values before narrowing it, since many amounts have
 * no entry.
 */
export type ListingSearchRentPriceOptions = (typeof ListingSearchRentPriceOptions)[keyof typeof ListingSearchRentPriceOptions];

/**
 * Steps are 10,000 up to 250,000, then 25,000 up to 500,000, 50,000 up to 1 million, 100,000 up to
 * 2.5 million, 250,000 up to 5 million, 500,000 up to 10 million and 2.5 million up to 15 million.
 * The extra 125,000 entry lies off the 10,000 grid, so the list cannot be produced by a plain loop
 * over those steps.
 */
export const ListingSearchSalePriceOptions = {
  Pounds_10000: 'POUNDS_10000',
  Pounds_20000: 'POUNDS_20000',
  Pounds_30000: 'POUNDS_30000',
  Pounds_40000: 'POUNDS_40000',
  Pounds_50000: 'POUNDS_50000',
  Pounds_60000: 'POUNDS_60000',
  Pounds_70000: 'POUNDS_70000',
  Pounds_80000: 'POUNDS_80000',
  Pounds_90000: 'POUNDS_90000',
  Pounds_100000: 'POUNDS_100000',
  Pounds_110000: 'POUNDS_110000',
  Pounds_120000: 'POUNDS_120000',
  Pounds_125000: 'POUNDS_125000',
  Pounds_130000: 'POUNDS_130000',
  Pounds_140000: 'POUNDS_140000',
  Pounds_150000: 'POUNDS_150000',
  Pounds_160000: 'POUNDS_160000',
  Pounds_170000: 'POUNDS_170000',
  Pounds_180000: 'POUNDS_180000',
  Pounds_190000: 'POUNDS_190000',
  Pounds_200000: 'POUNDS_200000',
  Pounds_210000: 'POUNDS_210000',
  Pounds_220000: 'POUNDS_220000',
  Pounds_230000: 'POUNDS_230000',
  Pounds_240000: 'POUNDS_240000',
  Pounds_250000: 'POUNDS_250000',
  Pounds_275000: 'POUNDS_275000',
  Pounds_300000: 'POUNDS_300000',
  Pounds_325000: 'POUNDS_325000',
  Pounds_350000: 'POUNDS_350000',
  Pounds_375000: 'POUNDS_375000',
  Pounds_400000: 'POUNDS_400000',
  Pounds_425000: 'POUNDS_425000',
  Pounds_450000: 'POUNDS_450000',
  Pounds_475000: 'POUNDS_475000',
  Pounds_500000: 'POUNDS_500000',
  Pounds_550000: 'POUNDS_550000',
  Pounds_600000: 'POUNDS_600000',
  Pounds_650000: 'POUNDS_650000',
  Pounds_700000: 'POUNDS_700000',
  Pounds_750000: 'POUNDS_750000',
  Pounds_800000: 'POUNDS_800000',
  Pounds_850000: 'POUNDS_850000',
  Pounds_900000: 'POUNDS_900000',
  Pounds_950000: 'POUNDS_950000',
  Pounds_1000000: 'POUNDS_1000000',
  Pounds_1100000: 'POUNDS_1100000',
  Pounds_1200000: 'POUNDS_1200000',
  Pounds_1300000: 'POUNDS_1300000',
  Pounds_1400000: 'POUNDS_1400000',
  Pounds_1500000: 'POUNDS_1500000',
  Pounds_1600000: 'POUNDS_1600000',
  Pounds_1700000: 'POUNDS_1700000',
  Pounds_1800000: 'POUNDS_1800000',
  Pounds_1900000: 'POUNDS_1900000',
  Pounds_2000000: 'POUNDS_2000000',
  Pounds_2100000: 'POUNDS_2100000',
  Pounds_2200000: 'POUNDS_2200000',
  Pounds_2300000: 'POUNDS_2300000',
  Pounds_2400000: 'POUNDS_2400000',
  Pounds_2500000: 'POUNDS_2500000',
  Pounds_2750000: 'POUNDS_2750000',
  Pounds_3000000: 'POUNDS_3000000',
  Pounds_3250000: 'POUNDS_3250000',
  Pounds_3500000: 'POUNDS_3500000',
  Pounds_3750000: 'POUNDS_3750000',
  Pounds_4000000: 'POUNDS_4000000',
  Pounds_4250000: 'POUNDS_4250000',
  Pounds_4500000: 'POUNDS_4500000',
  Pounds_4750000: 'POUNDS_4750000',
  Pounds_5000000: 'POUNDS_5000000',
  Pounds_5500000: 'POUNDS_5500000',
  Pounds_6000000: 'POUNDS_6000000',
  Pounds_6500000: 'POUNDS_6500000',
  Pounds_7000000: 'POUNDS_7000000',
  Pounds_7500000: 'POUNDS_7500000',
  Pounds_8000000: 'POUNDS_8000000',
  Pounds_8500000: 'POUNDS_8500000',
  Pounds_9000000: 'POUNDS_9000000',
  Pounds_9500000: 'POUNDS_9500000',
  Pounds_10000000: 'POUNDS_10000000',
  Pounds_12500000: 'POUNDS_12500000',
  Pounds_15000000: 'POUNDS_15000000',
} as const;
/**
 * Sort these by the parsed number, not as text, because 'POUNDS_100000' comes before
 * 'POUNDS_20000' alphabetically. POUNDS_10000 and POUNDS_20000 are also members of the rent union,
 * so those two strings do not reveal whether a price is for sale or rent.
 */
export type ListingSearchSalePriceOptions = (typeof ListingSearchSalePriceOptions)[keyof typeof ListingSearchSalePriceOptions];

/**
 * The part before the first underscore groups the tags: ATTRIBUTES_EN_SUITE splits into ATTRIBUTES
 * and EN_SUITE. Split only once, since the rest may contain underscores too. TYPE_COTTAGE is a tag
 * and is not equal to the property type 'COTTAGE'.
 */
export const ListingSearchSmartTags = {
  ArchitecturePeriodProperty: 'ARCHITECTURE_PERIOD_PROPERTY',
  AttributesBasement: 'ATTRIBUTES_BASEMENT',
  AttributesBath: 'ATTRIBUTES_BATH',
  AttributesConservatory: 'ATTRIBUTES_CONSERVATORY',
  AttributesEnSuite: 'ATTRIBUTES_EN_SUITE',
  AttributesEvCharging: 'ATTRIBUTES_EV_CHARGING',
  AttributesHomeOffice: 'ATTRIBUTES_HOME_OFFICE',
  AttributesKitchenIsland: 'ATTRIBUTES_KITCHEN_ISLAND',
  AttributesPatio: 'ATTRIBUTES_PATIO',
  AttributesUtilityRoom: 'ATTRIBUTES_UTILITY_ROOM',
  ConditionNeedsModernisation: 'CONDITION_NEEDS_MODERNISATION',
  StyleModern: 'STYLE_MODERN',
  TypeCottage: 'TYPE_COTTAGE',
} as const;
export type ListingSearchSmartTags = (typeof ListingSearchSmartTags)[keyof typeof ListingSearchSmartTags];

/**
 * Price and size can each be sorted in both directions, but reductions and listing age have one
 * direction each. A generic ascending or descending toggle would have no value to send for those
 * two.
 */
export const ListingSearchSortOrder = {
  HighestPrice: 'HIGHEST_PRICE',
  LargestSize: 'LARGEST_SIZE',
  LowestPrice: 'LOWEST_PRICE',
  MostReduced: 'MOST_REDUCED',
  NewestListings: 'NEWEST_LISTINGS',
  SmallestSize: 'SMALLEST_SIZE',
} as const;
export type ListingSearchSortOrder = (typeof ListingSearchSortOrder)[keyof typeof ListingSearchSortOrder];

export const ListingSearchTenure = {
  Commonhold: 'COMMONHOLD',
  Freehold: 'FREEHOLD',
  Leasehold: 'LEASEHOLD',
  NonTraditional: 'NON_TRADITIONAL',
  ShareOfFreehold: 'SHARE_OF_FREEHOLD',
} as const;
export type ListingSearchTenure = (typeof ListingSearchTenure)[keyof typeof ListingSearchTenure];

/**
 * FOR_SALE and TO_RENT are upper case here, whereas the listing life cycle sets use 'for_sale' and
 * 'to_rent'. The searched transaction cannot be compared with a listing's status without
 * conversion.
 */
export const ListingSearchTransactionType = {
  ForSale: 'FOR_SALE',
  ToRent: 'TO_RENT',
} as const;
export type ListingSearchTransactionType = (typeof ListingSearchTransactionType)[keyof typeof ListingSearchTransactionType];

/**
 * The object's name gives the unit, so MIN_15 reads as fifteen minutes and not as a minimum of
 * fifteen. Choices go up in quarter hours to 75, and other durations cannot be expressed.
 */
export const ListingSearchTravelTimeMinutes = {
  Min_15: 'MIN_15',
  Min_30: 'MIN_30',
  Min_45: 'MIN_45',
  Min_60: 'MIN_60',
  Min_75: 'MIN_75',
} as const;
export type ListingSearchTravelTimeMinutes = (typeof ListingSearchTravelTimeMinutes)[keyof typeof ListingSearchTravelTimeMinutes];

/**
 * Has the same four strings as MultiPoiTransportMode, so values pass between those types freely.
 * TravelMethod lists the same modes in lower case and needs a mapping: 'PUBLIC_TRANSPORT' here is
 * 'public_transport' there.
 */
export const ListingSearchTravelTimeTransportMode = {
  Cycling: 'CYCLING',
  Driving: 'DRIVING',
  PublicTransport: 'PUBLIC_TRANSPORT',
  Walking: 'WALKING',
} as const;
export type ListingSearchTravelTimeTransportMode = (typeof ListingSearchTravelTimeTransportMode)[keyof typeof ListingSearchTravelTimeTransportMode];

/**
 * Lengths are spelled as words and sorted alphabetically, so neither parsing nor position gives a
 * duration. From short to long the windows are THREE_MONTHS, SIX_MONTHS, TWELVE_MONTHS,
 * FIVE_YEARS, TEN_YEARS and TWENTY_YEARS, with ALL standing apart as the value that names no
 * length.
 */
export const MarketActivityWindow = {
  All: 'ALL',
  FiveYears: 'FIVE_YEARS',
  SixMonths: 'SIX_MONTHS',
  TenYears: 'TEN_YEARS',
  ThreeMonths: 'THREE_MONTHS',
  TwelveMonths: 'TWELVE_MONTHS',
  TwentyYears: 'TWENTY_YEARS',
} as const;
export type MarketActivityWindow = (typeof MarketActivityWindow)[keyof typeof MarketActivityWindow];

/**
 * The key EntryNotFound also exists in CmsErrorCodes, but its value there is 'ENTRY_NOT_FOUND'.
 * Importing the wrong object gives a comparison that fails on case.
 */
export const MeetTheTeamErrorStatusCode = {
  EntryNotFound: 'entry_not_found',
} as const;
export type MeetTheTeamErrorStatusCode = (typeof MeetTheTeamErrorStatusCode)[keyof typeof MeetTheTeamErrorStatusCode];

export const MemberType = {
  Agent: 'agent',
  Developer: 'developer',
} as const;
export type MemberType = (typeof MemberType)[keyof typeof MemberType];

export const MergeAnonymousProfileNoOpReason = {
  AlreadyRegistered: 'ALREADY_REGISTERED',
  NoAnonId: 'NO_ANON_ID',
  NoPrevSub: 'NO_PREV_SUB',
} as const;
export type MergeAnonymousProfileNoOpReason = (typeof MergeAnonymousProfileNoOpReason)[keyof typeof MergeAnonymousProfileNoOpReason];

/**
 * Uses the singular 'SCHOOL', while PointOfInterestCategory has 'SCHOOLS'. 'TRANSPORT' is spelled
 * the same in both, so code that mixes the two sets would appear to work for transport and fail
 * for schools.
 */
export const MultiPoiConstraintKind = {
  Place: 'PLACE',
  School: 'SCHOOL',
  Transport: 'TRANSPORT',
} as const;
export type MultiPoiConstraintKind = (typeof MultiPoiConstraintKind)[keyof typeof MultiPoiConstraintKind];

/**
 * Only the two highest Ofsted grades can be expressed. A school with a lower grade has no value in
 * this set, so code holding one must leave the rating out or handle it elsewhere.
 */
export const MultiPoiOfstedRating = {
  Good: 'GOOD',
  Outstanding: 'OUTSTANDING',
} as const;
export type MultiPoiOfstedRating = (typeof MultiPoiOfstedRating)[keyof typeof MultiPoiOfstedRating];

export const MultiPoiTransportMode = {
  Cycling: 'CYCLING',
  Driving: 'DRIVING',
  PublicTransport: 'PUBLIC_TRANSPORT',
  Walking: 'WALKING',
} as const;
export type MultiPoiTransportMode = (typeof MultiPoiTransportMode)[keyof typeof MultiPoiTransportMode];

export const NextBestActionAcquireNewHomeownersTypeEnum = {
  DeclaredSeller: 'DECLARED_SELLER',
  DerivedSeller: 'DERIVED_SELLER',
  Homeowner: 'HOMEOWNER',
} as const;
export type NextBestActionAcquireNewHomeownersTypeEnum = (typeof NextBestActionAcquireNewHomeownersTypeEnum)[keyof typeof NextBestActionAcquireNewHomeownersTypeEnum];

export const NextBestActionClaimTrackedPropertyAsHomeTypeEnum = {
  Multiple: 'MULTIPLE',
  Single: 'SINGLE',
} as const;
export type NextBestActionClaimTrackedPropertyAsHomeTypeEnum = (typeof NextBestActionClaimTrackedPropertyAsHomeTypeEnum)[keyof typeof NextBestActionClaimTrackedPropertyAsHomeTypeEnum];

export const NextBestActionContextEnum = {
  Auth: 'AUTH',
  Homepage: 'HOMEPAGE',
} as const;
export type NextBestActionContextEnum = (typeof NextBestActionContextEnum)[keyof typeof NextBestActionContextEnum];

export const NextBestActionNewHomeLeadsTypeEnum = {
  DeclaredBuyer: 'DECLARED_BUYER',
  DerivedBuyer: 'DERIVED_BUYER',
  HighNewHomeIntent: 'HIGH_NEW_HOME_INTENT',
} as const;
export type NextBestActionNewHomeLeadsTypeEnum = (typeof NextBestActionNewHomeLeadsTypeEnum)[keyof typeof NextBestActionNewHomeLeadsTypeEnum];

/**
 * The declared and derived split also appears in the homeowner and new home sets, but with a
 * suffix there: DECLARED_SELLER and DECLARED_BUYER against plain DECLARED here. The strings are
 * not interchangeable between nudges.
 */
export const NextBestActionVendorLeadNudgeTypeEnum = {
  Declared: 'DECLARED',
  Derived: 'DERIVED',
} as const;
export type NextBestActionVendorLeadNudgeTypeEnum = (typeof NextBestActionVendorLeadNudgeTypeEnum)[keyof typeof NextBestActionVendorLeadNudgeTypeEnum];

/**
 * A subset of ResultErrorCode without REQUEST_TIMEOUT. A notification error can be passed to a
 * handler typed for ResultErrorCode, but a general result error cannot be assigned to this type.
 */
export const NotificationErrorCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type NotificationErrorCode = (typeof NotificationErrorCode)[keyof typeof NotificationErrorCode];

export const NotificationTypeValues = {
  GetMortgage: 'GET_MORTGAGE',
  HomeEstimateChanged: 'HOME_ESTIMATE_CHANGED',
  LocalMarketUpdate: 'LOCAL_MARKET_UPDATE',
  NewRelatedArticle: 'NEW_RELATED_ARTICLE',
  NewSimilarChanged: 'NEW_SIMILAR_CHANGED',
  NewSoldProperties: 'NEW_SOLD_PROPERTIES',
  PlanningApplication: 'PLANNING_APPLICATION',
} as const;
export type NotificationTypeValues = (typeof NotificationTypeValues)[keyof typeof NotificationTypeValues];

export const OtpErrorCode = {
  Cooldown: 'COOLDOWN',
  DailyLimit: 'DAILY_LIMIT',
  MaxAttemptsExceeded: 'MAX_ATTEMPTS_EXCEEDED',
  OtpGenerationFailed: 'OTP_GENERATION_FAILED',
} as const;
export type OtpErrorCode = (typeof OtpErrorCode)[keyof typeof OtpErrorCode];

export const PlanningRating = {
  Negative: 'NEGATIVE',
  Neutral: 'NEUTRAL',
  Positive: 'POSITIVE',
} as const;
export type PlanningRating = (typeof PlanningRating)[keyof typeof PlanningRating];

export const PointOfInterestCategory = {
  Schools: 'SCHOOLS',
  Transport: 'TRANSPORT',
} as const;
export type PointOfInterestCategory = (typeof PointOfInterestCategory)[keyof typeof PointOfInterestCategory];

export const ProductType = {
  AgentCarousel: 'AGENT_CAROUSEL',
  AgentComparison: 'AGENT_COMPARISON',
  AgentQuestion: 'AGENT_QUESTION',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

/**
 * Adds three codes about the property or postcode to the four in ResultErrorCode. A handler
 * written for the general four needs a fallback for these, or the extra cases go through it
 * unmatched.
 */
export const ReportsErrorCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  InvalidPropertyType: 'INVALID_PROPERTY_TYPE',
  PostcodeNotFound: 'POSTCODE_NOT_FOUND',
  PropertyNotFound: 'PROPERTY_NOT_FOUND',
  RequestTimeout: 'REQUEST_TIMEOUT',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type ReportsErrorCode = (typeof ReportsErrorCode)[keyof typeof ReportsErrorCode];

export const ResultErrorCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  RequestTimeout: 'REQUEST_TIMEOUT',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type ResultErrorCode = (typeof ResultErrorCode)[keyof typeof ResultErrorCode];

export const SavedListingSummariesFailErrorCode = {
  FailedFetchingSavedListings: 'FAILED_FETCHING_SAVED_LISTINGS',
  ListingSearchBadIdInput: 'LISTING_SEARCH_BAD_ID_INPUT',
  ListingSearchNotFound: 'LISTING_SEARCH_NOT_FOUND',
} as const;
export type SavedListingSummariesFailErrorCode = (typeof SavedListingSummariesFailErrorCode)[keyof typeof SavedListingSummariesFailErrorCode];

export const SavedListingUpdateErrorStatusCode = {
  BadRequest: 'bad_request',
  ListingNotFound: 'listing_not_found',
  UserNotFound: 'user_not_found',
} as const;
export type SavedListingUpdateErrorStatusCode = (typeof SavedListingUpdateErrorStatusCode)[keyof typeof SavedListingUpdateErrorStatusCode];

/**
 * Saving a listing twice is a success, reported as 'already_saved' and not as an error. Code that
 * updates the interface only on 'saved' would miss that outcome, and 'deleted' is also reported
 * through this set, so success alone does not mean the listing is now saved.
 */
export const SavedListingUpdateSuccessStatusCode = {
  AlreadySaved: 'already_saved',
  Deleted: 'deleted',
  Saved: 'saved',
} as const;
export type SavedListingUpdateSuccessStatusCode = (typeof SavedListingUpdateSuccessStatusCode)[keyof typeof SavedListingUpdateSuccessStatusCode];

/**
 * Bad paging input and an unknown paging id are separate codes, so a caller can tell a malformed
 * request from an id that was not found. 'bad_request' and 'user_not_found' also occur in
 * SavedListingUpdateErrorStatusCode, so a logged code needs its operation beside it.
 */
export const SavedPropertyListErrorStatusCode = {
  BadRequest: 'bad_request',
  InvalidPaginationParams: 'invalid_pagination_params',
  PaginationIdNotFound: 'pagination_id_not_found',
  UserNotFound: 'user_not_found',
} as const;
export type SavedPropertyListErrorStatusCode = (typeof SavedPropertyListErrorStatusCode)[keyof typeof SavedPropertyListErrorStatusCode];

/**
 * NOT_FOUND and NO_PROPERTY_ID_FOR_UPRN are distinct, so a test for NotFound does not cover a UPRN
 * that has no property id.
 */
export const SeoResultsErrorStatusCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  NotFound: 'NOT_FOUND',
  NoPropertyIdForUprn: 'NO_PROPERTY_ID_FOR_UPRN',
  RequestTimeout: 'REQUEST_TIMEOUT',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type SeoResultsErrorStatusCode = (typeof SeoResultsErrorStatusCode)[keyof typeof SeoResultsErrorStatusCode];

export const SimilarListingsCriteria = {
  Bedrooms: 'BEDROOMS',
  Default: 'DEFAULT',
  Distance: 'DISTANCE',
  Price: 'PRICE',
} as const;
export type SimilarListingsCriteria = (typeof SimilarListingsCriteria)[keyof typeof SimilarListingsCriteria];

export const SimilarListingsSort = {
  DistinctProperties: 'DISTINCT_PROPERTIES',
} as const;
export type SimilarListingsSort = (typeof SimilarListingsSort)[keyof typeof SimilarListingsSort];

export const SubscriptionAction = {
  Subscribe: 'SUBSCRIBE',
  Unsubscribe: 'UNSUBSCRIBE',
} as const;
export type SubscriptionAction = (typeof SubscriptionAction)[keyof typeof SubscriptionAction];

export const TrackEmailAction = {
  Redirect: 'REDIRECT',
  Serve: 'SERVE',
} as const;
export type TrackEmailAction = (typeof TrackEmailAction)[keyof typeof TrackEmailAction];

export const TravelMethod = {
  Cycling: 'cycling',
  Driving: 'driving',
  PublicTransport: 'public_transport',
  Walking: 'walking',
} as const;
export type TravelMethod = (typeof TravelMethod)[keyof typeof TravelMethod];

/**
 * The unit is in the set's name and the number is spelled out, so Number('SIX') gives NaN.
 * Converting to months takes a lookup from SIX, THREE, TWELVE and TWENTY_FOUR to 6, 3, 12 and 24.
 * Declared order is alphabetical, which puts six before three.
 */
export const UrgencyMonths = {
  Six: 'SIX',
  Three: 'THREE',
  Twelve: 'TWELVE',
  TwentyFour: 'TWENTY_FOUR',
} as const;
export type UrgencyMonths = (typeof UrgencyMonths)[keyof typeof UrgencyMonths];

export const UserAgentType = {
  DesktopWeb: 'DESKTOP_WEB',
  MobileApp: 'MOBILE_APP',
  MobileWeb: 'MOBILE_WEB',
} as const;
export type UserAgentType = (typeof UserAgentType)[keyof typeof UserAgentType];

/**
 * Three graded selling intents share one union with letting and remortgaging, so a single value
 * holds just one of them. The grades are declared high, low, medium, and the other two have no
 * grade, so a numeric ranking cannot cover the whole set.
 */
export const UserIntent = {
  HighSellIntent: 'HIGH_SELL_INTENT',
  LandlordLettingIntent: 'LANDLORD_LETTING_INTENT',
  LowSellIntent: 'LOW_SELL_INTENT',
  MediumSellIntent: 'MEDIUM_SELL_INTENT',
  RemortgageIntent: 'REMORTGAGE_INTENT',
} as const;
export type UserIntent = (typeof UserIntent)[keyof typeof UserIntent];

/**
 * Two answers, 'not_sure' and 'prefer_not_to_say', give no date information and differ from each
 * other, so neither should be treated as an expiry range. The range values mix words and digits,
 * as in 'six_to_12_months', which makes parsing them unreliable.
 */
export const UserSituationWhenDoesYourCurrentMortgageRateExpireValue = {
  ItsAlreadyExpired: 'its_already_expired',
  NotSure: 'not_sure',
  PreferNotToSay: 'prefer_not_to_say',
  SixTo_12Months: 'six_to_12_months',
  TwelvePlusMonths: 'twelve_plus_months',
  ZeroTo_6Months: 'zero_to_6_months',
} as const;
export type UserSituationWhenDoesYourCurrentMortgageRateExpireValue = (typeof UserSituationWhenDoesYourCurrentMortgageRateExpireValue)[keyof typeof UserSituationWhenDoesYourCurrentMortgageRateExpireValue];

export const ValuationChannel = {
  QuarvoLeads: 'QUARVO_LEADS',
  QuarvoPro: 'QUARVO_PRO',
  QuarvoValue: 'QUARVO_VALUE',
} as const;
export type ValuationChannel = (typeof ValuationChannel)[keyof typeof ValuationChannel];

export const ValuationLeadFlag = {
  AgentComparisonEmailDryRun: 'AGENT_COMPARISON_EMAIL_DRY_RUN',
} as const;
export type ValuationLeadFlag = (typeof ValuationLeadFlag)[keyof typeof ValuationLeadFlag];

/**
 * Extends the four ResultErrorCode values with INVALID_EMAIL_MX and MISSING_SESSION_ID. Those two
 * point at particular input, so they can be given their own message instead of the general failure
 * text.
 */
export const ValuationResultErrorCode = {
  ApplicationError: 'APPLICATION_ERROR',
  BadRequest: 'BAD_REQUEST',
  InvalidEmailMx: 'INVALID_EMAIL_MX',
  MissingSessionId: 'MISSING_SESSION_ID',
  RequestTimeout: 'REQUEST_TIMEOUT',
  UnknownError: 'UNKNOWN_ERROR',
} as const;
export type ValuationResultErrorCode = (typeof ValuationResultErrorCode)[keyof typeof ValuationResultErrorCode];

/**
 * A missing passcode, a failed verification and a failed user update are reported separately.
 * OTP_VERIFICATION_FAILED is not in OtpErrorCode, whose codes concern limits and generation, so
 * the two sets need separate handling.
 */
export const VerifyChangedUserEmailErrorCode = {
  OtpVerificationFailed: 'OTP_VERIFICATION_FAILED',
  PasscodeMissing: 'PASSCODE_MISSING',
  UpdateUserFailed: 'UPDATE_USER_FAILED',
} as const;
/**
 * The union follows its object, so adding a code above widens this type with no edit here. A
 * switch that assigns the leftover case to never will then stop compiling until the new code is
 * handled.
 */
export type VerifyChangedUserEmailErrorCode = (typeof VerifyChangedUserEmailErrorCode)[keyof typeof VerifyChangedUserEmailErrorCode];
