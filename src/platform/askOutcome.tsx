import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {addOverlay} from '@/components/OverlayHost';
import {AppMissing} from './AppMissing';

const NOT_INSTALLED = '未安装 / Not installed';

/**
 * The browser has no such app: the developer says how its part went. Gives the answer behind the chosen name, or
 * fails as on a phone without the app. Whatever the app's language, its words are Chinese and English.
 */
export function askOutcome<Answer>(question: string, answers: Record<string, Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const choose = (name: string) => {
      sheet.destroy();
      if (name === NOT_INSTALLED) reject(new AppMissing(question));
      else resolve(answers[name]);
    };
    const sheet = addOverlay(
      <View style={styles.mask}>
        <HeldBack />
        <View role="dialog" aria-label={question} style={styles.sheet}>
          <Text style={styles.question}>{question}</Text>
          {[...Object.keys(answers), NOT_INSTALLED].map(name => (
            <Pressable key={name} role="button" style={styles.answer} onPress={() => choose(name)}>
              <Text style={styles.name}>{name}</Text>
            </Pressable>
          ))}
        </View>
      </View>,
    );
  });
}

/** The page beneath waits for the answer: no way back leads past it. */
function HeldBack() {
  useBackKey(() => {}, 'above');
  return null;
}

const styles = StyleSheet.create({
  mask: {position: 'absolute', inset: 0, justifyContent: 'flex-end', backgroundColor: '#0006'},
  sheet: {backgroundColor: '#FFF', borderTopLeftRadius: 16, borderTopRightRadius: 16, paddingBottom: 24},
  question: {padding: 16, textAlign: 'center', fontSize: 13, color: '#909399'},
  answer: {padding: 14, borderTopWidth: StyleSheet.hairlineWidth, borderColor: '#DDD'},
  name: {textAlign: 'center', fontSize: 16, color: '#303133'},
});
