// The tests enquire about homes and sign people up, so they never use the servers that this computer's settings name.
for (const name of Object.keys(process.env)) {
  if (name.startsWith('EXPO_PUBLIC_') || name === 'GOOGLE_SERVICES_FILE') delete process.env[name];
}
process.env.EXPO_NO_DOTENV = '1';
