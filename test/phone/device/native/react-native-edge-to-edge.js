// React Native Edge-to-Edge: the style of the signs in the two bars. Left out: hiding the bars.
module.exports = (phone) => {
  phone.barStyles = {};
  return {
    modules: {
      RNEdgeToEdge: {
        setStatusBarStyle: (style) => void (phone.barStyles.status = style),
        setNavigationBarStyle: (style) => void (phone.barStyles.navigation = style),
      },
    },
  };
};
