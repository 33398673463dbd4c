export const testIds = {
  container: 'native-ad-container',
  advertisementTitle: 'advertisement-title',
  image: 'native-ad-image',
  logo: 'native-ad-logo',
  heading: 'native-ad-heading',
  subHeading: 'native-ad-subheading',
  bulletPoint: 'advert-bullet-point',
} as const;
