/*
 * Builds the list of routes that opens the app's screens one after another, each with enough
 * params to draw something. Small sample objects come first, and they are combined into one record
 * per navigator, typed by that navigator's param list. The helpers at the end turn each record
 * entry into a pair of route name and nested params, wrapped once for every navigator that lies
 * around the screen. The results are two arrays, one for a signed-out visitor and one for a
 * signed-in member, and visitScreens walks through both in order. Everything is computed once on
 * import, partly from the server's store, so a record must stand below the samples it uses.
 */
import assert from 'node:assert/strict'

import type { UserPlan } from '@/api/types/plans'
import type {
  AccountsAndCardsStackParams,
  AccountStatementStackParams,
  AffiliateProgramStackParams,
  AssetClassStackParams,
  AuthStackParams,
  BottomTabsParams,
  BuildWealthStackParams,
  BVNStackParams,
  CreatePlanStackParams,
  DeleteAccountStackParams,
  EditAutoInvestStackParams,
  EditPlanStackParams,
  ForgotPasswordStackParams,
  GiftPlanStackParams,
  GoalPlansStackParams,
  IDStackParams,
  KovaPortfolioStackParams,
  NestedStackParams,
  PayDayStackParams,
  PinStackParams,
  ProfileStackParams,
  TransactionsStackParams,
  VerifyEmailStackParams,
  WalletStackParams,
  WithdrawFromPlanStackParams,
} from '@/navigation/params'

import { findMember } from '../server/store'

// What every screen needs to show something. The types see to it that none is missing.

const noop = () => {}
/**
 * A real plan of member 1, read from the store as the module loads. The cast hides the case of an
 * empty list: plan would then be undefined, and the screens that get it would open without one.
 */
const plan = findMember(1).plans[0] as UserPlan
const naira = { currency: 'NGN', currencySymbol: '₦' }
const cedi = { currency: 'GHS', currencySymbol: '₵' }
const recipient = {
  id: 3,
  firstName: 'Kwame',
  lastName: 'Mensah',
  username: 'kwame_m',
  email: 'kwame@example.com',
}
const picture = { uri: '/files/stocks.svg', name: 'me.png', type: 'image/png' }
const passport = { name: 'Passport', code: 'passport', country: 'Nigeria', countryCode: 'ng' }
/**
 * Without "as const" the preset would widen to string and no longer fit a param type that allows
 * only certain presets. The same holds for the other "as const" values in these samples.
 */
const result = {
  preset: 'success' as const,
  title: 'Done',
  subtitle: 'All is well',
  buttonLabel: 'Okay',
}
const stocks = {
  id: 1,
  name: 'Stocks',
  longName: 'Stocks',
  description: 'Own a part of large companies.',
  iconUrl: '/files/stocks.jpg',
  landingPageImage: '/files/stocks.png',
  riskLevel: 'high' as const,
  returnsRange: '8-12',
  isStock: true,
  isRealEstate: false,
  isFixedIncome: false,
  historicalPerformance: [{ year: 2024, returnsPercentage: 14 }],
}
/**
 * Everything from stocks plus the fields that the plan-making screens add. The image and the
 * performance figures are taken from stocks, so a change there shows up here as well.
 */
const assetPlan = {
  ...stocks,
  planType: 'Stocks Plan',
  planImage: stocks.iconUrl,
  portfolioPerformance: stocks.historicalPerformance,
  portfolio: [{ id: 1, imageUrl: stocks.iconUrl }],
  planName: 'Rockets',
}
/**
 * One asset class takes the whole 100 percent, so the shares add up. If you add a class, lower
 * this one to match.
 */
