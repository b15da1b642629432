// The phones' projects upload their source maps and symbols when they are built with an access token.
const { SENTRY_ORG, SENTRY_PROJECT, SENTRY_AUTH_TOKEN } = process.env;
const crashReports = [
  '@sentry/react-native/expo',
  { organization: SENTRY_ORG, project: SENTRY_PROJECT, disableAutoUpload: !SENTRY_AUTH_TOKEN },
];

// Bundles over the air: asked for by the app alone, never at the start by the system, and run only when they are
// signed for this certificate. A build without an address or a certificate takes none.
module.exports = ({ config }) => {
  const url = process.env.HOT_UPDATER_BASE_URL;
  const codeSigningCertificate = process.env.HOT_UPDATER_CERTIFICATE;
  const signed = {
    url,
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
  return {
    ...config,
    plugins: [...config.plugins, crashReports],
    runtimeVersion: { policy: 'appVersion' },
    updates: {
      enabled: Boolean(url && codeSigningCertificate),
      checkAutomatically: 'NEVER',
      ...(url && codeSigningCertificate && signed),
    },
  };
};
