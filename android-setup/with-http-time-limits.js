const { withMainApplication } = require('expo/config-plugins');

/** Just below the app's own 15 s (src/services/network/links.ts), which would end the request first. */
const SECONDS = 14;

const ADDITIONS = [
  {
    after: 'import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n',
    code: 'import com.facebook.react.modules.network.OkHttpClientProvider\n',
  },
  { after: 'import android.content.res.Configuration\n', code: 'import java.util.concurrent.TimeUnit\n' },
  {
    after: 'override fun onCreate() {\n    super.onCreate()\n',
    code: `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectTimeout(${SECONDS}, TimeUnit.SECONDS)
        .readTimeout(${SECONDS}, TimeUnit.SECONDS)
        .writeTimeout(${SECONDS}, TimeUnit.SECONDS)
        .build()
    }
`,
  },
];

/**
 * OkHttp leaves a dead HTTP/2 connection only after a read has timed out, never after a cancelled request, and React
 * Native sets no limits: each "Try again" after a tunnel would go into the dead connection. Its `pingInterval` finds one
 * sooner, but then sends changes a second time by itself. React Native's disk cache is left out: the loader of photos gets
 * such a client too, and two of them must not share the folder.
 */
module.exports = (config) =>
  withMainApplication(config, (project) => {
    const application = project.modResults;
    for (const { after, code } of ADDITIONS) {
      if (application.contents.includes(code)) continue;
      if (!application.contents.includes(after))
        throw new Error(`MainApplication no longer has: ${after.trim()}`);
      application.contents = application.contents.replace(after, after + code);
    }
    return project;
  });