const mix = {
  assetClasses: [{ assetClassId: 1, assetClass: 'Stocks', percentage: 100 }],
  age: 30,
  riskProfile: 'aggressive' as const,
  currency: 'USD',
}
const wealth = { age: 30, dollarAmount: '100.00', currency: 'USD' }
const answers = {
  monthlyIncome: '1000',
  percentageInvestable: 20,
  retirementAge: 50,
  hasDob: true,
  age: 30,
}
/**
 * targetDate is a plain string at run time. TypeScript refuses a direct cast from string to Date,
 * hence the step through unknown. The name in screens is a key of the goals record below, where
 * TargetName has its own entry.
 */
const goal = {
  id: 1,
  planName: 'Wedding',
  planType: 'Wedding',
  planDescription: 'Save for the day you will always remember.',
  planImage: stocks.iconUrl,
  landingPageImage: stocks.iconUrl,
  hasAddMoneyScreen: true,
  isLive: true,
  info: {},
  createdAt: '2026-01-01',
  updatedAt: '2026-01-01',
  screens: [{ name: 'TargetName' as const, header: 'Plan name', title: 'Give this plan a name' }],
  goalAmount: 1000,
  duration: 12,
  targetDate: '2027-12-01' as unknown as Date,
}

/**
 * One complete request serves the steps from UploadID to ReviewDetails. That compiles because
 * TypeScript rejects unknown fields only in a literal written in place, not in a const that is
 * passed on or spread. A field that a step requires and that is absent here is still an error.
 */
const accountRequest = {
  ...passport,
  frontImage: picture,
  backImage: picture,
  documentNumber: 'A1234567',
  issuanceCountry: 'Nigeria',
  issuanceDate: '2020-01-01',
  expiryDate: '2030-01-01',
}
/**
 * An object, not a figure: the phone number with its network and the cedi fields, ready to be
 * spread into the mobile money screens.
 */
const number = { ...cedi, number: '+233241234567', network: 'gh_one', networkName: 'Gold Mobile' }
/**
 * The two amounts belong together at 15.5 to one: 25 × 15.5 = 387.5. Change both if you change
 * either.
 */
const amounts = { amount: 25, localAmount: 387.5 }
const bank = {
  id: 'wallet_1',
  accountNumber: '0123456789',
  accountName: 'Ada Obi',
  bankName: 'Beacon Bank',
  createdAt: '2026-01-01',
}
/**
 * The literal true matters: as a plain boolean, valid could not pick out one case of a union type.
 * Here bankId is a string, while MoreConfirmBank takes a number.
 */
const checkedBank = {
  valid: true as const,
  token: 'token',
  details: {
    accountName: 'Ada Obi',
    accountNumber: '0123456789',
    bankCode: '001',
    bankName: 'Beacon Bank',
    bankId: '1',
  },
}
const card = {
  id: 'wallet_2',
  type: 'visa',
  last4: '4242',
  currency: 'NGN',
  expiryYear: '2029',
  expiryMonth: '09',
  createdAt: '2026-01-01',
}
const token = {
  token: 'usdt',
  tokenIcon: 'usdt',
  address: '0x52908400098527886E0F7030069857D2E4169EE7',
}
/**
 * The figures agree with each other: 20 tokens less the kovaFee of 0.2 leave 19.8 to withdraw.
 * fee_value is not part of that sum. Some fields are numbers and kovaFee is a string, as the param
 * types ask.
 */
const coins = {
  ...token,
  usdAmount: 20,
  tokenAmount: 20,
  withdrawableAmount: 19.8,
  fee_value: 1,
  kovaFee: '0.2',
}
const autoFund = {
  cardId: 'card_1',
  amount: 20,
  frequency: 'weekly' as const,
  config: { weekDay: 2, hour: 9 },
}
const cardFunding = { id: 'card_1', amount: 20, processingFee: 1 }
/**
 * onNext does nothing, so the screen can be drawn and its button pressed, but the flow goes no
 * further from here.
 */
const transfer = {
  ...naira,
  headerText: 'Add money',
  fundingMethod: 'card',
  walletType: 'card' as const,
  onNext: noop,
}
/**
 * The payload travels as JSON text, so the compiler sees only a string and does not check the
 * fields inside. Keep them in step by hand with what the gift screens read. Numbers and strings
 * stay distinct after parsing: recipientId is 3, dollarValue is '25.00'.
 */
