import { StyleSheet, View } from 'react-native';

import { type Look, Portrait, PORTRAITS } from '../../components/pictures/Person';
import { ZVText } from '../../components/kit/ZVText';
import { colors } from '../../config/colors';

type Props = { look: Look; name: string; lines: string[] };

const Testimonial = ({ look, name, lines }: Props) => (
  <View style={styles.card}>
    <Portrait look={look} size={65} style={styles.portrait} />
    <ZVText fontType="bold" color="#1669b2" style={styles.name}>
      {name}
    </ZVText>
    {lines.map((line) => (
      <ZVText key={line} size="small" fontType="medium" color="#575757" style={styles.line}>
        {line}
      </ZVText>
    ))}
  </View>
);

export const FirstRoute = () => (
  <Testimonial
    look={PORTRAITS[0]}
    name="Ramesh Yadav"
    lines={[
      'Pehle har policy ke liye daftar jaana padta tha.',
      'Ab main phone se hi quote bhejta hoon,',
      'aur renewal ki yaad bhi app dilata hai.',
      '- Ramesh Yadav, Lucknow',
    ]}
  />
);
export const SecondRoute = () => (
  <Testimonial
    look={PORTRAITS[1]}
    name="Kavita Nair"
    lines={[
      'I started from home with two customers.',
      'Today I look after more than three hundred',
      'families, and my income comes every month.',
      '- Kavita Nair, Kochi',
    ]}
  />
);
export const ThirdRoute = () => (
  <Testimonial
    look={PORTRAITS[2]}
    name="Suresh Patil"
    lines={[
      'Motor, health and life in a single app:',
      'I compare plans in front of my customer',
      'and he has his policy within minutes.',
      '- Suresh Patil, Pune',
    ]}
  />
);
export const FourthRoute = () => (
  <Testimonial
    look={PORTRAITS[3]}
    name="Pooja Sharma"
    lines={[
      'Training aasaan thi aur madad turant milti hai.',
      'Ghar sambhalte hue bhi main',
      'apni pehchaan bana paayi hoon.',
      '- Pooja Sharma, Jaipur',
    ]}
  />
);

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  portrait: { borderWidth: 1, borderColor: colors.lightgray },
  name: { marginTop: 4, marginBottom: 2 },
  line: { lineHeight: 17, textAlign: 'center' },
});
