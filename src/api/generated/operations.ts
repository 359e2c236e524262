import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
export const ContactFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'ContactFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Contact' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
      { kind: 'Field', name: { kind: 'Name', value: 'companyName' } },
      { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
      { kind: 'Field', name: { kind: 'Name', value: 'customerId' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'phoneNumberList' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
            { kind: 'Field', name: { kind: 'Name', value: 'label' } },
          ],
        },
      },
    ],
  },
});
export const CustomerQueryFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'CustomerQueryFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Customer' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'notes' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'customerAddresses' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'address' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'country' } },
                  ],
                },
              },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'ContactFragment' } },
            ],
          },
        },
      ],
    },
  },
  ContactFragment,
);
export const CustomerMutationFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'CustomerMutationFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Customer' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'notes' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'customerAddresses' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'address' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'country' } },
                ],
              },
            },
          ],
        },
      },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'contact' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'companyName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
            { kind: 'Field', name: { kind: 'Name', value: 'customerId' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'phoneNumberList' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const InvoiceCardInvoiceFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'InvoiceCardInvoiceFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Invoice' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'status' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'ContactFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tags' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
              { kind: 'Field', name: { kind: 'Name', value: 'style' } },
              { kind: 'Field', name: { kind: 'Name', value: 'label' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'lineItems' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'description' } },
              { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
              { kind: 'Field', name: { kind: 'Name', value: 'quantity' } },
              { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
        { kind: 'Field', name: { kind: 'Name', value: 'paidAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dueDate' } },
        { kind: 'Field', name: { kind: 'Name', value: 'jobReferenceId' } },
        { kind: 'Field', name: { kind: 'Name', value: 'invoicedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'disputedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'isOverdue' } },
        { kind: 'Field', name: { kind: 'Name', value: 'isPrivateInvoice' } },
        { kind: 'Field', name: { kind: 'Name', value: 'total' } },
        { kind: 'Field', name: { kind: 'Name', value: 'hasDiscount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'discountAmount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'discountType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'additionalComment' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contactAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
            ],
          },
        },
      ],
    },
  },
  ContactFragment,
);
export const InvoiceFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'InvoiceFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Invoice' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'invoiceNumber' } },
      { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
      { kind: 'Field', name: { kind: 'Name', value: 'paymentToDate' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'contact' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
          ],
        },
      },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'contactAddress' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'jobAddress' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
      { kind: 'Field', name: { kind: 'Name', value: 'invoicedAt' } },
      { kind: 'Field', name: { kind: 'Name', value: 'dueDate' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'lineItems' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'description' } },
            { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
            { kind: 'Field', name: { kind: 'Name', value: 'quantity' } },
            { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
          ],
        },
      },
      { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
      { kind: 'Field', name: { kind: 'Name', value: 'hasDiscount' } },
      { kind: 'Field', name: { kind: 'Name', value: 'discountType' } },
      { kind: 'Field', name: { kind: 'Name', value: 'discountAmount' } },
      { kind: 'Field', name: { kind: 'Name', value: 'additionalComment' } },
      { kind: 'Field', name: { kind: 'Name', value: 'quoteId' } },
    ],
  },
});
export const JobDetailsThatCanChangeFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'JobDetailsThatCanChangeFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Job' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tags' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'name' } },
            { kind: 'Field', name: { kind: 'Name', value: 'label' } },
            { kind: 'Field', name: { kind: 'Name', value: 'style' } },
          ],
        },
      },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'additionalInformation' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'key' } },
            { kind: 'Field', name: { kind: 'Name', value: 'label' } },
            { kind: 'Field', name: { kind: 'Name', value: 'value' } },
            { kind: 'Field', name: { kind: 'Name', value: 'displayOnJobCard' } },
            { kind: 'Field', name: { kind: 'Name', value: 'displayOnJobSheet' } },
          ],
        },
      },
    ],
  },
});
export const JobDetailsFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'JobDetailsFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Job' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'notes' } },
        { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'updatedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'ownershipType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'startedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'startedTravelAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'completedBy' } },
        { kind: 'Field', name: { kind: 'Name', value: 'isPrivateJob' } },
        { kind: 'Field', name: { kind: 'Name', value: 'duration' } },
        { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
        { kind: 'Field', name: { kind: 'Name', value: 'startLabel' } },
        { kind: 'Field', name: { kind: 'Name', value: 'useConsolidatedJobsheet' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'brand' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'Field', name: { kind: 'Name', value: 'name' } }],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'address' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
              { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'referenceId' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contactList' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'customerId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'tags' } },
              { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
              { kind: 'Field', name: { kind: 'Name', value: 'contactType' } },
              { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'phoneNumberList' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'originallyEnteredAs' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                  ],
                },
              },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'type' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
              { kind: 'Field', name: { kind: 'Name', value: 'group' } },
            ],
          },
        },
        {
          kind: 'FragmentSpread',
          name: { kind: 'Name', value: 'JobDetailsThatCanChangeFragment' },
        },
      ],
    },
  },
  JobDetailsThatCanChangeFragment,
);
export const JobSheetFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'JobSheetFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'JobSheet' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'report' } },
      { kind: 'Field', name: { kind: 'Name', value: 'submittedAt' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'definition' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'jobType' } },
            { kind: 'Field', name: { kind: 'Name', value: 'minAppVersion' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'definition' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'sections' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'requires' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'rule' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'args' } },
                            ],
                          },
                        },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'effects' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'rule' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'args' } },
                            ],
                          },
                        },
                        { kind: 'Field', name: { kind: 'Name', value: 'config' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'title' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'validationRules' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'validators' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'options' } },
                            ],
                          },
                        },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'fields' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              {
                                kind: 'InlineFragment',
                                typeCondition: {
                                  kind: 'NamedType',
                                  name: { kind: 'Name', value: 'Group' },
                                },
                                selectionSet: {
                                  kind: 'SelectionSet',
                                  selections: [
                                    { kind: 'Field', name: { kind: 'Name', value: 'title' } },
                                    { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                                    { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                                    { kind: 'Field', name: { kind: 'Name', value: 'children' } },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'summary' },
                                      selectionSet: {
                                        kind: 'SelectionSet',
                                        selections: [
                                          { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                                          { kind: 'Field', name: { kind: 'Name', value: 'title' } },
                                        ],
                                      },
                                    },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'validationRules' },
                                    },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'requires' },
                                      selectionSet: {
                                        kind: 'SelectionSet',
                                        selections: [
                                          { kind: 'Field', name: { kind: 'Name', value: 'rule' } },
                                          { kind: 'Field', name: { kind: 'Name', value: 'args' } },
                                        ],
                                      },
                                    },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'omitIfNotRequired' },
                                    },
                                  ],
                                },
                              },
                              {
                                kind: 'InlineFragment',
                                typeCondition: {
                                  kind: 'NamedType',
                                  name: { kind: 'Name', value: 'Field' },
                                },
                                selectionSet: {
                                  kind: 'SelectionSet',
                                  selections: [
                                    { kind: 'Field', name: { kind: 'Name', value: 'title' } },
                                    { kind: 'Field', name: { kind: 'Name', value: 'subtitle' } },
                                    { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                                    { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'summary' },
                                      selectionSet: {
                                        kind: 'SelectionSet',
                                        selections: [
                                          { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                                          { kind: 'Field', name: { kind: 'Name', value: 'title' } },
                                        ],
                                      },
                                    },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'reading' },
                                      selectionSet: {
                                        kind: 'SelectionSet',
                                        selections: [
                                          { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                                          { kind: 'Field', name: { kind: 'Name', value: 'unit' } },
                                          {
                                            kind: 'Field',
                                            name: { kind: 'Name', value: 'validationRules' },
                                          },
                                        ],
                                      },
                                    },
                                    { kind: 'Field', name: { kind: 'Name', value: 'unit' } },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'validationRules' },
                                    },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'omitIfNotRequired' },
                                    },
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'requires' },
                                      selectionSet: {
                                        kind: 'SelectionSet',
                                        selections: [
                                          { kind: 'Field', name: { kind: 'Name', value: 'rule' } },
                                          { kind: 'Field', name: { kind: 'Name', value: 'args' } },
                                        ],
                                      },
                                    },
                                    { kind: 'Field', name: { kind: 'Name', value: 'config' } },
                                  ],
                                },
                              },
                            ],
                          },
                        },
                      ],
                    },
                  },
                  { kind: 'Field', name: { kind: 'Name', value: 'validationRules' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const PartnerFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'PartnerFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'TradespersonPartner' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'slug' } },
      { kind: 'Field', name: { kind: 'Name', value: 'name' } },
      { kind: 'Field', name: { kind: 'Name', value: 'partnerId' } },
      { kind: 'Field', name: { kind: 'Name', value: 'status' } },
      { kind: 'Field', name: { kind: 'Name', value: 'messageForResolution' } },
      { kind: 'Field', name: { kind: 'Name', value: 'availableAction' } },
    ],
  },
});
export const QuoteCardQuoteFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'QuoteCardQuoteFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Quote' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'status' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'ContactFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tags' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
              { kind: 'Field', name: { kind: 'Name', value: 'style' } },
              { kind: 'Field', name: { kind: 'Name', value: 'label' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'lineItems' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'description' } },
              { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
              { kind: 'Field', name: { kind: 'Name', value: 'quantity' } },
              { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
        { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'quotedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'total' } },
        { kind: 'Field', name: { kind: 'Name', value: 'hasDiscount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'discountAmount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'discountType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'additionalComment' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contactAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
            ],
          },
        },
      ],
    },
  },
  ContactFragment,
);
export const EditQuoteScreenQuoteFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'EditQuoteScreenQuoteFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Quote' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'status' } },
        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'ContactFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contactAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
              { kind: 'Field', name: { kind: 'Name', value: 'town' } },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'quotedAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tags' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
              { kind: 'Field', name: { kind: 'Name', value: 'style' } },
              { kind: 'Field', name: { kind: 'Name', value: 'label' } },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'quoteNumber' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'lineItems' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'description' } },
              { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
              { kind: 'Field', name: { kind: 'Name', value: 'quantity' } },
              { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'total' } },
        { kind: 'Field', name: { kind: 'Name', value: 'hasDiscount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'discountType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'discountAmount' } },
        { kind: 'Field', name: { kind: 'Name', value: 'additionalComment' } },
      ],
    },
  },
  ContactFragment,
);
export const QuoteFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'QuoteFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Quote' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'quoteNumber' } },
      { kind: 'Field', name: { kind: 'Name', value: 'total' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'contact' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
          ],
        },
      },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'contactAddress' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'jobAddress' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
      { kind: 'Field', name: { kind: 'Name', value: 'quotedAt' } },
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'lineItems' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'description' } },
            { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
            { kind: 'Field', name: { kind: 'Name', value: 'quantity' } },
            { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
          ],
        },
      },
      { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
      { kind: 'Field', name: { kind: 'Name', value: 'hasDiscount' } },
      { kind: 'Field', name: { kind: 'Name', value: 'discountType' } },
      { kind: 'Field', name: { kind: 'Name', value: 'discountAmount' } },
      { kind: 'Field', name: { kind: 'Name', value: 'additionalComment' } },
    ],
  },
});
export const AddressCardAddressFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'AddressCardAddressFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Address' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
      { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
      { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
      { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
      { kind: 'Field', name: { kind: 'Name', value: 'town' } },
    ],
  },
});
export const RecordCardRecordFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'RecordCardRecordFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'ZervioRecord' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dateOfCheck' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dateOfNextCheck' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dateOfReminder' } },
        { kind: 'Field', name: { kind: 'Name', value: 'recordNumber' } },
        { kind: 'Field', name: { kind: 'Name', value: 'recordType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
        { kind: 'Field', name: { kind: 'Name', value: 'report' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'phoneNumberList' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                  ],
                },
              },
              { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contactAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'AddressCardAddressFragment' },
              },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'AddressCardAddressFragment' },
              },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tags' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
              { kind: 'Field', name: { kind: 'Name', value: 'label' } },
              { kind: 'Field', name: { kind: 'Name', value: 'style' } },
            ],
          },
        },
      ],
    },
  },
  AddressCardAddressFragment,
);
export const EditScreenRecordFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'EditScreenRecordFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'ZervioRecord' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'recordType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dateOfCheck' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dateOfNextCheck' } },
        { kind: 'Field', name: { kind: 'Name', value: 'dateOfReminder' } },
        { kind: 'Field', name: { kind: 'Name', value: 'detailsOfWorkDone' } },
        { kind: 'Field', name: { kind: 'Name', value: 'detailsOfWorkRequired' } },
        { kind: 'Field', name: { kind: 'Name', value: 'receiverName' } },
        { kind: 'Field', name: { kind: 'Name', value: 'receiverType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'receiverSignatureUrl' } },
        { kind: 'Field', name: { kind: 'Name', value: 'receiverSignatureDate' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
              { kind: 'Field', name: { kind: 'Name', value: 'customerId' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contactAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'AddressCardAddressFragment' },
              },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobAddress' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'AddressCardAddressFragment' },
              },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'report' } },
        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
      ],
    },
  },
  AddressCardAddressFragment,
);
export const RecordDetailsScreenRecordFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'RecordDetailsScreenRecordFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'ZervioRecord' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'contact' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } }],
          },
        },
        { kind: 'FragmentSpread', name: { kind: 'Name', value: 'RecordCardRecordFragment' } },
        { kind: 'FragmentSpread', name: { kind: 'Name', value: 'EditScreenRecordFragment' } },
      ],
    },
  },
  RecordCardRecordFragment,
  EditScreenRecordFragment,
);
export const ValidatorFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'ValidatorFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'ReportSectionValidatorJSON' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'name' } },
      { kind: 'Field', name: { kind: 'Name', value: 'options' } },
    ],
  },
});
export const RuleFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'RuleFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'RuleDef' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'rule' } },
      { kind: 'Field', name: { kind: 'Name', value: 'args' } },
    ],
  },
});
export const SummaryFragment = doc({
  kind: 'FragmentDefinition',
  name: { kind: 'Name', value: 'SummaryFragment' },
  typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'SummaryDef' } },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      { kind: 'Field', name: { kind: 'Name', value: 'type' } },
      { kind: 'Field', name: { kind: 'Name', value: 'title' } },
    ],
  },
});
export const GroupFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'GroupFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Group' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'name' } },
        { kind: 'Field', name: { kind: 'Name', value: 'type' } },
        { kind: 'Field', name: { kind: 'Name', value: 'title' } },
        { kind: 'Field', name: { kind: 'Name', value: 'children' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'summary' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'SummaryFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'requires' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'FragmentSpread', name: { kind: 'Name', value: 'RuleFragment' } }],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'omitIfNotRequired' } },
        { kind: 'Field', name: { kind: 'Name', value: 'config' } },
      ],
    },
  },
  SummaryFragment,
  RuleFragment,
);
export const FieldFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'FieldFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Field' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'name' } },
        { kind: 'Field', name: { kind: 'Name', value: 'type' } },
        { kind: 'Field', name: { kind: 'Name', value: 'title' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'summary' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'SummaryFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'requires' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'FragmentSpread', name: { kind: 'Name', value: 'RuleFragment' } }],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'reading' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'name' } },
              { kind: 'Field', name: { kind: 'Name', value: 'unit' } },
              { kind: 'Field', name: { kind: 'Name', value: 'validationRules' } },
            ],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'defaultValue' } },
        { kind: 'Field', name: { kind: 'Name', value: 'validationRules' } },
        { kind: 'Field', name: { kind: 'Name', value: 'omitIfNotRequired' } },
        { kind: 'Field', name: { kind: 'Name', value: 'config' } },
      ],
    },
  },
  SummaryFragment,
  RuleFragment,
);
export const SectionFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'SectionFragment' },
    typeCondition: {
      kind: 'NamedType',
      name: { kind: 'Name', value: 'ReportDefinitionSectionJSON' },
    },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'name' } },
        { kind: 'Field', name: { kind: 'Name', value: 'type' } },
        { kind: 'Field', name: { kind: 'Name', value: 'validationRules' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'validators' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'ValidatorFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'requires' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'FragmentSpread', name: { kind: 'Name', value: 'RuleFragment' } }],
          },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'effects' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'FragmentSpread', name: { kind: 'Name', value: 'RuleFragment' } }],
          },
        },
        { kind: 'Field', name: { kind: 'Name', value: 'config' } },
        { kind: 'Field', name: { kind: 'Name', value: 'title' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'fields' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'InlineFragment',
                typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Group' } },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'FragmentSpread', name: { kind: 'Name', value: 'GroupFragment' } },
                  ],
                },
              },
              {
                kind: 'InlineFragment',
                typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'Field' } },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'FragmentSpread', name: { kind: 'Name', value: 'FieldFragment' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  ValidatorFragment,
  RuleFragment,
  GroupFragment,
  FieldFragment,
);
export const RecordDefinitionFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'RecordDefinitionFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordDefinition' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
        { kind: 'Field', name: { kind: 'Name', value: 'recordType' } },
        { kind: 'Field', name: { kind: 'Name', value: 'minAppVersion' } },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'definition' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'sections' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'FragmentSpread', name: { kind: 'Name', value: 'SectionFragment' } },
                  ],
                },
              },
              { kind: 'Field', name: { kind: 'Name', value: 'validationRules' } },
            ],
          },
        },
      ],
    },
  },
  SectionFragment,
);
export const RecordDetailsScreenRecordWithDefinitionFragment = doc(
  {
    kind: 'FragmentDefinition',
    name: { kind: 'Name', value: 'RecordDetailsScreenRecordWithDefinitionFragment' },
    typeCondition: { kind: 'NamedType', name: { kind: 'Name', value: 'ZervioRecord' } },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'FragmentSpread',
          name: { kind: 'Name', value: 'RecordDetailsScreenRecordFragment' },
        },
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'definition' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'RecordDefinitionFragment' } },
            ],
          },
        },
      ],
    },
  },
  RecordDetailsScreenRecordFragment,
  RecordDefinitionFragment,
);
export const AvailabilityDocument: TypedDocumentNode<T.Availability, T.AvailabilityVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'Availability' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'startDateTime' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'endDateTime' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'isAvailable' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'availabilities' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: {
                      kind: 'ObjectValue',
                      fields: [
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'startDateTime' },
                          value: {
                            kind: 'Variable',
                            name: { kind: 'Name', value: 'startDateTime' },
                          },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'endDateTime' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'endDateTime' } },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'isAvailable' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'isAvailable' } },
                        },
                      ],
                    },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
);
export const useAvailability = (
  options?: Apollo.QueryHookOptions<T.Availability, T.AvailabilityVariables>,
) => Apollo.useQuery<T.Availability, T.AvailabilityVariables>(AvailabilityDocument, options);
export const useAvailabilityLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.Availability, T.AvailabilityVariables>,
) => Apollo.useLazyQuery<T.Availability, T.AvailabilityVariables>(AvailabilityDocument, options);
export const DefaultAvailabilitiesDocument: TypedDocumentNode<
  T.DefaultAvailabilities,
  T.DefaultAvailabilitiesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'DefaultAvailabilities' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'defaultAvailability' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'endTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'isAvailable' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'weekday' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useDefaultAvailabilities = (
  options?: Apollo.QueryHookOptions<T.DefaultAvailabilities, T.DefaultAvailabilitiesVariables>,
) =>
  Apollo.useQuery<T.DefaultAvailabilities, T.DefaultAvailabilitiesVariables>(
    DefaultAvailabilitiesDocument,
    options,
  );
export const useDefaultAvailabilitiesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.DefaultAvailabilities, T.DefaultAvailabilitiesVariables>,
) =>
  Apollo.useLazyQuery<T.DefaultAvailabilities, T.DefaultAvailabilitiesVariables>(
    DefaultAvailabilitiesDocument,
    options,
  );
export const SetDefaultAvailabilitiesDocument: TypedDocumentNode<
  T.SetDefaultAvailabilities,
  T.SetDefaultAvailabilitiesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetDefaultAvailabilities' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: {
              kind: 'NamedType',
              name: { kind: 'Name', value: 'DefaultAvailabilityUpdateInput' },
            },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setDefaultAvailability' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'updates' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'changedSlots' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'endTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'isAvailable' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'weekday' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useSetDefaultAvailabilities = (
  options?: Apollo.useMutation.Options<
    T.SetDefaultAvailabilities,
    T.SetDefaultAvailabilitiesVariables
  >,
) =>
  Apollo.useMutation<T.SetDefaultAvailabilities, T.SetDefaultAvailabilitiesVariables>(
    SetDefaultAvailabilitiesDocument,
    options,
  );
export const AvailabilitiesDocument: TypedDocumentNode<
  T.Availabilities,
  T.AvailabilitiesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'Availabilities' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'days' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'Date' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'calendar' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'days' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'days' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'date' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'appointments' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                      ],
                    },
                  },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'availability' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'isAvailable' } },
                        {
                          kind: 'InlineFragment',
                          typeCondition: {
                            kind: 'NamedType',
                            name: { kind: 'Name', value: 'DefaultAvailabilityItem' },
                          },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'endTime' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'weekday' } },
                            ],
                          },
                        },
                        {
                          kind: 'InlineFragment',
                          typeCondition: {
                            kind: 'NamedType',
                            name: { kind: 'Name', value: 'CustomAvailabilityItem' },
                          },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              {
                                kind: 'Field',
                                name: { kind: 'Name', value: 'dateTimeWindow' },
                                selectionSet: {
                                  kind: 'SelectionSet',
                                  selections: [
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'startDateTime' },
                                    },
                                    { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                                  ],
                                },
                              },
                            ],
                          },
                        },
                        { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useAvailabilities = (
  options: Apollo.QueryHookOptions<T.Availabilities, T.AvailabilitiesVariables> &
    ({ variables: T.AvailabilitiesVariables } | { skip: boolean }),
) => Apollo.useQuery<T.Availabilities, T.AvailabilitiesVariables>(AvailabilitiesDocument, options);
export const useAvailabilitiesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.Availabilities, T.AvailabilitiesVariables>,
) =>
  Apollo.useLazyQuery<T.Availabilities, T.AvailabilitiesVariables>(AvailabilitiesDocument, options);
export const SetAvailabilitiesDocument: TypedDocumentNode<
  T.SetAvailabilities,
  T.SetAvailabilitiesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetAvailabilities' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'AvailabilityInput' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setAvailability' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'updates' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'changedDays' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'date' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'availability' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'isAvailable' } },
                        {
                          kind: 'InlineFragment',
                          typeCondition: {
                            kind: 'NamedType',
                            name: { kind: 'Name', value: 'DefaultAvailabilityItem' },
                          },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'endTime' } },
                            ],
                          },
                        },
                        {
                          kind: 'InlineFragment',
                          typeCondition: {
                            kind: 'NamedType',
                            name: { kind: 'Name', value: 'CustomAvailabilityItem' },
                          },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              {
                                kind: 'Field',
                                name: { kind: 'Name', value: 'dateTimeWindow' },
                                selectionSet: {
                                  kind: 'SelectionSet',
                                  selections: [
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'startDateTime' },
                                    },
                                    { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                                  ],
                                },
                              },
                            ],
                          },
                        },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useSetAvailabilities = (
  options?: Apollo.useMutation.Options<T.SetAvailabilities, T.SetAvailabilitiesVariables>,
) =>
  Apollo.useMutation<T.SetAvailabilities, T.SetAvailabilitiesVariables>(
    SetAvailabilitiesDocument,
    options,
  );
export const UnavailableDatesDocument: TypedDocumentNode<
  T.UnavailableDates,
  T.UnavailableDatesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'UnavailableDates' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'tpPartnerId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'after' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'partner' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'id' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'tpPartnerId' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'unavailableDates' },
                    arguments: [
                      {
                        kind: 'Argument',
                        name: { kind: 'Name', value: 'filter' },
                        value: {
                          kind: 'ObjectValue',
                          fields: [
                            {
                              kind: 'ObjectField',
                              name: { kind: 'Name', value: 'after' },
                              value: { kind: 'Variable', name: { kind: 'Name', value: 'after' } },
                            },
                          ],
                        },
                      },
                    ],
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'status' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'startDate' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'endDate' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'updateAutobookAvailability' },
                        },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useUnavailableDates = (
  options: Apollo.QueryHookOptions<T.UnavailableDates, T.UnavailableDatesVariables> &
    ({ variables: T.UnavailableDatesVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.UnavailableDates, T.UnavailableDatesVariables>(
    UnavailableDatesDocument,
    options,
  );
export const useUnavailableDatesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.UnavailableDates, T.UnavailableDatesVariables>,
) =>
  Apollo.useLazyQuery<T.UnavailableDates, T.UnavailableDatesVariables>(
    UnavailableDatesDocument,
    options,
  );
export const UpdateUnavailableDatesDocument: TypedDocumentNode<
  T.UpdateUnavailableDates,
  T.UpdateUnavailableDatesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'UpdateUnavailableDates' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'partnerId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'UnavailableDatesUpdates' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'updateUnavailableDates' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'partnerId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'partnerId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'updates' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tradespersonPartner' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'unavailableDates' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'startDate' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'endDate' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'updateAutobookAvailability' },
                        },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useUpdateUnavailableDates = (
  options?: Apollo.useMutation.Options<T.UpdateUnavailableDates, T.UpdateUnavailableDatesVariables>,
) =>
  Apollo.useMutation<T.UpdateUnavailableDates, T.UpdateUnavailableDatesVariables>(
    UpdateUnavailableDatesDocument,
    options,
  );
export const CalendarDocument: TypedDocumentNode<T.Calendar, T.CalendarVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'Calendar' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'days' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'Date' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'calendar' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'days' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'days' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'date' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'appointments' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCalendar = (
  options: Apollo.QueryHookOptions<T.Calendar, T.CalendarVariables> &
    ({ variables: T.CalendarVariables } | { skip: boolean }),
) => Apollo.useQuery<T.Calendar, T.CalendarVariables>(CalendarDocument, options);
export const useCalendarLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.Calendar, T.CalendarVariables>,
) => Apollo.useLazyQuery<T.Calendar, T.CalendarVariables>(CalendarDocument, options);
export const CalendarWithJobDocument: TypedDocumentNode<
  T.CalendarWithJob,
  T.CalendarWithJobVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'CalendarWithJob' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'days' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'Date' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'calendar' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'days' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'days' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'date' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'appointments' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'job' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                            ],
                          },
                        },
                        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCalendarWithJob = (
  options: Apollo.QueryHookOptions<T.CalendarWithJob, T.CalendarWithJobVariables> &
    ({ variables: T.CalendarWithJobVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.CalendarWithJob, T.CalendarWithJobVariables>(CalendarWithJobDocument, options);
export const useCalendarWithJobLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.CalendarWithJob, T.CalendarWithJobVariables>,
) =>
  Apollo.useLazyQuery<T.CalendarWithJob, T.CalendarWithJobVariables>(
    CalendarWithJobDocument,
    options,
  );
export const CalendarJobsDocument: TypedDocumentNode<T.CalendarJobs, T.CalendarJobsVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'CalendarJobs' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'after' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'before' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'jobs' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: {
                      kind: 'ObjectValue',
                      fields: [
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'booked' },
                          value: { kind: 'BooleanValue', value: true },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'after' } },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'before' } },
                        },
                      ],
                    },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'startedAt' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'fulfillmentWindow' },
                                  selectionSet: {
                                    kind: 'SelectionSet',
                                    selections: [
                                      {
                                        kind: 'Field',
                                        name: { kind: 'Name', value: 'startDateTime' },
                                      },
                                      {
                                        kind: 'Field',
                                        name: { kind: 'Name', value: 'endDateTime' },
                                      },
                                    ],
                                  },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
);
export const useCalendarJobs = (
  options?: Apollo.QueryHookOptions<T.CalendarJobs, T.CalendarJobsVariables>,
) => Apollo.useQuery<T.CalendarJobs, T.CalendarJobsVariables>(CalendarJobsDocument, options);
export const useCalendarJobsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.CalendarJobs, T.CalendarJobsVariables>,
) => Apollo.useLazyQuery<T.CalendarJobs, T.CalendarJobsVariables>(CalendarJobsDocument, options);
export const JobIdsForDayDocument: TypedDocumentNode<T.JobIdsForDay, T.JobIdsForDayVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobIdsForDay' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'day' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'Date' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'startOfDayISOStr' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'endOfDayISOStr' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                alias: { kind: 'Name', value: 'uncompletedPastJobs' },
                name: { kind: 'Name', value: 'jobs' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: {
                      kind: 'ObjectValue',
                      fields: [
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'booked' },
                          value: { kind: 'BooleanValue', value: true },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'completed' },
                          value: { kind: 'BooleanValue', value: false },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                          value: {
                            kind: 'Variable',
                            name: { kind: 'Name', value: 'startOfDayISOStr' },
                          },
                        },
                      ],
                    },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'totalCount' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'fulfillmentWindow' },
                                  selectionSet: {
                                    kind: 'SelectionSet',
                                    selections: [
                                      {
                                        kind: 'Field',
                                        name: { kind: 'Name', value: 'startDateTime' },
                                      },
                                      {
                                        kind: 'Field',
                                        name: { kind: 'Name', value: 'endDateTime' },
                                      },
                                    ],
                                  },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                alias: { kind: 'Name', value: 'completedJobs' },
                name: { kind: 'Name', value: 'jobs' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: {
                      kind: 'ObjectValue',
                      fields: [
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'completed' },
                          value: { kind: 'BooleanValue', value: true },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'completedAfter' },
                          value: {
                            kind: 'Variable',
                            name: { kind: 'Name', value: 'startOfDayISOStr' },
                          },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'completedBefore' },
                          value: {
                            kind: 'Variable',
                            name: { kind: 'Name', value: 'endOfDayISOStr' },
                          },
                        },
                      ],
                    },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'totalCount' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'fulfillmentWindow' },
                                  selectionSet: {
                                    kind: 'SelectionSet',
                                    selections: [
                                      {
                                        kind: 'Field',
                                        name: { kind: 'Name', value: 'startDateTime' },
                                      },
                                      {
                                        kind: 'Field',
                                        name: { kind: 'Name', value: 'endDateTime' },
                                      },
                                    ],
                                  },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'calendar' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'days' },
                    value: {
                      kind: 'ListValue',
                      values: [{ kind: 'Variable', name: { kind: 'Name', value: 'day' } }],
                    },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'appointments' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
);
export const useJobIdsForDay = (
  options: Apollo.QueryHookOptions<T.JobIdsForDay, T.JobIdsForDayVariables> &
    ({ variables: T.JobIdsForDayVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobIdsForDay, T.JobIdsForDayVariables>(JobIdsForDayDocument, options);
export const useJobIdsForDayLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobIdsForDay, T.JobIdsForDayVariables>,
) => Apollo.useLazyQuery<T.JobIdsForDay, T.JobIdsForDayVariables>(JobIdsForDayDocument, options);
export const FutureJobIdsForDayDocument: TypedDocumentNode<
  T.FutureJobIdsForDay,
  T.FutureJobIdsForDayVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'FutureJobIdsForDay' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'day' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Date' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'calendar' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'days' },
                  value: {
                    kind: 'ListValue',
                    values: [{ kind: 'Variable', name: { kind: 'Name', value: 'day' } }],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'appointments' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useFutureJobIdsForDay = (
  options: Apollo.QueryHookOptions<T.FutureJobIdsForDay, T.FutureJobIdsForDayVariables> &
    ({ variables: T.FutureJobIdsForDayVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.FutureJobIdsForDay, T.FutureJobIdsForDayVariables>(
    FutureJobIdsForDayDocument,
    options,
  );
export const useFutureJobIdsForDayLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.FutureJobIdsForDay, T.FutureJobIdsForDayVariables>,
) =>
  Apollo.useLazyQuery<T.FutureJobIdsForDay, T.FutureJobIdsForDayVariables>(
    FutureJobIdsForDayDocument,
    options,
  );
export const CompletedJobIdsForDayDocument: TypedDocumentNode<
  T.CompletedJobIdsForDay,
  T.CompletedJobIdsForDayVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'CompletedJobIdsForDay' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'startOfDayISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'endOfDayISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'completedJobs' },
              name: { kind: 'Name', value: 'jobs' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'completedAfter' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'startOfDayISOStr' },
                        },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'completedBefore' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'endOfDayISOStr' },
                        },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'totalCount' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'edges' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'node' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                              {
                                kind: 'Field',
                                name: { kind: 'Name', value: 'fulfillmentWindow' },
                                selectionSet: {
                                  kind: 'SelectionSet',
                                  selections: [
                                    {
                                      kind: 'Field',
                                      name: { kind: 'Name', value: 'startDateTime' },
                                    },
                                    { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                                  ],
                                },
                              },
                            ],
                          },
                        },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCompletedJobIdsForDay = (
  options: Apollo.QueryHookOptions<T.CompletedJobIdsForDay, T.CompletedJobIdsForDayVariables> &
    ({ variables: T.CompletedJobIdsForDayVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.CompletedJobIdsForDay, T.CompletedJobIdsForDayVariables>(
    CompletedJobIdsForDayDocument,
    options,
  );
export const useCompletedJobIdsForDayLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.CompletedJobIdsForDay, T.CompletedJobIdsForDayVariables>,
) =>
  Apollo.useLazyQuery<T.CompletedJobIdsForDay, T.CompletedJobIdsForDayVariables>(
    CompletedJobIdsForDayDocument,
    options,
  );
export const AppointmentsDocument: TypedDocumentNode<T.Appointments, T.AppointmentsVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'Appointments' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'booked' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'complete' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'jobType' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'partnerId' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'AppointmentOrderBy' } },
        defaultValue: { kind: 'EnumValue', value: 'postcode_ASC' },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'appointments' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: {
                      kind: 'ObjectValue',
                      fields: [
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'booked' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'booked' } },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'complete' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'complete' } },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'jobType' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'jobType' } },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'partnerId' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'partnerId' } },
                        },
                      ],
                    },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'canBeAutobooked' } },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'setForAutobooking' },
                                },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'setForAutobookingAt' },
                                },
                                { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'jobType' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'jobTypeGroup' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'partner' },
                                  selectionSet: {
                                    kind: 'SelectionSet',
                                    selections: [
                                      { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                                    ],
                                  },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
);
export const useAppointments = (
  options?: Apollo.QueryHookOptions<T.Appointments, T.AppointmentsVariables>,
) => Apollo.useQuery<T.Appointments, T.AppointmentsVariables>(AppointmentsDocument, options);
export const useAppointmentsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.Appointments, T.AppointmentsVariables>,
) => Apollo.useLazyQuery<T.Appointments, T.AppointmentsVariables>(AppointmentsDocument, options);
export const NearbyUnbookedAppointmentsDocument: TypedDocumentNode<
  T.NearbyUnbookedAppointments,
  T.NearbyUnbookedAppointmentsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'NearbyUnbookedAppointments' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'nearTo' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'nearbyUnbookedAppointments' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'input' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'appointmentIds' },
                        value: { kind: 'Variable', name: { kind: 'Name', value: 'nearTo' } },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useNearbyUnbookedAppointments = (
  options: Apollo.QueryHookOptions<
    T.NearbyUnbookedAppointments,
    T.NearbyUnbookedAppointmentsVariables
  > &
    ({ variables: T.NearbyUnbookedAppointmentsVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.NearbyUnbookedAppointments, T.NearbyUnbookedAppointmentsVariables>(
    NearbyUnbookedAppointmentsDocument,
    options,
  );
export const useNearbyUnbookedAppointmentsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<
    T.NearbyUnbookedAppointments,
    T.NearbyUnbookedAppointmentsVariables
  >,
) =>
  Apollo.useLazyQuery<T.NearbyUnbookedAppointments, T.NearbyUnbookedAppointmentsVariables>(
    NearbyUnbookedAppointmentsDocument,
    options,
  );
export const UnbookedAppointmentDocument: TypedDocumentNode<
  T.UnbookedAppointment,
  T.UnbookedAppointmentVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'UnbookedAppointment' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'jobId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'unbookedAppointment' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'jobId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'jobId' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'showNotifyCustomerPromptOnManualBooking' },
            },
          ],
        },
      },
    ],
  },
});
export const useUnbookedAppointment = (
  options: Apollo.QueryHookOptions<T.UnbookedAppointment, T.UnbookedAppointmentVariables> &
    ({ variables: T.UnbookedAppointmentVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.UnbookedAppointment, T.UnbookedAppointmentVariables>(
    UnbookedAppointmentDocument,
    options,
  );
export const useUnbookedAppointmentLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.UnbookedAppointment, T.UnbookedAppointmentVariables>,
) =>
  Apollo.useLazyQuery<T.UnbookedAppointment, T.UnbookedAppointmentVariables>(
    UnbookedAppointmentDocument,
    options,
  );
export const AppointmentDetailsDocument: TypedDocumentNode<
  T.AppointmentDetails,
  T.AppointmentDetailsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'AppointmentDetails' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'appointment' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'showNotifyCustomerPromptOnManualBooking' },
            },
          ],
        },
      },
    ],
  },
});
export const useAppointmentDetails = (
  options: Apollo.QueryHookOptions<T.AppointmentDetails, T.AppointmentDetailsVariables> &
    ({ variables: T.AppointmentDetailsVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.AppointmentDetails, T.AppointmentDetailsVariables>(
    AppointmentDetailsDocument,
    options,
  );
export const useAppointmentDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.AppointmentDetails, T.AppointmentDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.AppointmentDetails, T.AppointmentDetailsVariables>(
    AppointmentDetailsDocument,
    options,
  );
export const AppointmentSlotRatingDocument: TypedDocumentNode<
  T.AppointmentSlotRating,
  T.AppointmentSlotRatingVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'AppointmentSlotRating' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'slot' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'InputSlotShape' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'appointmentSlotRating' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'slot' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'slot' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'score' } }],
        },
      },
    ],
  },
});
export const useAppointmentSlotRating = (
  options: Apollo.QueryHookOptions<T.AppointmentSlotRating, T.AppointmentSlotRatingVariables> &
    ({ variables: T.AppointmentSlotRatingVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.AppointmentSlotRating, T.AppointmentSlotRatingVariables>(
    AppointmentSlotRatingDocument,
    options,
  );
export const useAppointmentSlotRatingLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.AppointmentSlotRating, T.AppointmentSlotRatingVariables>,
) =>
  Apollo.useLazyQuery<T.AppointmentSlotRating, T.AppointmentSlotRatingVariables>(
    AppointmentSlotRatingDocument,
    options,
  );
export const BookingDayDocument: TypedDocumentNode<T.BookingDay, T.BookingDayVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'BookingDay' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'day' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Date' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'morningSlot' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'InputSlotShape' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'afternoonSlot' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'InputSlotShape' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'eveningSlot' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'InputSlotShape' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'calendar' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'days' },
                  value: {
                    kind: 'ListValue',
                    values: [{ kind: 'Variable', name: { kind: 'Name', value: 'day' } }],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'date' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'appointments' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
      {
        kind: 'Field',
        alias: { kind: 'Name', value: 'MorningSlot' },
        name: { kind: 'Name', value: 'appointmentSlotRating' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'includeRating' },
            value: { kind: 'BooleanValue', value: true },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'slot' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'morningSlot' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'score' } },
            { kind: 'Field', name: { kind: 'Name', value: 'rating' } },
          ],
        },
      },
      {
        kind: 'Field',
        alias: { kind: 'Name', value: 'AfternoonSlot' },
        name: { kind: 'Name', value: 'appointmentSlotRating' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'includeRating' },
            value: { kind: 'BooleanValue', value: true },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'slot' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'afternoonSlot' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'score' } },
            { kind: 'Field', name: { kind: 'Name', value: 'rating' } },
          ],
        },
      },
      {
        kind: 'Field',
        alias: { kind: 'Name', value: 'EveningSlot' },
        name: { kind: 'Name', value: 'appointmentSlotRating' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'includeRating' },
            value: { kind: 'BooleanValue', value: true },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'slot' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'eveningSlot' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'score' } },
            { kind: 'Field', name: { kind: 'Name', value: 'rating' } },
          ],
        },
      },
    ],
  },
});
export const useBookingDay = (
  options: Apollo.QueryHookOptions<T.BookingDay, T.BookingDayVariables> &
    ({ variables: T.BookingDayVariables } | { skip: boolean }),
) => Apollo.useQuery<T.BookingDay, T.BookingDayVariables>(BookingDayDocument, options);
export const useBookingDayLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.BookingDay, T.BookingDayVariables>,
) => Apollo.useLazyQuery<T.BookingDay, T.BookingDayVariables>(BookingDayDocument, options);
export const ScheduleAppointmentDocument: TypedDocumentNode<
  T.ScheduleAppointment,
  T.ScheduleAppointmentVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'ScheduleAppointment' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'contactId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'startDateTime' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'endDateTime' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'bookingCommsEnabled' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'scheduleAppointment' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'contactId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'contactId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'startDateTime' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'startDateTime' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'endDateTime' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'endDateTime' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'bookingCommsEnabled' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'bookingCommsEnabled' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'appointment' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'job' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'fulfillmentWindow' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'startDateTime' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                            ],
                          },
                        },
                        { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'bookedBy' } },
                      ],
                    },
                  },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'changedDays' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'appointments' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useScheduleAppointment = (
  options?: Apollo.useMutation.Options<T.ScheduleAppointment, T.ScheduleAppointmentVariables>,
) =>
  Apollo.useMutation<T.ScheduleAppointment, T.ScheduleAppointmentVariables>(
    ScheduleAppointmentDocument,
    options,
  );
