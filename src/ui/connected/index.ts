export { CustomerFilterBanner, useContactCustomer } from './CustomerFilterBanner';
export { EmptyStateCard } from './EmptyStateCard';
export { SettingsButton } from './SettingsButton';
export { Tag } from './Tag';
