import { useGetIdentityTypes } from '@/api/identity'
import { Icon } from '@/components/icons'
import { Loaded } from '@/components/page/Loaded'
import { Box, Divider, Text, Touchable } from '@/components/primitives'

import { ICONS_NAME_MAP } from './country-icons'

type Country = { country: string; countryCode: string }

/** The countries whose documents are accepted. */
export function CountryList({ onChoose }: { onChoose: (country: Country) => void }) {
  const query = useGetIdentityTypes()

  return (
    <Loaded queries={[query]} failure="Failed to load countries">
      {query.identityTypesByCountryMap.map((country) => (
        <Touchable key={country.countryCode} onPress={() => onChoose(country)}>
          <Box flexDirection="row" alignItems="center" gap="m" minHeight={60}>
            <Icon name={ICONS_NAME_MAP[country.countryCode]} size={24} />
            <Text
              variant="body-17-regular"
              numberOfLines={1}
              flex={1}
              style={{ textTransform: 'capitalize' }}
            >
              {country.country}
            </Text>
            <Icon name="arrow-right" size={12} />
          </Box>
          <Divider />
        </Touchable>
      ))}
    </Loaded>
  )
}