const gift = {
  payload: JSON.stringify({
    name: 'Birthday',
    note: 'For you',
    recipientId: 3,
    senderId: 1,
    planType: 'Real Estate',
    assetClassId: 2,
    status: 'pending',
    recipientName: 'Kwame Mensah',
    recipientEmail: 'kwame@example.com',
    duration: 12,
    dollarValue: '25.00',
  }),
}
const giftRecipient = {
  recipientId: 3,
  senderId: 1,
  recipientName: 'Kwame Mensah',
  recipientEmail: 'kwame@example.com',
}
const capture = {
  preset: 'document' as const,
  identifier: 'A1234567',
  country: 'ng',
  identityType: 'passport',
  idImage: picture,
}

/**
 * Keys that differ only in case are separate screens: ConfirmAmountMomo and ConfirmAmountMOMO each
 * need their entry. Where an amount is given in both currencies, the figures should fit together,
 * as in ConfirmAmount, where 10 dollars stand against 15000 naira, or 1500 to one. Some screen
 * names return in other stacks with different params, such as CameraScreen, which takes a callback
 * here and a capture in the identity stack.
 */
const wallet: WalletStackParams = {
  VirtualCardTransaction: {
    transaction: {
      amount: 12.5,
      currency: 'USD',
      date: '2026-12-01',
      description: 'Books',
      type: 'DEBIT',
    },
  },
  VirtualCardTransactions: { id: 'card_1' },
  VirtualCardInformation: undefined,
  VirtualCardInsufficientFunds: undefined,
  RequestVirtualCardPending: undefined,
  RequestVirtualCardError: undefined,
  VirtualCardVerifyBvn: undefined,
  FundWithdrawVirtualCard: { transactionType: 'funding' },
  ConfirmAmountVirtualCard: cardFunding,
  VirtualCardMessageScreen: { transactionType: 'funding', status: 'success', fundingAmount: 20 },
  DeactivateCard: { deactivatedCard: { cardName: 'Ada Obi', cardBrand: 'visa' } },
  LockCard: undefined,
  UnLockCard: undefined,
  AutoFundVirtualCardDetails: autoFund,
  AutoFundFrequency: autoFund,
  FrequencyTabs: { autoFundParams: autoFund, index: 1 },
  ReviewDetails: accountRequest,
  VirtualAccountTermsAndCondition: undefined,
  VirtualAccountInformation: undefined,
  SelectCountry: undefined,
  FormsOfID: { country: 'Nigeria', countryCode: 'ng' },
  UploadID: accountRequest,
  CameraScreen: { onDone: noop },
  IDDetails: accountRequest,
  UserAddress: accountRequest,
  UserDetails: accountRequest,
  UploadBankStatement: accountRequest,
  RequestVirtualAccountSuccess: undefined,
  RequestVirtualAccountPending: undefined,
  RequestVirtualAccountError: undefined,
  VirtualCardLoadingScreen: { ...cardFunding, virtualCardBalance: 10, walletBalance: 100 },
  TransferOptions: undefined,
  TransferScreen: transfer,
  AddMoney: undefined,
  FundingOptions: naira,
  MessageScreen: result,
  ConfirmAmount: {
    prevPage: 'CardPayment',
    isNairaPage: true,
    nairaValue: '15000',
    dollarValue: '10',
  },
  NairaBankAccount: undefined,
  DollarBankAccount: undefined,
  ToKovaUser: { recipient },
  SearchUser: undefined,
  SendToKovaUserPin: { recipient, amount: 25 },
  SendToPlan: { plan, amount: 10 },
  SelectPlan: undefined,
  ToPlanSuccess: {
    planData: { planName: 'Lagos Homes', amount: '10', isClosed: false, id: 101, type: 'normal' },
  },
  TransferToUserSuccess: { recipient, amount: 25 },
  SelectToken: undefined,
  SendCrypto: { token: { name: 'USDT', symbol: 'usdt', icon: 'usdt' } },
  SendAmount: token,
  ConfirmWithdrawal: coins,
  SendToCryptoWalletPin: { ...coins, amount: '20' },
  SendToCryptoWalletSuccess: { address: token.address, amount: 20 },
  CompleteVerification: undefined,
  OfacBlackListed: undefined,
  RequestVirtualAccount: undefined,
  SelectWithdrawalCurrency: undefined,
  SelectWithdrawalWalletType: naira,
  SelectNumberMomo: cedi,
  ConfirmAmountMomo: { ...number, ...amounts },
  EnterPhoneNumberMomo: cedi,
  SavePhoneNumberMomo: number,
  ViewSavedNumberMomo: { ...number, name: 'Mine' },
  PinConfirmationMomoWithdrawal: { ...number, ...amounts, reason: 'Rent' },
  TransferPage: transfer,
  ChooseCard: {
    currency: 'NGN',
    fundingAmount: { amount: 15000, dollarValue: 10, originalAmount: 15000 },
  },
  DynamicConfirmAmount: { ...naira, amount: 10, localAmount: 15000, walletType: 'card' },
  SelectNumberMOMOFunding: cedi,
  EnterNumberMOMOFunding: cedi,
  ConfirmPaymentMOMO: {
    ...number,
    ...amounts,
    url: '/files/terms.html',
    requestId: 'transaction_1',
  },
  ConfirmNumberMOMO: number,
  ConfirmAmountMOMO: { ...number, ...amounts },
  AddNumberMOMO: { ...number, name: 'Mine' },
  KesInformation: undefined,
  WithdrawalReason: { onNext: noop },
  SelectBankAccount: naira,
  ConfirmBankAccount: { amount: 10, localAmount: 14600, bank, currency: 'NGN' },
  PinConfirmationBankAccount: { amount: 10, bank, reason: 'Rent', currency: 'NGN' },
  EnterAccountNumber: { currency: 'NGN' },
  SelectBank: { accountNumber: '0123456789', currency: 'NGN' },
  ConfirmBankDetails: { accountDetail: { ...checkedBank, accountNumber: '0123456789' } },
  SelectTokenNetwork: undefined,
  DepositCrypto: {
    method: {
      name: 'crypto_wallet',
      walletType: 'crypto_wallet',
      currency: 'USDT',
      currencyTitle: 'USDT',
      currencySymbol: 'usdt',
      timeline: '30 minutes',
      isEnabled: true,
      network: 'tron',
      networkName: 'Tron',
      feeType: 'flat',
      feeValue: 1,
    },
    transactionFee: '1',
  },
}

