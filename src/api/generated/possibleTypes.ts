
      /**
       * Lists, for each abstract GraphQL type, the names of the concrete types that can stand
       * behind it, in the shape that Apollo Client's InMemoryCache accepts as possibleTypes. With
       * this map the cache can tell that a fragment on Node matches a Job, or that FieldDef covers
       * Field and Group. A concrete type missing from its list would not be matched by such
       * fragments.
       */
      export interface PossibleTypesResultData {
        possibleTypes: {
          [key: string]: string[]
        }
      }
      const result: PossibleTypesResultData = {
  "possibleTypes": {
    "Node": [
      "Tradesperson",
      "TradespersonPartner",
      "UnavailableDateRange",
      "TradespersonCounter",
      "Organisation",
      "Job",
      "Appointment",
      "BookingSlot",
      "DefaultAvailability",
      "JobSheet",
      "JobSheetDefinition",
      "Certificate",
      "Invoice",
      "LineItem",
      "Dispute",
      "Quote",
      "ZervioRecord",
      "RecordDefinition",
      "Customer",
      "Contact",
      "CustomerAddress",
      "Address",
      "Notification",
      "NotificationSettings"
    ],
    "Edge": [
      "TradespersonEdge",
      "JobEdge",
      "AppointmentEdge",
      "InvoiceEdge",
      "QuoteEdge",
      "RecordEdge",
      "NotificationEdge"
    ],
    "Connection": [
      "TradespersonConnection",
      "JobConnection",
      "AppointmentConnection",
      "InvoiceConnection",
      "QuoteConnection",
      "RecordConnection",
      "NotificationConnection"
    ],
    "AvailabilityItem": [
      "CustomAvailabilityItem",
      "DefaultAvailabilityItem"
    ],
    "FieldDef": [
      "Field",
      "Group"
    ]
  }
};
      export default result;
    
