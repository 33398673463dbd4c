import { AttributeDropdown } from '../../attributes/attribute-dropdown';
import { RoomDropdowns } from '../../attributes/room-dropdowns';
import { propertyTypeOptions, toShownType, type StepProps } from '../form';

const emptyOption = { label: 'Please select an option', value: '' };
const TYPES = [emptyOption, ...propertyTypeOptions.map((type) => ({ label: type, value: type }))];

const EditAttributesTestIds = {
  propertyType: 'edit-attributes-property-type',
  bedrooms: 'edit-attributes-bedrooms',
  bathrooms: 'edit-attributes-bathrooms',
  livingRooms: 'edit-attributes-receptions',
};

const HINTS = {
  bedrooms: 'Count any room that you consider to be a bedroom. They must be able to fit a single bed.',
  bathrooms: 'Count any room that includes a bath and/or shower. Don’t include WCs.',
  livingRooms:
    'Count any room for living in—like lounges, dining rooms, and studies. Don’t include bedrooms that you’ve already counted.',
};

export function EditAttributesScreen({ formState, updateFormState }: StepProps) {
  const type = toShownType(formState.propertyType);

  return (
    <>
      <AttributeDropdown
        testID={EditAttributesTestIds.propertyType}
        label="Property type"
        icon="home"
        options={TYPES}
        selectedValue={propertyTypeOptions.includes(type) ? type : emptyOption.value}
        onValueSelected={(chosen) => updateFormState('propertyType', chosen)}
      />
      <RoomDropdowns
        counts={formState}
        onChange={updateFormState}
        hints={HINTS}
        testIDs={EditAttributesTestIds}
      />
    </>
  );
}