/**
 * nextScreen in ConfirmWithPassword is itself the name of a screen in this stack, so it has to
 * match one of these keys. VerifyPhoneNumber wants the country code a second time, without the
 * plus sign: '234' for a number that begins with +234.
 */
const profile: ProfileStackParams = {
  Profile: undefined,
  CreateUsername: undefined,
  SuccessfulUsername: undefined,
  PreviewProfile: { imageObject: picture, userId: 1 },
  Success: { itemUpdated: 'Email Address' },
  ConfirmWithPassword: { nextScreen: 'ChangePhone', itemUpdated: 'Phone Number' },
  ViewEmail: undefined,
  VerifyEmail: undefined,
  ChangeEmail: undefined,
  ViewPhone: undefined,
  ChangePhone: undefined,
  VerifyPhone: { phone: '+2348012345678', country: 'ng' },
  NextOfKin: undefined,
  EnterPhoneNumber: undefined,
  VerifyPhoneNumber: { phone: '+2348012345678', country: 'ng', phoneCountryCode: '234' },
  MessageScreen: result,
  MoreInformation: undefined,
}

const identity: IDStackParams = {
  IDVerification: undefined,
  SelectCountry: undefined,
  FormsOfID: { country: 'Nigeria', countryCode: 'ng' },
  SelfieIntro: capture,
  CameraScreen: capture,
  ImagePreview: capture,
  MessageScreen: result,
  IDNumber: passport,
  IDReview: undefined,
  NINSlip: passport,
}

