import { CardContent, type CardContentProps } from './CardContent';
import { CardFrame, type CardFrameProps } from './CardFrame';

/** The card of a job, whether it stands for the visit or for its invoice. */
export const NewCard = ({
  actionList,
  isSelectable,
  isSelected,
  onToggleSelection,
  onPress,
  accessibilityLabel,
  noShadow,
  style,
  testID,
  ...content
}: CardContentProps & CardFrameProps) => (
  <CardFrame
    actionList={actionList}
    isSelectable={isSelectable}
    isSelected={isSelected}
    onToggleSelection={onToggleSelection}
    onPress={onPress}
    accessibilityLabel={accessibilityLabel}
    noShadow={noShadow}
    style={style}
    testID={testID}
  >
    <CardContent {...content} />
  </CardFrame>
);
