// Cookie Manager: the one jar that requests and web views share. Left out: paths and ages of cookies,
// and taking them back.
module.exports = ({ cookies }) => ({
  modules: {
    CookieManager: {
      async setFromResponse(url, cookie) {
        cookies.write(url, cookie);
        return true;
      },
      async flush() {},
    },
  },
});
