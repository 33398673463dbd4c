import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { showFirstError } from '@/design-system/shown-errors';
import { useSave } from '@/features/common/saving';
import type { HomeDetailsFragment } from '@/graphql';

import { ConsentCheckbox, HOMEOWNER_STATEMENT } from '../../attributes/consent-checkbox';
import { RoomDropdowns } from '../../attributes/room-dropdowns';
import { Hint } from '../../components/hint';
import { QuestionLayout, useQuestionSet } from '../../question-set';
import { getKnownRooms } from '../../requests';
import type { ChangeEstimateFormValues } from '../flow';
import { getFormattedPropertyType } from '../property-types';
import { saveRooms } from '../saves';

const HINTS = {
  bathrooms: <Hint>A bathroom needs to have a shower or bath in it</Hint>,
  livingRooms: <Hint>Think living room, dining room, play room...</Hint>,
};

type Props = { home: HomeDetailsFragment; onSaved: () => void; onRestart: () => void };

export function PropertyAttributesStep({ home, onSaved, onRestart }: Props) {
  const { clearPersistedForm } = useQuestionSet();
  const { control, setValue } = useFormContext<ChangeEstimateFormValues>();
  const values = useWatch({ control });
  const known = getKnownRooms(home);
  const counts = {
    bedrooms: values.bedrooms ?? String(known.bedrooms),
    bathrooms: values.bathrooms ?? String(known.bathrooms),
    livingRooms: values.livingRooms ?? String(known.livingRooms),
  };
  const [hasConsented, setHasConsented] = useState(false);
  const [missesConsent, setMissesConsent] = useState(false);

  const {
    save,
    isSaving: isSubmitting,
    failure,
  } = useSave(
    async () => {
      await saveRooms(home.uprn, values, counts);
      // From here on the server holds the counts, and stored ones would win over later corrections.
      clearPersistedForm();
    },
    { next: onSaved, explain: () => 'Sorry, there was an error with the provided details.' },
  );

  function handleSubmit() {
    setMissesConsent(!hasConsented);
    if (hasConsented) save();
    else showFirstError();
  }

  const type = getFormattedPropertyType(values.propertyType, values.propertySubtype)?.toLowerCase();

  return (
    <QuestionLayout
      heading={`Nice, how many rooms does your ${type ?? 'property'} have?`}
      footer={
        failure ? (
          <>
            <ErrorLine align="center" message={failure} />
            <Button onPress={onRestart}>Restart</Button>
          </>
        ) : (
          <Button accessibilityHint="Goes to the next question" onPress={handleSubmit}>
            {isSubmitting ? 'Updating your property details...' : 'Continue'}
          </Button>
        )
      }
    >
      <RoomDropdowns counts={counts} onChange={setValue} hints={HINTS} />
      <ConsentCheckbox
        label={HOMEOWNER_STATEMENT}
        accessibilityLabel="Legal homeowner consent checkbox"
        value={hasConsented}
        onValueChange={(isTicked) => {
          setHasConsented(isTicked);
          setMissesConsent(false);
        }}
        errorMessage={missesConsent ? 'Please confirm you are the legal homeowner' : undefined}
      />
    </QuestionLayout>
  );
}
