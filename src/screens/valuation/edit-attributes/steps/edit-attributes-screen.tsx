import { AttributeDropdown } from '../../attributes/attribute-dropdown';
import { RoomDropdowns } from '../../attributes/room-dropdowns';
import { Hint } from '../../components/hint';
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
  bedrooms: (
    <Hint fontGroup="knife">
      Count any room that you consider to be a bedroom. They must be able to fit a single bed.
    </Hint>
  ),
  bathrooms: (
    <Hint fontGroup="knife">Count any room that includes a bath and/or shower. Don’t include WCs.</Hint>
  ),
  livingRooms: (
    <Hint fontGroup="knife">
      Count any room for living in—like lounges, dining rooms, and studies. Don’t include bedrooms that you’ve
      already counted.
    </Hint>
  ),
};

export function EditAttributesScreen({ formState, updateFormState }: StepProps) {
  const type = toShownType(formState.propertyType);

  return (
    <>
      <AttributeDropdown
        testID={EditAttributesTestIds.propertyType}
        isReadNext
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
