export const PRIVACY_AGREEMENT_STORAGE_KEY = 'privacyAgreementVersion';

/** The version of the present texts; another one asks every member again. */
export const PRIVACY_AGREEMENT_VERSION = '2026-08-06';

export const hasAcceptedCurrentPrivacyAgreement = (stored: string | null) =>
  stored === PRIVACY_AGREEMENT_VERSION;