/**
 * The bank for MoreBankAccountDetails comes from the store. "as never" fits any type, so the
 * compiler does not compare the store's shape with the param type, and member 1 needs at least one
 * bank account for this screen to have something to show.
 */
const accounts: AccountsAndCardsStackParams = {
  SelectOption: undefined,
  Cards: undefined,
  SelectCurrencyCard: undefined,
  CardDetail: { card },
  MoreBankList: undefined,
  MoreAddBankAccount: undefined,
  MoreSelectBank: { accountNumber: '0123456789' },
  MoreConfirmBank: {
    accountNumber: '0123456789',
    bankId: 1,
    bankName: 'Beacon Bank',
    accountName: 'Ada Obi',
  },
  MoreBankAccountDetails: { bank: findMember(1).bankAccounts[0] as never },
  ViewMomoWallets: undefined,
  ViewSavedMomoWallet: { ...number, id: 'wallet_3', name: 'Mine' },
  EnterPhoneNumberMomo: undefined,
  VerifyNumberMomoWallet: { ...number, name: 'Mine' },
  BankAccounts: undefined,
  EnterAccountNumber: undefined,
  AccountDetail: bank,
  SelectBank: { accountNumber: '0123456789' },
  ConfirmBankAccount: checkedBank,
}

const gifts: GiftPlanStackParams = {
  GiftPlan: { planName: 'Gift a plan', image: stocks.iconUrl, id: '1' },
  FindUser: undefined,
  PersonalNote: giftRecipient,
  PickAssetClass: { ...giftRecipient, name: 'Birthday', note: '' },
  GiftPlanDuration: gift,
  GiftPlanAddMoney: gift,
  GiftPlanSuccess: { ...giftRecipient, planType: 'Stocks' },
  GiftPlanPin: gift,
}

/**
 * Review gets its params as JSON text, like the gift screens, so its fields are not type-checked
 * either. The leaderboard entry is used a second time by the plans record.
 */
const payDay: PayDayStackParams = {
  PayDayLanding: { image: stocks.iconUrl, planName: 'PayDay Challenge' },
  Nickname: undefined,
  Review: {
    payload: JSON.stringify({ nickname: 'ada', dayOfMonth: 5, nextChargeDate: '2026-12-05' }),
  },
  JoinSuccess: { planId: 108, planName: 'PayDay Challenge' },
  PayDayLeaderboard: { plan },
  ChooseCard: { onSelectCard: noop },
}

/**
 * The planId is written out, whereas plan is read from the store. If the ids in the store change,
 * plan follows by itself, but 101 and the other literal ids in these records do not.
 */
const withdrawal: WithdrawFromPlanStackParams = {
  WithdrawFromPlan: { plan, hasMatured: false },
  ConfirmPlanToWalletAmount: { amount: '10', hasMatured: false, planType: 'Stocks', planId: 101 },
}
/**
 * A member without transactions gives the id 0 instead of an error on import.
 */
const transactions: TransactionsStackParams = {
  Transactions: undefined,
  TransactionDetails: { transactionId: findMember(1).transactions[0]?.id ?? 0 },
}
/**
 * Screens without params still need their key. Object.entries also yields keys whose value is
 * undefined, and that is how such a screen gets into the list of routes.
 */
