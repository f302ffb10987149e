import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Page} from '@/components/Page';
import {SkuPopup} from '@/components/SkuPopup';
import {type Theme, useStyles} from '@/components/theme';
import {push} from '@/platform/push';
import {CacheTrial} from './CacheTrial';
import {groups, product, skuList} from './sampleProduct';
import {WidgetTrial} from './WidgetTrial';

// Only this page keeps answers, until they are cleared; the rest of the app starts without a cache.
const cache = new QueryClient({defaultOptions: {queries: {gcTime: Number.POSITIVE_INFINITY}}});

const log = (name: string) => (event: unknown) => console.log(name, JSON.stringify(event));

/** Where developers try out what the pages share. Its texts are for them alone. */
export default function Test() {
  const styles = useStyles(createStyles);
  const [isChoosing, setIsChoosing] = useState(false);

  useEffect(() => {
    push.start();
    const stops = [
      push.onConnection(log('connectListener:')),
      push.onNotification(log('notificationListener:')),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  return (
    <Page isWhite title="Test">
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <QueryClientProvider client={cache}>
          <CacheTrial />
        </QueryClientProvider>
        <WidgetTrial onChooseSku={() => setIsChoosing(isOpen => !isOpen)} />
      </ScrollView>
      <SkuPopup
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        productInfo={product}
        groups={groups}
        skuList={skuList}
        onConfirm={log('sku:')}
      />
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-s'], padding: paddings['padding-m']},
  });
