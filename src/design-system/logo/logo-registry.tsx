import Svg, { Path } from 'react-native-svg';

import type { Drawing } from '@/design-system/icon';

type Wordmark = { width: number; letters: string; color: string; mark: string; markColor: string };

// The partners' own colours: mid-tones, which read on light and on dark surfaces.
function wordmark({ width, letters, color, mark, markColor }: Wordmark): Drawing {
  return function PartnerLogo(props) {
    return (
      <Svg width={width} height={24} viewBox={`0 0 ${width} 24`} {...props}>
        <Path d={mark} fill={markColor} fillRule="evenodd" />
        <Path
          d={letters}
          fill="none"
          stroke={color}
          strokeWidth={2.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
}

export const logoRegistry = {
  nuskLogo: wordmark({
    width: 82,
    mark: 'M1 22V12a9 9 0 0 1 18 0v10h-6V12a3 3 0 0 0-6 0v10z',
    markColor: '#f2704f',
    letters:
      'M26 20V9v4.5a4.75 4.75 0 0 1 9.5 0V20M41 9v6.5a4.75 4.75 0 0 0 9.5 0V9v11M64 10c-3-2.5-8-1.5-8 1.5 0 4 8.5 1.5 8.5 5.7 0 3.3-6 4-9 1.5M70 3.5V20M78.5 9L70 16l3.5-2.8L79.5 20',
    color: '#128a80',
  }),
  zavovLogo: wordmark({
    width: 96,
    mark: 'M10 2l10 10-10 10L0 12zM10 8l-4 4 4 4 4-4z',
    markColor: '#f5a623',
    letters:
      'M25 7h9l-9 11h9M49.5 7v11-5.5a5.5 5.5 0 1 0 0 .1M54.5 7l4.5 11 4.5-11M78.5 12.5a5.5 5.5 0 1 0 0 .1M82.5 7L87 18l4.5-11',
    color: '#3478e5',
  }),
  electroverseLogo: wordmark({
    width: 164,
    mark: 'M11 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22zM12.5 4.5L6 13.5h4.5l-1 6 6.5-9h-4.5z',
    markColor: '#e04fb4',
    letters:
      'M28 13.5h9.5a4.8 4.8 0 1 0-1.5 4M42.5 4v15M47.5 13.5H57a4.8 4.8 0 1 0-1.5 4M69.5 10a4.8 4.8 0 1 0 0 7.5M75.5 5.5V16q0 3 3.5 3M73.5 9H79M84 19V9v5q0-5 5-5M102 14a4.9 4.9 0 1 0 0 .1M106 9l4 10 4-10M118 13.5h9.5a4.8 4.8 0 1 0-1.5 4M132.5 19V9v5q0-5 5-5M147.5 10c-2-2-6.5-1.5-6.5 1.3 0 3.5 7 1.5 7 5.2 0 3-5 3.3-7.5 1.3M152.5 13.5h9.5a4.8 4.8 0 1 0-1.5 4',
    color: '#7a66f0',
  }),
};

export type LogoName = keyof typeof logoRegistry;