export const CancelAppointmentDocument: TypedDocumentNode<
  T.CancelAppointment,
  T.CancelAppointmentVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'CancelAppointment' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'cancelAppointment' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentId' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'appointment' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'job' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'fulfillmentWindow' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'startDateTime' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                            ],
                          },
                        },
                        { kind: 'Field', name: { kind: 'Name', value: 'bookedBy' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'bookedAt' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCancelAppointment = (
  options?: Apollo.useMutation.Options<T.CancelAppointment, T.CancelAppointmentVariables>,
) =>
  Apollo.useMutation<T.CancelAppointment, T.CancelAppointmentVariables>(
    CancelAppointmentDocument,
    options,
  );
export const SetAppointmentsForAutobookingDocument: TypedDocumentNode<
  T.SetAppointmentsForAutobooking,
  T.SetAppointmentsForAutobookingVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetAppointmentsForAutobooking' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentIds' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setAppointmentsForAutobooking' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'appointmentIds' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'appointmentIds' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'changedAppointments' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'setForAutobooking' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'setForAutobookingAt' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'canBeAutobooked' } },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'failedAppointments' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'setForAutobooking' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'setForAutobookingAt' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'canBeAutobooked' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useSetAppointmentsForAutobooking = (
  options?: Apollo.useMutation.Options<
    T.SetAppointmentsForAutobooking,
    T.SetAppointmentsForAutobookingVariables
  >,
) =>
  Apollo.useMutation<T.SetAppointmentsForAutobooking, T.SetAppointmentsForAutobookingVariables>(
    SetAppointmentsForAutobookingDocument,
    options,
  );
export const TradespersonCustomersDocument: TypedDocumentNode<
  T.TradespersonCustomers,
  T.TradespersonCustomersVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'TradespersonCustomers' },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'customers' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'CustomerQueryFragment' },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  CustomerQueryFragment,
);
export const useTradespersonCustomers = (
  options?: Apollo.QueryHookOptions<T.TradespersonCustomers, T.TradespersonCustomersVariables>,
) =>
  Apollo.useQuery<T.TradespersonCustomers, T.TradespersonCustomersVariables>(
    TradespersonCustomersDocument,
    options,
  );
export const useTradespersonCustomersLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.TradespersonCustomers, T.TradespersonCustomersVariables>,
) =>
  Apollo.useLazyQuery<T.TradespersonCustomers, T.TradespersonCustomersVariables>(
    TradespersonCustomersDocument,
    options,
  );
export const TradespersonCustomerDocument: TypedDocumentNode<
  T.TradespersonCustomer,
  T.TradespersonCustomerVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'TradespersonCustomer' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'customer' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'id' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'CustomerQueryFragment' },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  CustomerQueryFragment,
);
export const useTradespersonCustomer = (
  options: Apollo.QueryHookOptions<T.TradespersonCustomer, T.TradespersonCustomerVariables> &
    ({ variables: T.TradespersonCustomerVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.TradespersonCustomer, T.TradespersonCustomerVariables>(
    TradespersonCustomerDocument,
    options,
  );
export const useTradespersonCustomerLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.TradespersonCustomer, T.TradespersonCustomerVariables>,
) =>
  Apollo.useLazyQuery<T.TradespersonCustomer, T.TradespersonCustomerVariables>(
    TradespersonCustomerDocument,
    options,
  );
export const CreateCustomerDocument: TypedDocumentNode<
  T.CreateCustomer,
  T.CreateCustomerVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'CreateCustomer' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'CreateCustomerInput' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'createCustomer' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'CustomerMutationFragment' } },
            ],
          },
        },
      ],
    },
  },
  CustomerMutationFragment,
);
export const useCreateCustomer = (
  options?: Apollo.useMutation.Options<T.CreateCustomer, T.CreateCustomerVariables>,
) =>
  Apollo.useMutation<T.CreateCustomer, T.CreateCustomerVariables>(CreateCustomerDocument, options);
export const CreateCustomersDocument: TypedDocumentNode<
  T.CreateCustomers,
  T.CreateCustomersVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'CreateCustomers' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'CreateCustomerInput' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'createCustomers' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'notes' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'contact' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'phoneNumberList' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                      ],
                    },
                  },
                  { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'companyName' } },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'customerAddresses' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'address' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'country' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCreateCustomers = (
  options?: Apollo.useMutation.Options<T.CreateCustomers, T.CreateCustomersVariables>,
) =>
  Apollo.useMutation<T.CreateCustomers, T.CreateCustomersVariables>(
    CreateCustomersDocument,
    options,
  );
export const UpdateCustomerDocument: TypedDocumentNode<
  T.UpdateCustomer,
  T.UpdateCustomerVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'UpdateCustomer' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'UpdateCustomerInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'updateCustomer' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'CustomerMutationFragment' } },
            ],
          },
        },
      ],
    },
  },
  CustomerMutationFragment,
);
export const useUpdateCustomer = (
  options?: Apollo.useMutation.Options<T.UpdateCustomer, T.UpdateCustomerVariables>,
) =>
  Apollo.useMutation<T.UpdateCustomer, T.UpdateCustomerVariables>(UpdateCustomerDocument, options);
export const DeleteCustomerDocument: TypedDocumentNode<
  T.DeleteCustomer,
  T.DeleteCustomerVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DeleteCustomer' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'customerId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'deleteCustomer' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'customerId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'customerId' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'customerId' } }],
        },
      },
    ],
  },
});
export const useDeleteCustomer = (
  options?: Apollo.useMutation.Options<T.DeleteCustomer, T.DeleteCustomerVariables>,
) =>
  Apollo.useMutation<T.DeleteCustomer, T.DeleteCustomerVariables>(DeleteCustomerDocument, options);
export const GetFeedbackDocument: TypedDocumentNode<T.GetFeedback, T.GetFeedbackVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetFeedback' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'feedback' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'blocked' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'pausedList' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'requestFeedback' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'delay' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'feedbackGiven' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetFeedback = (
  options?: Apollo.QueryHookOptions<T.GetFeedback, T.GetFeedbackVariables>,
) => Apollo.useQuery<T.GetFeedback, T.GetFeedbackVariables>(GetFeedbackDocument, options);
export const useGetFeedbackLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetFeedback, T.GetFeedbackVariables>,
) => Apollo.useLazyQuery<T.GetFeedback, T.GetFeedbackVariables>(GetFeedbackDocument, options);
export const RecordFeedbackActivityDocument: TypedDocumentNode<
  T.RecordFeedbackActivity,
  T.RecordFeedbackActivityVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RecordFeedbackActivity' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'feedback' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: {
              kind: 'NamedType',
              name: { kind: 'Name', value: 'RecordFeedbackActivityMutationArg' },
            },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'recordFeedbackActivity' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'feedback' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'feedback' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'feedback' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'blocked' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'requestFeedback' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'delay' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'feedbackGiven' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useRecordFeedbackActivity = (
  options?: Apollo.useMutation.Options<T.RecordFeedbackActivity, T.RecordFeedbackActivityVariables>,
) =>
  Apollo.useMutation<T.RecordFeedbackActivity, T.RecordFeedbackActivityVariables>(
    RecordFeedbackActivityDocument,
    options,
  );
export const UpdateFeedbackActivityDocument: TypedDocumentNode<
  T.UpdateFeedbackActivity,
  T.UpdateFeedbackActivityVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'updateFeedbackActivity' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'feedback' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: {
              kind: 'NamedType',
              name: { kind: 'Name', value: 'UpdateFeedbackActivityMutationArg' },
            },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'updateFeedbackActivity' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'feedback' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'feedback' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'feedback' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'blocked' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'requestFeedback' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'delay' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'feedbackGiven' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useUpdateFeedbackActivity = (
  options?: Apollo.useMutation.Options<T.UpdateFeedbackActivity, T.UpdateFeedbackActivityVariables>,
) =>
  Apollo.useMutation<T.UpdateFeedbackActivity, T.UpdateFeedbackActivityVariables>(
    UpdateFeedbackActivityDocument,
    options,
  );
export const RemoveFeedbackActivityDocument: TypedDocumentNode<
  T.RemoveFeedbackActivity,
  T.RemoveFeedbackActivityVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RemoveFeedbackActivity' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'removeFeedbackActivity' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'ids' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'feedback' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'blocked' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'requestFeedback' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'delay' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'feedbackGiven' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useRemoveFeedbackActivity = (
  options?: Apollo.useMutation.Options<T.RemoveFeedbackActivity, T.RemoveFeedbackActivityVariables>,
) =>
  Apollo.useMutation<T.RemoveFeedbackActivity, T.RemoveFeedbackActivityVariables>(
    RemoveFeedbackActivityDocument,
    options,
  );
export const SkillsTrainerDocument: TypedDocumentNode<T.SkillsTrainer, T.SkillsTrainerVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'SkillsTrainer' },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'skillsTrainer' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'section' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'skills' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'value' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const useSkillsTrainer = (
  options?: Apollo.QueryHookOptions<T.SkillsTrainer, T.SkillsTrainerVariables>,
) => Apollo.useQuery<T.SkillsTrainer, T.SkillsTrainerVariables>(SkillsTrainerDocument, options);
export const useSkillsTrainerLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.SkillsTrainer, T.SkillsTrainerVariables>,
) => Apollo.useLazyQuery<T.SkillsTrainer, T.SkillsTrainerVariables>(SkillsTrainerDocument, options);
export const CreateNewSkillsTrainerSkillDocument: TypedDocumentNode<
  T.CreateNewSkillsTrainerSkill,
  T.CreateNewSkillsTrainerSkillVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'createNewSkillsTrainerSkill' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'SkillsTrainerSkillInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'createNewSkillsTrainerSkill' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'name' } },
            { kind: 'Field', name: { kind: 'Name', value: 'value' } },
          ],
        },
      },
    ],
  },
});
export const useCreateNewSkillsTrainerSkill = (
  options?: Apollo.useMutation.Options<
    T.CreateNewSkillsTrainerSkill,
    T.CreateNewSkillsTrainerSkillVariables
  >,
) =>
  Apollo.useMutation<T.CreateNewSkillsTrainerSkill, T.CreateNewSkillsTrainerSkillVariables>(
    CreateNewSkillsTrainerSkillDocument,
    options,
  );
export const InvoicesDocument: TypedDocumentNode<T.Invoices, T.InvoicesVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'Invoices' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Paging' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoices' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'groupBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                {
                                  kind: 'FragmentSpread',
                                  name: { kind: 'Name', value: 'InvoiceCardInvoiceFragment' },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'pageInfo' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  InvoiceCardInvoiceFragment,
);
export const useInvoices = (options?: Apollo.QueryHookOptions<T.Invoices, T.InvoicesVariables>) =>
  Apollo.useQuery<T.Invoices, T.InvoicesVariables>(InvoicesDocument, options);
