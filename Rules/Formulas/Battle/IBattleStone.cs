using Pelso.Definitions;

namespace Pelso.Rules.Battle;

public interface IBattleStone
{
    CAttributeType Color { get; }
    long CharaGroupId { get; }
    long ClassId { get; }

    /// <summary>The four colour values together, raised by the affinity with the stone's character.</summary>
    int BaseValue { get; }

    int ColorValue(CAttributeType color);
}
