import Svg, { Path } from 'react-native-svg';

import { useTheme } from '@/design-system/theme';

const SIZE = 60;

function drawing({ outline, solid }: { outline: string; solid: string }) {
  return function Drawing() {
    const color = useTheme().colors.graphicIconsDefault;
    const line = {
      stroke: color,
      strokeWidth: 2.5,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    } as const;
    return (
      <Svg role="none" width={SIZE} height={SIZE} viewBox="0 0 81 80">
        <Path d={outline} fill="none" {...line} />
        <Path d={solid} fill={color} {...line} />
      </Svg>
    );
  };
}

export const HouseIcon = drawing({
  outline:
    'M3 72h75M8 72V34M4 38l19-24M38 72V35M74 72V35M18 32h10v10H18zM17 72V53h12v19M45 72V47h22v25M45 55h22M45 63h22',
  solid: 'M23 14h39l16 21H39z',
});

export const BungalowIcon = drawing({
  outline:
    'M3 66h75M7 66V42M3 45l19-18M37 66V43M74 66V43M15 46h14v11H15zM22 46v11M45 66V50h9v16M61 50h7v8h-7z',
  solid: 'M22 27h31v-8h6v8h3l16 16H38z',
});

export const TerraceIcon = drawing({
  outline:
    'M3 72h75M6 72V33M75 72V33M52 72V33M13 40h9v9h-9zM36 40h9v9h-9zM59 40h9v9h-9zM13 72V58h9v14M36 72V58h9v14M59 72V58h9v14',
  solid: 'M4 33l4-15h3V9h6v9h56l4 15-13.5-7L52 33l-11.5-7L29 33l-11.5-7z',
});

export const FlatIcon = drawing({
  outline: 'M12 75h57M20 75V18M61 75V12M28 25h9v9h-9zM44 33h9v9h-9zM28 43h9v9h-9zM30 75v-5h8v-5h8v-5h8v-5h7',
  solid: 'M17 18v-3L64 5v13z',
});