export const useInvoicesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.Invoices, T.InvoicesVariables>,
) => Apollo.useLazyQuery<T.Invoices, T.InvoicesVariables>(InvoicesDocument, options);
export const GetInvoicesV2Document: TypedDocumentNode<T.GetInvoicesV2, T.GetInvoicesV2Variables> =
  doc(
    {
      kind: 'OperationDefinition',
      operation: 'query',
      name: { kind: 'Name', value: 'GetInvoicesV2' },
      variableDefinitions: [
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceOrderBy' } },
        },
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceGroupBy' } },
        },
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceFilter' } },
        },
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'PageNumberPaging' } },
          },
        },
      ],
      selectionSet: {
        kind: 'SelectionSet',
        selections: [
          {
            kind: 'Field',
            name: { kind: 'Name', value: 'tradesperson' },
            selectionSet: {
              kind: 'SelectionSet',
              selections: [
                { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                {
                  kind: 'Field',
                  name: { kind: 'Name', value: 'invoicesV2' },
                  arguments: [
                    {
                      kind: 'Argument',
                      name: { kind: 'Name', value: 'orderBy' },
                      value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                    },
                    {
                      kind: 'Argument',
                      name: { kind: 'Name', value: 'groupBy' },
                      value: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
                    },
                    {
                      kind: 'Argument',
                      name: { kind: 'Name', value: 'filter' },
                      value: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
                    },
                    {
                      kind: 'Argument',
                      name: { kind: 'Name', value: 'paging' },
                      value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                    },
                  ],
                  selectionSet: {
                    kind: 'SelectionSet',
                    selections: [
                      { kind: 'Field', name: { kind: 'Name', value: 'count' } },
                      {
                        kind: 'Field',
                        name: { kind: 'Name', value: 'results' },
                        selectionSet: {
                          kind: 'SelectionSet',
                          selections: [
                            {
                              kind: 'FragmentSpread',
                              name: { kind: 'Name', value: 'InvoiceCardInvoiceFragment' },
                            },
                          ],
                        },
                      },
                    ],
                  },
                },
              ],
            },
          },
        ],
      },
    },
    InvoiceCardInvoiceFragment,
  );
export const useGetInvoicesV2 = (
  options: Apollo.QueryHookOptions<T.GetInvoicesV2, T.GetInvoicesV2Variables> &
    ({ variables: T.GetInvoicesV2Variables } | { skip: boolean }),
) => Apollo.useQuery<T.GetInvoicesV2, T.GetInvoicesV2Variables>(GetInvoicesV2Document, options);
export const useGetInvoicesV2LazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetInvoicesV2, T.GetInvoicesV2Variables>,
) => Apollo.useLazyQuery<T.GetInvoicesV2, T.GetInvoicesV2Variables>(GetInvoicesV2Document, options);
export const GetInvoiceDocument: TypedDocumentNode<T.GetInvoice, T.GetInvoiceVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetInvoice' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoice' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'id' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'dueDate' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'status' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'paymentToDate' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'contact' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'FragmentSpread',
                            name: { kind: 'Name', value: 'ContactFragment' },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'contactAddress' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'jobAddress' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
                      },
                    },
                    { kind: 'Field', name: { kind: 'Name', value: 'partnerId' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'jobReferenceId' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'invoicedAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'disputedAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'paidAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'disputes' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'tags' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'style' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                        ],
                      },
                    },
                    { kind: 'Field', name: { kind: 'Name', value: 'invoiceNumber' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'isOverdue' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'isPrivateInvoice' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'lineItems' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'description' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'quantity' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
                        ],
                      },
                    },
                    { kind: 'Field', name: { kind: 'Name', value: 'total' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'hasDiscount' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'discountType' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'discountAmount' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'additionalComment' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'quoteId' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  ContactFragment,
);
export const useGetInvoice = (
  options: Apollo.QueryHookOptions<T.GetInvoice, T.GetInvoiceVariables> &
    ({ variables: T.GetInvoiceVariables } | { skip: boolean }),
) => Apollo.useQuery<T.GetInvoice, T.GetInvoiceVariables>(GetInvoiceDocument, options);
export const useGetInvoiceLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetInvoice, T.GetInvoiceVariables>,
) => Apollo.useLazyQuery<T.GetInvoice, T.GetInvoiceVariables>(GetInvoiceDocument, options);
export const CreateInvoiceDocument: TypedDocumentNode<T.CreateInvoice, T.CreateInvoiceVariables> =
  doc(
    {
      kind: 'OperationDefinition',
      operation: 'mutation',
      name: { kind: 'Name', value: 'CreateInvoice' },
      variableDefinitions: [
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceInput' } },
          },
        },
      ],
      selectionSet: {
        kind: 'SelectionSet',
        selections: [
          {
            kind: 'Field',
            name: { kind: 'Name', value: 'createInvoice' },
            arguments: [
              {
                kind: 'Argument',
                name: { kind: 'Name', value: 'input' },
                value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
              },
            ],
            selectionSet: {
              kind: 'SelectionSet',
              selections: [
                { kind: 'FragmentSpread', name: { kind: 'Name', value: 'InvoiceFragment' } },
              ],
            },
          },
        ],
      },
    },
    InvoiceFragment,
  );
export const useCreateInvoice = (
  options?: Apollo.useMutation.Options<T.CreateInvoice, T.CreateInvoiceVariables>,
) => Apollo.useMutation<T.CreateInvoice, T.CreateInvoiceVariables>(CreateInvoiceDocument, options);
export const UpdateInvoiceDocument: TypedDocumentNode<T.UpdateInvoice, T.UpdateInvoiceVariables> =
  doc(
    {
      kind: 'OperationDefinition',
      operation: 'mutation',
      name: { kind: 'Name', value: 'UpdateInvoice' },
      variableDefinitions: [
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
          },
        },
        {
          kind: 'VariableDefinition',
          variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceInput' } },
          },
        },
      ],
      selectionSet: {
        kind: 'SelectionSet',
        selections: [
          {
            kind: 'Field',
            name: { kind: 'Name', value: 'updateInvoice' },
            arguments: [
              {
                kind: 'Argument',
                name: { kind: 'Name', value: 'id' },
                value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
              },
              {
                kind: 'Argument',
                name: { kind: 'Name', value: 'input' },
                value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
              },
            ],
            selectionSet: {
              kind: 'SelectionSet',
              selections: [
                { kind: 'FragmentSpread', name: { kind: 'Name', value: 'InvoiceFragment' } },
              ],
            },
          },
        ],
      },
    },
    InvoiceFragment,
  );
export const useUpdateInvoice = (
  options?: Apollo.useMutation.Options<T.UpdateInvoice, T.UpdateInvoiceVariables>,
) => Apollo.useMutation<T.UpdateInvoice, T.UpdateInvoiceVariables>(UpdateInvoiceDocument, options);
export const DeleteInvoiceDocument: TypedDocumentNode<T.DeleteInvoice, T.DeleteInvoiceVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'DeleteInvoice' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'deleteInvoice' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
          },
        },
      ],
    },
  });
export const useDeleteInvoice = (
  options?: Apollo.useMutation.Options<T.DeleteInvoice, T.DeleteInvoiceVariables>,
) => Apollo.useMutation<T.DeleteInvoice, T.DeleteInvoiceVariables>(DeleteInvoiceDocument, options);
export const MarkInvoiceAsPaidDocument: TypedDocumentNode<
  T.MarkInvoiceAsPaid,
  T.MarkInvoiceAsPaidVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'MarkInvoiceAsPaid' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'markInvoiceAsPaid' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'paidAt' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tags' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'style' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'isOverdue' } },
            { kind: 'Field', name: { kind: 'Name', value: 'total' } },
            { kind: 'Field', name: { kind: 'Name', value: 'paymentToDate' } },
            { kind: 'Field', name: { kind: 'Name', value: 'status' } },
          ],
        },
      },
    ],
  },
});
export const useMarkInvoiceAsPaid = (
  options?: Apollo.useMutation.Options<T.MarkInvoiceAsPaid, T.MarkInvoiceAsPaidVariables>,
) =>
  Apollo.useMutation<T.MarkInvoiceAsPaid, T.MarkInvoiceAsPaidVariables>(
    MarkInvoiceAsPaidDocument,
    options,
  );
export const MarkInvoiceAsSentDocument: TypedDocumentNode<
  T.MarkInvoiceAsSent,
  T.MarkInvoiceAsSentVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'MarkInvoiceAsSent' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'markInvoiceAsSent' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tags' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'style' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'isOverdue' } },
            { kind: 'Field', name: { kind: 'Name', value: 'status' } },
          ],
        },
      },
    ],
  },
});
export const useMarkInvoiceAsSent = (
  options?: Apollo.useMutation.Options<T.MarkInvoiceAsSent, T.MarkInvoiceAsSentVariables>,
) =>
  Apollo.useMutation<T.MarkInvoiceAsSent, T.MarkInvoiceAsSentVariables>(
    MarkInvoiceAsSentDocument,
    options,
  );
export const GenerateInvoicePdfDocument: TypedDocumentNode<
  T.GenerateInvoicePdf,
  T.GenerateInvoicePdfVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'GenerateInvoicePdf' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'preview' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'generateInvoicePdf' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'preview' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'preview' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'invoiceUrl' } }],
        },
      },
    ],
  },
});
export const useGenerateInvoicePdf = (
  options?: Apollo.useMutation.Options<T.GenerateInvoicePdf, T.GenerateInvoicePdfVariables>,
) =>
  Apollo.useMutation<T.GenerateInvoicePdf, T.GenerateInvoicePdfVariables>(
    GenerateInvoicePdfDocument,
    options,
  );
export const EmailInvoiceReportsDocument: TypedDocumentNode<
  T.EmailInvoiceReports,
  T.EmailInvoiceReportsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'EmailInvoiceReports' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
          },
        },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'subject' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'message' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'emailAddresses' } },
      type: {
        kind: 'ListType',
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'emailInvoices' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'ids' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'subject' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'subject' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'message' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'message' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'ccEmailAddresses' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'emailAddresses' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'ids' } }],
        },
      },
    ],
  },
});
export const useEmailInvoiceReports = (
  options?: Apollo.useMutation.Options<T.EmailInvoiceReports, T.EmailInvoiceReportsVariables>,
) =>
  Apollo.useMutation<T.EmailInvoiceReports, T.EmailInvoiceReportsVariables>(
    EmailInvoiceReportsDocument,
    options,
  );
