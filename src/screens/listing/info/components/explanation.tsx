import { Fragment } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

type Props = { testID: string; sections: { heading: string; paragraphs: string[] }[] };

export function Explanation({ testID, sections }: Props) {
  return (
    <View testID={testID}>
      {sections.map(({ heading, paragraphs }) => (
        <Fragment key={heading}>
          <SectionHeading>{heading}</SectionHeading>
          {paragraphs.map((paragraph) => (
            <Paragraph key={paragraph}>{paragraph}</Paragraph>
          ))}
        </Fragment>
      ))}
    </View>
  );
}

function SectionHeading({ children }: { children: string }) {
  return (
    <Text role="heading" fontFamily="bodySemiBold" style={styles.heading}>
      {children}
    </Text>
  );
}

function Paragraph({ children }: { children: string }) {
  return <Text style={styles.paragraph}>{children}</Text>;
}

const styles = StyleSheet.create((theme) => ({
  heading: { marginTop: theme.space.S400 },
  paragraph: { marginTop: theme.space.S300 },
}));
