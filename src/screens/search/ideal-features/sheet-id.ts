// Apart from its content, so that the results can open the sheet without bringing the editor along.
export const IDEAL_FEATURES_ACTION_SHEET_ID = 'ideal-features-action-sheet';
