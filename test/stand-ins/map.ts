// A map with a camera and no ground. `test/live-map.ts` switches it on and moves it.
jest.mock('react-native-maps', () => {
  const { Component, createElement } = require('react') as typeof import('react');
  const { View } = require('react-native') as typeof import('react-native');

  class MapView extends Component<{ initialRegion?: object }> {
    static shown: MapView | undefined;

    region = { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0, ...this.props.initialRegion };
    zoom = 12;

    animateCamera = jest.fn();
    animateToRegion = jest.fn();
    fitToCoordinates = jest.fn();
    getCamera = async () => ({ zoom: this.zoom });

    getMapBoundaries = async () => {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = this.region;
      const corner = (side: number) => ({
        latitude: latitude + (side * latitudeDelta) / 2,
        longitude: longitude + (side * longitudeDelta) / 2,
      });
      return { northEast: corner(1), southWest: corner(-1) };
    };

    override componentDidMount() {
      MapView.shown = this;
    }

    override componentWillUnmount() {
      if (MapView.shown === this) MapView.shown = undefined;
    }

    override render() {
      return createElement(View, this.props as object);
    }
  }

  return { __esModule: true, default: MapView, Marker: View, Polygon: View, PROVIDER_GOOGLE: 'google' };
});

// It tells whether the phone has Google's services, which live maps need.
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { hasPlayServices: jest.fn(async () => true) },
  statusCodes: { PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE' },
}));
