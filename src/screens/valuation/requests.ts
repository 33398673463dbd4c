import {
  CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION,
  HOME_DETAILS_QUERY,
  type HomeDetailsFragment,
  type UserSubmittedAttributesInput,
} from '@/graphql';
import { RefusedError } from '@/services/network';
import { changeHome, type Changes } from '@/services/property';
import { holds } from '@/utils/equal';
import { capitalise } from '@/utils/text';

/** A type as the server stores it. */
export const toStoredType = (text: string) => text.toLowerCase().replace(/[^\s_-]+/g, capitalise);

/** For the events of a failure. */
export function getErrorMessage(error: unknown): string {
  if (!(error instanceof Error) || error instanceof RefusedError) return 'Unknown error';
  return error.message || 'Unknown error';
}

type Details = Pick<UserSubmittedAttributesInput, 'bedrooms' | 'bathrooms' | 'livingRooms' | 'propertyType'>;
type Answers = Pick<UserSubmittedAttributesInput, 'reason' | 'reasonUpdatingNow' | 'sellIntent'>;

/** The owner's corrections where there are any, and what is on record elsewhere. */
export const getKnownRooms = ({ attributes }: HomeDetailsFragment) => ({
  bedrooms: attributes?.userSubmitted?.bedrooms ?? attributes?.bedrooms ?? 0,
  bathrooms: attributes?.userSubmitted?.bathrooms ?? attributes?.bathrooms ?? 0,
  livingRooms: attributes?.userSubmitted?.livingRooms ?? attributes?.livingRooms ?? 0,
});

/** Corrects the details that the owner has changed. Rejects unless the server says that it has stored them. */
export async function saveAttributes(
  uprn: string,
  changes: Changes<Details>,
  answers: Answers,
): Promise<void> {
  await changeHome(
    HOME_DETAILS_QUERY,
    uprn,
    async (home, send) => {
      const { attributes } = home;
      const type =
        changes.propertyType ?? attributes?.userSubmitted?.propertyType ?? attributes?.propertyType;
      if (!type) throw new Error('The type of the home is not known');

      const propertyType = toStoredType(type);
      const input = { ...getKnownRooms(home), ...changes, propertyType, ...answers, uprn };
      await send(CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION, { input });
    },
    ({ attributes }) => holds(attributes?.userSubmitted, changes),
  );
}