const statement: AccountStatementStackParams = {
  AccountStatement: undefined,
  AccountStatementSuccess: undefined,
}
const autoInvest: EditAutoInvestStackParams = {
  EditAutoInvest: { plan },
  EditFrequency: { onSave: noop },
  EditAmount: { onSave: noop },
}
const editPlan: EditPlanStackParams = { EditPlan: { plan }, EditPlanSuccess: { planId: 101 } }
const company: KovaPortfolioStackParams = {
  KovaPortfolio: undefined,
  RealEstate: { portfolioId: 2 },
  Stocks: { portfolioId: 1 },
}
const emailCheck: VerifyEmailStackParams = {
  VerifyEmailMore: { email: 'ada@example.com' },
  EnterEmail: undefined,
  ConfirmEmail: undefined,
}
const affiliate: AffiliateProgramStackParams = {
  AffiliateProgram: undefined,
  EnterReferralCode: undefined,
}
/**
 * The navigator and its first screen share a name, so that route reads DeleteAccount, then screen
 * DeleteAccount.
 */
const deletion: DeleteAccountStackParams = {
  DeleteAccount: undefined,
  DeleteAccountPassword: undefined,
  DeleteAccountSuccess: undefined,
}

/**
 * The entries of NestedStackParams that are navigators rather than single screens. Each one named
 * here is left out of signedIn and must be added to signedInRoutes by hand, through inStack or,
 * for Home, through inTabs. The compiler does not notice if that second step is forgotten, and
 * since Omit accepts any string, a misspelled name removes nothing.
 */
type Stacks =
  | 'Home'
  | 'WalletStack'
  | 'ProfileStack'
  | 'IDStack'
  | 'WithdrawFromPlanStack'
  | 'TransactionsStack'
  | 'AccountStatementStack'
  | 'EditAutoInvestStack'
  | 'EditPlanStack'
  | 'KovaPortfolioStack'
  | 'VerifyEmailStack'
  | 'AffiliateProgramStack'
  | 'GiftPlanStack'
  | 'PayDayStack'
  | 'DeleteAccount'
  | 'AccountsAndCardsStack'

/**
 * PaydayStack is a navigator within this one, so its value is again a screen with params. It
 * borrows the entry of payDay, which therefore has to be defined above.
 */
const plans: CreatePlanStackParams = {
  Plans: undefined,
  PaydayStack: { screen: 'PayDayLeaderboard', params: payDay.PayDayLeaderboard },
  CreatePlan: undefined,
}
/**
 * Whatever NestedStackParams holds beyond the names in Stacks must have an entry here, so a newly
 * added screen stops the type check until it gets its params. These entries are already pairs of
 * name and params and go into the list without inStack.
 */
const signedIn: Omit<NestedStackParams, Stacks> = {
  Notifications: undefined,
  UserPlans: undefined,
  PlanDetails: { planId: 101, canGoBack: true },
  PlanHistory: { planId: 103, planName: 'Safe Corner' },
  HistoryPlanDetails: { planId: 101 },
  UpdateAIFrequency: { planId: 101 },
  EditPortfolioSA: { planId: 104 },
  ExternalLinks: { uri: '/files/terms.html' },
  ContactUs: undefined,
  WalletInterest: undefined,
  SingleFeed: { id: 1 },
  MessageScreen: result,
  OnboardingSeries: undefined,
  FullScreenVideo: { uri: '/files/video.mp4', title: 'Hello' },
  FullScreenImage: { imageUrl: stocks.iconUrl },
  SocialSurvey: undefined,
  AccountSuccessScreen: { name: 'Ada' },
}

/**
 * This navigator and the ones of assetClass, goals, newPin and bvn stand beside App rather than
 * within it, so their routes are not passed through inApp.
 */
