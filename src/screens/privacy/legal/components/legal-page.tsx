import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';
import { Column } from '@/design-system/layout';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Container } from '@/design-system/screen';
import { gspFactory, renderRichText, type RichTextNode } from '@/services/content';

import { CONTENTFUL_RICH_TEXT_OPTIONS } from './rich-text-options';

export function LegalPage({ slug, onRetry }: { slug: string; onRetry: () => void }) {
  const [body, setBody] = useState<RichTextNode | 'loading' | 'failed'>('loading');

  useEffect(() => {
    void gspFactory(slug).then((result) => setBody(('props' in result && result.props.body) || 'failed'));
  }, [slug]);

  if (body === 'loading') {
    return (
      <Column padding="S500">
        <LoadingSpinner />
      </Column>
    );
  }
  if (body === 'failed') {
    return (
      <EmptyState
        hero="Something went wrong"
        body="We couldn’t load this page."
        cta={{ text: 'Try again', action: onRetry }}
      />
    );
  }
  return (
    <ScrollView testID="scroll-view" showsVerticalScrollIndicator={false}>
      <Container stretch={false} style={styles.inset}>
        {renderRichText(body, CONTENTFUL_RICH_TEXT_OPTIONS)}
      </Container>
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  inset: { padding: space.S500 },
}));