export const JobInfoDocument: TypedDocumentNode<T.JobInfo, T.JobInfoVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobInfo' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'job' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'appointmentId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'bookedBy' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quotes' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'quoteNumber' } },
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'QuoteCardQuoteFragment' },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoice' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'invoiceNumber' } },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoices' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'InvoiceCardInvoiceFragment' },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'records' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'RecordCardRecordFragment' },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'metadata' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'costsPreApproval' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'totalCost' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'validCost' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'boilerMake' } },
                        ],
                      },
                    },
                  ],
                },
              },
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'JobDetailsFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          alias: { kind: 'Name', value: 'appointment' },
          name: { kind: 'Name', value: 'latestAppointment' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'jobId' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
              { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
              { kind: 'Field', name: { kind: 'Name', value: 'canBeAutobooked' } },
              { kind: 'Field', name: { kind: 'Name', value: 'setForAutobooking' } },
              { kind: 'Field', name: { kind: 'Name', value: 'setForAutobookingAt' } },
            ],
          },
        },
      ],
    },
  },
  QuoteCardQuoteFragment,
  InvoiceCardInvoiceFragment,
  RecordCardRecordFragment,
  JobDetailsFragment,
);
export const useJobInfo = (
  options: Apollo.QueryHookOptions<T.JobInfo, T.JobInfoVariables> &
    ({ variables: T.JobInfoVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobInfo, T.JobInfoVariables>(JobInfoDocument, options);
export const useJobInfoLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobInfo, T.JobInfoVariables>,
) => Apollo.useLazyQuery<T.JobInfo, T.JobInfoVariables>(JobInfoDocument, options);
export const JobInfoNewDocument: TypedDocumentNode<T.JobInfoNew, T.JobInfoNewVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobInfoNew' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'job' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'appointmentId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'bookedBy' } },
              { kind: 'Field', name: { kind: 'Name', value: 'bookedAt' } },
              { kind: 'Field', name: { kind: 'Name', value: 'useConsolidatedJobsheet' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'fulfillmentWindow' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'startDateTime' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                  ],
                },
              },
              { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
              { kind: 'Field', name: { kind: 'Name', value: 'startLabel' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quotes' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'quoteNumber' } },
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'QuoteCardQuoteFragment' },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoice' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'invoiceNumber' } },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoices' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'InvoiceCardInvoiceFragment' },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'records' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'RecordCardRecordFragment' },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'metadata' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'costsPreApproval' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'totalCost' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'validCost' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'boilerMake' } },
                        ],
                      },
                    },
                  ],
                },
              },
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'JobDetailsFragment' } },
            ],
          },
        },
        {
          kind: 'Field',
          alias: { kind: 'Name', value: 'appointment' },
          name: { kind: 'Name', value: 'latestAppointment' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'jobId' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
              { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
              { kind: 'Field', name: { kind: 'Name', value: 'canBeAutobooked' } },
              { kind: 'Field', name: { kind: 'Name', value: 'setForAutobooking' } },
              { kind: 'Field', name: { kind: 'Name', value: 'setForAutobookingAt' } },
            ],
          },
        },
      ],
    },
  },
  QuoteCardQuoteFragment,
  InvoiceCardInvoiceFragment,
  RecordCardRecordFragment,
  JobDetailsFragment,
);
export const useJobInfoNew = (
  options: Apollo.QueryHookOptions<T.JobInfoNew, T.JobInfoNewVariables> &
    ({ variables: T.JobInfoNewVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobInfoNew, T.JobInfoNewVariables>(JobInfoNewDocument, options);
export const useJobInfoNewLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobInfoNew, T.JobInfoNewVariables>,
) => Apollo.useLazyQuery<T.JobInfoNew, T.JobInfoNewVariables>(JobInfoNewDocument, options);
export const JobCardDetailsDocument: TypedDocumentNode<
  T.JobCardDetails,
  T.JobCardDetailsVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobCardDetails' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'job' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
              { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
              { kind: 'Field', name: { kind: 'Name', value: 'bookedBy' } },
              { kind: 'Field', name: { kind: 'Name', value: 'useConsolidatedJobsheet' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'partner' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'brand' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [{ kind: 'Field', name: { kind: 'Name', value: 'name' } }],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'address' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
                  ],
                },
              },
              { kind: 'Field', name: { kind: 'Name', value: 'isPrivateJob' } },
              { kind: 'Field', name: { kind: 'Name', value: 'duration' } },
              { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
              { kind: 'Field', name: { kind: 'Name', value: 'startLabel' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'contactList' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'tags' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'contactType' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'phoneNumberList' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                        ],
                      },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'type' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'group' } },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'fulfillmentWindow' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'startDateTime' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'endDateTime' } },
                  ],
                },
              },
              { kind: 'Field', name: { kind: 'Name', value: 'appointmentId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'referenceId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'notes' } },
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'JobDetailsThatCanChangeFragment' },
              },
            ],
          },
        },
        {
          kind: 'Field',
          alias: { kind: 'Name', value: 'appointment' },
          name: { kind: 'Name', value: 'latestAppointment' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'jobId' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
              { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
              { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
              { kind: 'Field', name: { kind: 'Name', value: 'canBeAutobooked' } },
              { kind: 'Field', name: { kind: 'Name', value: 'setForAutobooking' } },
              { kind: 'Field', name: { kind: 'Name', value: 'setForAutobookingAt' } },
            ],
          },
        },
      ],
    },
  },
  JobDetailsThatCanChangeFragment,
);
export const useJobCardDetails = (
  options: Apollo.QueryHookOptions<T.JobCardDetails, T.JobCardDetailsVariables> &
    ({ variables: T.JobCardDetailsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobCardDetails, T.JobCardDetailsVariables>(JobCardDetailsDocument, options);
export const useJobCardDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobCardDetails, T.JobCardDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.JobCardDetails, T.JobCardDetailsVariables>(JobCardDetailsDocument, options);
export const JobPollDetailsDocument: TypedDocumentNode<
  T.JobPollDetails,
  T.JobPollDetailsVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobPollDetails' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'job' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'JobDetailsThatCanChangeFragment' },
              },
            ],
          },
        },
      ],
    },
  },
  JobDetailsThatCanChangeFragment,
);
export const useJobPollDetails = (
  options: Apollo.QueryHookOptions<T.JobPollDetails, T.JobPollDetailsVariables> &
    ({ variables: T.JobPollDetailsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobPollDetails, T.JobPollDetailsVariables>(JobPollDetailsDocument, options);
export const useJobPollDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobPollDetails, T.JobPollDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.JobPollDetails, T.JobPollDetailsVariables>(JobPollDetailsDocument, options);
export const JobExistsDocument: TypedDocumentNode<T.JobExists, T.JobExistsVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'JobExists' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'job' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
    ],
  },
});
export const useJobExists = (
  options: Apollo.QueryHookOptions<T.JobExists, T.JobExistsVariables> &
    ({ variables: T.JobExistsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobExists, T.JobExistsVariables>(JobExistsDocument, options);
export const useJobExistsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobExists, T.JobExistsVariables>,
) => Apollo.useLazyQuery<T.JobExists, T.JobExistsVariables>(JobExistsDocument, options);
export const JobAddressDocument: TypedDocumentNode<T.JobAddress, T.JobAddressVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'JobAddress' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'job' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'address' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useJobAddress = (
  options: Apollo.QueryHookOptions<T.JobAddress, T.JobAddressVariables> &
    ({ variables: T.JobAddressVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobAddress, T.JobAddressVariables>(JobAddressDocument, options);
export const useJobAddressLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobAddress, T.JobAddressVariables>,
) => Apollo.useLazyQuery<T.JobAddress, T.JobAddressVariables>(JobAddressDocument, options);
export const JobTrackingDetailsDocument: TypedDocumentNode<
  T.JobTrackingDetails,
  T.JobTrackingDetailsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'JobTrackingDetails' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'job' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'brand' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'name' } }],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'address' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'type' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'group' } },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'appointmentId' } },
          ],
        },
      },
    ],
  },
});
export const useJobTrackingDetails = (
  options: Apollo.QueryHookOptions<T.JobTrackingDetails, T.JobTrackingDetailsVariables> &
    ({ variables: T.JobTrackingDetailsVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.JobTrackingDetails, T.JobTrackingDetailsVariables>(
    JobTrackingDetailsDocument,
    options,
  );
export const useJobTrackingDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobTrackingDetails, T.JobTrackingDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.JobTrackingDetails, T.JobTrackingDetailsVariables>(
    JobTrackingDetailsDocument,
    options,
  );
export const JobHistoriesDocument: TypedDocumentNode<T.JobHistories, T.JobHistoriesVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobHistories' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobHistory' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'appointmentDate' } },
              { kind: 'Field', name: { kind: 'Name', value: 'faultFound' } },
              { kind: 'Field', name: { kind: 'Name', value: 'actionTaken' } },
              { kind: 'Field', name: { kind: 'Name', value: 'partsReplaced' } },
              { kind: 'Field', name: { kind: 'Name', value: 'jobTypeGroup' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'tags' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'style' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
);
export const useJobHistories = (
  options: Apollo.QueryHookOptions<T.JobHistories, T.JobHistoriesVariables> &
    ({ variables: T.JobHistoriesVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobHistories, T.JobHistoriesVariables>(JobHistoriesDocument, options);
export const useJobHistoriesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobHistories, T.JobHistoriesVariables>,
) => Apollo.useLazyQuery<T.JobHistories, T.JobHistoriesVariables>(JobHistoriesDocument, options);
export const PaginatedJobsDocument: TypedDocumentNode<T.PaginatedJobs, T.PaginatedJobsVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'PaginatedJobs' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'JobFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'JobOrderBy' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'PageNumberPaging' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'repairsFirst' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'paginatedJobs' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'repairsFirst' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'repairsFirst' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'count' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'results' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'appointmentId' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const usePaginatedJobs = (
  options: Apollo.QueryHookOptions<T.PaginatedJobs, T.PaginatedJobsVariables> &
    ({ variables: T.PaginatedJobsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.PaginatedJobs, T.PaginatedJobsVariables>(PaginatedJobsDocument, options);
export const usePaginatedJobsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.PaginatedJobs, T.PaginatedJobsVariables>,
) => Apollo.useLazyQuery<T.PaginatedJobs, T.PaginatedJobsVariables>(PaginatedJobsDocument, options);
export const TradespersonJobTypesDocument: TypedDocumentNode<
  T.TradespersonJobTypes,
  T.TradespersonJobTypesVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'TradespersonJobTypes' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'jobTypes' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'duration' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useTradespersonJobTypes = (
  options?: Apollo.QueryHookOptions<T.TradespersonJobTypes, T.TradespersonJobTypesVariables>,
) =>
  Apollo.useQuery<T.TradespersonJobTypes, T.TradespersonJobTypesVariables>(
    TradespersonJobTypesDocument,
    options,
  );
export const useTradespersonJobTypesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.TradespersonJobTypes, T.TradespersonJobTypesVariables>,
) =>
  Apollo.useLazyQuery<T.TradespersonJobTypes, T.TradespersonJobTypesVariables>(
    TradespersonJobTypesDocument,
    options,
  );
export const SetJobDetailsDocument: TypedDocumentNode<T.SetJobDetails, T.SetJobDetailsVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'SetJobDetails' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'data' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'JobDetailsInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'setJobDetails' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'data' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'data' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'job' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'brand' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [{ kind: 'Field', name: { kind: 'Name', value: 'name' } }],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'type' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'group' } },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'appointment' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'address' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'line1' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'line2' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'town' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'postcode' } },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'contactList' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'contactType' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'tags' } },
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'phoneNumberList' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                                { kind: 'Field', name: { kind: 'Name', value: 'phoneNumber' } },
                                {
                                  kind: 'Field',
                                  name: { kind: 'Name', value: 'originallyEnteredAs' },
                                },
                                { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                              ],
                            },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const useSetJobDetails = (
  options?: Apollo.useMutation.Options<T.SetJobDetails, T.SetJobDetailsVariables>,
) => Apollo.useMutation<T.SetJobDetails, T.SetJobDetailsVariables>(SetJobDetailsDocument, options);
export const SetJobNotesDocument: TypedDocumentNode<T.SetJobNotes, T.SetJobNotesVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetJobNotes' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'notes' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setJobNotes' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'notes' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'notes' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'job' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'notes' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useSetJobNotes = (
  options?: Apollo.useMutation.Options<T.SetJobNotes, T.SetJobNotesVariables>,
) => Apollo.useMutation<T.SetJobNotes, T.SetJobNotesVariables>(SetJobNotesDocument, options);
export const SetJobCostsPreApprovalDocument: TypedDocumentNode<
  T.SetJobCostsPreApproval,
  T.SetJobCostsPreApprovalVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetJobCostsPreApproval' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'data' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'JobCostsPreApprovalInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setJobCostsPreApproval' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'data' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'data' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'job' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useSetJobCostsPreApproval = (
  options?: Apollo.useMutation.Options<T.SetJobCostsPreApproval, T.SetJobCostsPreApprovalVariables>,
) =>
  Apollo.useMutation<T.SetJobCostsPreApproval, T.SetJobCostsPreApprovalVariables>(
    SetJobCostsPreApprovalDocument,
    options,
  );
export const UpdateJobDurationAndStartTimeDocument: TypedDocumentNode<
  T.UpdateJobDurationAndStartTime,
  T.UpdateJobDurationAndStartTimeVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'UpdateJobDurationAndStartTime' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'NamedType',
          name: { kind: 'Name', value: 'UpdateJobDurationAndStartTimeInput' },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'updateJobDurationAndStartTime' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'job' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'duration' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'startLabel' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useUpdateJobDurationAndStartTime = (
  options?: Apollo.useMutation.Options<
    T.UpdateJobDurationAndStartTime,
    T.UpdateJobDurationAndStartTimeVariables
  >,
) =>
  Apollo.useMutation<T.UpdateJobDurationAndStartTime, T.UpdateJobDurationAndStartTimeVariables>(
    UpdateJobDurationAndStartTimeDocument,
    options,
  );
export const UpdateJobTypeDocument: TypedDocumentNode<T.UpdateJobType, T.UpdateJobTypeVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'UpdateJobType' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'UpdateJobTypeInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'updateJobType' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'jobType' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'duration' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const useUpdateJobType = (
  options?: Apollo.useMutation.Options<T.UpdateJobType, T.UpdateJobTypeVariables>,
) => Apollo.useMutation<T.UpdateJobType, T.UpdateJobTypeVariables>(UpdateJobTypeDocument, options);
export const CompleteJobDocument: TypedDocumentNode<T.CompleteJob, T.CompleteJobVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'CompleteJob' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'completeJob' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'job' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'completedBy' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCompleteJob = (
  options?: Apollo.useMutation.Options<T.CompleteJob, T.CompleteJobVariables>,
) => Apollo.useMutation<T.CompleteJob, T.CompleteJobVariables>(CompleteJobDocument, options);
export const MarkJobAsIncompleteDocument: TypedDocumentNode<
  T.MarkJobAsIncomplete,
  T.MarkJobAsIncompleteVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'MarkJobAsIncomplete' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'markJobAsIncomplete' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'job' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'completedAt' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'completedBy' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useMarkJobAsIncomplete = (
  options?: Apollo.useMutation.Options<T.MarkJobAsIncomplete, T.MarkJobAsIncompleteVariables>,
) =>
  Apollo.useMutation<T.MarkJobAsIncomplete, T.MarkJobAsIncompleteVariables>(
    MarkJobAsIncompleteDocument,
    options,
  );
export const DeclineJobDocument: TypedDocumentNode<T.DeclineJob, T.DeclineJobVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DeclineJob' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'declineJob' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
    ],
  },
});
export const useDeclineJob = (
  options?: Apollo.useMutation.Options<T.DeclineJob, T.DeclineJobVariables>,
) => Apollo.useMutation<T.DeclineJob, T.DeclineJobVariables>(DeclineJobDocument, options);
export const DeclineJobsDocument: TypedDocumentNode<T.DeclineJobs, T.DeclineJobsVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DeclineJobs' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'declineJobs' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'ids' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'ids' } }],
        },
      },
    ],
  },
});
export const useDeclineJobs = (
  options?: Apollo.useMutation.Options<T.DeclineJobs, T.DeclineJobsVariables>,
) => Apollo.useMutation<T.DeclineJobs, T.DeclineJobsVariables>(DeclineJobsDocument, options);
export const NoAccessJobsDocument: TypedDocumentNode<T.NoAccessJobs, T.NoAccessJobsVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'NoAccessJobs' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
        type: {
          kind: 'NonNullType',
          type: {
            kind: 'ListType',
            type: {
              kind: 'NonNullType',
              type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
            },
          },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'noAccessJobs' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'ids' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'Field', name: { kind: 'Name', value: 'ids' } }],
          },
        },
      ],
    },
  },
);
export const useNoAccessJobs = (
  options?: Apollo.useMutation.Options<T.NoAccessJobs, T.NoAccessJobsVariables>,
) => Apollo.useMutation<T.NoAccessJobs, T.NoAccessJobsVariables>(NoAccessJobsDocument, options);
export const DeleteJobDocument: TypedDocumentNode<T.DeleteJob, T.DeleteJobVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DeleteJob' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'deleteJob' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
    ],
  },
});
export const useDeleteJob = (
  options?: Apollo.useMutation.Options<T.DeleteJob, T.DeleteJobVariables>,
) => Apollo.useMutation<T.DeleteJob, T.DeleteJobVariables>(DeleteJobDocument, options);
export const JobDetailsDocument: TypedDocumentNode<T.JobDetails, T.JobDetailsVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobDetails' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'job' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'jobSheet' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'FragmentSpread', name: { kind: 'Name', value: 'JobSheetFragment' } },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoice' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'paidAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'invoicedAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'disputedAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'jobReferenceId' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'disputes' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'message' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'acceptedAt' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'resolvedAt' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'isAcceptable' } },
                        ],
                      },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'appointment' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'jobId' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'windowStart' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'windowEnd' } },
                  ],
                },
              },
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'JobDetailsFragment' } },
            ],
          },
        },
      ],
    },
  },
  JobSheetFragment,
  JobDetailsFragment,
);
export const useJobDetails = (
  options: Apollo.QueryHookOptions<T.JobDetails, T.JobDetailsVariables> &
    ({ variables: T.JobDetailsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobDetails, T.JobDetailsVariables>(JobDetailsDocument, options);
export const useJobDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobDetails, T.JobDetailsVariables>,
) => Apollo.useLazyQuery<T.JobDetails, T.JobDetailsVariables>(JobDetailsDocument, options);
export const JobPollFullDetailsDocument: TypedDocumentNode<
  T.JobPollFullDetails,
  T.JobPollFullDetailsVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobPollFullDetails' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'job' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'JobDetailsThatCanChangeFragment' },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoice' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'paidAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'invoicedAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'disputedAt' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'jobReferenceId' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'disputes' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'message' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'acceptedAt' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'resolvedAt' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'isAcceptable' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  JobDetailsThatCanChangeFragment,
);
export const useJobPollFullDetails = (
  options: Apollo.QueryHookOptions<T.JobPollFullDetails, T.JobPollFullDetailsVariables> &
    ({ variables: T.JobPollFullDetailsVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.JobPollFullDetails, T.JobPollFullDetailsVariables>(
    JobPollFullDetailsDocument,
    options,
  );
export const useJobPollFullDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobPollFullDetails, T.JobPollFullDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.JobPollFullDetails, T.JobPollFullDetailsVariables>(
    JobPollFullDetailsDocument,
    options,
  );
export const JobInvoicingDetailsDocument: TypedDocumentNode<
  T.JobInvoicingDetails,
  T.JobInvoicingDetailsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'JobInvoicingDetails' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'job' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'invoicingDetails' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'rates' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'unit' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'amount' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'currency' } },
                      ],
                    },
                  },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'partMarkup' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'rate' } },
                      ],
                    },
                  },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'vat' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'rate' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'registered' } },
                      ],
                    },
                  },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'invoicingRateId' } },
          ],
        },
      },
    ],
  },
});
export const useJobInvoicingDetails = (
  options: Apollo.QueryHookOptions<T.JobInvoicingDetails, T.JobInvoicingDetailsVariables> &
    ({ variables: T.JobInvoicingDetailsVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.JobInvoicingDetails, T.JobInvoicingDetailsVariables>(
    JobInvoicingDetailsDocument,
    options,
  );
export const useJobInvoicingDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobInvoicingDetails, T.JobInvoicingDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.JobInvoicingDetails, T.JobInvoicingDetailsVariables>(
    JobInvoicingDetailsDocument,
    options,
  );
export const JobSheetDetailsDocument: TypedDocumentNode<
  T.JobSheetDetails,
  T.JobSheetDetailsVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'JobSheetDetails' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'jobSheet' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'JobSheetFragment' } },
            ],
          },
        },
      ],
    },
  },
  JobSheetFragment,
);
export const useJobSheetDetails = (
  options: Apollo.QueryHookOptions<T.JobSheetDetails, T.JobSheetDetailsVariables> &
    ({ variables: T.JobSheetDetailsVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.JobSheetDetails, T.JobSheetDetailsVariables>(JobSheetDetailsDocument, options);
export const useJobSheetDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobSheetDetails, T.JobSheetDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.JobSheetDetails, T.JobSheetDetailsVariables>(
    JobSheetDetailsDocument,
    options,
  );
export const JobSheetReportDocument: TypedDocumentNode<
  T.JobSheetReport,
  T.JobSheetReportVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'JobSheetReport' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'jobSheet' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'report' } },
          ],
        },
      },
    ],
  },
});
export const useJobSheetReport = (
  options: Apollo.QueryHookOptions<T.JobSheetReport, T.JobSheetReportVariables> &
    ({ variables: T.JobSheetReportVariables } | { skip: boolean }),
) => Apollo.useQuery<T.JobSheetReport, T.JobSheetReportVariables>(JobSheetReportDocument, options);
export const useJobSheetReportLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.JobSheetReport, T.JobSheetReportVariables>,
) =>
  Apollo.useLazyQuery<T.JobSheetReport, T.JobSheetReportVariables>(JobSheetReportDocument, options);
export const StartJobTravelDocument: TypedDocumentNode<
  T.StartJobTravel,
  T.StartJobTravelVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'StartJobTravel' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'startJobTravel' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'startedTravelAt' } },
          ],
        },
      },
    ],
  },
});
export const useStartJobTravel = (
  options?: Apollo.useMutation.Options<T.StartJobTravel, T.StartJobTravelVariables>,
) =>
  Apollo.useMutation<T.StartJobTravel, T.StartJobTravelVariables>(StartJobTravelDocument, options);
export const StartJobDocument: TypedDocumentNode<T.StartJob, T.StartJobVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'StartJob' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'startJob' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'startedAt' } },
          ],
        },
      },
    ],
  },
});
export const useStartJob = (
  options?: Apollo.useMutation.Options<T.StartJob, T.StartJobVariables>,
) => Apollo.useMutation<T.StartJob, T.StartJobVariables>(StartJobDocument, options);
export const SetJobSheetReportDocument: TypedDocumentNode<
  T.SetJobSheetReport,
  T.SetJobSheetReportVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetJobSheetReport' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'report' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'JSON' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setJobSheetReport' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'report' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'report' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'report' } },
          ],
        },
      },
    ],
  },
});
export const useSetJobSheetReport = (
  options?: Apollo.useMutation.Options<T.SetJobSheetReport, T.SetJobSheetReportVariables>,
) =>
  Apollo.useMutation<T.SetJobSheetReport, T.SetJobSheetReportVariables>(
    SetJobSheetReportDocument,
    options,
  );
export const SubmitJobSheetDocument: TypedDocumentNode<
  T.SubmitJobSheet,
  T.SubmitJobSheetVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SubmitJobSheet' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'submitJobSheet' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'submittedAt' } },
          ],
        },
      },
    ],
  },
});
export const useSubmitJobSheet = (
  options?: Apollo.useMutation.Options<T.SubmitJobSheet, T.SubmitJobSheetVariables>,
) =>
  Apollo.useMutation<T.SubmitJobSheet, T.SubmitJobSheetVariables>(SubmitJobSheetDocument, options);
export const AcceptDisputeDocument: TypedDocumentNode<T.AcceptDispute, T.AcceptDisputeVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'AcceptDispute' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'acceptDispute' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'dispute' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'acceptedAt' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const useAcceptDispute = (
  options?: Apollo.useMutation.Options<T.AcceptDispute, T.AcceptDisputeVariables>,
) => Apollo.useMutation<T.AcceptDispute, T.AcceptDisputeVariables>(AcceptDisputeDocument, options);
export const GetNotificationsDocument: TypedDocumentNode<
  T.GetNotifications,
  T.GetNotificationsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetNotifications' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'NotificationsFilter' } },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'Paging' } },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'apolloQueryKey' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'notifications' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                },
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'paging' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                },
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'apolloQueryKey' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'apolloQueryKey' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'edges' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        {
                          kind: 'Field',
                          name: { kind: 'Name', value: 'node' },
                          selectionSet: {
                            kind: 'SelectionSet',
                            selections: [
                              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
                              { kind: 'Field', name: { kind: 'Name', value: 'context' } },
                            ],
                          },
                        },
                      ],
                    },
                  },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'pageInfo' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetNotifications = (
  options?: Apollo.QueryHookOptions<T.GetNotifications, T.GetNotificationsVariables>,
) =>
  Apollo.useQuery<T.GetNotifications, T.GetNotificationsVariables>(
    GetNotificationsDocument,
    options,
  );
