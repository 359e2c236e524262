/**
 * What the flag service answers unless a test or the front page says otherwise:
 * the app as engineers have it today, with the older of its two job screens.
 */
export const defaultFlags: Record<string, boolean> = {
  // Signing in
  allowTradespersonRegistration: true,
  captureTandCs: true,
  checkLoginTokenExpiry: true,
  handleLoginTokenExpiry: true,
  devTools: false,

  // Home, office and settings
  autobookNoResponseViews: true,
  autobookRecentlyUsed2: true,
  autobookSettingsScreen: true,
  automaticFilterScrollEnabled: true,
  calendarTabEnabled: true,
  codePushHomeScreenNotification: false,
  enableNotificationsScreenAndTabInApp: true,
  notificationSettingsEnabled: true,
  partnerScopedScreenNames2: true,
  refactoredPageNumberPaginatedQueries: true,
  registerPrivateJobsEnabled: true,
  allowRegisterPrivateJobsInterestForPrivateJobsUsers: false,
  requestFeedback: true,
  showContactsList: true,
  showPJWelcomeTour: false,
  showQuickBooksIntegration: true,
  showSkillsTrainerInSettings: true,
  smallScreenTitle: false,
  useJobFilterTotals: true,
  newSortingAndFiltering: true,

  // Jobs and calendar
  autoOrderJobsInSlot: true,
  datePickerModal: true,
  newBWCJobDetailsScreen3: false,
  newJobDetailsScreen: false,
  newNotesField: true,
  showConsolidatedJobsheets: true,
  showCostPreApproval: true,
  showJobTypeDurationsFinal: true,
  showNewCreateJobFlow: true,
  showPartsFinder: true,
  showSlimJobCardInJobSheetFinal: true,

  // Invoices, quotes and certificates
  addAddressesToInvoice: true,
  addInvoiceAdditionalCommentField: true,
  allowDiscounts: true,
  BWCInvoicesSelectionMode: true,
  lineItemTax: true,
  linkJobToFile: true,
  linkJobToFileShortcut: true,
  multipleInvoicesRecordsQuotesPerJob: true,
  showBoilerServiceRecords2: true,
  showHomeownerGasSafetyRecords2: true,
  showPrivateInvoices: true,
  showQuotes: true,
  showRecords2: true,
  showWarningNotices2: true,

  // Customers
  allowImportGESContacts: true,
  allowImportGESContactsAndroid: true,
  allowUploadGESContactsFile: true,
  importContacts: true,
  offerGESContactsImportEmailInstructions: true,

  // The app itself
  allowAppVersionCheckInNonProd: false,
  checkIfNewNativeAppVersionCanBeInstantlyUpdated: false,
  checkIfNewNativeAppVersionExists: false,
  isSwipeBackGestureEnabled: true,
  newAppTheme: true,
  newModal: true,
  pushNewScreenOnceDespiteMultipleTaps: true,
  showVersionPromptWhenOnLatestVersion: false,
};

/** The flags in the file format that the flag service's client downloads. */
export function toFlagConfiguration(flags: Record<string, boolean>) {
  const settings = Object.entries(flags).map(([key, isOn]) => [
    key,
    { t: 0, v: { b: isOn }, i: isOn ? 'on' : 'off' },
  ]);
  return { p: { u: '', r: 0, s: '' }, f: Object.fromEntries(settings) };
}
