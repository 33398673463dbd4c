import { render, screen } from '@testing-library/react-native';

import { Icon, type IconProps } from './icon';
import { iconRegistry, type IconName } from './icon-registry';

test.each<[Partial<IconProps>, number, number]>([
  [{}, 24, 24],
  [{ size: 16 }, 16, 16],
  [{ width: 30 }, 30, 25],
])('%j is drawn %d by %d', (props, width, height) => {
  render(<Icon name="epc" testID="icon" {...props} />);
  expect(screen.getByTestId('icon').props).toMatchObject({ width, height });
});

// The icon set's shapes are joined by our own code, which an update of the set could outgrow.
test('every icon yields a complete path', () => {
  const broken = (Object.keys(iconRegistry) as IconName[]).filter((name) =>
    /NaN|undefined|"d":""/.test(JSON.stringify(render(<Icon name={name} />).toJSON())),
  );
  expect(broken).toEqual([]);
});
