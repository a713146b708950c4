import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AttachTile } from '../../components/AttachTile';
import { DropDownCard } from '../../components/kit/DropDownCard';
import { ZVButton } from '../../components/kit/ZVButton';
import { ZVText } from '../../components/kit/ZVText';
import { useFormFiles } from '../../components/useFormFiles';
import { colors } from '../../config/colors';
import { shrinkPhoto } from '../../platform/crop';
import { DocumentFrame } from './DocumentFrame';
import { DocumentViewCard } from './DocumentViewCard';
import { type DocumentChoice, IMAGE_TYPE_VALUE } from './tables';

type Card = {
  id: number;
  document_type?: number;
  /** Of a document that the request carries already. */
  link?: string;
};

export type RequestDocument = { document_type?: number; document_file?: unknown };

const EMPTY: Card[] = [{ id: 1 }];

/** The documents of a request, each on a card of its own, `most` of them. Files belong to the id of their card. */
export function useDocuments(most: number) {
  const [cards, setCards] = useState(EMPTY);
  const form = useFormFiles(shrinkPhoto);
  return {
    cards,
    form,
    documents: cards.map(({ id, document_type, link }): RequestDocument => ({
      document_type,
      document_file: link ?? form.files[id],
    })),
    isFull: cards.length >= most,
    add: () => setCards((all) => (all.length < most ? [...all, { id: all.at(-1)!.id + 1 }] : all)),
    setType: (id: number, document_type: number) =>
      setCards((all) => all.map((card) => (card.id === id ? { ...card, document_type } : card))),
    remove: (id: number) => {
      setCards((all) => all.filter((card) => card.id !== id));
      form.remove(String(id));
    },
    /** Leaves one card: an empty one, or a document that is there already. */
    restart: (only?: Omit<Card, 'id'>) => {
      setCards(only ? [{ id: 1, ...only }] : EMPTY);
      form.clear();
    },
  };
}

type Props = {
  documents: ReturnType<typeof useDocuments>;
  /** What the documents of this request can be. Without choices there is nothing to say about them. */
  choices?: DocumentChoice[];
};

export function DocumentCards({ documents, choices }: Props) {
  const { cards, form, isFull, add, setType, remove } = documents;
  const isRemovable = cards.length > 1;
  return (
    <View style={styles.cards}>
      {cards.map(({ id, document_type, link }, place) => {
        const title = choices ? choices.find(({ value }) => value === document_type)?.title : 'Document';
        if (link)
          return (
            <DocumentViewCard
              key={id}
              link={link}
              title={title}
              isRemoveActive={isRemovable}
              onRemove={() => remove(id)}
            />
          );
        const isFree = ({ value }: DocumentChoice) =>
          value === IMAGE_TYPE_VALUE.OTHERS ||
          !cards.some((card) => card.id !== id && card.document_type === value);
        return (
          <DocumentFrame
            key={id}
            name={`document ${place + 1}`}
            isRemovable={isRemovable}
            onRemove={() => remove(id)}
          >
            <AttachTile form={form} slot={String(id)} shows="name" label="Attach File" style={styles.tile} />
            <View style={styles.type}>
              {choices ? (
                <DropDownCard
                  accessibilityLabel={`Document type ${place + 1}`}
                  placeholder="Document type"
                  listData={choices.filter(isFree)}
                  labelField="title"
                  valueField="value"
                  value={document_type}
                  onChangeData={({ value }) => setType(id, value)}
                />
              ) : (
                <ZVText fontType="medium">{title}</ZVText>
              )}
            </View>
          </DocumentFrame>
        );
      })}
      <ZVButton value="Add +" buttonType="wired" active={!isFull} onPress={add} />
    </View>
  );
}

export const DocumentNote = ({ children }: { children: ReactNode }) => (
  <View>
    <ZVText fontType="medium">Attach supporting documents</ZVText>
    <ZVText size="small">
      <ZVText size="small" color={colors.primary}>
        Image/JPG/PNG
      </ZVText>
      {children}
    </ZVText>
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: 14 },
  tile: { flexGrow: 0, flexBasis: 90 },
  // On a small phone it stands below the file.
  type: { flexGrow: 1, flexBasis: 170 },
});
