import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { ItalicText } from '@/design-system/italic-text';
import { Text } from '@/design-system/text';
import { contrastRatio } from '@/dev-tools/contrast-ratio';

import type { BrowserRow as BrowserRowProps } from '../list-tokens';

const SECTION_HEADER_LETTER_SPACING = 0.5;
const SWATCH_SIZE = 40;
const RADIUS_BOX_SIZE = 40;
const MAX_BAR_WIDTH = 200;

type NumberToken = { name: string; value: number };

function Name({ children }: { children: string }) {
  return (
    <Text fontFamily="bodySemiBold" style={styles.name}>
      {children}
    </Text>
  );
}

function Value({ children }: { children: string | number }) {
  return (
    <Text fontGroup="knife" style={styles.quiet}>
      {children}
    </Text>
  );
}

export function BrowserRow(row: BrowserRowProps) {
  switch (row.kind) {
    case 'section':
      return <SectionHeader {...row} />;
    case 'info':
      return <InfoRow {...row} />;
    case 'typography':
      return <TypographyRow {...row} />;
    case 'spacing':
      return <SpacingBar {...row} />;
    case 'radius':
      return <RadiusDemo {...row} />;
    case 'color':
      return <ColorSwatch {...row} />;
  }
}

function SectionHeader({ name }: { name: string }) {
  return (
    <Text role="heading" fontGroup="knife" fontFamily="bodySemiBold" style={[styles.quiet, styles.section]}>
      {name.toUpperCase()}
    </Text>
  );
}

function InfoRow({ name }: { name: string }) {
  return (
    <ItalicText fontGroup="zester" style={[styles.quiet, styles.info]}>
      {name}
    </ItalicText>
  );
}

function TypographyRow({ name, value }: NumberToken) {
  return (
    <Column gap="S060" paddingHorizontal="S300" paddingVertical="S200" style={styles.ruled}>
      <Name>{name}</Name>
      <Text style={{ fontSize: value, lineHeight: undefined }}>The quick brown fox</Text>
    </Column>
  );
}

function SpacingBar({ name, value }: NumberToken) {
  return (
    <Row align="center" gap="S200" paddingHorizontal="S300" paddingVertical="S200">
      <Name>{name}</Name>
      <View style={[styles.bar, { width: Math.min(value, MAX_BAR_WIDTH) }]} />
      <Value>{value}</Value>
    </Row>
  );
}

function RadiusDemo({ name, value }: NumberToken) {
  return (
    <Row align="center" gap="S300" paddingHorizontal="S300" paddingVertical="S200">
      <View style={[styles.box, { borderRadius: value }]} />
      <Column gap="S060">
        <Name>{name}</Name>
        <Value>{value}</Value>
      </Column>
    </Row>
  );
}

function ColorSwatch({ name, value }: { name: string; value: string }) {
  const isHex = value.startsWith('#');

  return (
    <Row align="center" gap="S300" paddingHorizontal="S300" paddingVertical="S200">
      {isHex && <View style={[styles.swatch, { backgroundColor: value }]} />}
      <Column flex={1} gap="S060">
        <Name>{name}</Name>
        <Value>{value}</Value>
        {isHex && (
          <Text fontGroup="zester" style={styles.quiet}>
            {`${contrastRatio(value, '#ffffff').toFixed(2)}:1`}
          </Text>
        )}
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  name: { color: colors.textTitle },
  quiet: { color: colors.textBody2 },
  section: {
    paddingTop: space.S400,
    paddingHorizontal: space.S300,
    paddingBottom: space.S100,
    letterSpacing: SECTION_HEADER_LETTER_SPACING,
  },
  info: { paddingHorizontal: space.S300, paddingBottom: space.S200 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.graphicDividerSubtle },
  bar: { height: sizes.S100, borderRadius: radii[300], backgroundColor: colors.brandPrimary },
  box: {
    width: RADIUS_BOX_SIZE,
    height: RADIUS_BOX_SIZE,
    borderWidth: borderWidths[200],
    borderColor: colors.brandPrimary,
  },
  swatch: {
    width: SWATCH_SIZE,
    height: SWATCH_SIZE,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[300],
  },
}));