const buildWealth: BuildWealthStackParams = {
  BuildWealthHome: undefined,
  SelectCurrency: { pressAction: noop },
  PlansPortfolio: mix,
  Projection: { age: 30, currency: 'USD' },
  EditPortfolio: mix,
  AddImageToPlan: wealth,
  Status: undefined,
  FirstQuestion: naira,
  SecondQuestion: { ...naira, monthlyIncome: '750000' },
  ThirdQuestion: { investmentProfile: answers, currency: 'USD' },
  FourthQuestion: { investmentProfile: answers, currency: 'USD' },
  PlanDuration: { ...wealth, nairaAmount: '150000.00' },
  AutoInvest: { recurringFrequency: 'monthly', dollarAmount: '100.00' },
  EditAmount: undefined,
  ReviewBuildWealth: wealth,
  ExternalLink: { uri: '/files/terms.html' },
}
const assetClass: AssetClassStackParams = {
  AssetClass: assetPlan,
  CreateAsset: { item: stocks, fromDashboard: true },
  NamePlan: { planParamsMeta: assetPlan },
  PlanDuration: { planParamsMeta: assetPlan },
  TargetAmount: { planParamsMeta: assetPlan },
  ReviewPlan: {
    planMetadata: { ...assetPlan, recurringFrequency: 'monthly', dollarAmount: '100.00' },
  },
  PlanCreationSuccess: { planId: 101, planName: 'Rockets' },
}
/**
 * Reached under the route name GoalClass. The name given to inStack must be the one the navigator
 * is registered with, which may differ from the name of its param type.
 */
const goals: GoalPlansStackParams = {
  CreateGoal: { item: goal },
  TargetAmount: { planParamsMeta: goal, ...naira },
  TargetDate: { planParamsMeta: goal, currency: 'NGN' },
  Review: { planMetadata: goal, currency: 'NGN' },
  TargetName: { planParamsMeta: goal, ...naira },
  SelectCurrency: { pressAction: noop },
  ExternalLink: { uri: '/files/terms.html' },
}
const newPin: PinStackParams = {
  CreatePinScreen: { prevRoute: 'More', firstName: 'Ada' },
  ConfirmPin: { prevRoute: 'More', firstName: 'Ada' },
  ConfirmPINReset: { prevRoute: 'More' },
}
const bvn: BVNStackParams = {
  EnterBVN: undefined,
  UploadSelfie: { bvn: '12345678901' },
  PreviewSelfie: { bvn: '12345678901', imageObject: picture },
  MessageScreen: result,
}

/**
 * Reached through App and its AuthStack, not through AppStack. The records for the two states must
 * not be mixed, as visitScreens opens these before it signs in.
 */
const signedOut: AuthStackParams = {
  IntroScreens: undefined,
  InitialRoute: undefined,
  Login: undefined,
  PinLogin: undefined,
  Info: { firstName: 'Ada' },
  ExternalLinks: { uri: '/files/stocks.svg' },
  EnterPhoneNumber: undefined,
  VerifyPhoneNumber: undefined,
  MoreInformation: undefined,
  ReviewDetails: undefined,
  SetupPassword: undefined,
  CreatePIN: undefined,
  ConfirmPIN: undefined,
  PINSuccessScreen: undefined,
}
/**
 * Stands beside App under the name ResetPassword, so it needs no further wrapping.
 */
const newPassword: ForgotPasswordStackParams = {
  ResetPasswordHome: undefined,
  ConfirmEmail: { userEmail: 'ada@example.com' },
  CreateNewPassword: { token: 'token', name: 'Ada', email: 'ada@example.com' },
  MessageScreen: result,
}

/**
 * Name and params are what visitScreens hands to openRoute. The params may be absent, as in
 * ['ResetPin'].
 */
type Route = readonly [name: string, params?: object]

/**
 * Makes one route per key, in the order in which the keys are written. inStack('IDStack',
 * identity) begins with ['IDStack', { screen: 'IDVerification', params: undefined }]. The record
 * arrives as a plain object, so the check for completeness has to come from the type on the record
 * itself.
 */
const inStack = (stack: string, screens: object): Route[] =>
  Object.entries(screens).map(([screen, params]) => [stack, { screen, params }])

/**
 * Puts two more levels around a route: ['WalletStack', { screen: 'AddMoney' }] becomes App, then
 * AppStack, then WalletStack, then AddMoney. Apply it once, as the last step, or the levels would
 * be doubled.
 */