export const useGetNotificationsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetNotifications, T.GetNotificationsVariables>,
) =>
  Apollo.useLazyQuery<T.GetNotifications, T.GetNotificationsVariables>(
    GetNotificationsDocument,
    options,
  );
export const GetNotificationsSettingsDocument: TypedDocumentNode<
  T.GetNotificationsSettings,
  T.GetNotificationsSettingsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetNotificationsSettings' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'notificationsSettings' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'topic' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'displayName' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'emailEnabled' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'pushEnabled' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetNotificationsSettings = (
  options?: Apollo.QueryHookOptions<
    T.GetNotificationsSettings,
    T.GetNotificationsSettingsVariables
  >,
) =>
  Apollo.useQuery<T.GetNotificationsSettings, T.GetNotificationsSettingsVariables>(
    GetNotificationsSettingsDocument,
    options,
  );
export const useGetNotificationsSettingsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<
    T.GetNotificationsSettings,
    T.GetNotificationsSettingsVariables
  >,
) =>
  Apollo.useLazyQuery<T.GetNotificationsSettings, T.GetNotificationsSettingsVariables>(
    GetNotificationsSettingsDocument,
    options,
  );
export const UpdateNotificationSettingsDocument: TypedDocumentNode<
  T.UpdateNotificationSettings,
  T.UpdateNotificationSettingsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'UpdateNotificationSettings' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'NotificationSettingsInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'updateNotificationSettings' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'topic' } },
            { kind: 'Field', name: { kind: 'Name', value: 'displayName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'emailEnabled' } },
            { kind: 'Field', name: { kind: 'Name', value: 'pushEnabled' } },
          ],
        },
      },
    ],
  },
});
export const useUpdateNotificationSettings = (
  options?: Apollo.useMutation.Options<
    T.UpdateNotificationSettings,
    T.UpdateNotificationSettingsVariables
  >,
) =>
  Apollo.useMutation<T.UpdateNotificationSettings, T.UpdateNotificationSettingsVariables>(
    UpdateNotificationSettingsDocument,
    options,
  );
export const CompletedTrainTracksDocument: TypedDocumentNode<
  T.CompletedTrainTracks,
  T.CompletedTrainTracksVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'CompletedTrainTracks' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'trainTracks' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useCompletedTrainTracks = (
  options?: Apollo.QueryHookOptions<T.CompletedTrainTracks, T.CompletedTrainTracksVariables>,
) =>
  Apollo.useQuery<T.CompletedTrainTracks, T.CompletedTrainTracksVariables>(
    CompletedTrainTracksDocument,
    options,
  );
export const useCompletedTrainTracksLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.CompletedTrainTracks, T.CompletedTrainTracksVariables>,
) =>
  Apollo.useLazyQuery<T.CompletedTrainTracks, T.CompletedTrainTracksVariables>(
    CompletedTrainTracksDocument,
    options,
  );
export const RecordTrainTracksActivityDocument: TypedDocumentNode<
  T.RecordTrainTracksActivity,
  T.RecordTrainTracksActivityVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RecordTrainTracksActivity' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'keys' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'recordTrainTracksActivity' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'keys' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'keys' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'trainTracks' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useRecordTrainTracksActivity = (
  options?: Apollo.useMutation.Options<
    T.RecordTrainTracksActivity,
    T.RecordTrainTracksActivityVariables
  >,
) =>
  Apollo.useMutation<T.RecordTrainTracksActivity, T.RecordTrainTracksActivityVariables>(
    RecordTrainTracksActivityDocument,
    options,
  );
export const RemoveTrainTracksActivityDocument: TypedDocumentNode<
  T.RemoveTrainTracksActivity,
  T.RemoveTrainTracksActivityVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RemoveTrainTracksActivity' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'removeTrainTracksActivity' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'ids' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'ids' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'trainTracks' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'activity' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'key' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useRemoveTrainTracksActivity = (
  options?: Apollo.useMutation.Options<
    T.RemoveTrainTracksActivity,
    T.RemoveTrainTracksActivityVariables
  >,
) =>
  Apollo.useMutation<T.RemoveTrainTracksActivity, T.RemoveTrainTracksActivityVariables>(
    RemoveTrainTracksActivityDocument,
    options,
  );
export const GetPrivateJobsInterestDocument: TypedDocumentNode<
  T.GetPrivateJobsInterest,
  T.GetPrivateJobsInterestVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetPrivateJobsInterest' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'privateJobsInterest' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'optedInAt' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'onWaitListAt' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'numberOfDaysRemaining' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetPrivateJobsInterest = (
  options?: Apollo.QueryHookOptions<T.GetPrivateJobsInterest, T.GetPrivateJobsInterestVariables>,
) =>
  Apollo.useQuery<T.GetPrivateJobsInterest, T.GetPrivateJobsInterestVariables>(
    GetPrivateJobsInterestDocument,
    options,
  );
export const useGetPrivateJobsInterestLazyQuery = (
  options?: Apollo.useLazyQuery.Options<
    T.GetPrivateJobsInterest,
    T.GetPrivateJobsInterestVariables
  >,
) =>
  Apollo.useLazyQuery<T.GetPrivateJobsInterest, T.GetPrivateJobsInterestVariables>(
    GetPrivateJobsInterestDocument,
    options,
  );
export const PrivateJobsInterestOptInDocument: TypedDocumentNode<
  T.PrivateJobsInterestOptIn,
  T.PrivateJobsInterestOptInVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'PrivateJobsInterestOptIn' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'privateJobsInterestOptIn' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'optedInAt' } },
            { kind: 'Field', name: { kind: 'Name', value: 'onWaitListAt' } },
            { kind: 'Field', name: { kind: 'Name', value: 'numberOfDaysRemaining' } },
          ],
        },
      },
    ],
  },
});
export const usePrivateJobsInterestOptIn = (
  options?: Apollo.useMutation.Options<
    T.PrivateJobsInterestOptIn,
    T.PrivateJobsInterestOptInVariables
  >,
) =>
  Apollo.useMutation<T.PrivateJobsInterestOptIn, T.PrivateJobsInterestOptInVariables>(
    PrivateJobsInterestOptInDocument,
    options,
  );
export const PrivateJobsInterestOnWaitListDocument: TypedDocumentNode<
  T.PrivateJobsInterestOnWaitList,
  T.PrivateJobsInterestOnWaitListVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'PrivateJobsInterestOnWaitList' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'privateJobsInterestOnWaitList' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'optedInAt' } },
            { kind: 'Field', name: { kind: 'Name', value: 'onWaitListAt' } },
            { kind: 'Field', name: { kind: 'Name', value: 'numberOfDaysRemaining' } },
          ],
        },
      },
    ],
  },
});
export const usePrivateJobsInterestOnWaitList = (
  options?: Apollo.useMutation.Options<
    T.PrivateJobsInterestOnWaitList,
    T.PrivateJobsInterestOnWaitListVariables
  >,
) =>
  Apollo.useMutation<T.PrivateJobsInterestOnWaitList, T.PrivateJobsInterestOnWaitListVariables>(
    PrivateJobsInterestOnWaitListDocument,
    options,
  );
export const GetSuggestionsDocument: TypedDocumentNode<
  T.GetSuggestions,
  T.GetSuggestionsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetSuggestions' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'suggestions' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'text' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'icon' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'colour' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'isDismissable' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'minAppVersion' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'maxAppVersion' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'url' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetSuggestions = (
  options?: Apollo.QueryHookOptions<T.GetSuggestions, T.GetSuggestionsVariables>,
) => Apollo.useQuery<T.GetSuggestions, T.GetSuggestionsVariables>(GetSuggestionsDocument, options);
export const useGetSuggestionsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetSuggestions, T.GetSuggestionsVariables>,
) =>
  Apollo.useLazyQuery<T.GetSuggestions, T.GetSuggestionsVariables>(GetSuggestionsDocument, options);
export const DismissSuggestionDocument: TypedDocumentNode<
  T.DismissSuggestion,
  T.DismissSuggestionVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DismissSuggestion' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'dismissSuggestion' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
    ],
  },
});
export const useDismissSuggestion = (
  options?: Apollo.useMutation.Options<T.DismissSuggestion, T.DismissSuggestionVariables>,
) =>
  Apollo.useMutation<T.DismissSuggestion, T.DismissSuggestionVariables>(
    DismissSuggestionDocument,
    options,
  );
export const AppConfigurationDocument: TypedDocumentNode<
  T.AppConfiguration,
  T.AppConfigurationVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'AppConfiguration' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'configuration' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'DAILY_SLOT_SHAPE' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'startTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'endTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'queryStartTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'queryEndTime' } },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'SLOT_RATING' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'recommendedThreshold' } },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'GQL_CONFIG' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'pollInterval' } }],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'TERMS_AND_CONDITIONS' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'url' } },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'SAVE_TIME_AUTOBOOKING_JOB_THRESHOLD' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'MARKETING' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'text' } },
                ],
              },
            },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'INTEGRATIONS' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'quickbooks' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [{ kind: 'Field', name: { kind: 'Name', value: 'connected' } }],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useAppConfiguration = (
  options?: Apollo.QueryHookOptions<T.AppConfiguration, T.AppConfigurationVariables>,
) =>
  Apollo.useQuery<T.AppConfiguration, T.AppConfigurationVariables>(
    AppConfigurationDocument,
    options,
  );
export const useAppConfigurationLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.AppConfiguration, T.AppConfigurationVariables>,
) =>
  Apollo.useLazyQuery<T.AppConfiguration, T.AppConfigurationVariables>(
    AppConfigurationDocument,
    options,
  );
export const TradespersonDetailsDocument: TypedDocumentNode<
  T.TradespersonDetails,
  T.TradespersonDetailsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'TradespersonDetails' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
            { kind: 'Field', name: { kind: 'Name', value: 'companyName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'fullName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
            { kind: 'Field', name: { kind: 'Name', value: 'maxTravelTime' } },
            { kind: 'Field', name: { kind: 'Name', value: 'bankAccountNumber' } },
            { kind: 'Field', name: { kind: 'Name', value: 'bankAccountName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'bankSortCode' } },
            { kind: 'Field', name: { kind: 'Name', value: 'bankInstitutionName' } },
            { kind: 'Field', name: { kind: 'Name', value: 'taxEnabled' } },
            { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
            { kind: 'Field', name: { kind: 'Name', value: 'taxRegistrationNumber' } },
            { kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } },
            { kind: 'Field', name: { kind: 'Name', value: 'hasAcceptedLatestTerms' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'counters' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'nextNumber' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'counterName' } },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'companyLogoUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'signatureUrl' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'consent' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'consentId' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'consentModelClass' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useTradespersonDetails = (
  options?: Apollo.QueryHookOptions<T.TradespersonDetails, T.TradespersonDetailsVariables>,
) =>
  Apollo.useQuery<T.TradespersonDetails, T.TradespersonDetailsVariables>(
    TradespersonDetailsDocument,
    options,
  );
export const useTradespersonDetailsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.TradespersonDetails, T.TradespersonDetailsVariables>,
) =>
  Apollo.useLazyQuery<T.TradespersonDetails, T.TradespersonDetailsVariables>(
    TradespersonDetailsDocument,
    options,
  );
export const TradespersonCreatedAtDocument: TypedDocumentNode<
  T.TradespersonCreatedAt,
  T.TradespersonCreatedAtVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'TradespersonCreatedAt' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'createdAt' } },
          ],
        },
      },
    ],
  },
});
export const useTradespersonCreatedAt = (
  options?: Apollo.QueryHookOptions<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>,
) =>
  Apollo.useQuery<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>(
    TradespersonCreatedAtDocument,
    options,
  );
export const useTradespersonCreatedAtLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>,
) =>
  Apollo.useLazyQuery<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>(
    TradespersonCreatedAtDocument,
    options,
  );
export const SetProfileDocument: TypedDocumentNode<T.SetProfile, T.SetProfileVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SetProfile' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ProfileInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'setProfile' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'updates' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'updates' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tradesperson' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'maxJobsPerSlot' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'maxTravelTime' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'bankAccountNumber' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'bankAccountName' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'bankSortCode' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'bankInstitutionName' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'companyLogoUrl' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'taxEnabled' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'taxPercentage' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'taxRegistrationNumber' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'signatureUrl' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useSetProfile = (
  options?: Apollo.useMutation.Options<T.SetProfile, T.SetProfileVariables>,
) => Apollo.useMutation<T.SetProfile, T.SetProfileVariables>(SetProfileDocument, options);
export const GiveConsentDocument: TypedDocumentNode<T.GiveConsent, T.GiveConsentVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'GiveConsent' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'consent' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'Consent' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'giveConsent' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'consent' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'consent' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tradesperson' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'hasAcceptedLatestTerms' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGiveConsent = (
  options?: Apollo.useMutation.Options<T.GiveConsent, T.GiveConsentVariables>,
) => Apollo.useMutation<T.GiveConsent, T.GiveConsentVariables>(GiveConsentDocument, options);
export const PartnerSettingsDocument: TypedDocumentNode<
  T.PartnerSettings,
  T.PartnerSettingsVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'PartnerSettings' },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'partners' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'FragmentSpread', name: { kind: 'Name', value: 'PartnerFragment' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  PartnerFragment,
);
export const usePartnerSettings = (
  options?: Apollo.QueryHookOptions<T.PartnerSettings, T.PartnerSettingsVariables>,
) =>
  Apollo.useQuery<T.PartnerSettings, T.PartnerSettingsVariables>(PartnerSettingsDocument, options);
export const usePartnerSettingsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.PartnerSettings, T.PartnerSettingsVariables>,
) =>
  Apollo.useLazyQuery<T.PartnerSettings, T.PartnerSettingsVariables>(
    PartnerSettingsDocument,
    options,
  );
export const PartnerStatusDocument: TypedDocumentNode<T.PartnerStatus, T.PartnerStatusVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'PartnerStatus' },
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'partners' },
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'status' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'messageForResolution' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'availableAction' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const usePartnerStatus = (
  options?: Apollo.QueryHookOptions<T.PartnerStatus, T.PartnerStatusVariables>,
) => Apollo.useQuery<T.PartnerStatus, T.PartnerStatusVariables>(PartnerStatusDocument, options);
export const usePartnerStatusLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.PartnerStatus, T.PartnerStatusVariables>,
) => Apollo.useLazyQuery<T.PartnerStatus, T.PartnerStatusVariables>(PartnerStatusDocument, options);
export const QuickBooksAuthUrlDocument: TypedDocumentNode<
  T.QuickBooksAuthUrl,
  T.QuickBooksAuthUrlVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'QuickBooksAuthUrl' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'quickBooksAuthUrl' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'authUrl' } }],
        },
      },
    ],
  },
});
export const useQuickBooksAuthUrl = (
  options?: Apollo.QueryHookOptions<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>,
) =>
  Apollo.useQuery<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>(
    QuickBooksAuthUrlDocument,
    options,
  );
export const useQuickBooksAuthUrlLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>,
) =>
  Apollo.useLazyQuery<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>(
    QuickBooksAuthUrlDocument,
    options,
  );
export const RevokeQuickBooksAuthDocument: TypedDocumentNode<
  T.RevokeQuickBooksAuth,
  T.RevokeQuickBooksAuthVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RevokeQuickBooksAuth' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [{ kind: 'Field', name: { kind: 'Name', value: 'revokeQuickBooksAuth' } }],
  },
});
export const useRevokeQuickBooksAuth = (
  options?: Apollo.useMutation.Options<T.RevokeQuickBooksAuth, T.RevokeQuickBooksAuthVariables>,
) =>
  Apollo.useMutation<T.RevokeQuickBooksAuth, T.RevokeQuickBooksAuthVariables>(
    RevokeQuickBooksAuthDocument,
    options,
  );
export const QuotesDocument: TypedDocumentNode<T.Quotes, T.QuotesVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'Quotes' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Paging' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quotes' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'groupBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                {
                                  kind: 'FragmentSpread',
                                  name: { kind: 'Name', value: 'QuoteCardQuoteFragment' },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'pageInfo' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  QuoteCardQuoteFragment,
);
export const useQuotes = (options?: Apollo.QueryHookOptions<T.Quotes, T.QuotesVariables>) =>
  Apollo.useQuery<T.Quotes, T.QuotesVariables>(QuotesDocument, options);
