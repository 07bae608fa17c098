export const BillingFieldset = () => null;