const inApp = (routes: Route[]): Route[] =>
  routes.map(([screen, params]) => ['App', { screen: 'AppStack', params: { screen, params } }])

/** All that can be opened while nobody is signed in. */
export const signedOutRoutes: Route[] = [
  ...inStack('ResetPassword', newPassword),
  ['ResetPin'],
  ...inStack('App', signedOut).map(([, params]): Route => ['App', { screen: 'AuthStack', params }]),
]

/**
 * Puts each screen under its tab and the tab under Home: ['More'] in MoreStack becomes ['Home', {
 * screen: 'MoreStack', params: { screen: 'More' } }], and inApp adds the outer levels. Record
 * demands a list for every tab, though it may be empty, and the screen names in the lists are not
 * checked. PlanDetails occurs in two tabs, in signedIn and on its own, because each way in is a
 * separate route.
 */
const inTabs = (tabs: Record<keyof BottomTabsParams, Route[]>): Route[] =>
  Object.entries(tabs).flatMap(([tab, screens]) =>
    screens.map(([screen, params]): Route => ['Home', { screen: tab, params: { screen, params } }]),
  )

/** All that can be opened while somebody is signed in. */
export const signedInRoutes: Route[] = [
  ...inApp([
    ...inTabs({
      Dashboard: [['Dashboard'], ['PlanDetails', { planId: 101 }]],
      PlansStack: [...inStack('CreatePlan', plans), ['PlanDetails', { planId: 104 }]],
      FutureWalletStack: [['WalletScreen', {}]],
      Feed: [['FeedScreen'], ['SingleFeed', { id: 1 }]],
      MoreStack: [['More']],
    }),
    ...inStack('WalletStack', wallet),
    ...inStack('ProfileStack', profile),
    ...inStack('IDStack', identity),
    ...inStack('AccountsAndCardsStack', accounts),
    ...inStack('GiftPlanStack', gifts),
    ...inStack('PayDayStack', payDay),
    ...inStack('WithdrawFromPlanStack', withdrawal),
    ...inStack('TransactionsStack', transactions),
    ...inStack('AccountStatementStack', statement),
    ...inStack('EditAutoInvestStack', autoInvest),
    ...inStack('EditPlanStack', editPlan),
    ...inStack('KovaPortfolioStack', company),
    ...inStack('VerifyEmailStack', emailCheck),
    ...inStack('AffiliateProgramStack', affiliate),
    ...inStack('DeleteAccount', deletion),
    ...Object.entries(signedIn),
  ]),
  ...inStack('BuildWealth', buildWealth),
  ...inStack('AssetClassStack', assetClass),
  ...inStack('GoalClass', goals),
  ...inStack('CreatePin', newPin),
  ...inStack('BVNStack', bvn),
  ['CreatePlan'],
  ['ViewAll', { plans: [stocks], title: 'Asset classes', isAssetClass: false }],
  ['PlanDetails', { planId: 101 }],
  ['AcceptDeclineStack', { planId: 501 }],
]

/**
 * Lets a test open one screen by its name without knowing how deep it lies. Only the signed-in
 * routes are searched.
 */
export function routeOf(screen: string) {
  // Searches the route as JSON text, so the depth does not matter. The quotes keep 'MessageScreen'
  // from matching 'VirtualCardMessageScreen'. The first match wins: several stacks have a
  // MessageScreen, and the one in WalletStack is returned because it comes earliest. Keys and
  // values within the params count as matches too, so the order of signedInRoutes affects the
  // result. Functions and undefined values do not appear in the text.
  const route = signedInRoutes.find((each) => JSON.stringify(each).includes(`"${screen}"`))
  // An unknown name fails here with that name as the message. The assertion also removes undefined
  // from the type, so callers get a Route without checking again.
  assert.ok(route, screen)
  return route
}
