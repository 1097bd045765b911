import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { Filters } from './useFilters';

/** Says that nothing was found; `hasOthers`: other products are listed below. */
export function EmptyResult({ search, hasOthers }: { search: Filters; hasOthers: boolean }) {
  const { term } = search.filters;
  return (
    <View p="20px" gap={10}>
      <Text bold center>
        Nenhum resultado encontrado{term ? ` para "${term}"` : ''}
        {search.aisle ? ' nesta categoria' : ''}
      </Text>
      {search.aisle ? (
        <>
          <Text center>Mas você pode visualizar todas as categorias aqui:</Text>
          <TouchableOpacity onPress={() => search.setAisle(null)} style={styles.button}>
            <Text center color={appTheme.blue}>
              Ver todas as categorias
            </Text>
          </TouchableOpacity>
        </>
      ) : (
        hasOthers && <Text center>Mas você pode achar esses produtos interessantes:</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.blue,
    alignSelf: 'center',
    justifyContent: 'center',
  },
});