export const useQuotesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.Quotes, T.QuotesVariables>,
) => Apollo.useLazyQuery<T.Quotes, T.QuotesVariables>(QuotesDocument, options);
export const GetQuotesV2Document: TypedDocumentNode<T.GetQuotesV2, T.GetQuotesV2Variables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetQuotesV2' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteOrderBy' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'PageNumberPaging' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quotesV2' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'groupBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filters' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'count' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'results' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'FragmentSpread',
                            name: { kind: 'Name', value: 'QuoteCardQuoteFragment' },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  QuoteCardQuoteFragment,
);
export const useGetQuotesV2 = (
  options: Apollo.QueryHookOptions<T.GetQuotesV2, T.GetQuotesV2Variables> &
    ({ variables: T.GetQuotesV2Variables } | { skip: boolean }),
) => Apollo.useQuery<T.GetQuotesV2, T.GetQuotesV2Variables>(GetQuotesV2Document, options);
export const useGetQuotesV2LazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetQuotesV2, T.GetQuotesV2Variables>,
) => Apollo.useLazyQuery<T.GetQuotesV2, T.GetQuotesV2Variables>(GetQuotesV2Document, options);
export const GetQuoteDocument: TypedDocumentNode<T.GetQuote, T.GetQuoteVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetQuote' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quote' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'id' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: { kind: 'Name', value: 'EditQuoteScreenQuoteFragment' },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  EditQuoteScreenQuoteFragment,
);
export const useGetQuote = (
  options: Apollo.QueryHookOptions<T.GetQuote, T.GetQuoteVariables> &
    ({ variables: T.GetQuoteVariables } | { skip: boolean }),
) => Apollo.useQuery<T.GetQuote, T.GetQuoteVariables>(GetQuoteDocument, options);
export const useGetQuoteLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetQuote, T.GetQuoteVariables>,
) => Apollo.useLazyQuery<T.GetQuote, T.GetQuoteVariables>(GetQuoteDocument, options);
export const CreateQuoteDocument: TypedDocumentNode<T.CreateQuote, T.CreateQuoteVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'CreateQuote' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'createQuote' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'QuoteFragment' } },
            ],
          },
        },
      ],
    },
  },
  QuoteFragment,
);
export const useCreateQuote = (
  options?: Apollo.useMutation.Options<T.CreateQuote, T.CreateQuoteVariables>,
) => Apollo.useMutation<T.CreateQuote, T.CreateQuoteVariables>(CreateQuoteDocument, options);
export const UpdateQuoteDocument: TypedDocumentNode<T.UpdateQuote, T.UpdateQuoteVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'UpdateQuote' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'updateQuote' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'QuoteFragment' } },
            ],
          },
        },
      ],
    },
  },
  QuoteFragment,
);
export const useUpdateQuote = (
  options?: Apollo.useMutation.Options<T.UpdateQuote, T.UpdateQuoteVariables>,
) => Apollo.useMutation<T.UpdateQuote, T.UpdateQuoteVariables>(UpdateQuoteDocument, options);
export const DeleteQuoteDocument: TypedDocumentNode<T.DeleteQuote, T.DeleteQuoteVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DeleteQuote' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'deleteQuote' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
        },
      },
    ],
  },
});
export const useDeleteQuote = (
  options?: Apollo.useMutation.Options<T.DeleteQuote, T.DeleteQuoteVariables>,
) => Apollo.useMutation<T.DeleteQuote, T.DeleteQuoteVariables>(DeleteQuoteDocument, options);
export const MarkQuoteAsSentDocument: TypedDocumentNode<
  T.MarkQuoteAsSent,
  T.MarkQuoteAsSentVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'MarkQuoteAsSent' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'markQuoteAsSent' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tags' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'style' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                ],
              },
            },
            { kind: 'Field', name: { kind: 'Name', value: 'status' } },
          ],
        },
      },
    ],
  },
});
export const useMarkQuoteAsSent = (
  options?: Apollo.useMutation.Options<T.MarkQuoteAsSent, T.MarkQuoteAsSentVariables>,
) =>
  Apollo.useMutation<T.MarkQuoteAsSent, T.MarkQuoteAsSentVariables>(
    MarkQuoteAsSentDocument,
    options,
  );
export const GenerateQuotePdfDocument: TypedDocumentNode<
  T.GenerateQuotePdf,
  T.GenerateQuotePdfVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'GenerateQuotePdf' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'preview' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'generateQuotePdf' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'preview' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'preview' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'quoteUrl' } }],
        },
      },
    ],
  },
});
export const useGenerateQuotePdf = (
  options?: Apollo.useMutation.Options<T.GenerateQuotePdf, T.GenerateQuotePdfVariables>,
) =>
  Apollo.useMutation<T.GenerateQuotePdf, T.GenerateQuotePdfVariables>(
    GenerateQuotePdfDocument,
    options,
  );
export const GetRecordsDocument: TypedDocumentNode<T.GetRecords, T.GetRecordsVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetRecords' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Paging' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'records' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                {
                                  kind: 'FragmentSpread',
                                  name: { kind: 'Name', value: 'RecordCardRecordFragment' },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'pageInfo' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  RecordCardRecordFragment,
);
export const useGetRecords = (
  options?: Apollo.QueryHookOptions<T.GetRecords, T.GetRecordsVariables>,
) => Apollo.useQuery<T.GetRecords, T.GetRecordsVariables>(GetRecordsDocument, options);
export const useGetRecordsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetRecords, T.GetRecordsVariables>,
) => Apollo.useLazyQuery<T.GetRecords, T.GetRecordsVariables>(GetRecordsDocument, options);
export const GetRecordsV2Document: TypedDocumentNode<T.GetRecordsV2, T.GetRecordsV2Variables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetRecordsV2' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordOrderBy' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'PageNumberPaging' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'recordsV2' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'count' } },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'results' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'FragmentSpread',
                            name: { kind: 'Name', value: 'RecordCardRecordFragment' },
                          },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  RecordCardRecordFragment,
);
export const useGetRecordsV2 = (
  options: Apollo.QueryHookOptions<T.GetRecordsV2, T.GetRecordsV2Variables> &
    ({ variables: T.GetRecordsV2Variables } | { skip: boolean }),
) => Apollo.useQuery<T.GetRecordsV2, T.GetRecordsV2Variables>(GetRecordsV2Document, options);
export const useGetRecordsV2LazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetRecordsV2, T.GetRecordsV2Variables>,
) => Apollo.useLazyQuery<T.GetRecordsV2, T.GetRecordsV2Variables>(GetRecordsV2Document, options);
export const GetRecordDocument: TypedDocumentNode<T.GetRecord, T.GetRecordVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetRecord' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'record' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'id' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'FragmentSpread',
                      name: {
                        kind: 'Name',
                        value: 'RecordDetailsScreenRecordWithDefinitionFragment',
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  RecordDetailsScreenRecordWithDefinitionFragment,
);
export const useGetRecord = (
  options: Apollo.QueryHookOptions<T.GetRecord, T.GetRecordVariables> &
    ({ variables: T.GetRecordVariables } | { skip: boolean }),
) => Apollo.useQuery<T.GetRecord, T.GetRecordVariables>(GetRecordDocument, options);
export const useGetRecordLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetRecord, T.GetRecordVariables>,
) => Apollo.useLazyQuery<T.GetRecord, T.GetRecordVariables>(GetRecordDocument, options);
export const GetRecordDefinitionDocument: TypedDocumentNode<
  T.GetRecordDefinition,
  T.GetRecordDefinitionVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetRecordDefinition' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'recordType' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'recordDefinition' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'recordType' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'recordType' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'FragmentSpread', name: { kind: 'Name', value: 'RecordDefinitionFragment' } },
            ],
          },
        },
      ],
    },
  },
  RecordDefinitionFragment,
);
export const useGetRecordDefinition = (
  options: Apollo.QueryHookOptions<T.GetRecordDefinition, T.GetRecordDefinitionVariables> &
    ({ variables: T.GetRecordDefinitionVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.GetRecordDefinition, T.GetRecordDefinitionVariables>(
    GetRecordDefinitionDocument,
    options,
  );
export const useGetRecordDefinitionLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetRecordDefinition, T.GetRecordDefinitionVariables>,
) =>
  Apollo.useLazyQuery<T.GetRecordDefinition, T.GetRecordDefinitionVariables>(
    GetRecordDefinitionDocument,
    options,
  );
export const CreateRecordDocument: TypedDocumentNode<T.CreateRecord, T.CreateRecordVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'CreateRecord' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'createRecord' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'RecordDetailsScreenRecordFragment' },
              },
            ],
          },
        },
      ],
    },
  },
  RecordDetailsScreenRecordFragment,
);
export const useCreateRecord = (
  options?: Apollo.useMutation.Options<T.CreateRecord, T.CreateRecordVariables>,
) => Apollo.useMutation<T.CreateRecord, T.CreateRecordVariables>(CreateRecordDocument, options);
export const UpdateRecordDocument: TypedDocumentNode<T.UpdateRecord, T.UpdateRecordVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'UpdateRecord' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordInput' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'updateRecord' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'input' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              {
                kind: 'FragmentSpread',
                name: { kind: 'Name', value: 'RecordDetailsScreenRecordFragment' },
              },
            ],
          },
        },
      ],
    },
  },
  RecordDetailsScreenRecordFragment,
);
export const useUpdateRecord = (
  options?: Apollo.useMutation.Options<T.UpdateRecord, T.UpdateRecordVariables>,
) => Apollo.useMutation<T.UpdateRecord, T.UpdateRecordVariables>(UpdateRecordDocument, options);
export const DeleteRecordDocument: TypedDocumentNode<T.DeleteRecord, T.DeleteRecordVariables> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'mutation',
    name: { kind: 'Name', value: 'DeleteRecord' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'deleteRecord' },
          arguments: [
            {
              kind: 'Argument',
              name: { kind: 'Name', value: 'id' },
              value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
            },
          ],
          selectionSet: {
            kind: 'SelectionSet',
            selections: [{ kind: 'Field', name: { kind: 'Name', value: 'id' } }],
          },
        },
      ],
    },
  },
);
export const useDeleteRecord = (
  options?: Apollo.useMutation.Options<T.DeleteRecord, T.DeleteRecordVariables>,
) => Apollo.useMutation<T.DeleteRecord, T.DeleteRecordVariables>(DeleteRecordDocument, options);
export const MarkRecordAsSentDocument: TypedDocumentNode<
  T.MarkRecordAsSent,
  T.MarkRecordAsSentVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'MarkRecordAsSent' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'markRecordAsSent' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            { kind: 'Field', name: { kind: 'Name', value: 'sentAt' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'tags' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'name' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'label' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'style' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useMarkRecordAsSent = (
  options?: Apollo.useMutation.Options<T.MarkRecordAsSent, T.MarkRecordAsSentVariables>,
) =>
  Apollo.useMutation<T.MarkRecordAsSent, T.MarkRecordAsSentVariables>(
    MarkRecordAsSentDocument,
    options,
  );
export const GenerateRecordPdfDocument: TypedDocumentNode<
  T.GenerateRecordPdf,
  T.GenerateRecordPdfVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'GenerateRecordPdf' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'preview' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'Boolean' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'generateRecordPdf' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'id' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'id' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'preview' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'preview' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'recordUrl' } }],
        },
      },
    ],
  },
});
export const useGenerateRecordPdf = (
  options?: Apollo.useMutation.Options<T.GenerateRecordPdf, T.GenerateRecordPdfVariables>,
) =>
  Apollo.useMutation<T.GenerateRecordPdf, T.GenerateRecordPdfVariables>(
    GenerateRecordPdfDocument,
    options,
  );
export const ContactRecentFilesDocument: TypedDocumentNode<
  T.ContactRecentFiles,
  T.ContactRecentFilesVariables
> = doc(
  {
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'ContactRecentFiles' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'invoiceFilters' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'quoteFilters' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'recordFilters' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordFilter' } },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'Paging' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'invoices' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'groupBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'invoiceFilters' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                {
                                  kind: 'FragmentSpread',
                                  name: { kind: 'Name', value: 'InvoiceCardInvoiceFragment' },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'pageInfo' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                        ],
                      },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quotes' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'orderBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'orderBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'groupBy' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'groupBy' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'quoteFilters' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                {
                                  kind: 'FragmentSpread',
                                  name: { kind: 'Name', value: 'QuoteCardQuoteFragment' },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'pageInfo' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                        ],
                      },
                    },
                  ],
                },
              },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'records' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'recordFilters' } },
                  },
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'paging' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'paging' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'edges' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          {
                            kind: 'Field',
                            name: { kind: 'Name', value: 'node' },
                            selectionSet: {
                              kind: 'SelectionSet',
                              selections: [
                                {
                                  kind: 'FragmentSpread',
                                  name: { kind: 'Name', value: 'RecordCardRecordFragment' },
                                },
                              ],
                            },
                          },
                        ],
                      },
                    },
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'pageInfo' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'hasNextPage' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'nextCursor' } },
                        ],
                      },
                    },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  },
  InvoiceCardInvoiceFragment,
  QuoteCardQuoteFragment,
  RecordCardRecordFragment,
);
export const useContactRecentFiles = (
  options?: Apollo.QueryHookOptions<T.ContactRecentFiles, T.ContactRecentFilesVariables>,
) =>
  Apollo.useQuery<T.ContactRecentFiles, T.ContactRecentFilesVariables>(
    ContactRecentFilesDocument,
    options,
  );
export const useContactRecentFilesLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.ContactRecentFiles, T.ContactRecentFilesVariables>,
) =>
  Apollo.useLazyQuery<T.ContactRecentFiles, T.ContactRecentFilesVariables>(
    ContactRecentFilesDocument,
    options,
  );
export const GenerateAttachmentsPdfDocument: TypedDocumentNode<
  T.GenerateAttachmentsPdf,
  T.GenerateAttachmentsPdfVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'GenerateAttachmentsPdf' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'GenerateAttachmentsPdfInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'generateAttachmentsPdf' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'attachments' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'id' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'url' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'type' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGenerateAttachmentsPdf = (
  options?: Apollo.useMutation.Options<T.GenerateAttachmentsPdf, T.GenerateAttachmentsPdfVariables>,
) =>
  Apollo.useMutation<T.GenerateAttachmentsPdf, T.GenerateAttachmentsPdfVariables>(
    GenerateAttachmentsPdfDocument,
    options,
  );
export const SendAttachmentsAsEmailDocument: TypedDocumentNode<
  T.SendAttachmentsAsEmail,
  T.SendAttachmentsAsEmailVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'SendAttachmentsAsEmail' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'EmailAttachmentsInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'sendAttachmentsAsEmail' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
      },
    ],
  },
});
export const useSendAttachmentsAsEmail = (
  options?: Apollo.useMutation.Options<T.SendAttachmentsAsEmail, T.SendAttachmentsAsEmailVariables>,
) =>
  Apollo.useMutation<T.SendAttachmentsAsEmail, T.SendAttachmentsAsEmailVariables>(
    SendAttachmentsAsEmailDocument,
    options,
  );
export const AuthenticateUserDocument: TypedDocumentNode<
  T.AuthenticateUser,
  T.AuthenticateUserVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'authenticateUser' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'loginToken' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'authenticateUser' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'loginToken' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'loginToken' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'accessToken' } },
            { kind: 'Field', name: { kind: 'Name', value: 'refreshToken' } },
          ],
        },
      },
    ],
  },
});
export const useAuthenticateUser = (
  options?: Apollo.useMutation.Options<T.AuthenticateUser, T.AuthenticateUserVariables>,
) =>
  Apollo.useMutation<T.AuthenticateUser, T.AuthenticateUserVariables>(
    AuthenticateUserDocument,
    options,
  );
export const RefreshAuthTokensDocument: TypedDocumentNode<
  T.RefreshAuthTokens,
  T.RefreshAuthTokensVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RefreshAuthTokens' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'refreshToken' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'refreshAuthTokens' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'refreshToken' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'refreshToken' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'accessToken' } },
            { kind: 'Field', name: { kind: 'Name', value: 'refreshToken' } },
          ],
        },
      },
    ],
  },
});
export const useRefreshAuthTokens = (
  options?: Apollo.useMutation.Options<T.RefreshAuthTokens, T.RefreshAuthTokensVariables>,
) =>
  Apollo.useMutation<T.RefreshAuthTokens, T.RefreshAuthTokensVariables>(
    RefreshAuthTokensDocument,
    options,
  );
export const RequestLoginLinkDocument: TypedDocumentNode<
  T.RequestLoginLink,
  T.RequestLoginLinkVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'requestLoginLink' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'emailAddress' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'requestLoginLink' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'emailAddress' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'emailAddress' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'emailAddress' } }],
        },
      },
    ],
  },
});
export const useRequestLoginLink = (
  options?: Apollo.useMutation.Options<T.RequestLoginLink, T.RequestLoginLinkVariables>,
) =>
  Apollo.useMutation<T.RequestLoginLink, T.RequestLoginLinkVariables>(
    RequestLoginLinkDocument,
    options,
  );
export const RenewLoginLinkDocument: TypedDocumentNode<
  T.RenewLoginLink,
  T.RenewLoginLinkVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RenewLoginLink' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'userId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'renewLoginLink' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'userId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'userId' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'userId' } }],
        },
      },
    ],
  },
});
export const useRenewLoginLink = (
  options?: Apollo.useMutation.Options<T.RenewLoginLink, T.RenewLoginLinkVariables>,
) =>
  Apollo.useMutation<T.RenewLoginLink, T.RenewLoginLinkVariables>(RenewLoginLinkDocument, options);
export const RegisterTradespersonDocument: TypedDocumentNode<
  T.RegisterTradesperson,
  T.RegisterTradespersonVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'registerTradesperson' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'RegisterTradespersonInput' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'registerTradesperson' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'input' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'input' } },
          },
        ],
      },
    ],
  },
});
export const useRegisterTradesperson = (
  options?: Apollo.useMutation.Options<T.RegisterTradesperson, T.RegisterTradespersonVariables>,
) =>
  Apollo.useMutation<T.RegisterTradesperson, T.RegisterTradespersonVariables>(
    RegisterTradespersonDocument,
    options,
  );
export const ImpersonateUserDocument: TypedDocumentNode<
  T.ImpersonateUser,
  T.ImpersonateUserVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'ImpersonateUser' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'emailAddress' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'impersonateUser' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'emailAddress' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'emailAddress' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'accessToken' } },
            { kind: 'Field', name: { kind: 'Name', value: 'refreshToken' } },
          ],
        },
      },
    ],
  },
});
export const useImpersonateUser = (
  options?: Apollo.useMutation.Options<T.ImpersonateUser, T.ImpersonateUserVariables>,
) =>
  Apollo.useMutation<T.ImpersonateUser, T.ImpersonateUserVariables>(
    ImpersonateUserDocument,
    options,
  );
