import { Circle, Drawing, G, Path } from '@/ui/kit/Drawing';
import { theme } from '@/ui/theme';

const { white } = theme.tokens.colors.message;

export function SpannerImage() {
  return (
    <Drawing width={232} height={232} viewBox="0 0 232 232">
      <Circle cx={116} cy={116} r={116} fill={white} fillOpacity={0.1} />
      <Circle cx={116} cy={116} r={75} fill={white} fillOpacity={0.25} />
      <G transform="rotate(45 116 116)">
        <Path
          fill={white}
          d="M108 104V162a8 8 0 0 0 16 0V104a21 21 0 0 0 9 -38V85l-9 7H108l-9 -7V66a21 21 0 0 0 9 38Z"
        />
      </G>
    </Drawing>
  );
}
