import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';

export type PlanAction = { label: string; icon: IconName; onPress: () => void };

/** A floating button that unfolds into several. A tap beside them folds them again. */
export function PlanActions({ actions }: { actions: PlanAction[] }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {isOpen && (
        <Pressable
          accessibilityLabel="Close the actions"
          style={StyleSheet.absoluteFill}
          onPress={() => setOpen(false)}
        />
      )}
      <View style={styles.column}>
        {isOpen &&
          actions.map(({ label, icon, onPress }) => (
            <Pressable
              key={label}
              accessibilityRole="button"
              accessibilityLabel={label}
              style={styles.touch}
              onPress={() => {
                setOpen(false);
                onPress();
              }}
            >
              <IconDisc
                icon={icon}
                size={34}
                color={colors.primary}
                background={colors.white}
                style={baseStyle.shadow}
              />
            </Pressable>
          ))}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Actions"
          aria-expanded={isOpen}
          style={styles.touch}
          onPress={() => setOpen(!isOpen)}
        >
          <IconDisc
            icon={isOpen ? 'close' : 'add'}
            size={44}
            color={colors.white}
            background={colors.primary}
            style={baseStyle.shadow}
          />
        </Pressable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', left: 16, bottom: 16, gap: 6 },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