export const GetInvoiceStatsDocument: TypedDocumentNode<
  T.GetInvoiceStats,
  T.GetInvoiceStatsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetInvoiceStats' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceStatsFilter' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'invoiceStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'totalAmounts' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'paid' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'unpaid' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'unsent' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'overdue' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'pending' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'disputed' } },
                      ],
                    },
                  },
                  { kind: 'Field', name: { kind: 'Name', value: 'sent' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'paid' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'unpaid' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'pending' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'disputed' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'unsent' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'overdue' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'active' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetInvoiceStats = (
  options?: Apollo.QueryHookOptions<T.GetInvoiceStats, T.GetInvoiceStatsVariables>,
) =>
  Apollo.useQuery<T.GetInvoiceStats, T.GetInvoiceStatsVariables>(GetInvoiceStatsDocument, options);
export const useGetInvoiceStatsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetInvoiceStats, T.GetInvoiceStatsVariables>,
) =>
  Apollo.useLazyQuery<T.GetInvoiceStats, T.GetInvoiceStatsVariables>(
    GetInvoiceStatsDocument,
    options,
  );
export const GetInvoiceIncomeDocument: TypedDocumentNode<
  T.GetInvoiceIncome,
  T.GetInvoiceIncomeVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetInvoiceIncome' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'privateJobsFilter' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceStatsFilter' } },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'partnerJobsFilter' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'InvoiceStatsFilter' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'privateJobsStats' },
              name: { kind: 'Name', value: 'invoiceStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'privateJobsFilter' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'totalAmounts' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'paid' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'unpaid' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'overdue' } },
                      ],
                    },
                  },
                  { kind: 'Field', name: { kind: 'Name', value: 'paid' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'unpaid' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'overdue' } },
                ],
              },
            },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'partnerJobsStats' },
              name: { kind: 'Name', value: 'invoiceStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'partnerJobsFilter' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'totalAmounts' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'paid' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'pending' } },
                      ],
                    },
                  },
                  { kind: 'Field', name: { kind: 'Name', value: 'paid' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'pending' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetInvoiceIncome = (
  options?: Apollo.QueryHookOptions<T.GetInvoiceIncome, T.GetInvoiceIncomeVariables>,
) =>
  Apollo.useQuery<T.GetInvoiceIncome, T.GetInvoiceIncomeVariables>(
    GetInvoiceIncomeDocument,
    options,
  );
export const useGetInvoiceIncomeLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetInvoiceIncome, T.GetInvoiceIncomeVariables>,
) =>
  Apollo.useLazyQuery<T.GetInvoiceIncome, T.GetInvoiceIncomeVariables>(
    GetInvoiceIncomeDocument,
    options,
  );
export const GetQuoteStatsDocument: TypedDocumentNode<T.GetQuoteStats, T.GetQuoteStatsVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'GetQuoteStats' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'QuoteStatsFilter' } },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'quoteStats' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    {
                      kind: 'Field',
                      name: { kind: 'Name', value: 'totalAmounts' },
                      selectionSet: {
                        kind: 'SelectionSet',
                        selections: [
                          { kind: 'Field', name: { kind: 'Name', value: 'unsent' } },
                          { kind: 'Field', name: { kind: 'Name', value: 'sent' } },
                        ],
                      },
                    },
                    { kind: 'Field', name: { kind: 'Name', value: 'unsent' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'sent' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const useGetQuoteStats = (
  options?: Apollo.QueryHookOptions<T.GetQuoteStats, T.GetQuoteStatsVariables>,
) => Apollo.useQuery<T.GetQuoteStats, T.GetQuoteStatsVariables>(GetQuoteStatsDocument, options);
export const useGetQuoteStatsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetQuoteStats, T.GetQuoteStatsVariables>,
) => Apollo.useLazyQuery<T.GetQuoteStats, T.GetQuoteStatsVariables>(GetQuoteStatsDocument, options);
export const GetRecordStatsDocument: TypedDocumentNode<
  T.GetRecordStats,
  T.GetRecordStatsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetRecordStats' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'RecordStatsFilter' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'recordStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'total' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'drafts' } },
                  {
                    kind: 'Field',
                    name: { kind: 'Name', value: 'recordTypes' },
                    selectionSet: {
                      kind: 'SelectionSet',
                      selections: [
                        { kind: 'Field', name: { kind: 'Name', value: 'recordType' } },
                        { kind: 'Field', name: { kind: 'Name', value: 'count' } },
                      ],
                    },
                  },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetRecordStats = (
  options?: Apollo.QueryHookOptions<T.GetRecordStats, T.GetRecordStatsVariables>,
) => Apollo.useQuery<T.GetRecordStats, T.GetRecordStatsVariables>(GetRecordStatsDocument, options);
export const useGetRecordStatsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetRecordStats, T.GetRecordStatsVariables>,
) =>
  Apollo.useLazyQuery<T.GetRecordStats, T.GetRecordStatsVariables>(GetRecordStatsDocument, options);
export const GetJobStatsDocument: TypedDocumentNode<T.GetJobStats, T.GetJobStatsVariables> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetJobStats' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'bookedJobs' },
              name: { kind: 'Name', value: 'jobStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'booked' },
                        value: { kind: 'BooleanValue', value: true },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                        },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                        },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'total' } }],
              },
            },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'completedJobs' },
              name: { kind: 'Name', value: 'jobStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'completed' },
                        value: { kind: 'BooleanValue', value: true },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'completedAfter' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                        },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'completedBefore' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                        },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'total' } }],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetJobStats = (
  options: Apollo.QueryHookOptions<T.GetJobStats, T.GetJobStatsVariables> &
    ({ variables: T.GetJobStatsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.GetJobStats, T.GetJobStatsVariables>(GetJobStatsDocument, options);
export const useGetJobStatsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetJobStats, T.GetJobStatsVariables>,
) => Apollo.useLazyQuery<T.GetJobStats, T.GetJobStatsVariables>(GetJobStatsDocument, options);
export const GetJobStatsForDayDocument: TypedDocumentNode<
  T.GetJobStatsForDay,
  T.GetJobStatsForDayVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetJobStatsForDay' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'morningStartISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'morningEndISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'afternoonStartISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'afternoonEndISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'eveningStartISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'eveningEndISOStr' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'DateTime' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'morning' },
              name: { kind: 'Name', value: 'jobStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'booked' },
                        value: { kind: 'BooleanValue', value: true },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'morningStartISOStr' },
                        },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'morningEndISOStr' },
                        },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'total' } }],
              },
            },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'afternoon' },
              name: { kind: 'Name', value: 'jobStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'booked' },
                        value: { kind: 'BooleanValue', value: true },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'afternoonStartISOStr' },
                        },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'afternoonEndISOStr' },
                        },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'total' } }],
              },
            },
            {
              kind: 'Field',
              alias: { kind: 'Name', value: 'evening' },
              name: { kind: 'Name', value: 'jobStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: {
                    kind: 'ObjectValue',
                    fields: [
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'booked' },
                        value: { kind: 'BooleanValue', value: true },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowStartAfter' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'eveningStartISOStr' },
                        },
                      },
                      {
                        kind: 'ObjectField',
                        name: { kind: 'Name', value: 'fulfillmentWindowEndBefore' },
                        value: {
                          kind: 'Variable',
                          name: { kind: 'Name', value: 'eveningEndISOStr' },
                        },
                      },
                    ],
                  },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [{ kind: 'Field', name: { kind: 'Name', value: 'total' } }],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetJobStatsForDay = (
  options: Apollo.QueryHookOptions<T.GetJobStatsForDay, T.GetJobStatsForDayVariables> &
    ({ variables: T.GetJobStatsForDayVariables } | { skip: boolean }),
) =>
  Apollo.useQuery<T.GetJobStatsForDay, T.GetJobStatsForDayVariables>(
    GetJobStatsForDayDocument,
    options,
  );
export const useGetJobStatsForDayLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetJobStatsForDay, T.GetJobStatsForDayVariables>,
) =>
  Apollo.useLazyQuery<T.GetJobStatsForDay, T.GetJobStatsForDayVariables>(
    GetJobStatsForDayDocument,
    options,
  );
export const GetJobTypeStatsDocument: TypedDocumentNode<
  T.GetJobTypeStats,
  T.GetJobTypeStatsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'GetJobTypeStats' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'JobFilter' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'jobStats' },
              arguments: [
                {
                  kind: 'Argument',
                  name: { kind: 'Name', value: 'filter' },
                  value: { kind: 'Variable', name: { kind: 'Name', value: 'filter' } },
                },
              ],
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'total' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'jobTypes' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useGetJobTypeStats = (
  options?: Apollo.QueryHookOptions<T.GetJobTypeStats, T.GetJobTypeStatsVariables>,
) =>
  Apollo.useQuery<T.GetJobTypeStats, T.GetJobTypeStatsVariables>(GetJobTypeStatsDocument, options);
export const useGetJobTypeStatsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.GetJobTypeStats, T.GetJobTypeStatsVariables>,
) =>
  Apollo.useLazyQuery<T.GetJobTypeStats, T.GetJobTypeStatsVariables>(
    GetJobTypeStatsDocument,
    options,
  );
export const TradespersonJobStatsDocument: TypedDocumentNode<
  T.TradespersonJobStats,
  T.TradespersonJobStatsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'query',
  name: { kind: 'Name', value: 'TradespersonJobStats' },
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'tradesperson' },
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'id' } },
            {
              kind: 'Field',
              name: { kind: 'Name', value: 'jobStats' },
              selectionSet: {
                kind: 'SelectionSet',
                selections: [
                  { kind: 'Field', name: { kind: 'Name', value: 'total' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'unbooked' } },
                  { kind: 'Field', name: { kind: 'Name', value: 'booked' } },
                ],
              },
            },
          ],
        },
      },
    ],
  },
});
export const useTradespersonJobStats = (
  options?: Apollo.QueryHookOptions<T.TradespersonJobStats, T.TradespersonJobStatsVariables>,
) =>
  Apollo.useQuery<T.TradespersonJobStats, T.TradespersonJobStatsVariables>(
    TradespersonJobStatsDocument,
    options,
  );
export const useTradespersonJobStatsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.TradespersonJobStats, T.TradespersonJobStatsVariables>,
) =>
  Apollo.useLazyQuery<T.TradespersonJobStats, T.TradespersonJobStatsVariables>(
    TradespersonJobStatsDocument,
    options,
  );
export const CompletedJobsDocument: TypedDocumentNode<T.CompletedJobs, T.CompletedJobsVariables> =
  doc({
    kind: 'OperationDefinition',
    operation: 'query',
    name: { kind: 'Name', value: 'CompletedJobs' },
    variableDefinitions: [
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'after' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
        },
      },
      {
        kind: 'VariableDefinition',
        variable: { kind: 'Variable', name: { kind: 'Name', value: 'before' } },
        type: {
          kind: 'NonNullType',
          type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
        },
      },
    ],
    selectionSet: {
      kind: 'SelectionSet',
      selections: [
        {
          kind: 'Field',
          name: { kind: 'Name', value: 'tradesperson' },
          selectionSet: {
            kind: 'SelectionSet',
            selections: [
              { kind: 'Field', name: { kind: 'Name', value: 'id' } },
              {
                kind: 'Field',
                name: { kind: 'Name', value: 'completedJobs' },
                arguments: [
                  {
                    kind: 'Argument',
                    name: { kind: 'Name', value: 'filter' },
                    value: {
                      kind: 'ObjectValue',
                      fields: [
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'after' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'after' } },
                        },
                        {
                          kind: 'ObjectField',
                          name: { kind: 'Name', value: 'before' },
                          value: { kind: 'Variable', name: { kind: 'Name', value: 'before' } },
                        },
                      ],
                    },
                  },
                ],
                selectionSet: {
                  kind: 'SelectionSet',
                  selections: [
                    { kind: 'Field', name: { kind: 'Name', value: 'day' } },
                    { kind: 'Field', name: { kind: 'Name', value: 'count' } },
                  ],
                },
              },
            ],
          },
        },
      ],
    },
  });
export const useCompletedJobs = (
  options: Apollo.QueryHookOptions<T.CompletedJobs, T.CompletedJobsVariables> &
    ({ variables: T.CompletedJobsVariables } | { skip: boolean }),
) => Apollo.useQuery<T.CompletedJobs, T.CompletedJobsVariables>(CompletedJobsDocument, options);
export const useCompletedJobsLazyQuery = (
  options?: Apollo.useLazyQuery.Options<T.CompletedJobs, T.CompletedJobsVariables>,
) => Apollo.useLazyQuery<T.CompletedJobs, T.CompletedJobsVariables>(CompletedJobsDocument, options);
export const RequestSignedJobSheetAssetUploadUrlDocument: TypedDocumentNode<
  T.RequestSignedJobSheetAssetUploadUrl,
  T.RequestSignedJobSheetAssetUploadUrlVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RequestSignedJobSheetAssetUploadURL' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'jobSheetId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'key' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'requestSignedJobSheetAssetUploadURL' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'jobSheetId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'jobSheetId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'key' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'key' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'destinationUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'uploadUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'signedFields' } },
          ],
        },
      },
    ],
  },
});
export const useRequestSignedJobSheetAssetUploadUrl = (
  options?: Apollo.useMutation.Options<
    T.RequestSignedJobSheetAssetUploadUrl,
    T.RequestSignedJobSheetAssetUploadUrlVariables
  >,
) =>
  Apollo.useMutation<
    T.RequestSignedJobSheetAssetUploadUrl,
    T.RequestSignedJobSheetAssetUploadUrlVariables
  >(RequestSignedJobSheetAssetUploadUrlDocument, options);
export const DeleteJobSheetAssetsDocument: TypedDocumentNode<
  T.DeleteJobSheetAssets,
  T.DeleteJobSheetAssetsVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'DeleteJobSheetAssets' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'jobSheetId' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'keys' } },
      type: {
        kind: 'NonNullType',
        type: {
          kind: 'ListType',
          type: {
            kind: 'NonNullType',
            type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
          },
        },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'deleteJobSheetAssets' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'jobSheetId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'jobSheetId' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'keys' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'keys' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [{ kind: 'Field', name: { kind: 'Name', value: 'deletedKeys' } }],
        },
      },
    ],
  },
});
export const useDeleteJobSheetAssets = (
  options?: Apollo.useMutation.Options<T.DeleteJobSheetAssets, T.DeleteJobSheetAssetsVariables>,
) =>
  Apollo.useMutation<T.DeleteJobSheetAssets, T.DeleteJobSheetAssetsVariables>(
    DeleteJobSheetAssetsDocument,
    options,
  );
export const RequestCompanyLogoAssetUploadUrlDocument: TypedDocumentNode<
  T.RequestCompanyLogoAssetUploadUrl,
  T.RequestCompanyLogoAssetUploadUrlVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RequestCompanyLogoAssetUploadURL' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'key' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'requestCompanyLogoAssetUploadURL' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'key' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'key' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'destinationUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'uploadUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'signedFields' } },
          ],
        },
      },
    ],
  },
});
export const useRequestCompanyLogoAssetUploadUrl = (
  options?: Apollo.useMutation.Options<
    T.RequestCompanyLogoAssetUploadUrl,
    T.RequestCompanyLogoAssetUploadUrlVariables
  >,
) =>
  Apollo.useMutation<
    T.RequestCompanyLogoAssetUploadUrl,
    T.RequestCompanyLogoAssetUploadUrlVariables
  >(RequestCompanyLogoAssetUploadUrlDocument, options);
export const RequestSignatureAssetUploadUrlDocument: TypedDocumentNode<
  T.RequestSignatureAssetUploadUrl,
  T.RequestSignatureAssetUploadUrlVariables
> = doc({
  kind: 'OperationDefinition',
  operation: 'mutation',
  name: { kind: 'Name', value: 'RequestSignatureAssetUploadURL' },
  variableDefinitions: [
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'key' } },
      type: {
        kind: 'NonNullType',
        type: { kind: 'NamedType', name: { kind: 'Name', value: 'String' } },
      },
    },
    {
      kind: 'VariableDefinition',
      variable: { kind: 'Variable', name: { kind: 'Name', value: 'userId' } },
      type: { kind: 'NamedType', name: { kind: 'Name', value: 'ID' } },
    },
  ],
  selectionSet: {
    kind: 'SelectionSet',
    selections: [
      {
        kind: 'Field',
        name: { kind: 'Name', value: 'requestSignatureAssetUploadURL' },
        arguments: [
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'key' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'key' } },
          },
          {
            kind: 'Argument',
            name: { kind: 'Name', value: 'userId' },
            value: { kind: 'Variable', name: { kind: 'Name', value: 'userId' } },
          },
        ],
        selectionSet: {
          kind: 'SelectionSet',
          selections: [
            { kind: 'Field', name: { kind: 'Name', value: 'destinationUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'uploadUrl' } },
            { kind: 'Field', name: { kind: 'Name', value: 'signedFields' } },
          ],
        },
      },
    ],
  },
});
export const useRequestSignatureAssetUploadUrl = (
  options?: Apollo.useMutation.Options<
    T.RequestSignatureAssetUploadUrl,
    T.RequestSignatureAssetUploadUrlVariables
  >,
) =>
  Apollo.useMutation<T.RequestSignatureAssetUploadUrl, T.RequestSignatureAssetUploadUrlVariables>(
    RequestSignatureAssetUploadUrlDocument,
    options,
  );
