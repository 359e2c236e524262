export * from './jobs';
export * from './papers';
export { contactFactory, customerFactory, tradespersonFactory } from './people';
